// @vitest-environment happy-dom
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { draw, pressText } from '../../../theme/testing/draw';
import { textOf, type State } from '../../../theme/testing/textOf';
import { AllocationAndHolding, viewAtFirst } from './AllocationAndHolding';
import { DisplayFolio } from './DisplayFolio';
import { fundResearch } from './fundResearch';
import { DetailsSheet } from './sheet/DetailsSheet';
import { RedeemComponent } from '../../holding_details/RedeemComponent';
import { namedDays, returnRange } from './trailingReturns';

// Zero belongs to each range: gains alone start at 0 and losses alone end there. A single return
// of 0 still gets 0.2 on both sides, so the range has some height, and no returns at all give 0 to
// 10.
test.each([
  [
    [1.23, 5.67],
    [0, 5.9],
  ],
  [
    [-3.45, 2.1],
    [-3.7, 2.3],
  ],
  [
    [-4, -1],
    [-4.2, 0],
  ],
  [[0], [-0.2, 0.2]],
  [[], [0, 10]],
])('returns of %j stand between %j', (returns, range) => expect(returnRange(returns.map(Value => ({ Value })))).toEqual(range));

// Up to five days are all named. Beyond that the results fit steps of a quarter of the count,
// rounded up, with the last day added: 11 days give steps of 3, so 0, 3, 6 and then 10.
test.each([
  [1, [0]],
  [5, [0, 1, 2, 3, 4]],
  [6, [0, 2, 4, 5]],
  [11, [0, 3, 6, 10]],
  [100, [0, 25, 50, 75, 99]],
])('of %i days it names %j', (count, named) => expect(namedDays(count)).toEqual(named));

/**
 * The cast lets a test give just the lists and columns it is about.
 */
const research = (lists: object) => fundResearch({ lstValueResearchDataById: lists as never });

test('a part keeps its colour when another one is not known; one that the fund does not hold is left out', () => {
  // Null and 0 differ among sizes: mid cap is unknown and goes, tiny cap is known to be 0 and
  // stays. Among assets a 0 goes too.
  const { equity, assets } = research({
    FundDistributionEquityList: [{ giant: 60, large: 30, mid: null, small: 10, tiny: 0 }],
    HoldingAnalysisAssetAllocationList: [{ equity: '70', debt: 0, others: 30 }],
  });
  expect(equity?.parts.map(({ name, tone }) => [name, tone])).toEqual([
    ['Giant cap', 0],
    ['Large cap', 1],
    ['Small cap', 3],
    ['Tiny cap', 4],
  ]);
  // The share given as '70' must come out as a number, and the tones must close up over the
  // missing debt.
  expect(assets).toEqual([
    { name: 'Equity', value: 70, tone: 0 },
    { name: 'Others', value: 30, tone: 1 },
  ]);
});

test('a fund by its first rows, with the returns that it has', () => {
  // Person 7 manages nothing and person 8 one scheme, which shows that schemes go to their own
  // manager and that a manager without any is kept.
  const { fund, overview, managers } = research({
    generalInfoList: [{ nav_change_1d_pct: 0.45, sip1yr: null, sip3yr: '14.2', sip5yr: 15.1 }],
    FundOverviewList: [
      { fund_name: 'Alpha', AssetType: 3, InvestmentStyle: 'Growth', allottment_date: '2009-06-12T00:00:00', lockindays: '' },
    ],
    FundHouseList: [{ RiskoMeter: 6 }],
    FundManagerList: [{ person_id: 7 }, { person_id: 8 }],
    FundManagerManagesList: [{ person_id: 8, FundName: 'Beta' }],
  });
  expect(fund).toMatchObject({
    name: 'Alpha',
    tags: ['High Risk', 'Hybrid', 'Growth Hybrid'],
    sipRates: { 3: 14.2, 5: 15.1 },
    lumpsumRates: {},
  });
  // toMatchObject overlooks extra keys, so a stray entry for one year would slip through above.
  // This line rules it out.
  expect(Object.keys(fund!.sipRates)).toEqual(['3', '5']);
  expect(overview).toContainEqual({ name: 'Launch Date', value: '12th June 2009' });
  expect(managers.map(({ schemes }) => schemes.length)).toEqual([0, 1]);
});

const sizes = (giant: number | null) => ({ FundDistributionEquityList: [{ giant, large: null }] });
/**
 * The rating's share is unknown, yet the rating itself and the bond are there, so this counts as
 * something held.
 */
const debt = {
  FundDistributionDebtList: [{ aggregated_rating: 'AAA', percentage_formatted: null }],
  Top10HoldingsDebtList: [{ security_name: 'Bond' }],
};
// The last two cases show that equity leads only with a share above nothing: sizes that are null
// or 0 give way to debt.
test.each([
  ['equity', { ...sizes(60), ...debt }],
  ['equity', sizes(60)],
  ['debt', debt],
  ['debt', { ...sizes(null), ...debt }],
  ['debt', { ...sizes(0), ...debt }],
])('what a fund holds begins with %s: %j', (kind, lists) => expect(viewAtFirst(research(lists)).kind).toBe(kind));

