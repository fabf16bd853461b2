import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { useAmountText } from '../../core/utils/useAmountText';
import { OneDayChange } from '../dashboard/OneDayChange';
import { Figures } from '../holdings/components/Figures';

/** The figures of a fund, or of a group of them, with what the last day has changed. */
export function FundFigures({ of }: { of: HoldingRow }) {
  const amountText = useAmountText({ bareZero: true });
  const gainText = useAmountText({ bareZero: true, whole: true });
  const isLoss = [of.InvestedCapital, of.CurrentValue, of.XIRR, of.ABS, of.NetPL].some(figure => Number(figure) < 0);
  return (
    <Figures of={of} amountText={amountText} gainText={gainText} isLoss={isLoss}>
      <OneDayChange isVertical PL={of.TodayPL ?? 0} PLPer={of.TodayPLPer ?? 0} />
    </Figures>
  );
}
