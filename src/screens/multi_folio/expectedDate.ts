import dayjs, { type Dayjs } from 'dayjs';

const TUESDAY = 2;
/** From this hour on an order is one of the next day. */
const CUT_OFF = 16;

/** The day on which an order counts as placed. */
export const orderDay = (now = dayjs()) => (now.hour() < CUT_OFF ? now : now.add(1, 'day'));

/** When a fund house has settled an order: its days pass, and after a Tuesday a weekend lies between. */
export function expectedDate(days: unknown, from: Dayjs) {
  const settles = Number.parseInt(String(days), 10);
  return Number.isNaN(settles) ? '-' : from.add(settles + (from.day() > TUESDAY ? 2 : 0), 'day').format('DD/MM/YYYY');
}
