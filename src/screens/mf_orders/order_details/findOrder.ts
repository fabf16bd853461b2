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
  for (let pageIndex = 0; ; pageIndex++) {
    const answer = await ask(
      request({ orderSetId: order.OrderSetId, sortDirection: CONST.DESC, sortColumn, pageIndex, pageSize: PAGE }),
    );
    if (!answer.ok) return answer;
    const rows = rowsOf(answer.value?.Model);
    const value = rows.find(({ ID }) => String(ID) === String(order.OrderID));
    if (value || !rows.length || (pageIndex + 1) * PAGE >= (answer.value?.Total ?? 0)) return { ok: true, value };
  }
}
