import { expect, test } from 'vitest';
import type { Route } from '../../../core/navigation/Navigation';
import { paymentCode, paymentResult } from './paymentResult';
import { stackAfterPayment } from './stackAfterPayment';

const PORTAL = 'https://portal.example/';
const END = 'https://bank.example/pages/set-payment';

test.each([
  [`${END}?OrderSetId=7&PaymentStatus=SUCCESS`, 'SUCCESS'],
  [`${END}?PaymentStatus=FAILURE=1&x`, 'FAILURE'],
  [`${END}?PaymentStatus=success`, 'success'],
  [`${END}?PaymentStatus=`, undefined],
  [`${END}?OtherPaymentStatus=SUCCESS`, undefined],
  [END, undefined],
  [`https://bank.example/pay?next=/pages/set-payment&PaymentStatus=SUCCESS`, undefined],
  [`${PORTAL}client/trade-orders`, 'SUCCESS'],
  [`https://elsewhere.example/?to=${PORTAL}client/trade-orders`, undefined],
  ['https://bank.example/client/trade-orders', undefined],
])('%s says %s', (address, result) => expect(paymentResult(address, PORTAL)).toBe(result));

test.each([
  ['SUCCESS', undefined, 1],
  ['FAILURE', 1, 0],
  ['PENDING', 1, 2],
  ['success', undefined, 2],
  [undefined, 0, 0],
  [undefined, null, 2],
  [undefined, undefined, 2],
])('a page that said %s of a payment that was %s reports %s', (result, current, code) => expect(paymentCode(result, current)).toBe(code));

test.each([
  ['Dashboard MutualFunds MFDetails SipMF OrderPayment', 'Dashboard MutualFunds'],
  ['Dashboard Stocks OrderDetails OrderPayment', 'Dashboard Stocks'],
])('of %s stays %s', (before, after) => {
  const routes = before.split(' ').map(name => ({ name, key: `${name}-1` })) as Route[];
  const kept = stackAfterPayment(routes);
  expect(kept.map(({ name }) => name).join(' ')).toBe(after);
  expect(kept[0]).toBe(routes[0]); // the screen keeps its state
});
