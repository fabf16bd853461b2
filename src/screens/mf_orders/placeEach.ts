import type { InsertOrderBody, InsertOrderSetBody } from '../../core/api/families/orderRecords';
import { dispatch } from '../../core/store/current';
import { invest } from '../../state/invest/slice';
import { failed, hasId, inDoubt, openSet, refusedInText, type NotPlaced, type OpenSet } from './placeOrders';

/** What has become of one order of several. */
export type End = { isPlaced: true } | NotPlaced;

export type Lines = readonly ((set: OpenSet) => InsertOrderBody)[];

/**
 * Places several orders in one set, each by itself: some may be placed and others not. Gives the end of every one of them, in
 * their order.
 */
export async function placeEach(set: InsertOrderSetBody, lines: Lines): Promise<End[]> {
  const opened = await openSet(set);
  if (!hasId(opened)) return lines.map(() => opened);
  return Promise.all(
    lines.map(async (line): Promise<End> => {
      const sent = await dispatch(invest.insertOrderRequest(line(opened)));
      if (!sent.ok) return failed(sent);
      return refusedInText(sent.value) ?? (sent.value ? { isPlaced: true } : inDoubt()); // the order as it is stored, or nothing
    }),
  );
}
