import type { Id } from '../../core/api/endpoint';
import type { InsertOrderPurchaseBody, InsertOrderSetBody, OrderPlacementResult, OrderSet } from '../../core/api/families/orderRecords';
import type { CallAction, Outcome } from '../../core/store/calls';
import type { Ask } from '../../core/store/useAsk';
import { invest } from '../../state/invest/slice';
import { CONST } from '../../theme/constants';

type OpenSet = OrderSet & { ID: Id };

export type Order = {
  set: InsertOrderSetBody;
  /** How the set is paid. Nothing when no money leaves the client now. */
  payment?: (orderSetId: Id) => InsertOrderPurchaseBody;
  /** The request with all lines of the order. The back end places every one of them, or none. */
  lines: (set: OpenSet) => CallAction<any, OrderPlacementResult>;
};

export type Placement =
  | { isPlaced: true; result: OrderPlacementResult; orderSetId: Id }
  /** `trouble` tells the client why, and what has become of his money. In doubt he has to look before he orders again. */
  | { isPlaced: false; trouble: string; isInDoubt?: true };

const NOT_PLACED = 'Your order was not placed.';
const IN_DOUBT = 'The connection broke off, and your order may have been placed. Please look at your orders before you place it again.';
const ANOTHER_RUNS = 'Your last order is still on its way. Please wait a moment.';

let isPlacing = false;

/**
 * Places an order: opens its set, says how it is paid, and sends its lines.
 *
 * It needs an `ask` that goes on when the screen is gone (the store's `dispatch`): an order that is halfway can't be called
 * back, and its client must learn how it ended. One order is placed at a time, however often a button is pressed.
 */
export async function placeOrders(ask: Ask, order: Order): Promise<Placement> {
  if (isPlacing) return { isPlaced: false, trouble: ANOTHER_RUNS };
  isPlacing = true;
  try {
    const opened = await ask(invest.addOrderSetRequest(order.set));
    if (!opened.ok) return notPlaced(reasonOf(opened));
    const set = opened.value;
    if (!hasId(set)) return notPlaced(set?.Message);

    if (order.payment) {
      const payment = await ask(invest.insertOrderPurchaseRequest(order.payment(set.ID)));
      if (!payment.ok) return notPlaced(reasonOf(payment));
    }

    const sent = await ask(order.lines(set));
    if (!sent.ok) return wasSent(sent) ? { isPlaced: false, trouble: IN_DOUBT, isInDoubt: true } : notPlaced(reasonOf(sent));
    const result = sent.value;
    if (String(result?.Status) !== '0') return notPlaced(result?.Remark);
    return { isPlaced: true, result, orderSetId: set.ID };
  } finally {
    isPlacing = false;
  }
}

type Failure = Extract<Outcome<unknown>, { ok: false }>;

const notPlaced = (reason?: string): Placement => ({ isPlaced: false, trouble: reason ? `${NOT_PLACED} ${reason}` : NOT_PLACED });
const hasId = (set: OrderSet | undefined): set is OpenSet => Boolean(set?.ID);

const isOffline = ({ message }: Failure) => message === CONST.INTERNET_CONNECTION_ERROR;
function reasonOf(failure: Failure) {
  if (failure.reason === 'maintenance') return CONST.SERVER_ERROR_MSG;
  return isOffline(failure) ? CONST.INTERNET_CONNECTION_ERROR : 'Please try again.';
}
/** Offline and under maintenance nothing has reached the exchange; after any other failure nobody knows. */
const wasSent = (failure: Failure) => failure.reason !== 'maintenance' && !isOffline(failure);
