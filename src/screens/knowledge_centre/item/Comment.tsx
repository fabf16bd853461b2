/*
 * Draws one entry of a thread, be it a comment or an answer, and below it the box for an answer
 * while that is open. It holds no state of its own: the parent says through `isAnswered` whether
 * the box is open and is told of presses through `onReplyToggle`. A text sent from the box goes
 * through `onPost`, whose result travels back to the box. Entries that `canBeAnswered` refuses get
 * no reply button.
 */
import { StyleSheet, View } from 'react-native';
import type { KCComment } from '../../../core/api/families/content';
import { overlayWhite } from '../../../core/utils/colours';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { dateText } from '../dateText';
import { canBeAnswered } from './comments';
import { KCLeaveComment, type PostComment } from './KCLeaveComment';

type CommentProps = {
  comment: KCComment;
  /** With this an answer begins. */
  mention: string;
  /**
   * True while the box stands open below this comment; it does not say that answers exist. The
   * same flag turns the button from reply to cancel.
   */
  isAnswered: boolean;
  onReplyToggle: () => void;
  /**
   * Must resolve to false when the comment was not kept, as the box then takes its text back.
   */
  onPost: PostComment;
};

/** A comment or an answer, and the box for an answer to it. */
export function Comment({ comment, mention, isAnswered, onReplyToggle, onPost }: CommentProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  // Empty when `CreatedAt` holds no date, and then the name stands alone. With the name Ann the
  // foot reads "Ann, at Mar 05, 2024", without a name "at Mar 05, 2024".
  const day = dateText(comment.CreatedAt);
  const tint = dark ? overlayWhite(brand, 0.75) : brand;

  return (
    <View style={styles.comment}>
      <Text style={[styles.text, { color: theme.fontColor }]}>{comment.Content?.trim()}</Text>
      <View style={styles.foot}>
        <Icon source={IMAGES.PROFILE} size={Matrics.ms(12)} tint={COLORS.FAINT_GRAY} />
        <Text numberOfLines={1} style={[styles.name, { color: theme.fontColor }]}>
          {comment.Name}
          {day !== '' && <Text style={{ color: theme.sectorAmtText }}>{`${comment.Name ? ', ' : ''}at ${day}`}</Text>}
        </Text>
        {canBeAnswered(comment) && (
          <Touchable onPress={onReplyToggle} aria-expanded={isAnswered} style={styles.reply}>
            <Icon source={isAnswered ? IMAGES.CROSS_ICON : IMAGES.REPLY} size={Matrics.ms(isAnswered ? 9 : 12)} tint={tint} />
            <Text style={[styles.replyText, { color: tint }]}>{t(isAnswered ? i18Key.CANCEL : i18Key.REPLY)}</Text>
          </Touchable>
        )}
      </View>
      {isAnswered && <KCLeaveComment defaultValue={mention} isReply onPost={onPost} />}
    </View>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  comment: { gap: Matrics.ms(4) },
  text: { fontSize: fontSizes.fs13 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(5), minHeight: Matrics.ms(30) },
  name: { flex: 1, fontFamily: GoogleSans.Regular, fontSize: fontSizes.fs11 },
  reply: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(5), paddingVertical: Matrics.ms(7), paddingLeft: Matrics.ms(10) },
  replyText: { fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
