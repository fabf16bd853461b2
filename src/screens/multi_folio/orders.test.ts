/*
 * Checks the rules for redeeming and switching folios, from typed text to the order that is sent.
 * The tables first try a single part of a folio against its limits, then the dates and the units
 * asked about, then whole lists of rows, and last the finished order lines. Most cases start from
 * one folio of 4,000 units at 12.50, worth 50,000, and override only what they are about. Expected
 * messages are literal English texts, so changing a translation or the order of the checks can
 * break them.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import type { SwitchFolioRow } from '../../core/api/families/orders';
import type { ProductAmountLimits } from '../../core/api/families/products';
import { SCHEME_OPTIONS } from '../mf_orders/schemeOptions';
import { expectedDate, orderDay } from './expectedDate';
import { unitsAsked, type Entry } from './part';
import { redeemFault } from './redeem/redeemFault';
import { redemptionFault, redemptionLine } from './redeem/redemption';
import { switchFault } from './switch/switchFault';
import { switchingFault, switchingLine, type Switching } from './switch/switching';

/** 4,000 units of 12.50 rupees. */
const folio = (limits: Partial<SwitchFolioRow> = {}): SwitchFolioRow => ({
  scriptid: 11,
  FolioId: 7,
  Folio: '410101/22',
  DisplayName: 'Alpha',
  Free: 4000,
  NAV: 12.5,
  CurrentValue: 50000,
  ...limits,
});
/**
 * A most or a step of 0 stands for no limit: amounts(500, 200000) lets 200000 pass without any
 * check of steps.
 */
const amounts = (least: number, most = 0, step = 0) => ({
  Redemption_Amount_Minimum: least,
  Redemption_Amount_Maximum: most,
  Redemption_Amount_Multiple: step,
});
const units = (least: number, most = 0, step = 0) => ({
  Minimum_Redemption_Qty: least,
  Maximum_Redemption_Qty: most,
  Redemption_Qty_Multiplier: step,
});
/**
 * What the scheme switched into accepts, as opposed to the limits of the folio that is left.
 */
const bought = (least: number, most = 0, step = 0): ProductAmountLimits => ({
  Minimum_Purchase_Amount: least,
  Maximum_Purchase_Amount: most,
  Purchase_Amount_Multiplier: step,
});

/**
 * Said when only the whole folio can go, because a part of it could not satisfy the limits.
 */
const ALL = 'Please select All option!';
/**
 * The middle of a message: the cases put the kind of count before it and the allowed step after
 * it.
 */
const STEPS = 'not in proper multiplier, Allowed multiplier is';

// Redeeming may take exactly what is there: 50000 passes and 50000.01 does not. Text such as "1e3"
// or "ten" is no number and gets the message for too much. A folio worth 400 with a least amount
// of 500 can only go whole. For units that already holds when the free units equal the minimum, as
// with 10 and 10. Both ends of a range are allowed, so 5 passes units(5, 100).
test.each<['Amount' | 'Unit', string, Partial<SwitchFolioRow>, string | undefined]>([
  ['Amount', '50000', {}, undefined],
  ['Amount', '50000.01', {}, 'Value must be less than 50000'],
  ['Amount', '1,000', {}, undefined],
  ['Amount', '1e3', {}, 'Value must be less than 50000'],
  ['Amount', '400', { CurrentValue: 400, ...amounts(500) }, ALL],
  ['Amount', '250000', { CurrentValue: 300000, ...amounts(500, 200000) }, 'Value should be between 500 to 200000'],
  ['Amount', '200000', { CurrentValue: 300000, ...amounts(500, 200000) }, undefined],
  ['Amount', '900', amounts(1000), 'Minimum value should be 1000 or greater than'],
  ['Amount', '10.5', amounts(0, 0, 0.5), undefined],
  ['Amount', '10.25', amounts(0, 0, 0.5), `Amount ${STEPS} 0.5`],
  ['Unit', '4000', units(1, 4000), undefined],
  ['Unit', '4000.001', {}, 'Value must be less than 4000'],
  ['Unit', 'ten', {}, 'Value must be less than 4000'],
  ['Unit', '10', { Free: 10, ...units(10) }, 'Please select All unit from option!'],
  ['Unit', '5', units(5, 100), undefined],
  ['Unit', '4', units(5, 100), 'Value should be between 5 to 100'],
  ['Unit', '4', units(5), 'Value should be greater than 5'],
  ['Unit', '5.0005', units(0, 0, 0.001), `Unit ${STEPS} 0.001`],
])('redeeming by %s: "%s" of a folio with %o', (count, text, limits, fault) =>
  expect(redeemFault(folio(limits), { count, text })).toBe(fault),
);

