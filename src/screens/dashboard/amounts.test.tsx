/*
 * Renders the dashboard's small parts with a piece of store state and compares the text that
 * `textOf` reads from them. The first table compares the whole text, so a sign, a percentage or an
 * amount that should be absent is checked as well. The other two look for one piece within
 * `RenderDashboardAmounts`.
 */
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { AmountBox } from '../../theme/controls/AmountBox';
import { textOf, type State } from '../../theme/testing/textOf';
import { ABSandXIRRcomponent } from './ABSandXIRRcomponent';
import { OneDayChange } from './OneDayChange';
import { ProductTile } from './ProductTile';
import { RenderDashboardAmounts } from './RenderDashboardAmounts';
import { UpdatedDate } from './UpdatedDate';

/**
 * Amounts are shortened to K and L: 1234567 is 12.34567 L and reads 12.35 L.
 */
const short = { Auth: { isAmtsFormated: true } };
/**
 * The day's figures of the total. They differ from those the rows pass in, so a text shows which
 * of the two was taken.
 */
const today = { Home: { dashboardAmounts: { TodayPL: 90, TodayPLPer: 0.5 } } };
/**
 * A card's full amount is cut, not rounded: 1234567.89 reads ₹12,34,567, and 0.4 leaves no amount
 * at all.
 */
const tile = (ID: number | string, ProductType: string, CurrentValue?: number | '') => (
  <ProductTile card={{ ID, ProductType, CurrentValue }} onPress={() => {}} />
);
const siteThree = { Auth: { loginData: { loginUser: { SiteId: 3 } } } };
/**
 * A `date` given to the part goes before this one: the day in the year 1 reads N/A although the
 * state has a good date.
 */
const priced = { Home: { maxProductRateDate: '2025-01-05T00:00:00' } };

// Each row has a name, the part, the state and the expected text. 99999.999 stays in K although it
// rounds to 100.00, because the unit is chosen before the rounding.
test.each<[string, ReactNode, State, string]>([
  ['a zero among the amounts has no sign', <AmountBox amount={0} txt="Invested" />, {}, '0 Invested'],
  ['the minus follows the rupee sign', <AmountBox amount={-1234567} txt="Net" />, short, '₹-12.35 L Net'],
  ['the unit goes by the exact amount', <AmountBox amount={99999.999} txt="Net" />, short, '₹100.00 K Net'],
  [
    'decimals are shown as they are',
    <AmountBox amount={12345678.9} txt="Net" />,
    { Auth: { isDecimalAmountFormated: true } },
    '₹1,23,45,678.9 Net',
  ],
  ['a yearly return that nobody knows is not 0', <ABSandXIRRcomponent isXIRR ABS={5} onPress={() => {}} />, {}, '- XIRR'],

  ['before there are figures, a day has brought nothing', <OneDayChange />, {}, '1 Day Change'],
  ['a day without a gain has no percentage', <OneDayChange PL={0} PLPer={1.5} />, today, '1 Day Change'],
  ['a loss', <OneDayChange PL={-120} PLPer={0.3} />, today, '1 Day Change ₹-120 0.30%'],
  ['without its own percentage it takes that of the total', <OneDayChange PL={250} />, today, '1 Day Change ₹250 0.50%'],

  ['a card', tile(1, 'MF', 1234567.89), {}, 'MF ₹12,34,567'],
  ['a card with short amounts', tile(1, 'MF', 1234567.89), short, 'MF ₹12.35 L'],
  ['a card without a whole rupee', tile(2, 'Stocks', 0.4), {}, 'Stocks'],
  ['a name that the app does not know stands as it is', tile(99, 'Loans: Gold', 500), {}, 'Loans: Gold ₹500'],
  ['policies are counted', tile('INSURANCE', 'Insurance'), { Home: { policyCount: { TotalPolicyCount: 3 } } }, 'Insurance ( 3 )'],
  ['gold bonds are a bank to come on site 3', tile(45, 'SGB', 500), siteThree, 'Bank Coming Soon! ₹500'],

  ['no date before the back end has named one', <UpdatedDate date="2025-01-05" />, { Home: { maxProductRateDate: '' } }, ''],
  ['the date of the prices', <UpdatedDate />, priced, 'Valuation Update Date : 05-01-2025'],
  ['the short date', <UpdatedDate type={2} />, priced, 'Updated on 05 Jan’25'],
  ['a day of the year 1 is none', <UpdatedDate date="0001-01-01T00:00:00" />, priced, 'Valuation Update Date : N/A'],
])('%s', (_, part, state, text) => expect(textOf(part, state)).toBe(text));

// A yearly return of `null` is unknown and reads '-'; one that is absent altogether reads 0.00%.
test.each([
  ['that nobody knows', { GrandXirr: null, ABS: 5 }, '- XIRR'],
  ['of who owns nothing', {}, '0.00% XIRR'],
])("the family's yearly return %s", (_, amounts, text) => {
  // The space in front keeps a figure that merely ends the same way, such as 10.00%, from matching
  // 0.00%.
  expect(textOf(<RenderDashboardAmounts dashboardAmounts={amounts} />)).toContain(` ${text}`);
});

/**
 * `as never` lets this fragment pass for the full type of `appData`.
 */
const offering = { ExchangeId: 1, IsSignUpEnable: true } as never;
// The offer needs a list that is loaded and empty: no list, a text in its place or a load still
// running all hold it back. The last row's `appData` replaces `offering`, since the props of a row
// are spread after it.
test.each([
  ['a client without a trading account', { clientUccList: [] }, true],
  ['a client with one', { clientUccList: [{}] }, false],
  ['accounts that nobody has loaded', {}, false],
  ['accounts that could not be loaded', { clientUccList: 'Request failed' }, false],
  ['while the accounts are on their way', { clientUccList: [], isUccListLoading: true }, false],
  ['while the portfolio is', { clientUccList: [], isHolding: true }, false],
  ['a site without an exchange', { clientUccList: [], appData: { IsSignUpEnable: true } as never }, false],
])('%s: Enable Transaction', (_, props, offered) => {
  expect(textOf(<RenderDashboardAmounts appData={offering} {...props} />).includes('Enable Transaction')).toBe(offered);
});
