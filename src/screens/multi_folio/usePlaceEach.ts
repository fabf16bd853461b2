import { useState } from 'react';
import type { InsertOrderSetBody } from '../../core/api/families/orderRecords';
import type { SwitchFolioRow } from '../../core/api/families/orders';
import { Navigation } from '../../core/navigation/Navigation';
import { useHeldRun } from '../../core/store/useHeldRun';
import { i18Key, i18n } from '../../i18n';
import { Popup } from '../../theme/Popup';
import { placeEach, type End, type Lines } from '../mf_orders/placeEach';

/** Places several orders and leads back to the holdings, or tells the client which of them were placed and which were not. */
export function usePlaceEach() {
  const { run, isRunning: isPlacing } = useHeldRun();
  const [report, setReport] = useState<string>();

  /** `done` is said when all orders are placed; else each is named by its folio. */
  async function place(set: InsertOrderSetBody, lines: Lines, folios: readonly SwitchFolioRow[], done: string) {
    const ends = await run(() => placeEach(set, lines));
    if (!ends) return [];
    const trouble = troubleOf(ends, folios);
    if (!trouble) {
      Popup.success(done);
      // popTo, so that "back" never leads to the filled-in list again.
      Navigation.popTo('MutualFunds');
    } else if (ends.some(wentOut)) setReport(trouble);
    else Popup.error(trouble);
    return ends;
  }

  return { place, isPlacing, report, forgetReport: () => setReport(undefined) };
}

/** The order is placed, or may be: it must not be sent again with the rest. */
export const wentOut = (end: End) => end.isPlaced || end.isInDoubt === true;

/** Nothing when all orders are placed. */
export function troubleOf(ends: readonly End[], folios: readonly SwitchFolioRow[]) {
  if (ends.every(({ isPlaced }) => isPlaced)) return undefined;
  if (!ends.some(wentOut)) return ends.find(end => !end.isPlaced)?.trouble;
  return folios
    .map(({ DisplayName, Folio }, index) => {
      const end = ends[index];
      return `${DisplayName} (${Folio}): ${end.isPlaced ? i18n.t(i18Key.ORDER_PLACED) : end.trouble}`;
    })
    .join('\n\n');
}
