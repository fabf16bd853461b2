import type { CallAction, Outcome } from '../../core/store/calls';
import { dispatch } from '../../core/store/current';

let underWay: Promise<unknown> | undefined;

/** Puts a scheme into the cart, or takes one out. */
export function changeCart<R>(request: CallAction<any, R>) {
  const change: Promise<Outcome<R>> = dispatch(request).finally(() => {
    if (underWay === change) underWay = undefined;
  });
  underWay = change;
  return change;
}

/**
 * Settles when the cart has changed by what the client began on a page that he has left: an order, which takes along what it
 * buys, or a scheme that he added or deleted. Nothing when there is none.
 */
export const endOfCartChange = () => underWay;
