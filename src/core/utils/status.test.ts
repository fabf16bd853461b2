/*
 * Checks how status texts, codes and order fields become the words and colours on screen. The
 * words come from the current language, so the tables expect English and the last test switches to
 * Hindi.
 */
import { afterEach, expect, it, test } from 'vitest';
import { i18Key, i18n } from '../../i18n';
import {
  getNewPaymentStatusWord,
  getOrderPaymentCodeToWord,
  getOrderStatus,
  getOrderTypeName,
  getPaymentCode,
  paymentStatusColor,
  requiredOptionsForBankListShow,
} from './status';
import { riskIdWiseRiskName } from './tables';

// The language is shared by all tests here; without this reset the English expectations would fail
// after the switch.
afterEach(() => i18n.changeLanguage('en'));

test.each([
  ['processed by rta', 'Successful'],
  ['REJECTED/REVERSAL', 'Failed'],
  ['Pending  for Authorization', 'Pending'],
  ['Submitted to RTA', 'In Process'],
  ['Something new', 'In Process'],
  [undefined, 'In Process'],
])('an order that is "%s" at the exchange is %s', (status, word) => expect(getOrderStatus(status)).toBe(word));

// Case matters: "Purchase" misses the lower-case table and gives an empty text.
test.each([
  ['purchase', 'Mutual Fund', 'Buy Order'],
  ['Purchase', 'Mutual Fund', ''],
  ['Buy', 'Fixed Deposit', 'Buy Order'],
  ['buy', 'Fixed Deposit', undefined],
])('an order of type "%s" for a %s is called %s', (type, product, name) => expect(getOrderTypeName(type, product)).toBe(name));

test.each([
  [0, 'Failed'],
  [1, 'Successful'],
  [7, 'Pending'],
  ['1', 'Pending'],
])('payment status %j reads %s', (code, word) => expect(getOrderPaymentCodeToWord(code)).toBe(word));

// Exchange 2 is NSE. An empty `Type` falls back to `OrderType`, so the third order counts as a
// SIP.
test.each([
  [{ Exchange: 2, Type: 'Purchase', PaymentStatus: 1 }, 'Successful'],
  [{ Exchange: 1, Type: 'Purchase', PaymentStatus: 1 }, undefined],
  [{ Exchange: 1, Type: '', OrderType: 'SIP', FirstOrderStatus: 1, PaymentStatus: 0 }, 'Failed'],
  [{ Exchange: 1, OrderType: 'SIP', FirstOrderStatus: 0, PaymentStatus: 0 }, undefined],
])('%j shows the payment status %s', (order, word) => expect(getNewPaymentStatusWord(order)).toBe(word));

it('follows the language', async () => {
  await i18n.changeLanguage('hi');
  // Proves that the words really changed; otherwise the checks below would pass in English too.
  expect(i18n.t(i18Key.UPI) + i18n.t(i18Key.NET_BANKING)).not.toBe('UPINet Banking');
  expect(getPaymentCode(i18n.t(i18Key.UPI))).toBe(3);
  expect(getPaymentCode(i18n.t(i18Key.NET_BANKING))).toBe(2);
  // The list was built before the switch, so this holds only because its entries are translated
  // when read.
  expect(requiredOptionsForBankListShow.includes(i18n.t(i18Key.NET_BANKING))).toBe(true);
  expect(paymentStatusColor(getOrderStatus('Processed by RTA'))).toBe('#199B16');
  expect(riskIdWiseRiskName(3)).toBe(i18n.t(i18Key.MODERATE));
  expect([0, 6].map(riskIdWiseRiskName)).toEqual([undefined, undefined]);
});
