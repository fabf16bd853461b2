import type { Id } from '../../core/api/endpoint';
import type { SipFrequencyRow } from '../../core/api/families/products';
import { EXCHANGE_IDS } from '../../core/utils/status';

/** One row for each frequency: of several the last one holds, where the first one stood. */
export const frequencies = (rows: readonly SipFrequencyRow[]) => [...new Map(rows.map(row => [row.SIP_FREQUENCY, row])).values()];

/** "1,5,10", or 5 for a single day. */
export const daysIn = (days: Id | null | undefined) => (days ? String(days).split(',') : []);

/** What the client can choose from. NSE has one row for all its frequencies: "MONTHLY,QUARTERLY". */
export function frequencyOptions(rows: readonly SipFrequencyRow[], exchangeId: Id | undefined): SipFrequencyRow[] {
  const offered = frequencies(rows);
  if (Number(exchangeId) !== EXCHANGE_IDS.NSE) return offered;
  return offered.slice(0, 1).flatMap(row => (row.SIP_FREQUENCY?.split(',') ?? []).map(SIP_FREQUENCY => ({ ...row, SIP_FREQUENCY })));
}
