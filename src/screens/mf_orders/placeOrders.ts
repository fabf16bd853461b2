import type { Id } from '../../core/api/endpoint';
import type { InsertOrderPurchaseBody, InsertOrderSetBody, OrderPlacementResult, OrderSet } from '../../core/api/families/orderRecords';
import type { CallAction, Outcome } from '../../core/store/calls';
import { dispatch } from '../../core/store/current';
import { reasonIn, whyNotDone } from '../../core/store/whyNotDone';
import { joined } from '../../core/utils/texts';
import { i18Key, i18n } from '../../i18n';
import { invest } from '../../state/invest/slice';
import { CONST } from '../../theme/constants';

export type OpenSet = OrderSet & { ID: Id };

export type Order = {
  set: InsertOrderSetBody;
  /** How the set is paid. Nothing when no money leaves the client now. */
  payment?: (orderSetId: Id) => InsertOrderPurchaseBody;
  /** The request with all lines of the order. The back end places every one of them, or none. */
  lines: (set: OpenSet) => CallAction<any, OrderPlacementResult>;
};

/** `trouble` tells the client why, and what has become of his money. In doubt he has to look before he orders again. */
export type NotPlaced = { isPlaced: false; trouble: string; isInDoubt?: true };
export type Placement = { isPlaced: true; result: OrderPlacementResult; orderSetId: Id } | NotPlaced;

const { t } = i18n;

/** Places an order: opens its set, says how it is paid, and sends its lines. For a page that holds its client meanwhile (`useHeldRun`). */
export async function placeOrders(order: Order): Promise<Placement> {
  const set = await openSet(order.set);
  if (!hasId(set)) return set;

  if (order.payment) {
    const payment = await dispatch(invest.insertOrderPurchaseRequest(order.payment(set.ID)));
    if (!payment.ok) return notPlaced(reasonOf(payment));
  }

  const sent = await dispatch(order.lines(set));
  if (!sent.ok) return failed(sent);
  const result = sent.value;
  const refused = refusedInText(result);
  if (refused) return refused;
  // An answer that says nothing is no refusal.
  if (result?.Status === undefined || result.Status === null) return inDoubt();
  if (String(result.Status) !== '0') return notPlaced(result.Remark);
  return { isPlaced: true, result, orderSetId: set.ID };
}

/** The set that an order's lines go into. */
export async function openSet(set: InsertOrderSetBody): Promise<OpenSet | NotPlaced> {
  const opened = await dispatch(invest.addOrderSetRequest(set));
  if (!opened.ok) return notPlaced(reasonOf(opened));
  return hasId(opened.value) ? opened.value : notPlaced(reasonIn(opened.value));
}

type Failure = Extract<Outcome<unknown>, { ok: false }>;

export const notPlaced = (reason?: string | null): NotPlaced => ({
  isPlaced: false,
  trouble: joined([t(i18Key.ORDER_NOT_PLACED), reason]),
});
export const hasId = (set: OrderSet | NotPlaced | undefined): set is OpenSet => Boolean((set as OrderSet | undefined)?.ID);

export const inDoubt = (): NotPlaced => ({ isPlaced: false, trouble: t(i18Key.ORDER_IN_DOUBT), isInDoubt: true });

/** Where a placed order has its record, a plain text says why there is none. */
export function refusedInText(answer: unknown): NotPlaced | undefined {
  if (typeof answer !== 'string') return undefined;
  const reason = reasonIn(answer);
  return reason ? notPlaced(reason) : inDoubt();
}

const reasonOf = (failure: Failure) =>
  failure.reason === 'maintenance' ? CONST.SERVER_ERROR_MSG : (whyNotDone(failure) ?? t(i18Key.PLEASE_TRY_AGAIN));

/** What has become of lines whose request failed. */
export function failed(sent: Failure): NotPlaced {
  const refusal = whyNotDone(sent);
  return refusal ? notPlaced(refusal) : inDoubt();
}
