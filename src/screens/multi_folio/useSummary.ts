import type { Id } from '../../core/api/endpoint';
import type { SwitchFolioRow, TentativeSummary } from '../../core/api/families/orders';
import { useLookUp } from '../../core/store/useLookUp';
import { invest } from '../../state/invest/slice';
import { unitsAsked, type Entry } from './part';

type Name = 'Amount' | 'ExitLoad' | 'GainLT' | 'LossST' | 'TaxLT' | 'TaxST';

export type Figure = (name: Name) => string;

/** What selling the chosen part of a folio would bring and cost, by the back end's estimate. */
export function useSummary(clientId: Id, folio: SwitchFolioRow, entry: Entry, fault: string | undefined): Figure {
  const unit = entry.isChosen ? unitsAsked(folio, entry, fault) : undefined;
  const { answer, loading } = useLookUp(
    unit === undefined
      ? undefined
      : invest.getRedeemTentativeSummaryRequest({ folioId: folio.FolioId, unit, productId: folio.scriptid, clientId }),
  );
  const summary: TentativeSummary = answer?.SummaryDetails?.[0] ?? {};

  /** As the back end sends it; a dash when there is no estimate of just this part. */
  return (name: Name) => {
    if (loading) return '…';
    return answer ? String(summary[name] ?? 0) : '-';
  };
}