// Switching a part has to stay below the whole: 49999.99 passes and 50000 does not. Limits of the
// target count as well: 399 units bring 4987.50, short of its 5000, while 400 bring exactly 5000.
// With 16,000 free units the folio is worth 200,000, so 150000 gets as far as the limits although
// `CurrentValue` still says 50,000. The target's step of 100 is enforced where the folio has a
// step of its own, and not where it has none. `as never` lets a matcher stand where the table
// wants a string.
test.each<['Amount' | 'Unit', string, Partial<SwitchFolioRow>, ProductAmountLimits | undefined, string | undefined]>([
  ['Amount', '49999.99', {}, undefined, undefined],
  ['Amount', '50000', {}, undefined, 'Value must be less than 50000'],
  ['Amount', '5', { Free: 0 }, undefined, ALL],
  ['Amount', '500', amounts(1000), undefined, 'Value should be greater than 1000'],
  ['Amount', '500', amounts(60000), undefined, ALL],
  ['Amount', '6000', amounts(1000, 5000), undefined, 'Value should be between  1000 to 5000'],
  ['Amount', '4999', {}, bought(5000), ALL],
  ['Amount', '150000', { Free: 16000, ...amounts(500) }, bought(1000, 100000), ALL],
  ['Amount', '150000', { Free: 16000, ...amounts(1000) }, bought(1000, 100000), 'Value should be between  1000 to 100000'],
  ['Amount', '1500', amounts(0, 0, 1000), undefined, `Amount ${STEPS} 1000`],
  ['Amount', '1550', amounts(0, 0, 10), bought(0, 0, 100), `Amount ${STEPS} 100`],
  ['Amount', '1550', {}, bought(0, 0, 100), undefined],
  ['Unit', '4000', {}, undefined, 'Value must be less than 4000'],
  ['Unit', '399', {}, bought(5000), expect.stringContaining('please increase your unit') as never],
  ['Unit', '400', {}, bought(5000), undefined],
  ['Unit', '1.5', units(0, 0, 1), undefined, `Unit ${STEPS} 1`],
])('switching by %s: "%s" of a folio with %o into a scheme with %o', (count, text, limits, target, fault) =>
  fault === undefined
    ? expect(switchFault(folio(limits), { count, text }, target)).toBeUndefined()
    : expect(switchFault(folio(limits), { count, text }, target)).toEqual(fault),
);

// 4 June 2024 is a Tuesday. At 15:59 two days lead to the 6th; at 16:00 the payment counts from
// Wednesday, so two more days are added for the weekend and it arrives on the 9th. The purchase
// ignores the cut-off and stays on the 6th. Without a number of days there is only a dash.
test.each([
  ['2024-06-03T10:00', 3, '06/06/2024', '06/06/2024'],
  ['2024-06-04T15:59', 2, '06/06/2024', '06/06/2024'],
  ['2024-06-04T16:00', 2, '09/06/2024', '06/06/2024'],
  ['2024-06-07T09:00', 1, '10/06/2024', '10/06/2024'],
  ['2024-01-03T23:00', 3, '09/01/2024', '08/01/2024'],
  ['2024-01-06T10:00', 1, '09/01/2024', '09/01/2024'],
  ['2024-01-07T10:00', undefined, '-', '-'],
])('an order of %s that settles in %s days is paid on %s, and buys on %s', (now, days, paid, buys) => {
  // Both dates start from the same moment; only the first goes through `orderDay`.
  expect([expectedDate(days, orderDay(dayjs(now))), expectedDate(days, dayjs(now))]).toEqual([paid, buys]);
});

