import type { Route } from '../../../core/navigation/Navigation';

/**
 * What stays of the screens when a payment is over: all down to the client's funds, or all below the order. Neither the
 * payment page nor the order's form can be gone back to, so that nothing is paid or placed twice. A form that the client had
 * left before is not below the page any more. Another payment may be: the client goes on with it.
 */
export function stackAfterPayment(routes: readonly Route[], hasLeftForm = false): Route[] {
  const otherPayment = routes.map(({ name }) => name).lastIndexOf('OrderPayment', -2);
  if (otherPayment >= 0) return routes.slice(0, otherPayment + 1);
  const funds = routes.findIndex(({ name }) => name === 'MutualFunds');
  const kept = funds < 0 ? routes.slice(0, hasLeftForm ? -1 : -2) : routes.slice(0, funds + 1);
  return kept.length ? kept : [{ name: 'Dashboard' }];
}
