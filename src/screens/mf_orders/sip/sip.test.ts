/*
 * Checks the path from a plan to what is sent and to what the client is told: `changed` edits a
 * plan, `termOf` works out its term, `termFields` puts that in the order's form and `sipFault`
 * names the first obstacle. The date is frozen, because the soonest start is counted from today.
 * Small builders make a valid plan or form, and each case alters just the part that it is about.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { SipFrequencyRow } from '../../../core/api/families/products';
import { frequencyOptions } from '../frequencies';
import { sipFault, type SipForm } from './sipFault';
import { changed, termFields, termOf, type Plan } from './term';

const BSE = 1;
const NSE = 2;
/**
 * The hour is there on purpose: terms count from the start of the day, so 16:45 must not show in
 * any end.
 */
const start = new Date(2028, 0, 10, 16, 45);
// Only `Date` is faked; real timers go on running. With this today, 10 January is just far enough
// ahead to begin on, and 9 January is too near.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2028, 0, 3, 18, 0), toFake: ['Date'] })); // a week before
afterEach(() => void vi.useRealTimers());

const plan = (frequency: string, part: Partial<Plan> = {}): Plan => ({ frequency, start, instalments: '4', isEndless: false, ...part });
/**
 * Leaves out the mandate's end by default, so nothing is capped unless a caller asks for it.
 */
const sent = (chosen: Plan, exchangeId = BSE, mandateEnd?: string) => {
  const { EndDate, NumOfInstallment } = termFields(chosen, termOf(chosen, exchangeId, mandateEnd));
  return [EndDate, NumOfInstallment];
};

// Columns: frequency, end and number for four instalments, then end and number when endless. Four
// fortnights are eight weeks, from 10 January to 6 March in a leap year. A daily SIP ignores the
// 4: it ends 16 days on and sends 0. Only monthly and quarterly send 360 for an endless run.
test.each([
  ['DAILY', '01-26-2028', 0, '01-10-2058', 0],
  ['WEEKLY', '02-07-2028 T00:00:00+05:30', 4, '01-10-2058 T00:00:00+05:30', 0],
  ['ONCE IN A WEEK', '02-07-2028', 4, '01-10-2058', 0],
  ['FORTNIGHTLY', '03-06-2028 T00:00:00+05:30', 4, '01-10-2058 T00:00:00+05:30', 0],
  ['Twice a Month', '05-10-2028', 4, '01-10-2058', 0],
  ['MONTHLY', '05-10-2028', 4, '01-10-2058', 360],
  ['BUSSINESS DAY', '05-10-2028', 4, '01-10-2058', 0],
  ['QUARTERLY', '01-10-2029', 4, '01-10-2058', 360],
  ['SEMI ANNUALLY', '01-10-2030 T00:00:00+05:30', 4, '01-10-2058 T00:00:00+05:30', 0],
  ['ANNUAL', '01-10-2032 T00:00:00+05:30', 4, '01-10-2058 T00:00:00+05:30', 0],
  ['ANNUALLY', '01-10-2032 T00:00:00+05:30', 4, '01-10-2058 T00:00:00+05:30', 0],
])('%s: four instalments end on %s; until it is cancelled it runs thirty years', (frequency, end, count, horizon, endlessCount) => {
  expect(sent(plan(frequency))).toEqual([end, count]);
  expect(sent(plan(frequency, { isEndless: true, instalments: '' }))).toEqual([horizon, endlessCount]);
});

// HALF YEARLY is not among the known frequencies, so no step can work out its end. The chosen date
// therefore survives a new number, but not a start that comes after it. ANNUALLY has a step, so a
// new number drops the chosen date, and so does a change of frequency.
test('an end that the client chose stays where nothing else can tell it', () => {
  const end = new Date(2030, 5, 1);
  const endAfter = (frequency: string, part: Partial<Plan>) => changed(plan(frequency, { end }), part).end;
  expect(endAfter('HALF YEARLY', { instalments: '5' })).toBe(end);
  expect(endAfter('HALF YEARLY', { start: new Date(2031, 0, 10) })).toBeUndefined();
  expect(endAfter('ANNUALLY', { instalments: '5' })).toBeUndefined();
  expect(endAfter('ANNUALLY', { frequency: 'HALF YEARLY' })).toBeUndefined();
});

