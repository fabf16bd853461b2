import type { RootState } from '../../core/store/RootState';
import { signInRecord } from '../../session/selectors';

/** The one distributor whose clients accept terms with every order. */
const SITE = 4;

/** Whether an order needs the client's consent to the terms of orders. */
export const termsAsked = (state: RootState) => {
  const record = signInRecord(state);
  return Boolean(record?.IsTradeOrderTnC) && record?.loginUser?.SiteId === SITE;
};
