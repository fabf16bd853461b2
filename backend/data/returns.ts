import { daysSince, inDays, inMonths } from './days.ts';
import { xirr } from './holdings.ts';
import { schemes, type Scheme } from './schemes.ts';
import { priceOf, securityOf } from './securities.ts';

const round = (value: number) => Math.round(value * 100) / 100;
const YEARS = [1, 3, 5];

/** By what a scheme has grown from one day to a later one, both told in days before today. Per cent. */
export function growth({ ID }: Scheme, from: number, to = 0) {
  const security = securityOf(ID);
  return round((priceOf(security, to) / priceOf(security, from) - 1) * 100);
}

/** A scheme's yearly returns over one, three and five years, counted from the same day of that year. */
export const yearlyReturns = (scheme: Scheme) =>
  YEARS.map(years => {
    const from = daysSince(inMonths(inDays(0), -12 * years))!;
    return round(((1 + growth(scheme, from) / 100) ** (1 / years) - 1) * 100);
  });

/** The same for somebody who paid in every month. */
export const sipReturns = ({ ID }: Scheme) =>
  YEARS.map(years => {
    const security = securityOf(ID);
    const days = Array.from({ length: 12 * years }, (_, month) => Math.round((365 / 12) * (month + 1)));
    const units = days.reduce((sum, day) => sum + 1000 / priceOf(security, day), 0);
    return xirr(new Map([[0, units * priceOf(security, 0)], ...days.map(day => [day, -1000] as const)]));
  });

/** Where a scheme stands among those of its category, over one, three and five years. */
export function rankings(scheme: Scheme) {
  const peers = schemes.filter(({ category, words }) => category === scheme.category && words === scheme.words).map(yearlyReturns);
  return yearlyReturns(scheme).map((own, at) => {
    const rank = peers.filter(peer => peer[at] > own).length + 1;
    return {
      own,
      rank,
      peers: peers.length,
      quartile: Math.ceil((rank / peers.length) * 4),
      average: round(peers.reduce((sum, peer) => sum + peer[at], 0) / peers.length),
    };
  });
}
