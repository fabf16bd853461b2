import dayjs, { type Dayjs } from 'dayjs';
import { CONST } from '../../theme/constants';
import { settings } from '../settings';
import { currentState } from '../store/current';
import { dayText } from './days';
import { roundTo } from './numbers';

// Corporate fixed deposits: limits, choices and the form's first values.
export const DEFAULT_INVESTMENT_AMOUNT = 75_000;
export const MINIMUM_INVESTMENT_AMOUNT = 5000;
export const MAXIMUM_INVESTMENT_AMOUNT = 99_00_00_000;
export const TENURE_OPTIONS = [12, 18, 24, 36, 50, 60];
export const INTEREST_PAYOUT_OPTIONS = [
  { id: 1, label: 'Monthly', value: 'Monthly' },
  { id: 2, label: 'Half Yearly', value: 'Half Yearly' },
  { id: 3, label: 'Yearly', value: 'Yearly' },
  { id: 4, label: 'Quarterly', value: 'Quarterly' },
  { id: 5, label: 'On Maturity', value: 'On-Maturity' },
] as const;
export type InterestPayout = (typeof INTEREST_PAYOUT_OPTIONS)[number]['value'];

export const DEPOSITOR_WISH_TO_NOMINATE = Object.freeze({ YES: 'Y', NO: 'N' });
export const EKYC_OTP_VERIFICATION_STATUS = Object.freeze({ SUCCESS: 'Y', FAILED: 'N' });
export const DEFAULT_SELECTED_OCCUPATION_CODE = 'SA';
export const DEFAULT_SELECTED_ANNUAL_INCOME_ID = 9;
export const DEFAULT_SELECTED_SOURCE_OF_WEALTH_ID = 2;

/** The issuer's payment page. */
export const FD_PAYMENT_BASE_URL = CONST.IS_DEVELOPING_MODE ? settings.testFdPayment : settings.fdPayment;
export const FD_PAYMENT_API_URL = CONST.IS_DEVELOPING_MODE ? '/uatdozevadozo/COS_Payconfirm.aspx' : '/INVAPIPAY/UserDetails1.aspx';

export const ABOUT_CORPORATE_FD =
  'A corporate fixed deposit is a term deposit offered by non-banking financial companies (NBFCs) and corporations, ' +
  'and regulated by the RBI. You invest a lump sum for a fixed tenure at a fixed rate of interest, as with a bank ' +
  'deposit, but often at higher rates.\n\n' +
  'Tenures are flexible, and you choose how you are paid: interest at regular intervals (monthly, quarterly or ' +
  'annually), or a cumulative payout at maturity.';

export const DEPOSIT_SUMMARY_VALIDATIONS = {
  minimumAmount: (amount: number) => amount >= MINIMUM_INVESTMENT_AMOUNT,
  isAmountValid: (amount: number) => amount % 1000 === 0,
  validInterestPayoutOption: (option: { value?: string } | null | undefined) =>
    INTEREST_PAYOUT_OPTIONS.find(({ value }) => value === option?.value),
};

/** Sums in binary end a trace beside the exact half of a paisa or rupee, which has to go up. */
const SURE_DECIMALS = 6;

const PAYOUTS_A_YEAR: Partial<Record<string, number>> = { Monthly: 12, Quarterly: 4, 'Half Yearly': 2, Yearly: 1 };

/**
 * What a deposit earns. Interest for a broken period is paid pro rata, and that payment counts as one more payout:
 * 50 months paid quarterly are 17 payouts. With `asAmountsAreShown` the texts follow the client's choice of decimals.
 */
