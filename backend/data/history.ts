import type { GraphRow } from '../../src/core/api/families/portfolioRecords.ts';
import { inDays } from './days.ts';
import { standing, type Holding } from './holdings.ts';
import { benchmarks, priceOf } from './securities.ts';

const round = (value: number) => Math.round(value * 100) / 100;

/** What was invested and what it was worth, over the holdings' whole life or a part of it. The last point is today's total. */
export function history(holdings: Holding[], part: { benchmark?: number; from?: number; to?: number } = {}): GraphRow[] {
  const { benchmark, from = Infinity, to = 0 } = part;
  const trades = holdings.flatMap(({ position }) => position.trades);
  const start = Math.min(from, Math.max(0, ...trades.map(({ days }) => days)));
  if (start <= to) return [];
  // A point a month, but at least eight and at most sixty.
  const points = Math.min(60, Math.max(8, Math.round((start - to) / 30)));
  const index = benchmarks.find(({ ID }) => ID === benchmark)?.security;

  return Array.from({ length: points + 1 }, (_, at) => {
    const day = Math.round(start - ((start - to) * at) / points);
    const sums = { invested: 0, value: 0 };
    for (const { position } of holdings) {
      const { invested, value } = standing(position, day);
      sums.invested += round(invested); // each holding by itself, as in the summary
      sums.value += round(value);
    }
    // The same money, at the same time, in the index.
    const inIndex = (sum: number, { days, units, amount }: (typeof trades)[number]) =>
      days < day || !units ? sum : sum + (Math.sign(units) * amount * priceOf(index!, day)) / priceOf(index!, days);
    return {
      Date: inDays(-day),
      InvestedCapital: round(sums.invested),
      MarketValue: round(sums.value),
      BenchmarkValue: index ? round(trades.reduce(inIndex, 0)) : null,
    };
  });
}
