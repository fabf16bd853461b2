/*
 * Lays out a calculator's figures as a card with one row for each, the name on the left and the
 * amount on the right. The card translates names and notes and formats amounts, while a row takes
 * finished texts, so a caller can pass rows as children for values that are not amounts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAmountText } from '../../core/utils/useAmountText';
import { useTranslation } from '../../i18n';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { Matrics } from '../../theme/metrics';
import { typography } from '../../theme/typography';
import { useLook } from '../../theme/useLook';
import type { Figure } from './results';

/** Amounts below each other; what is no amount comes first. */
export function ResultCard({ rows, children }: { rows: readonly Figure[]; children?: ReactNode }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText({ bareZero: true, exact: true });

  // The untranslated title is the key of its row, so no two figures of a card may share a title,
  // even if their notes differ.
  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.loaderCard }]}>
      {children}
      {rows.map(({ title, note, amount }) => (
        <ResultRow key={title} title={note ? `${t(title)} (${t(note)})` : t(title)} text={amountText(amount)} />
      ))}
    </SoftShadow>
  );
}

/**
 * Both texts may shrink, so a long name and a long amount share the width instead of running out
 * of the card.
 */
export function ResultRow({ title, text }: { title: string; text: string }) {
  const { theme } = useLook();
  return (
    <View style={styles.row}>
      <Text style={[styles.title, { color: theme.cardTitles }]}>{title}</Text>
      <Text style={[styles.amount, { color: theme.fontColor }]}>{text}</Text>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(11), padding: Matrics.ms(14) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Matrics.ms(12) },
  title: { flexShrink: 1, fontSize: fontSizes.fs13 },
  amount: { flexShrink: 1, textAlign: 'right', fontSize: fontSizes.fs13, fontFamily: fontFamily.GoogleSans.Medium },
});
