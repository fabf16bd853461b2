import type { SipFrequencyRow } from '../../core/api/families/products';

/** One row for each frequency: of several the last one holds, where the first one stood. */
export const frequencies = (rows: readonly SipFrequencyRow[]) => [...new Map(rows.map(row => [row.SIP_FREQUENCY, row])).values()];

/** "1,5,10" */
export const daysIn = (days: string | null | undefined) => (days ? days.split(',') : []);
