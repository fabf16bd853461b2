import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { KCContentItem, KCType } from '../../../core/api/families/content';
import { navigate } from '../../../core/navigation/Navigation';
import { useOneRun } from '../../../core/store/useOneRun';
import { formatNumber } from '../../../core/utils/numbers';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { IconButton } from '../../../theme/controls/IconButton';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { saveMedia } from './saveMedia';
import { ShareButton } from './ShareButton';
import { useMarks } from './useMarks';

type KCLikeShareCommentProps = {
  item: KCContentItem;
  contentType: KCType;
  /** Where the comments themselves are known, else the item's own count. */
  commentsCount?: number;
  onCommentPress: () => void;
};

/** What readers think of an item, and what the client can do with it. */
export function KCLikeShareComment({ item, contentType, commentsCount, onCommentPress }: KCLikeShareCommentProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const { likes, isLiked, like, commentCount } = useMarks(item);
  const comments = commentsCount ?? commentCount;
  const file = contentType === 'blog' ? undefined : item.mainMedia?.Filename;
  const icon = { size: ICON, tint: theme.color };

  return (
    <View style={[styles.bar, { backgroundColor: theme.borderColor }]}>
      <View style={styles.pair}>
        <IconButton
          label={isLiked ? 'Liked' : 'Like'}
          source={isLiked ? IMAGES.HEART_FILL : IMAGES.HEART_OUTLINE_BOLD}
          size={ICON}
          tint={isLiked ? COLORS.RED_COLOR : theme.color}
          onPress={like}
        />
        <Count
          text={formatNumber(likes?.length)}
          label={`${likes?.length ?? 0} likes`}
          onPress={likes?.length ? () => navigate('Reactions', { data: likes }) : undefined}
        />
      </View>
      <View style={styles.pair}>
        <IconButton {...icon} label="Comment" source={IMAGES.COMMENT_BOLD} onPress={onCommentPress} />
        <Count text={formatNumber(comments)} label={`${comments ?? 0} comments`} onPress={onCommentPress} />
      </View>
      <ShareButton {...icon} item={item} icon={IMAGES.SHARE_BOLD} />
      <Text style={[styles.count, { color: theme.color }]}>{`${formatNumber(item.views)} ${t(i18Key.VIEWS)}`}</Text>
      {file && <SaveButton file={file} />}
    </View>
  );
}

function Count({ text, label, onPress }: { text: string; label: string; onPress?: () => void }) {
  const { theme } = useLook();
  return (
    <Touchable label={label} disabled={!onPress} onPress={onPress} style={styles.touch}>
      <Text style={[styles.count, { color: theme.color }]}>{text}</Text>
    </Touchable>
  );
}

function SaveButton({ file }: { file: string }) {
  const { theme } = useLook();
  const { run, isRunning: saving } = useOneRun();

  return saving ? (
    <ActivityIndicator size={ICON} color={theme.color} />
  ) : (
    <IconButton label="Save" source={IMAGES.SAVE_BOLD} size={ICON} tint={theme.color} onPress={() => run(() => saveMedia(file))} />
  );
}

const ICON = Matrics.ms(17);
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Matrics.ms(14),
    paddingVertical: Matrics.ms(4),
    borderRadius: Matrics.ms(10),
  },
  pair: { flexDirection: 'row', alignItems: 'center' },
  touch: { justifyContent: 'center', minWidth: Matrics.ms(26), minHeight: Matrics.ms(32), paddingHorizontal: Matrics.ms(7) },
  count: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
});
