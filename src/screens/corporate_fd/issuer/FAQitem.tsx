/*
 * Shows a question in a row that can be pressed, and its answer below while the item is open.
 * Whether it is open is kept in the item itself, so several items of a list can be open at once
 * and opening one does not close another.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';

/** A question that opens to its answer. */
export function FAQitem({ question, answer }: { question: string; answer: string }) {
  const { theme, accent } = useLook();
  const [isOpen, setOpen] = useState(false);
  // The answer is not mounted while the item is closed. The arrow is turned by half when open, and
  // aria-expanded tells screen readers the same.
  return (
    <View style={styles.item}>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.row}>
        <Text style={[styles.question, { color: theme.fontColor }]}>{question}</Text>
        <Icon source={IMAGES.DOWN_ARROW} size={Matrics.ms(18)} tint={accent} style={isOpen && styles.turned} />
      </Touchable>
      {isOpen && <Text style={styles.answer}>{answer}</Text>}
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * The line between question and answer belongs to the answer's style, so a closed item shows none.
 * The question takes the free width and keeps the arrow at the edge.
 */
const styles = StyleSheet.create({
  item: { borderWidth: StyleSheet.hairlineWidth, borderColor: COLORS.FAINT_GRAY, borderRadius: Matrics.ms(8) },
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10), padding: Matrics.ms(12) },
  question: { flex: 1, fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs14 },
  turned: { transform: [{ rotate: '180deg' }] },
  answer: {
    marginHorizontal: Matrics.ms(12),
    paddingVertical: Matrics.ms(12),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.FAINT_GRAY,
    color: COLORS.FAINT_GRAY,
    fontSize: fontSizes.fs13,
  },
});
