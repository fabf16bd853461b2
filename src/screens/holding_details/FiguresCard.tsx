import { StyleSheet } from 'react-native';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { useAmountText } from '../../core/utils/useAmountText';
import { Validator } from '../../core/utils/Validator';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, Matrics } from '../../theme';
import { Cell } from '../../theme/controls/Cell';
import { CellRow } from '../../theme/controls/CellRow';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { useLook } from '../../theme/useLook';
import { UpdatedDate } from '../dashboard/UpdatedDate';
import { ReturnCell } from '../holdings/components/ReturnCell';
import type { HoldingPage } from './pages';

/** What the card tells, row by row. */
const LAYOUTS = {
  share: [
    ['invested', 'current', 'gain'],
    ['return', 'quantity', 'days'],
    ['price', 'averagePrice'],
  ],
  interest: [
    ['invested', 'current', 'gain'],
    ['rate', 'maturity', 'maturityValue'],
    ['scheme', 'frequency'],
  ],
  fund: [
    ['invested', 'current'],
    ['return', 'gain'],
  ],
} as const;
export type FigureLayout = keyof typeof LAYOUTS;

/** A holding in figures, and the day whose prices they are made of. */
export function FiguresCard({ holding, page }: { holding: HoldingRow; page: HoldingPage }) {
  const { theme } = useLook();
  const cells = useCells(holding, page);
  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.blackBlockBg }]}>
      {LAYOUTS[page.figures].map((row, at) => (
        <CellRow key={at}>{row.map(name => cells[name]())}</CellRow>
      ))}
      {!page.hasNoValuationDate && <UpdatedDate date={holding.CurrentDate} style={styles.date} />}
    </SoftShadow>
  );
}

function useCells(holding: HoldingRow, { isTraded }: HoldingPage) {
  const { theme, dark } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText({ bareZero: true, exact: true });
  const dueText = useAmountText({ exact: true });
  const gainColor = Validator.checkValueSign(holding.NetPL) > 0 ? COLORS.PROFIT_COLOR : COLORS.RED_COLOR;
  // Beside live prices the amounts stand out.
  const plain = isTraded && (dark ? theme.blue : COLORS.MATEBLACK);
  const cell = (label: string, value: string, color?: string | false) => (
    <Cell key={label} label={t(label)} labelLines={2} value={value} color={color || undefined} />
  );

  return {
    invested: () => cell(i18Key.INVESTED, amountText(holding.InvestedCapital)),
    current: () => cell(i18Key.CURRENT_LABEL, amountText(holding.CurrentValue)),
    gain: () => cell(i18Key.ONLY_GAIN_LOSS, amountText(holding.NetPL), gainColor),
    return: () => <ReturnCell key="return" of={{ XIRR: holding.XIRR ?? 0, ABS: holding.ABS ?? 0 }} color={theme.fontColor} />,
    quantity: () => cell(i18Key.AVAILABLE_QTY, Validator.formatValue(holding.CurrentUnits), plain),
    days: () => cell(i18Key.WAIGHTED_AVG_DAYS, String(holding.Avgdays ?? ''), plain),
    price: () => cell(i18Key.CURRENT_PRICE, amountText(holding.CurrentRate), plain),
    averagePrice: () => cell(i18Key.AVG_PRICE, amountText(holding.AvgRate), plain),
    rate: () => cell(i18Key.INTEREST_RATE, holding.CurrentRate ? `${holding.CurrentRate}%` : ''),
    maturity: () => cell(i18Key.MATURITY_DATE, Validator.momentFormat(holding.MaturityDate)),
    maturityValue: () => cell(i18Key.MATURITY_VALUE, dueText(holding.MaturityValue)),
    scheme: () => cell(i18Key.SCHEME_TYPE, holding.SchemeName || '-'),
    frequency: () => cell(i18Key.INTEREST_FREQUENCY, holding.InterestFrequency || '-'),
  };
}

const styles = StyleSheet.create({
  card: { gap: Matrics.ms(16), paddingVertical: Matrics.ms(14) },
  date: { textAlign: 'center' },
});
