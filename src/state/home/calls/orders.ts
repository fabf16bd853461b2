/*
 * Reads orders, order sets and status logs into the state, and passes follow-up requests on an
 * order straight back to their caller. The paged lists are checked with `page`, so a body that is
 * no page becomes a failure instead of an empty list. The payment status update is also wrapped in
 * `change`, as it writes where the others ask or report.
 */
import { ApiService } from '../../../core/api/ApiService';
import { callback, change, data, params, stored } from '../../../core/store/callRows';
import { page } from '../../../core/store/success';

/**
 * Shared by the five callbacks below, so an edit here changes how each of them fails. `as const`
 * keeps the literal type; otherwise it would widen to `string`.
 */
const told = { onFailure: 'tellThenAlertToastOffline' } as const;

/** The client's orders, and following one up at the exchange. */
export const orders = {
  getTradeOrders: stored('isTradeOrders', 'tradeOrdersData', ApiService.getTradeOrders, { ok: page, money: true }),
  getOrdersByOrderSet: stored('isOrderByOrderSet', 'OrdersByOrderSetData', ApiService.getOrdersByOrderSet, { ok: page }),
  getOrderStatusLog: stored('isOrderStatusLog', 'orderStatusLogData', ApiService.getOrderStatusLog),
  getSystematicOrdersByOrderSet: stored(
    'isSystematicOrderByOrderSet',
    'systematicOrdersByOrderSetData',
    ApiService.getSystematicOrdersByOrderSet,
    { ok: page },
  ),
  getSystematicOrderStatusLog: stored('isSystematicOrderStatusLog', 'systematicOrderStatusLogData', ApiService.getSystematicOrderStatusLog),

  getOrderStatusRequest: callback(data(ApiService.getOrderStatus), told),
  nseTransactionReportRequest: callback(data(ApiService.nseTransactionReport), told),
  nseSysRegistrationsReportRequest: callback(data(ApiService.nseSysRegistrationsReport), told),
  retriggerTransactionEmailRequest: callback(data(ApiService.retriggerTransactionEmail), told),
  updateOrderPaymentStatusRequest: change(callback(params(ApiService.updatePaymentStatus), told)),
};