test('an end that the client chose counts, and an unknown frequency has no other', () => {
  const end = new Date(2030, 5, 1);
  // Four yearly steps would give 2032; the chosen day wins, while the typed number still travels
  // with it.
  expect(sent(plan('ANNUALLY', { end }))).toEqual(['06-01-2030 T00:00:00+05:30', 4]);
  expect(termOf(plan('HOURLY'), BSE, undefined).end).toBeUndefined();
});

// Whole steps are counted from 10 January 2028, and the end is the last step that fits. Up to 20
// March 2033 there are 62 months: 62 monthly, 20 quarterly and 10 half-yearly instalments.
// BUSSINESS DAY counts days here, though it counts months without a cap. A mandate already over
// gives 0, not a negative number, and a frequency without a step takes the mandate's own end.
test.each([
  ['MONTHLY', '2033-03-20', '62', '2033-03-10'],
  ['QUARTERLY', '2033-03-20', '20', '2033-01-10'],
  ['SEMI ANNUALLY', '2033-03-20', '10', '2033-01-10'],
  ['BUSSINESS DAY', '2028-02-10', '31', '2028-02-10'],
  ['DAILY', '2028-02-10', '31', '2028-02-10'],
  ['ANNUALLY', '2027-12-31', '0', '2028-01-10'],
  ['HOURLY', '2033-03-20', '', '2033-03-20'],
])('on NSE an endless %s SIP stops with the mandate on %s', (frequency, mandateEnd, instalments, end) => {
  const endless = plan(frequency, { isEndless: true, instalments: '' });
  const term = termOf(endless, NSE, mandateEnd);
  expect([term.isCapped, term.instalments, term.end?.format('YYYY-MM-DD')]).toEqual([true, instalments, end]);
  // 15:13:14 in India is 09:43:14 in UTC, so the day stays the same. An empty number is sent as 0.
  expect(termFields(endless, term)).toMatchObject({ EndDate: `${end}T09:43:14.000Z`, NumOfInstallment: Number(instalments) });
  expect(termOf(endless, BSE, mandateEnd).isCapped).toBe(false);
  // Thirty years from the start fall on this very day; a cap needs the mandate to end earlier than
  // that.
  expect(termOf(endless, NSE, '2058-01-10').isCapped).toBe(false);
});

const row = (SIP_FREQUENCY: string, least = 500): SipFrequencyRow => ({
  SIP_FREQUENCY,
  SIP_MINIMUM_INSTALLMENT_AMOUNT: least,
  SIP_MULTIPLIER_AMOUNT: 100,
  SIP_MINIMUM_INSTALLMENT_NUMBERS: 6,
  SIP_MAXIMUM_INSTALLMENT_NUMBERS: 60,
});

/**
 * Null lifts a limit: any number from one instalment up will do, and the amount needn't be a
 * multiple of anything.
 */
const UNLIMITED: SipFrequencyRow = {
  SIP_FREQUENCY: 'MONTHLY',
  SIP_MINIMUM_INSTALLMENT_AMOUNT: null,
  SIP_MULTIPLIER_AMOUNT: null,
  SIP_MINIMUM_INSTALLMENT_NUMBERS: null,
  SIP_MAXIMUM_INSTALLMENT_NUMBERS: null,
};

// On NSE the first row is split at its commas and later rows are ignored. On BSE each row gives
// one name, and repeated names are dropped.
test('NSE names all frequencies in its first row', () => {
  const names = (rows: SipFrequencyRow[], exchangeId: number) =>
    frequencyOptions(rows, exchangeId).map(({ SIP_FREQUENCY }) => SIP_FREQUENCY);
  expect(names([row('MONTHLY,QUARTERLY'), row('WEEKLY')], NSE)).toEqual(['MONTHLY', 'QUARTERLY']);
  expect(names([row('MONTHLY'), row('WEEKLY'), row('MONTHLY')], BSE)).toEqual(['MONTHLY', 'WEEKLY']);
});

