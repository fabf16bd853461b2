/*
 * Checks the heading that names whose portfolio is shown, and how the deposit calculation follows
 * a display setting. The code under test takes its data from the current store, so `show` must
 * register one before each call. Every table row then passes its selection and flags to
 * `getPortfolioText` and compares the exact text.
 */
import { expect, test } from 'vitest';
import { register } from '../store/current';
import { calculateFixedDeposit } from './finance';
import { getPortfolioText } from './getPortfolioText';

const show = (familyListData: unknown, Auth: object = {}) =>
  register({
    getState: () => ({ Home: { familyListData }, Auth: { loginData: { loginUser: { UserId: 7 } }, ...Auth } }) as never,
    dispatch: () => {},
    purge: async () => {},
  });

const family = [
  { ID: 7, CLIENTNAME: 'Asha Rao' },
  { ID: 8, CLIENTNAME: 'Dev Rao' },
];

// A client code appears only where two names match. "ASHA  Rao " still counts as "Asha Rao", so
// case and extra spaces don't hide a duplicate.
test.each([
  [family, [7, 8], true, false, 'Asha Rao Family'],
  [[family[1]], [8], true, false, 'Dev Rao'],
  [family, [7, 8], false, false, '2 Members selected'],
  [family, ['8'], false, false, 'Dev Rao'],
  [family, [8], false, true, "Dev Rao's Portfolio "],
  [
    [
      { ...family[0], CLIENTCODE: 'HW7' },
      { ID: 8, CLIENTNAME: 'Asha Rao', CLIENTCODE: 'HW8' },
    ],
    [8],
    false,
    false,
    'Asha Rao (HW8)',
  ],
  [
    [
      { ID: 7, CLIENTNAME: 'Asha Rao', CLIENTCODE: 'HW7' },
      { ID: 8, CLIENTNAME: 'ASHA  Rao ', CLIENTCODE: 'HW8' },
    ],
    [8],
    false,
    false,
    'ASHA Rao (HW8)',
  ],
  ['Please check your internet', [8], false, false, ''],
])('%j with %j selected (family: %s, portfolio: %s) reads "%s"', (list, ids, isFamily, withWord, text) => {
  show(list);
  expect(getPortfolioText(ids, isFamily, withWord)).toBe(text);
});

test('a deposit is shown with the decimals that the client chose', () => {
  const interest = () => calculateFixedDeposit(75_000, 9, 'Monthly', 12, true).totalInterest;
  // `interest` is a function so that it calculates again after the second `show`.
  show(family);
  expect(interest()).toBe('6750');
  show(family, { isDecimalAmountFormated: true });
  expect(interest()).toBe('6750.00');
});
