import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../../core/api/families/portfolioRecords';
import type { Amount } from '../../../core/utils/numbers';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { Cell } from '../../../theme/controls/Cell';
import { CellRow } from '../../../theme/controls/CellRow';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { ReturnCell } from './ReturnCell';

type FiguresProps = {
  of: Pick<HoldingRow, 'InvestedCapital' | 'CurrentValue' | 'XIRR' | 'ABS' | 'NetPL'>;
  amountText: (amount: Amount) => string;
  /** Writes the gain, where it is written differently. */
  gainText?: (amount: Amount) => string;
  /** Draws every amount in red. */
  isLoss?: boolean;
  /** Stands beside the gain. */
  children?: ReactNode;
};

/** What was invested, what it is worth, what it has brought by the year or as a whole, and what that is in rupees. */
export function Figures({ of, amountText, gainText = amountText, isLoss = false, children }: FiguresProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  const color = isLoss ? COLORS.RED_COLOR : dark ? theme.cardTitles : brand;
  return (
    <>
      <CellRow>
        <Cell label={t(i18Key.INVESTED)} value={amountText(of.InvestedCapital)} color={color} />
        <Cell label={t(i18Key.CURRENT_LABEL)} value={amountText(of.CurrentValue)} color={color} />
        {(of.XIRR != null || of.ABS != null) && <ReturnCell of={of} isLoss={isLoss} color={color} />}
      </CellRow>
      <View style={[styles.gain, children !== undefined && styles.high, { borderColor: theme.overlay_dark_1 }]}>
        <Text style={[styles.label, { color: theme.investedTextAndAmountText }]}>{t(i18Key.ONLY_GAIN_LOSS)}</Text>
        <Text style={[styles.value, children !== undefined && styles.first, { color }]}>{gainText(of.NetPL)}</Text>
        {children}
      </View>
    </>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  gain: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: Matrics.ms(34),
    marginTop: Matrics.ms(10),
    paddingHorizontal: Matrics.ms(12),
    borderTopWidth: 1,
    pointerEvents: 'none',
  },
  label: { fontSize: fontSizes.fs12 },
  value: { fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs13 },
  high: { paddingVertical: Matrics.ms(6) },
  first: { flex: 1, marginLeft: Matrics.ms(8) },
});