type Case = Partial<SipForm> & { plan?: Partial<Plan>; name?: string; mandateEnd?: string };
/**
 * The defaults make a form without a fault: 12 instalments lie between 6 and 60, 1200 is a
 * multiple of 100, and day 10 matches the start. `plan`, `name` and `mandateEnd` shape the term;
 * whatever else a case holds replaces a field of the form.
 */
const faultOf = ({ plan: part = {}, name = 'MONTHLY', mandateEnd, ...form }: Case) => {
  const chosen = plan(name, { instalments: '12', ...part });
  // NSE, because a mandate's end caps nothing on BSE.
  const term = termOf(chosen, NSE, mandateEnd);
  const { isEndless } = chosen;
  return sipFault({
    frequency: row(name),
    amount: '1200',
    sipDay: '10',
    isEndless,
    term,
    mandateId: 2,
    needsBank: true,
    bankId: 1,
    ...form,
  });
};

// Only the first fault is reported, so the case without a frequency also leaves the amount empty
// to prove the order. An endless SIP capped at 2 instalments passes despite the minimum of 6;
// capped at 0 it is refused. 1234 leaves 34 over a multiple of 100.
test.each<[string, Case, string | undefined]>([
  ['a whole form', {}, undefined],
  ['no frequency', { frequency: undefined, amount: '' }, 'Select any frequency'],
  ['no amount', { amount: '' }, 'Enter amount'],
  ['a scheme without limits', { frequency: UNLIMITED, amount: '50', plan: { instalments: '1' } }, undefined],
  ['too little', { amount: '400' }, 'Amount must be greater than or equal to 500'],
  ['no day', { sipDay: undefined }, 'Please select SIP Day'],
  ['no start', { plan: { start: undefined } }, 'SIP Start Date: Select Date'],
  ['no start, with any day to begin on', { name: 'WEEKLY', plan: { start: undefined } }, 'SIP Start Date: Select Date'],
  ['a start that has come too near', { plan: { start: new Date(2028, 0, 9) }, sipDay: '9' }, 'SIP Start Date: Select Date'],
  ['a start on another day', { sipDay: '5' }, 'Start Date should be same as selected Subsequent month'],
  ['a weekly one begins on any day', { sipDay: '5', name: 'WEEKLY' }, undefined],
  ['a daily one has no day and no number', { name: 'DAILY', sipDay: undefined, plan: { instalments: '' } }, undefined],
  ['no number of instalments', { plan: { instalments: '' } }, 'No of Installment should not be empty'],
  ['too few of them', { plan: { instalments: '5' } }, 'min installment : 6 and max installment: 60'],
  ['too many of them', { plan: { instalments: '61' } }, 'min installment : 6 and max installment: 60'],
  ['any number, where 0 stands for no limit', { frequency: { ...row('MONTHLY'), SIP_MAXIMUM_INSTALLMENT_NUMBERS: 0 } }, undefined],
  [
    'too few of them, without a limit',
    { frequency: { ...row('MONTHLY'), SIP_MAXIMUM_INSTALLMENT_NUMBERS: null }, plan: { instalments: '5' } },
    'min installment : 6',
  ],
  ['until it is cancelled', { plan: { instalments: '', isEndless: true } }, undefined],
  ['as long as the mandate, if need be', { plan: { isEndless: true }, mandateEnd: '2028-03-31' }, undefined],
  [
    'a mandate that ends before the first instalment',
    { plan: { isEndless: true }, mandateEnd: '2028-01-31' },
    'min installment : 6 and max installment: 60',
  ],
  ['as long as he likes by a mandate without an end', { plan: { isEndless: true }, mandateEnd: '0001-01-01T00:00:00' }, undefined],
  ['an end that is to be chosen', { name: 'HOURLY' }, 'Select end date'],
  ['no bank for the first instalment', { bankId: undefined }, 'Select bank'],
  ['no bank when it is not paid now', { bankId: undefined, needsBank: false }, undefined],
  ['no mandate', { mandateId: undefined }, 'Please select mandate first'],
  ['steps of a hundred', { amount: '1234' }, 'Multiplier result invalid, it should be integer'],
])('%s', (_, form, fault) => expect(faultOf(form)).toBe(fault));
