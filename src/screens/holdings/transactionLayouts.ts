import { i18Key } from '../../i18n';

const column = <Label extends string, Value extends string>(label: Label, value: Value) => ({ label, value });
const AMOUNT = column(i18Key.AMOUNT, 'amount');
const QUANTITY = column(i18Key.QUANTITY, 'units');
const PRICE = column(i18Key.PRICE, 'price');
const UNITS = column(i18Key.UNIT, 'units');
const NAV = column(i18Key.NAV, 'price');

/** What a transaction shows, by the kind of product. What bears interest also shows for how long. */
export const TRANSACTION_LAYOUTS = {
  share: { chip: 'ISIN', columns: [AMOUNT, QUANTITY, PRICE] },
  unlisted: { columns: [AMOUNT, QUANTITY, PRICE] },
  note: { columns: [AMOUNT, QUANTITY, NAV] },
  fund: { chip: 'Folio', columns: [AMOUNT, QUANTITY, NAV] },
  mutualFund: { chip: 'Folio', columns: [AMOUNT, UNITS, NAV] },
  interest: {
    hasPeriod: true,
    columns: [column(i18Key.INVESTED_VALUE, 'amount'), column(i18Key.INTEREST_RATE, 'rate'), column(i18Key.MATURITY_DATE, 'maturity')],
  },
  account: { columns: [AMOUNT] },
  // The back end gives a price for some of these and a rate for others, and not all come in units.
  debt: { columns: [AMOUNT, column(i18Key.UNIT, 'unitsIfAny')] },
} as const satisfies Record<string, TransactionLayout>;

export type TransactionLayout = {
  chip?: 'ISIN' | 'Folio';
  hasPeriod?: true;
  columns: readonly { label: string; value: 'amount' | 'units' | 'unitsIfAny' | 'price' | 'rate' | 'maturity' }[];
};
