import type { KCContentItem } from '../../../core/api/families/content';
import { SocialShareItems } from '../../../core/utils/socialItems';
import { onSocialShareTap } from '../../../core/utils/socialShare';
import { Touchable } from '../../../theme/controls/Touchable';

type ShareTargetsProps = { item: KCContentItem; onChosen?: () => void };

/** The networks to which the public page of an item can be shared. */
export const ShareTargets = ({ item: { content, content_type }, onChosen }: ShareTargetsProps) =>
  SocialShareItems.map(({ id, emoji, title, type }) => (
    <Touchable
      key={id}
      label={`Share via ${title}`}
      onPress={() => {
        onChosen?.();
        void onSocialShareTap({ type }, content_type?.Type, content.ContentTypeID, content.ID);
      }}>
      {emoji}
    </Touchable>
  ));