// An amount is turned into units by the price: 1000 / 12.50 gives "80.000", a text with three
// decimals, while typed units come back as a number. Nothing is asked while the text differs from
// what was last left, or when it has a fault.
test.each<[Entry, string | undefined, string | number | undefined]>([
  [{ text: '' }, undefined, 4000],
  [{ count: 'All', text: '' }, undefined, 4000],
  [{ count: 'Amount', text: '1000' }, undefined, undefined],
  [{ count: 'Amount', text: '1000', left: '1000' }, undefined, '80.000'],
  [{ count: 'Amount', text: '9', left: '9' }, 'too little', undefined],
  [{ count: 'Amount', text: '2000', left: '1000' }, undefined, undefined],
  [{ count: 'Unit', text: '5', left: '5' }, undefined, 5],
])('of %o the back end is asked what so many units bring', (entry, fault, asked) => expect(unitsAsked(folio(), entry, fault)).toBe(asked));

/**
 * Passes every check of a redemption, so each case below spoils just one thing.
 */
const fine = { count: 'Amount', text: '1000', bankId: 5 } as const;
// The first failing check decides, whichever row fails it. Text of "0" or blanks counts as nothing
// typed, not as a wrong number.
test.each<[string, object[], string | undefined]>([
  ['nothing chosen', [], 'Please select any record.'],
  ['an amount', [fine], undefined],
  ['all of it', [{ ...fine, count: 'All', text: '' }], undefined],
  ['nothing said', [{ bankId: 5, text: '' }], 'Please fill all the fields.'],
  ['no amount', [{ ...fine, text: ' ' }], 'Please enter amount'],
  [
    'a bad amount before missing units',
    [
      { ...fine, text: '60000' },
      { ...fine, count: 'Unit', text: '' },
    ],
    'Enter valid amount',
  ],
  ['no units', [{ ...fine, count: 'Unit', text: '0' }], 'Please enter unit'],
  ['bad units', [{ ...fine, count: 'Unit', text: '4001' }], 'Please enter valid unit'],
  ['no bank in the second row', [fine, { ...fine, bankId: undefined }], 'Please fill all the fields.'],
])('a redemption with %s', (_, entries, fault) => {
  expect(redemptionFault(entries.map(entry => ({ folio: folio(), entry: entry as Entry })))).toBe(fault);
});
test('nobody redeems all of nothing', () => {
  // "All" needs no typed number, so only the free units can speak against it.
  expect(redemptionFault([{ folio: folio({ Free: 0 }), entry: { ...fine, count: 'All' } }])).toBe('Please enter valid unit');
});

const [growth] = SCHEME_OPTIONS;
/**
 * Inside the fund house neither bank nor mandate is needed; `away` adds what a switch to another
 * house is tried with.
 */
const within: Switching = { option: growth, count: 'Amount', text: '1000', targetId: 12 };
const away: Switching = { ...within, bankId: 5, mandateId: 6, targetFolio: 'New Folio' };
// The rows with 60000 and with no units are the same as for redemptions, yet here the missing
// units are reported first: the two kinds of order run their checks in a different sequence. In
// the last case the folio itself allows 1000, but the target's minimum of 5000 forbids it.
test.each<[string, boolean, Switching[], string | undefined]>([
  ['within the fund house', false, [within], undefined],
  ['to another one', true, [away], undefined],
  ['to another one without a mandate', true, [{ ...away, mandateId: undefined }], 'Please fill all the fields.'],
  ['to no scheme', false, [{ ...within, targetId: undefined }], 'Please select scheme'],
  [
    'with missing units before a bad amount',
    false,
    [
      { ...within, text: '60000' },
      { ...within, count: 'Unit', text: '0' },
    ],
    'Please enter unit',
  ],
  ['below what the target takes', false, [{ ...within, limits: bought(5000) }], 'Enter valid amount'],
])('a switch %s', (_, leavesHouse, entries, fault) => {
  expect(
    switchingFault(
      entries.map(entry => ({ folio: folio(), entry })),
      leavesHouse,
    ),
  ).toBe(fault);
});

