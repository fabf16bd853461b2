/*
 * Checks how the portfolio's answers turn into the figures at the top of the dashboard and the
 * cards of its product grid. `client` and `product` build the two inputs, what clients hold and
 * what the site lists, from short tuples, and the tests compare what comes out. Card lists are
 * compared whole, so a card in the wrong place fails just as a wrong value does. Plain objects go
 * in and come out: no store and no mock takes part.
 */
import { describe, expect, it } from 'vitest';
import type { SummaryNode } from '../../core/api/families/portfolioRecords';
import { inGridOrder, newValues, productCards, totals, type SiteProduct } from './products';

/**
 * An entry without a third element is named after its id, such as "Type 1". A later row of the
 * same type thus brings another name, which must not replace the first.
 */
const client = (...held: [ProductTypeId: number, CurrentValue: number | undefined, ProductType?: string][]): SummaryNode => ({
  ChildData: held.map(([ProductTypeId, CurrentValue, ProductType = `Type ${ProductTypeId}`]) => ({
    ProductTypeId,
    CurrentValue,
    ProductType,
  })),
});
/**
 * `productCards` knows insurance by `DisplayName`, not by `Name`, so LIFE and HEALTH have to give
 * both.
 */
const product = (ID: number, Name: string, DisplayName = Name): SiteProduct => ({ ID, Name, DisplayName });
const FUNDS = product(1, 'MF');
const LIFE = product(61, 'Life', 'Insurance');
const HEALTH = product(62, 'Health', 'Insurance');
const INSURANCE = { ID: 'INSURANCE', ProductType: 'Insurance' };

describe('totals', () => {
  it('adds the gains only where both halves are there', () => {
    // URGLT is left out, so 20 plus undefined is NaN, which ends as 0 and not as 20.
    expect(totals({ CurrentValue: 900, RGST: 100, RGLT: 50, URGST: 20 })).toMatchObject({
      MarketValue: 900,
      RealisedGains: 150,
      UnrealisedGains: 0,
      TodayPL: 0,
      TodayPLPer: 0,
      DividiendPayout: 0,
    });
    // A bare 0.1 + 0.2 is 0.30000000000000004, and `toBe` would not let that pass for 0.3.
    expect(totals({ CurrentValue: 900, URGST: 0.1, URGLT: 0.2 })?.UnrealisedGains).toBe(0.3);
  });
  it('gives none for an empty answer', () => {
    expect([totals({}), totals(null), totals(undefined)]).toEqual([undefined, undefined, undefined]);
  });
});

describe('productCards', () => {
  const mixed = { Result: [client([1, 100, 'MF'], [2, 0, 'Stocks'], [4, 50, 'PMS'])] };

  // In the first case insurance comes third in the site's list, at index 2. The named cards MF,
  // Stocks, FD, with the unlisted PMS added behind, are cut there: MF, Stocks, Insurance, FD, PMS.
  // A listed type held at 0 shows '', one that nobody holds has no value at all, and without the
  // site's list the 0 stays.
  it.each([
    [
      'folds insurance into one card at the place of the first',
      mixed,
      [FUNDS, product(2, 'Stocks'), LIFE, product(5, 'FD'), HEALTH],
      [
        { ID: 1, ProductType: 'MF', CurrentValue: 100 },
        { ID: 2, ProductType: 'Stocks', CurrentValue: '' },
        {
          ...INSURANCE,
          InsurancePolicies: [
            { ProductType: 'Life', ID: 61 },
            { ProductType: 'Health', ID: 62 },
          ],
        },
        { ID: 5, ProductType: 'FD' },
        { ID: 4, ProductType: 'PMS', CurrentValue: 50 },
      ],
    ],
    [
      'shows what is held when the site does not answer',
      mixed,
      undefined,
      [
        { ID: 1, ProductType: 'MF', CurrentValue: 100 },
        { ID: 2, ProductType: 'Stocks', CurrentValue: 0 },
        { ID: 4, ProductType: 'PMS', CurrentValue: 50 },
      ],
    ],
    [
      'adds up the members to the paisa, under the first name',
      { Result: [client([1, 1.1, 'MF']), client([1, 2.2, 'Funds'], [1, undefined])] },
      [],
      [{ ID: 1, ProductType: 'MF', CurrentValue: 3.3 }],
    ],
    [
      'starts with insurance where the site does',
      {},
      [LIFE, FUNDS],
      [
        { ...INSURANCE, InsurancePolicies: [{ ProductType: 'Life', ID: 61 }] },
        { ID: 1, ProductType: 'MF' },
      ],
    ],
    [
      'finds what is held also where the site writes its ids as texts',
      mixed,
      [{ ...FUNDS, ID: '1' as never }, product(2, 'Stocks'), product(4, 'PMS')],
      [
        { ID: 1, ProductType: 'MF', CurrentValue: 100 },
        { ID: 2, ProductType: 'Stocks', CurrentValue: '' },
        { ID: 4, ProductType: 'PMS', CurrentValue: 50 },
      ],
    ],
    ['leaves out what the app has no name for', { Result: [client([3, 70])] }, [], []],
  ])('%s', (_, portfolio, site, cards) => {
    expect(productCards(portfolio, site)).toEqual(cards);
  });
});

it('gives the cards that are there the values of a newer portfolio', () => {
  const cards = [
    { ID: 1, ProductType: 'MF', CurrentValue: 70 },
    { ...INSURANCE, InsurancePolicies: [] },
    { ID: 5, ProductType: 'FD', CurrentValue: 9 },
  ];
  // MF goes from 70 to 100 and keeps its old name, FD loses its 9 because nobody holds it now, and
  // PMS is added at the end.
  const values = newValues(cards, { Result: [client([1, 100, 'Funds'], [4, 50, 'PMS'])] });
  expect(values).toEqual([
    { ...cards[0], CurrentValue: 100 },
    cards[1],
    { ID: 5, ProductType: 'FD' },
    { ID: 4, ProductType: 'PMS', CurrentValue: 50 },
  ]);
});

it('puts funds, stocks and deposits first, and the others by value', () => {
  const card = (ID: number, CurrentValue?: number) => ({ ID, CurrentValue });
  // 5, 2 and 1 keep the order they came in, whatever their values. 8 and 21 have no value, count
  // as 0 and stay in their order, as the sort is stable.
  const cards = inGridOrder([card(5, 10), card(4, 500), card(8), card(2, 20), card(7, 900), card(21), card(1, 5)]);
  expect(cards.map(({ ID }) => ID)).toEqual([5, 2, 1, 7, 4, 8, 21]);
});
