import type { Route } from '../../../core/navigation/Navigation';

/**
 * What stays of the screens when a payment is over: all down to the client's funds, or all below the order. Neither the
 * payment page nor the order's form can be gone back to, so that nothing is paid or placed twice.
 */
export function stackAfterPayment(routes: readonly Route[]): Route[] {
  const funds = routes.findIndex(({ name }) => name === 'MutualFunds');
  return routes.slice(0, funds < 0 ? -2 : funds + 1);
}
