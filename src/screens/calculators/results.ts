import { calculateLumpsumValue, calculateSIPValue, sipGrowth } from '../../core/utils/finance';
import { i18Key } from '../../i18n';
import type { InputName } from './inputs';

/** Interest paid out so many times a year, or left in the deposit. */
export type Payout = '12' | '4' | '2' | '1' | 'compound';
export type Choices = { isSip: boolean; payout: Payout; compounding: string };
/** Everything that can be set on the screen. A calculator reads what it has a box for. */
export type Given = Record<InputName, number> & Choices;

/** An amount and its name; a note follows the name in brackets. */
export type Figure = { title: string; note?: string; amount: number };
export type Results = {
  rows: readonly Figure[];
  /** What the chart makes of them: the upper part first. */
  parts?: readonly Figure[];
};

const figure = (title: string, amount: number, note?: string): Figure => ({ title, amount, note });

export const isGiven = (value: number) => value > 0;
/** Shown as long as something is missing. */
export const withoutAmount = (row: Figure): Figure => ({ ...row, amount: 0 });

/** What an investment becomes. */
export function mutualFund({ isSip, amount, rate, period }: Given): Results {
  const worth = isSip ? calculateSIPValue : calculateLumpsumValue;
  const { investmentAmount: invested, valueToday: total } = worth(amount, rate, period);
  return {
    rows: [figure(i18Key.INVESTTED_AMT_FILTER, invested), figure(i18Key.EST_RETURN, total - invested), figure(i18Key.TOTAL_VALUE, total)],
    parts: [
      figure(i18Key.ESTIMATED_AMOUNT, total - invested),
      figure(isSip ? i18Key.INVESTTED_AMT_FILTER : i18Key.LUMPSUM_AMOUNT, invested),
    ],
  };
}

/** What has to be invested for a goal. */
export function goal({ isSip, amount, rate, period }: Given): Results {
  const goalRow = figure(i18Key.GOAL_AMOUNT, amount);
  if (isSip) {
    const sip = amount / sipGrowth(rate, period);
    const invested = sip * 12 * period;
    const sipRow = figure(i18Key.MONTHLY_SIP_AMOUNT, Math.round(sip));
    return {
      rows: [
        goalRow,
        figure(i18Key.INVESTTED_AMT_FILTER, Math.round(invested)),
        sipRow,
        figure(i18Key.EST_RETURN, Math.round(amount - invested)),
      ],
      parts: [sipRow],
    };
  }
  const lumpsum = amount / (1 + rate / 100) ** period;
  const lumpsumRow = figure(i18Key.LUMPSUM_AMOUNT, Math.round(lumpsum));
  const earned = Math.round(amount - lumpsum);
  return {
    rows: [goalRow, lumpsumRow, figure(i18Key.EST_RETURN, earned)],
    parts: [figure(i18Key.ESTIMATED_AMOUNT, earned), lumpsumRow],
  };
}

const PAYOUT_NAMES = { 12: i18Key.PER_MONTH, 4: i18Key.PER_QUARTER, 2: i18Key.PER_HAIF_YEAR, 1: i18Key.PER_YEAR };

/** What a deposit earns, and what is paid on its last day. */
export function fixedDeposit({ amount, rate, period, payout, compounding }: Given): Results {
  const deposited = figure(i18Key.INVESTTED_AMT_FILTER, amount);
  const parts = (interest: number) => [figure(i18Key.ESTIMATED_AMOUNT, interest), figure(i18Key.INVESTED_AMOUNT, amount)];

  if (payout === 'compound') {
    const times = Number(compounding);
    const total = Math.round(amount * (1 + rate / 100 / times) ** (times * period));
    const interest = Math.round(total - amount);
    return {
      rows: [deposited, figure(i18Key.EST_RETURN, interest), figure(i18Key.MATURITY_AMOUNT, total)],
      parts: parts(interest),
    };
  }

  const times = Number(payout);
  const earned = (amount * rate * period) / 100;
  // In whole rupees for each payout of a year.
  const inOneOfThem = Math.round(earned / times);
  const total = inOneOfThem * times;
  const perPayout = Math.round(inOneOfThem / period);
  const lastPeriod = (period * times) % 1 || 1; // half a year, where interest is paid by the year
  return {
    rows: [
      deposited,
      figure(i18Key.EST_RETURN, perPayout, PAYOUT_NAMES[payout]),
      figure(i18Key.TOTAL_INTEREST_AMOUNT, total),
      figure(i18Key.MATURITY_AMOUNT, Math.round(amount + perPayout * lastPeriod)),
    ],
    parts: parts(Math.round(earned)),
  };
}

