import { StyleSheet } from 'react-native';
import type { HoldingRow } from '../../../core/api/families/portfolioRecords';
import { useAmountText } from '../../../core/utils/useAmountText';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, CONST, Matrics } from '../../../theme';
import { Cell } from '../../../theme/controls/Cell';
import { CellRow } from '../../../theme/controls/CellRow';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { useLook } from '../../../theme/useLook';
import { UpdatedDate } from '../../dashboard/UpdatedDate';
import { ReturnCell } from '../../holdings/components/ReturnCell';

const GAIN_COLORS = { '1': COLORS.PROFIT_COLOR, '-1': COLORS.RED_COLOR } as Partial<Record<string, string>>;
const navText = (nav: number | null | undefined) => (nav ? CONST.RUPEE + nav : '0');

/** A holding in figures: its value, its return, its units and their price. */
export function SummaryCard({ holding }: { holding: HoldingRow }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText({ bareZero: true });
  const gainText = useAmountText({ bareZero: true, exact: true });

  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.blackBlockBg }]}>
      <CellRow>
        <Cell labelLines={2} label={t(i18Key.INVESTED)} value={amountText(holding.InvestedCapital)} />
        <Cell labelLines={2} label={t(i18Key.CURRENT_LABEL)} value={amountText(holding.CurrentValue)} />
        <Cell
          labelLines={2}
          label={t(i18Key.ONLY_GAIN_LOSS)}
          value={gainText(holding.NetPL)}
          color={GAIN_COLORS[Validator.checkValueSign(holding.NetPL)] ?? theme.fontColor}
        />
      </CellRow>
      <CellRow>
        <ReturnCell of={{ XIRR: holding.XIRR ?? 0, ABS: holding.ABS ?? 0 }} color={theme.fontColor} />
        <Cell labelLines={2} label={t(i18Key.UNIT)} value={Validator.formatValue(holding.CurrentUnits)} />
        <Cell labelLines={2} label={t(i18Key.WAIGHTED_AVG_DAYS)} value={String(holding.Avgdays ?? '')} />
      </CellRow>
      <CellRow>
        <Cell labelLines={2} label={t(i18Key.CURRENT_NAV)} value={navText(holding.CurrentRate)} />
        <Cell labelLines={2} label={t(i18Key.AVEGRAGE_NAV)} value={navText(holding.AvgNav)} />
      </CellRow>
      <UpdatedDate date={holding.CurrentDate} style={styles.date} />
    </SoftShadow>
  );
}

const styles = StyleSheet.create({
  card: { gap: Matrics.ms(16), paddingVertical: Matrics.ms(14) },
  date: { textAlign: 'center' },
});