export function calculateFixedDeposit(
  principal: number,
  annualInterestRate: number,
  frequency: InterestPayout,
  tenureMonths: number,
  asAmountsAreShown = false,
) {
  if (![principal, annualInterestRate, tenureMonths].every(value => value > 0)) {
    throw new Error('Principal, rate and tenure must be positive values');
  }
  const payoutsAYear = PAYOUTS_A_YEAR[frequency];
  if (!payoutsAYear && frequency !== 'On-Maturity') {
    throw new Error(`Invalid payout frequency. Use ${INTEREST_PAYOUT_OPTIONS.map(({ value }) => value).join(',')}`);
  }

  const summary = (perPayout: number, numberOfPayouts: number, totalInterest: number, maturityValue: number) => {
    const decimals = asAmountsAreShown && !currentState().Auth.isDecimalAmountFormated ? 0 : 2;
    const text = (amount: number) => roundTo(Number(amount.toFixed(SURE_DECIMALS)), decimals).toFixed(decimals);
    return {
      principal,
      interestPerPayout: text(perPayout),
      totalInterest: text(totalInterest),
      maturityValue: text(maturityValue),
      tenureMonths,
      annualInterestRate,
      payoutDetails: { perPayout, frequency, numberOfPayouts },
    };
  };

  if (!payoutsAYear) {
    const maturityValue = principal * (1 + annualInterestRate / 100) ** (tenureMonths / 12);
    const interest = maturityValue - principal;
    return summary(interest, 1, interest, maturityValue);
  }
  const perPayout = (principal * annualInterestRate) / 100 / payoutsAYear;
  const periods = tenureMonths / (12 / payoutsAYear);
  return summary(perPayout, Math.ceil(periods), perPayout * periods, principal);
}

const growth = (invested: number, value: number) => ({
  investmentAmount: Math.round(invested),
  valueToday: Math.round(value),
  percentage: (invested ? ((value - invested) / invested) * 100 : 0).toFixed(2),
});

/** What one rupee a month, paid at the start of each month, has grown to after some years. */
export function sipGrowth(annualReturn: number, years: number) {
  const rate = annualReturn / 100 / 12;
  const months = 12 * years;
  return rate ? (((1 + rate) ** months - 1) / rate) * (1 + rate) : months;
}

/** What monthly instalments are worth after some years. */
export const calculateSIPValue = (instalment: number, annualReturn: number, years: number) =>
  growth(instalment * 12 * years, instalment * sipGrowth(annualReturn, years));

export const calculateLumpsumValue = (amount: number, annualReturn: number, years: number) =>
  growth(amount, amount * (1 + annualReturn / 100) ** years);

/** A day of the month, 1 to 31, as forms and the back end hand it over. */
type Day = number | string | null | undefined;

/** Days that an exchange needs before the first instalment of a SIP. The text `SIP_MSG_2` says "7", in each catalog. */
export const SIP_NOTICE = 7;

function daysAhead(day: Day) {
  const today = dayjs().startOf('day');
  return today.date(Number(day)).diff(today, 'day');
}

/** The first day with that number after another day. Some months don't have it. */
function firstDay(day: number, after: Dayjs) {
  let month = after.startOf('month');
  while (day > month.daysInMonth() || !month.date(day).isAfter(after, 'day')) month = month.add(1, 'month');
  return month.date(day);
}
const gapEnd = () => dayjs().add(SIP_NOTICE, 'day');

/** The first instalment of a new SIP, "MM-DD-YYYY": at least a month away when one is paid with the order. */
export function getSipStartDate(day: Day, isFirstInstalmentNow?: boolean) {
  if (!(Number(day) >= 1 && Number(day) <= 31)) return '';
  return dayText(firstDay(Number(day), isFirstInstalmentNow ? dayjs().add(1, 'month') : gapEnd()));
}

/** The next such day comes too soon, so that the SIP begins a month later than one would expect. */
export const isSipDelayed = (day: Day) => !firstDay(Number(day), dayjs().subtract(1, 'day')).isAfter(gapEnd(), 'day');

/** 3 without a day, 2 for a day of this month that has passed, 1 for one up to 7 days ahead, 0 for a later one. */
export function getSipStartDateType(day: Day) {
  if (!day) return 3;
  const ahead = daysAhead(day);
  return ahead < 0 ? 2 : ahead <= SIP_NOTICE ? 1 : 0;
}

export const isSelectedDayWithinNext7Days = (day: Day) => getSipStartDateType(day) === 1;

const PERIODS: Partial<Record<string, readonly [number, 'month' | 'year']>> = {
  '1M': [1, 'month'],
  '3M': [3, 'month'],
  '6M': [6, 'month'],
  '1Y': [1, 'year'],
  '3Y': [3, 'year'],
  '5Y': [5, 'year'],
  MAX: [5, 'year'],
};

/** The first day of a chart's period, "YYYY-MM-DD". */
export function filterBy(period: string) {
  const span = PERIODS[period];
  return (
    span &&
    dayjs()
      .subtract(...span)
      .format('YYYY-MM-DD')
  );
}