/** What is left of an investment from which an amount is taken at the start of each month. Below zero it is what was missing. */
export function withdrawalPlan({ amount, rate, period, withdrawal }: Given): Results {
  const months = 12 * period;
  let left = amount;
  for (let month = 0; month < months; month++) {
    const rest = left - withdrawal;
    left = Math.round(rest + (rest * rate) / 1200);
  }
  return {
    rows: [
      figure(i18Key.INVESTTED_AMT_FILTER, amount),
      figure(i18Key.TOTAL_WITHDRAWAL, withdrawal * months),
      figure(i18Key.FINAL_VALUE, left),
    ],
  };
}

/** What two funds earn while an investment moves from one to the other in equal parts, one at the start of each month. */
export function transferPlan({ amount, liquid, equity, period }: Given): Results {
  const transfer = amount / Math.ceil(period);
  const funds = { liquid: amount, equity: 0 };
  const earned = { liquid: 0, equity: 0 };
  for (let month = 0; month < period; month++) {
    funds.liquid -= transfer;
    funds.equity += transfer;
    const length = Math.min(1, period - month); // the last one may be half a month
    for (const [fund, rate] of [
      ['liquid', liquid],
      ['equity', equity],
    ] as const) {
      const returns = (funds[fund] * rate * length) / 1200;
      funds[fund] += returns;
      earned[fund] += returns;
    }
  }
  const [liquidReturns, equityReturns] = [Math.round(earned.liquid), Math.round(earned.equity)];
  return {
    rows: [
      figure(i18Key.TOTAL_INVESTMENT, amount),
      figure(i18Key.STP_PER_MONTH, Math.round(transfer)),
      figure(i18Key.RETURNS_LIQUID_FUND, liquidReturns),
      figure(i18Key.RETURNS_EQUITY_FUND, equityReturns),
      figure(i18Key.FUTURE_VALUE, Math.round(funds.liquid + funds.equity)),
    ],
    parts: [figure(i18Key.LIQUID_RETURNS, liquidReturns), figure(i18Key.EQUITY_RETURNS, equityReturns)],
  };
}

/** What a loan costs. */
export function loan({ amount, rate, period }: Given): Results {
  const monthly = rate / 1200;
  const months = 12 * period;
  const growth = (1 + monthly) ** months;
  const instalment = (amount * monthly * growth) / (growth - 1);
  const interest = figure(i18Key.TOTAL_INTEREST, Math.round(instalment * months - amount));
  const principal = figure(i18Key.PRINCIPAL_AMOUNT, Math.round(amount));
  return {
    rows: [
      figure(i18Key.MONTHLY_EMI, Math.round(instalment)),
      principal,
      interest,
      figure(i18Key.TOTAL_VALUE, Math.round(instalment * months)),
    ],
    parts: [interest, principal],
  };
}

/** The SIP that grows to an amount, and what whole rupees a month really grow to. */
export function sipTowards(amount: number, rate: number, years: number) {
  const growth = sipGrowth(rate, years);
  const sip = Math.round(amount / growth);
  const total = Math.round(sip * growth);
  const rows = [
    figure(i18Key.SIP_MONTHLY, sip),
    figure(i18Key.EXP_RETURNS, Math.round(total - sip * 12 * years)),
    figure(i18Key.TOTAL_VALUE, total),
  ];
  return [amount, rate, years].every(isGiven) ? rows : rows.map(withoutAmount);
}
