import { useEffect, useEffectEvent } from 'react';
import type { Id } from '../api/endpoint';
import type { GrandTotal } from '../api/families/portfolioRecords';
import type { Question } from './calls';
import { useSelector } from './hooks';

/*
 * What a family owns stands on many pages, and each has an answer of its own. All must be of the same moment.
 *
 * So the row of a call says when its answer is about money (`money`). Such an answer tells its place in the order of all
 * calls (`asked`), and the state knows since which one newer money is there (`moneySince`): what was asked before is old.
 * `useLookUp` and `usePages` then ask anew by themselves; whoever keeps an answer in another way uses `useNewerMoney`.
 */

/** What some clients own together, all of it or all of one product type. */
export type WholeTotal = { clientId: Id; productType?: Id; total?: GrandTotal | null };

type Hear = (found: WholeTotal, asked: number) => void;
let listener: Hear | undefined;

/** The one who compares the totals hears of each that comes with an answer. */
export const hearTotals = (hear: Hear) => void (listener = hear);
export const tellTotal: Hear = (found, asked) => listener?.(found, asked);

/** Asked only because newer money is there. Its own total is told to nobody: prices that never rest would go round and round. */
export const followUp = <R>(request: Question<R>): Question<R> => ({ ...request, meta: { isFollowUp: true } });

/** Calls `reload` when newer money is there than in what was `asked`. */
export function useNewerMoney(asked: number | undefined, reload: () => void) {
  const since = useSelector(({ Blacklist }) => Blacklist.moneySince);
  const follow = useEffectEvent(() => {
    if (asked !== undefined && asked < since) reload();
  });
  useEffect(() => follow(), [asked, since]);
}
