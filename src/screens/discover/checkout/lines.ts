import type { Id } from '../../../core/api/endpoint';
import type { FolioOption, ProductAmountLimits, SipFrequencyRow } from '../../../core/api/families/products';
import type { CartRow } from '../../../core/api/families/research';
import { EXCHANGE_IDS } from '../../../core/utils/status';
import { NEW_FOLIO } from '../../../state/invest/calls/folios';
import { daysIn, frequencies } from '../../mf_orders/frequencies';
import { folioNumberOf } from '../../mf_orders/orderLines';

/** A scheme to buy. One that comes from no cart has no `MFAddToCartId`. */
export type Item = Omit<CartRow, 'MFAddToCartId'> & { MFAddToCartId?: Id };

/** Least amounts in rupees; 0 for none. */
export type Limits = { least: number; leastInFolio: number; multiplier: number; riskId?: number | null };

/** What is known of an item, and what the client chose for it. */
export type Entry = {
  folios?: FolioOption[];
  limits?: Limits;
  /** In rupees, by the folio that was chosen when the limits came: a later choice changes no amount. */
  minimum?: number;
  sipDays?: string[];
  folio?: string;
  /** Until the client types one, the least amount stands there. */
  amount?: string;
  sipDay?: string;
};

/** One line of the order, as the client sees it and as it goes out. */
export type Line = {
  item: Item;
  folios: FolioOption[];
  folio: string;
  minimum: number;
  multiplier: number;
  riskId?: number | null;
  amount: string;
  sipDays: string[];
  sipDay?: string;
};

export function lineOf(
  item: Item,
  { folios = [], limits, minimum = 0, sipDays = [], folio = NEW_FOLIO.FolioNo, amount, sipDay }: Entry = {},
): Line {
  return {
    item,
    folios,
    folio,
    minimum,
    multiplier: limits?.multiplier ?? 0,
    riskId: limits?.riskId,
    amount: amount ?? (minimum ? String(minimum) : ''),
    sipDays,
    // Another exchange has other days.
    sipDay: sipDays.find(day => day === sipDay),
  };
}

/** What the exchange allows takes the place of an amount that was typed for another order. */
export const withLimits = (
  entry: Entry | undefined,
  { limits, sipDays }: Pick<Entry, 'limits' | 'sipDays'>,
  keepsAmount = false,
): Entry => ({
  ...entry,
  limits,
  sipDays,
  minimum: folioNumberOf(entry?.folio ?? NEW_FOLIO.FolioNo) ? limits?.leastInFolio : limits?.least,
  amount: keepsAmount ? entry?.amount : undefined,
});

export const lumpSumLimits = ([limits]: readonly ProductAmountLimits[]): Limits => ({
  least: limits?.Minimum_Purchase_Amount ?? 0,
  leastInFolio: limits?.Minimum_Additional_Purchase_Amount ?? 0,
  multiplier: 0,
  riskId: limits?.RiskId,
});

/** NSE has one row for all its frequencies, and names the days elsewhere. */
export function monthlySip(rows: readonly SipFrequencyRow[], exchangeId: number): { limits: Limits; sipDays: string[] } {
  const offered = frequencies(rows);
  const monthly = exchangeId === EXCHANGE_IDS.NSE ? offered.at(0) : offered.find(({ SIP_FREQUENCY }) => SIP_FREQUENCY === 'MONTHLY');
  const least = monthly?.SIP_MINIMUM_INSTALLMENT_AMOUNT ?? 0;
  return {
    limits: { least, leastInFolio: least, multiplier: monthly?.SIP_MULTIPLIER_AMOUNT ?? 0, riskId: monthly?.RiskId },
    sipDays: daysIn(monthly?.SIP_DATES),
  };
}
