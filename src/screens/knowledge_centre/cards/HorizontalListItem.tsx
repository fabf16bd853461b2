import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KCContentItem, KCType } from '../../../core/api/families/content';
import { navigate } from '../../../core/navigation/Navigation';
import { getRoutePramsForKCBlogByContentType } from '../../../core/utils/knowledgeCentre';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { IconButton } from '../../../theme/controls/IconButton';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { Banner } from './Banner';
import { KCNameAndDate } from './KCNameAndDate';
import { PlaySign } from './PlaySign';
import { saveMedia } from './saveMedia';
import { ShareButton } from './ShareButton';

type HorizontalListItemProps = { item: KCContentItem; contentType: KCType };

/** A card of the overview. All are equally high, whatever their titles. */
export const HorizontalListItem = memo(function HorizontalListItem({ item, contentType }: HorizontalListItemProps) {
  const { theme, brand, accent } = useLook();
  const { t } = useTranslation();
  const { content, mainMedia } = item;
  const open = () => navigate('Blog', { ...getRoutePramsForKCBlogByContentType(contentType, { item }), contentType });

  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
      <Touchable label={content.Title} onPress={open}>
        <Banner file={content.BannerImage} style={styles.banner}>
          {contentType === 'video' && <PlaySign />}
        </Banner>
        <View style={styles.facts}>
          <Text numberOfLines={2} style={[styles.title, { color: theme.investmentTitle }, contentType !== 'blog' && styles.besideButtons]}>
            {content.Title}
          </Text>
          <KCNameAndDate content={content} />
        </View>
        <View style={[styles.more, { backgroundColor: brand }]}>
          <Text style={styles.moreText}>{t(i18Key.VIEW_DETAILS)}</Text>
          <Icon source={IMAGES.LINE_ARROW} size={Matrics.ms(12)} tint={COLORS.WHITE} />
        </View>
      </Touchable>
      {contentType !== 'blog' && (
        <View style={styles.buttons}>
          <ShareButton item={item} icon={IMAGES.SHARE_ICON} tint={accent} />
          {contentType !== 'article' && mainMedia?.Filename && (
            <IconButton
              label="Save"
              source={IMAGES.SAVE_BOLD}
              size={Matrics.ms(16)}
              tint={accent}
              onPress={() => void saveMedia(mainMedia.Filename!)}
            />
          )}
        </View>
      )}
    </SoftShadow>
  );
});

export const CARD_WIDTH = Matrics.s(280);
const BANNER_HEIGHT = Matrics.ms(130);
const LINE = Matrics.ms(18);
const PADDING = Matrics.ms(10);
const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  card: { width: CARD_WIDTH, overflow: 'hidden' },
  banner: { height: BANNER_HEIGHT, aspectRatio: undefined, borderRadius: 0 },
  facts: { gap: Matrics.ms(6), padding: PADDING },
  title: { height: 2 * LINE, fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs13, lineHeight: LINE },
  besideButtons: { paddingRight: Matrics.ms(64) },
  buttons: { position: 'absolute', top: BANNER_HEIGHT + PADDING, right: PADDING, flexDirection: 'row', gap: Matrics.ms(14) },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Matrics.ms(8), paddingVertical: Matrics.ms(8) },
  moreText: { color: COLORS.WHITE, fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
