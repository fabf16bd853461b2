import { writeDay } from '../../core/utils/days';
import { Validator } from '../../core/utils/Validator';
import { i18Key } from '../../i18n';
import { CONST } from '../../theme/constants';
import type { Fact } from './FactRow';

/** One transaction as whoever opens its page knows it. */
export type Transaction = {
  Logo?: string | null;
  InvestmentName?: string;
  TransactionDate?: string;
  TransactionType?: string;
  Amount?: number | string;
  /** What a sale has brought. */
  NetPL?: number | string;
  /** The deposit's receipt. */
  FDR?: string;
  /** In years. */
  Tenure?: number | string;
  MaturityDate?: string;
  MaturityValue?: number | string;
  /** Per cent. */
  ExpectedInterest?: number | string;
};

const amountText = (amount: Transaction['Amount']) => CONST.RUPEE + Validator.formatValue(amount);

/** What the page tells under the name, and the facts below it; what is not known is left out. `years` is the word for them. */
export const TRANSACTION_FACTS = {
  PMSTransactionDetails: row => ({
    note: { label: i18Key.INVESTMENT_DATE, value: Validator.momentFormat(row.TransactionDate) },
    facts: known([
      [i18Key.INVESTED_AMOUNT, row.Amount && amountText(row.Amount)],
      [i18Key.INVESTMENT_TYPE, row.TransactionType],
      [i18Key.BOOKED_PNL, row.NetPL && CONST.RUPEE + row.NetPL],
    ]),
  }),
  FDTransactions: (row, years) => ({
    note: { label: i18Key.FDR, value: row.FDR },
    facts: [
      { label: i18Key.INVESTMENT_DATE, value: Validator.momentFormat(row.TransactionDate) },
      { label: i18Key.INVESTED_AMOUNT, value: amountText(row.Amount) },
      ...known([
        [i18Key.TENURE, row.Tenure && row.Tenure + years],
        [i18Key.TRANSACTION_TYPE, row.TransactionType],
        [i18Key.MATURITY_DATE, writeDay(row.MaturityDate, 'D MMMM YYYY')],
        [i18Key.MATURITY_AMOUNT, row.MaturityValue && amountText(row.MaturityValue)],
        [i18Key.EXPECTED_INTEREST, row.ExpectedInterest && `${row.ExpectedInterest}%`],
      ]),
    ],
  }),
} satisfies Record<string, (row: Transaction, years: string) => { note: Fact; facts: Fact[] }>;

const known = (facts: [label: string, value: string | number | undefined][]): Fact[] =>
  facts.flatMap(([label, value]) => (value ? { label, value } : []));