test.each([
  [
    'its overview',
    { FundOverviewList: [{ fund_name: 'Alpha', amc_code: 'ALPHA', owner_id: 7, sip: true }] },
    { name: 'Alpha', logoCode: 'ALPHA', houseId: 7, allowsSip: true },
  ],
  ['the list on which it was picked', {}, { name: 'Alpha - Direct Growth', logoCode: 'A', houseId: undefined, allowsSip: false }],
])('a scheme without general data is known by %s', (_, lists, scheme) => {
  // Neither case has general data, so `fund` must be undefined while the scheme is still known.
  // The pick is passed in both, and the first case proves that the overview wins over it.
  const answer = { lstValueResearchDataById: lists as never };
  expect(fundResearch(answer, { Name: 'Alpha - Direct Growth', Code: 'A' })).toMatchObject({ scheme, fund: undefined });
});

const folio = (holder: object) => <DisplayFolio data={{ FolioNo: '' }} folioData={{ HolderContactBankDetails: { ...holder } }} />;
const api = (record: object) => ({ Data: { Api: record } });
/**
 * One element serves several cases below; the state passed along with it makes the difference.
 */
const sheet = <DetailsSheet data={{ InvestedCapital: 0, NetPL: -200 }} selectedGraphFilter="6M" getGraphDetails={() => {}} />;

// Each pattern is matched against the drawn text in reading order, so it checks the sequence as
// well as the words. The pattern for no risk fits only if the lower-case word "risk" occurs
// nowhere. In the sector case 30 comes before 12.5 though it is given last, and the 0 is not
// shown. A negative cash share of -2 is kept.
test.each<[string, ReactNode, State, RegExp]>([
  ['nobody is named where nobody is on record', folio({}), {}, /Nominee Details 1st Nominee Name - 1st Nominee Relation - Joint/],
  [
    'a second joint holder without a first',
    folio({ JOINTNAME2: 'Ravi' }),
    {},
    /1st Joint Name - 1st Joint PANNO - 2nd Joint Name Ravi 2nd Joint PANNO -$/,
  ],
  ['an address of one line', folio({ ADDRESS1: '4 Hill Road' }), {}, /Address 4 Hill Road Bank Details/],

  ['nothing invested has no rupee sign', sheet, {}, /Invested Value 0 Current Value 0 Gain \/ Loss ₹-200/],
  [
    'the largest sector first, and none without a part',
    sheet,
    {
      Home: {
        marketCapData: api({
          GSSBRPEquitySectorUtilitiesLongRescaled: 12.5,
          GSSBRPEquitySectorEnergyLongRescaled: 0,
          GSSBRPEquitySectorTechnologyLongRescaled: 30,
        }),
      },
    },
    /Sector Weightage Technology 30\.00% Utilities 12\.50% About/,
  ],
  [
    'a share that is not known',
    <AllocationAndHolding
      research={research({ ...sizes(null), ...debt })}
      view={{ kind: 'debt', isAnalysisOpen: false }}
      onChange={() => {}}
    />,
    {},
    /^Fund Distribution Debt & Cash Credit Rating Breakup AAA - Top 10 Holding Assets Bond - Holdings Analysis$/,
  ],
  ['no risk is not the lowest', sheet, { Home: { fundOverViewData: api({ MRRiskOverall: 0 }) } }, /^((?!risk).)*$/],
  ['a risk beyond the scale is the highest', sheet, { Home: { fundOverViewData: api({ MRRiskOverall: '6' }) } }, /5 High .*at high risk$/],
  [
    'a fund whose allocation is known is described by its own',
    sheet,
    { Home: { assetAllocationData: api({ AABRPAssetAllocEquityNet: 70, AABRPAssetAllocCashNet: -2, AABRPAssetAllocBondNet: 32 }) } },
    /Fund Allocation Equity \(70\.00%\), Cash \(-2\.00%\), Debt \(32\.00%\)$/,
  ],
])('%s', (_, part, state, text) => expect(textOf(part, state)).toMatch(text));

// Three states are kept apart: an estimate of 0 reads "₹ 0", no estimate reads "-", and a loss
// leaves the gain empty. Taxes missing from an estimate count as 0. Amounts are rounded to three
// decimals, 12.3456 to 12.346, and grouped, 1500 to 1,500.
test.each([
  ['a known estimate', { GainLT: 1234.5, TaxST: 0, TaxLT: 154.3, ExitLoad: 12.3456 }, ['₹ 1234.5', '₹ 0', '₹ 154.3', '₹ 12.346']],
  ['a loss, which is no gain', { GainLT: -1200, ExitLoad: 1500 }, ['', '₹ 0', '₹ 0', '₹ 1,500']],
  ['no estimate, which is not an estimate of nothing', undefined, ['-', '-', '-', '-']],
])('redeeming today, with %s', async (_, estimate, [gain, shortTax, longTax, exitLoad]) => {
  const cards = ['Gains & Taxes', 'Exit Load'].map(label => <RedeemComponent key={label} label={label} data={estimate} />);
  await draw(cards);
  // Both cards start closed and show their titles alone; the figures may appear only after the
  // presses.
  expect(document.body.textContent).toBe('Gains & TaxesExit Load');
  await pressText('Gains & Taxes');
  await pressText('Exit Load');
  // textContent joins neighbouring texts without spaces, hence the run-together words.
  expect(document.body.textContent).toBe(
    `Gains & TaxesGainsLong Term Gains${gain}Total TaxSTCG Tax${shortTax}LTCG Tax${longTax}Exit LoadExit Load${exitLoad}`,
  );
});
