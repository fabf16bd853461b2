/*
 * A text box with a submit button, used for new comments on an item and for answers to a comment.
 * `submit` checks the text, empties the box and hands the comment to `onPost` by way of
 * `useOneRun`, whose running state disables the button and shows a spinner. The box itself stays
 * open to typing meanwhile, which is why a failed comment is merged with what is there and does
 * not replace it.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useOneRun } from '../../../core/store/useOneRun';
import { joined } from '../../../core/utils/texts';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { Button } from '../../../theme/controls/Button';
import { Text } from '../../../theme/controls/Text';
import { TextInput } from '../../../theme/controls/TextInput';
import { Popup } from '../../../theme/Popup';
import { useLook } from '../../../theme/useLook';

/** Gives whether the comment is kept. */
export type PostComment = (text: string) => Promise<boolean>;

type KCLeaveCommentProps = {
  onPost: PostComment;
  /** The text that the box starts with. */
  defaultValue?: string;
  /** It has opened below a comment, to be written in at once. */
  isReply?: boolean;
};

/** The content service takes no longer ones. */
const LONGEST = 4000;

/** A box for a comment. The text comes back into it when it could not be posted. */
export function KCLeaveComment({ onPost, defaultValue = '', isReply = false }: KCLeaveCommentProps) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  // `defaultValue` is read at the first render only; a later change of it does not reach a box
  // that is already open.
  const [text, setText] = useState(defaultValue);
  const { run, isRunning: busy } = useOneRun();

  async function submit() {
    // What is sent is the trimmed text, so a box with nothing but spaces or line breaks counts as
    // empty and brings the popup.
    const comment = text.trim();
    if (!comment) return Popup.error(t(i18Key.VALIDATIONS.ENTER_COMMENT));
    // Emptied before the sending, not after it: clearing later would wipe out what the client
    // typed in the meantime.
    setText('');
    // `text` is still the one from the press here, so the updater is needed to get at the present
    // one. If "First" fails while "Second" is being typed, "First" goes in front with a line break
    // between them.
    if (!(await run(() => onPost(comment)))) setText(since => joined([comment, since], '\n'));
  }

  return (
    <View style={styles.box}>
      <Text style={[styles.title, { color: theme.fontColor }]}>Leave a Comment:</Text>
      <TextInput
        value={text}
        onChangeText={setText}
        autoFocus={isReply}
        multiline
        maxLength={LONGEST}
        aria-label="Leave a Comment"
        placeholder="Enter your comment here..."
        placeholderTextColor={COLORS.FAINT_GRAY}
        style={[styles.input, { color: theme.fontColor, backgroundColor: theme.borderColor }]}
      />
      <View style={styles.foot}>
        <Button
          label={t(i18Key.SUBMIT)}
          disabled={busy}
          onPress={submit}
          gradientColors={isReply ? [brand, brand] : undefined}
          customStyle={styles.button}
        />
        {busy && <ActivityIndicator color={theme.fontColor} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: Matrics.ms(10) },
  title: { fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs13 },
  input: {
    minHeight: Matrics.ms(80),
    padding: Matrics.ms(10),
    borderRadius: Matrics.ms(10),
    textAlignVertical: 'top',
    fontSize: typography.fontSizes.fs13,
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(12) },
  button: { width: Matrics.ms(110), height: Matrics.ms(38), borderRadius: Matrics.ms(10) },
});
