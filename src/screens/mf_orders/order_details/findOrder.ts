import type { Outcome } from '../../../core/store/calls';
import type { OrderRecord, TradeOrderRow } from '../../../core/api/families/reportRecords';
import { rowsOf } from '../../../core/store/fields';
import type { Ask } from '../../../core/store/useAsk';
import { home } from '../../../state/home/slice';
import { CONST } from '../../../theme/constants';
import { isSystematic } from './orderKinds';

const PAGE = 5;

/** An order's own record. Its set comes in pages, and the order may stand on any of them. */
export async function findOrder(ask: Ask, order: TradeOrderRow): Promise<Outcome<OrderRecord | undefined>> {
  const [request, sortColumn] = isSystematic(order)
    ? [home.getSystematicOrdersByOrderSetRequest, 'ClientName']
    : [home.getOrdersByOrderSetRequest, 'DisplayName'];
  let first: number | undefined;
  for (let pageIndex = 0; ; pageIndex++) {
    const answer = await ask(request({ orderSetId: order.OrderSetId, sortDirection: CONST.DESC, sortColumn, pageIndex, pageSize: PAGE }));
    if (!answer.ok) return answer;
    const rows = rowsOf(answer.value?.Model);
    const value = rows.find(({ ID }) => String(ID) === String(order.OrderID));
    // Not every answer counts the set: then a full page has a next one, unless that brings the same orders again.
    const total = answer.value?.Total;
    const isLast = !rows.length || rows[0].ID === first || (total ? (pageIndex + 1) * PAGE >= total : rows.length < PAGE);
    if (value || isLast) return { ok: true, value };
    first = rows[0].ID;
  }
}
