import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TransactionRow } from '../../../core/api/families/reportRecords';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { FolioChip } from '../../../theme/controls/FolioChip';
import { FundLogo } from '../../../theme/controls/FundLogo';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { TransactionLayout } from '../transactionLayouts';
import { TransactionFigures } from './TransactionFigures';

type RenderTransactionItemProps = { item: TransactionRow; layout: TransactionLayout };

/** One transaction: what it was about, and its figures. */
export const RenderTransactionItem = memo(function RenderTransactionItem({ item, layout }: RenderTransactionItemProps) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  const number = layout.chip && item[layout.chip];
  const faint = { color: theme.investedTextAndAmountText };

  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
      <View style={styles.top}>
        {layout.hasPeriod && (
          <Text
            style={[styles.period, { backgroundColor: brand }]}>{`${t(i18Key.INVESTMENT_PERIOD)} : ${item.InvestmentPeriod || '-'}`}</Text>
        )}
        <Text style={[styles.type, faint]}>{item.TransactionType ? `${t(i18Key.TXN_TYPE)} ${item.TransactionType}` : ''}</Text>
      </View>
      <View style={styles.what}>
        <FundLogo code={item.Code} size={Matrics.ms(30)} />
        <View style={styles.names}>
          <Text style={[styles.name, { color: theme.investmentTitle }]}>{item.InvestmentName}</Text>
          <View style={styles.line}>
            {number ? <FolioChip folio={number} /> : null}
            <Text style={[styles.date, faint]}>{Validator.momentFormat(item.TransactionDate)}</Text>
          </View>
        </View>
      </View>
      <TransactionFigures item={item} layout={layout} />
    </SoftShadow>
  );
});

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(12), marginBottom: Matrics.ms(12), paddingVertical: Matrics.ms(12) },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Matrics.ms(8),
    paddingHorizontal: Matrics.ms(12),
  },
  period: {
    paddingHorizontal: Matrics.ms(10),
    paddingVertical: Matrics.ms(3),
    borderRadius: Matrics.ms(10),
    overflow: 'hidden',
    color: COLORS.WHITE,
    fontSize: fontSizes.fs10,
  },
  type: { flex: 1, textAlign: 'right', fontSize: fontSizes.fs11 },
  what: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(12), paddingHorizontal: Matrics.ms(12) },
  names: { flex: 1, gap: Matrics.ms(5) },
  name: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Matrics.ms(8) },
  date: { fontSize: fontSizes.fs11 },
});
