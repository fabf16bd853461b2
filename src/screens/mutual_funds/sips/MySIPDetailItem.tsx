/*
 * Draws the card of a single SIP: scheme and folio on top, dates and amount in the middle, bank
 * account and frequency below a rule. It is memoised, so a list that renders again skips the cards
 * whose row object is unchanged. Changes that reach it through its hooks still redraw it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SIPReportRow } from '../../../core/api/families/reportRecords';
import { useAmountText } from '../../../core/utils/useAmountText';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { Cell } from '../../../theme/controls/Cell';
import { CellRow } from '../../../theme/controls/CellRow';
import { FolioChip } from '../../../theme/controls/FolioChip';
import { SchemeTitle } from '../../../theme/controls/SchemeTitle';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { useLook } from '../../../theme/useLook';

/**
 * A missing date, or one that formats to an empty text, becomes a dash; an SIP without an end date
 * is shown that way.
 */
const dateText = (date: string | null) => Validator.momentFormat(date) || '-';

/** One SIP: when it runs, what it takes, and from where. */
export const MySIPDetailItem = memo(function MySIPDetailItem({ item }: { item: SIPReportRow }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText({ bareZero: true, exact: true });
  // Bank name and account number each fall back on their own, and an empty text counts as missing:
  // an account 123 without a bank reads "- / 123".
  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
      <SchemeTitle code={item.Code} name={item.Scheme ?? '-'}>
        <FolioChip folio={item.Folio ?? '-'} />
      </SchemeTitle>
      <CellRow>
        <Cell label={t(i18Key.DATE)} value={dateText(item.StartDate)} />
        <Cell label={t(i18Key.AMOUNT)} value={amountText(item.Amount)} />
        <Cell labelLines={2} label={t(i18Key.END_DATE)} value={dateText(item.EndDate)} />
      </CellRow>
      <View style={[styles.bank, { borderColor: theme.borderColor }]}>
        <View style={styles.account}>
          <Cell label={`${t(i18Key.BANK_NAME)} / ${t(i18Key.ACC_NO1)}`} value={`${item.BankName || '-'} / ${item.Accno || '-'}`} />
        </View>
        <Cell label={t(i18Key.FREQUENCY)} value={item.Frequency} />
      </View>
    </SoftShadow>
  );
});

/**
 * The account block may shrink, so a long bank name wraps and leaves room for the frequency beside
 * it.
 */
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(12), marginBottom: Matrics.ms(12), padding: Matrics.ms(12) },
  bank: { flexDirection: 'row', justifyContent: 'space-between', gap: Matrics.ms(8), paddingTop: Matrics.ms(10), borderTopWidth: 1 },
  account: { flexShrink: 1 },
});