const set = { ID: 99, GoalAssignID: 3 };
/**
 * The scheme's ID equals the `scriptid` of the sample folio, which is what makes its risk of 4
 * count as known.
 */
const seller = {
  clientRisk: 3,
  params: { buyMFInfo: { ID: 11, RiskId: 4 }, selectedUccId: 2, orderType: 'SELL', buySaleType: 'Sale' },
};
/**
 * Passing through JSON drops keys that are undefined, as happens when a body is serialised. The
 * date is removed this way too, so that expected orders need not name it.
 */
const sent = (line: object) => JSON.parse(JSON.stringify({ ...line, OrderDate: undefined }));
/**
 * Shared by both kinds of order. The comparison is exact, so a key that is null here must be sent
 * as null and not left out.
 */
const common = {
  ClientTradingID: 2,
  OrderSetID: 99,
  ProductID: 11,
  OrderType: 'SELL',
  BuySellType: 'Sale',
  OrderStatus: 5,
  FolioNo: '410101/22',
  ToFolioNo: null,
  DividentReinvestment: '',
  DPTxn: null,
  ToDPTxn: null,
  IsFee: 0,
  Price: null,
  securityId: null,
  TradeFlag: '',
  Suitability: false,
  IsFirstInstallmentProcessed: '',
};
// For all units a redemption sends the amount 0 and a switch an empty text. Number and text are
// told apart: units go as "4000" but as 0 when an amount was typed.
test.each<[Entry['count'], string, object, object]>([
  ['All', '', { Amount: 0, Unit: '4000', AllUnits: 1 }, { Amount: '', Unit: '4000', AllUnits: 1 }],
  ['Amount', '1000.50', { Amount: '1000.50', Unit: 0, AllUnits: 0 }, { Amount: '1000.50', Unit: 0, AllUnits: 0 }],
  ['Unit', '12.5', { Amount: '0', Unit: '12.5', AllUnits: 0 }, { Amount: '0', Unit: '12.5', AllUnits: 0 }],
])('the order for %s "%s", as it travels', (count, text, redeemed, switched) => {
  // No risk is listed here, so a redemption that carried `ClientRiskId` or `ProductRiskId` would
  // fail.
  expect(sent(redemptionLine({ folio: folio(), entry: { count, text, bankId: 5 } }, set, seller))).toEqual({
    ...common,
    ...redeemed,
    BankId: 5,
    MandateId: '',
    ToProductID: null,
    ToGoalAssignID: null,
  });
  // A switch names its target and the goal of the order set; a bank that was not chosen travels as
  // an empty text.
  expect(sent(switchingLine({ folio: folio(), entry: { ...within, count, text } }, set, seller))).toEqual({
    ...common,
    ...switched,
    BankId: '',
    MandateId: '',
    ToProductID: 12,
    ToGoalAssignID: 3,
    ClientRiskId: 3,
    ProductRiskId: 4,
  });
});

test('a folio of another scheme is ordered as what it is', () => {
  // Its `scriptid` of 12 differs from the 11 that the list was opened for, so `riskOf` finds no
  // risk.
  const other = { folio: folio({ scriptid: 12 }), entry: away };
  // Only the named keys are compared here. An unknown client risk is sent as an empty text.
  expect(sent(switchingLine(other, set, { ...seller, clientRisk: undefined }))).toMatchObject({
    ProductID: 12,
    BankId: 5,
    MandateId: 6,
    ClientRiskId: '',
    Suitability: false,
  });
  // An unknown product risk, by contrast, is left out of the order altogether.
  expect(sent(switchingLine(other, set, seller))).not.toHaveProperty('ProductRiskId');
});
