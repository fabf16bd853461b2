/*
 * Checks the plain functions behind the analysis page: how days are written and labelled, how rows
 * become lines, and how shares are picked, named and written. The helpers at the top build points
 * and ranges, so that each case states only what matters to it.
 */
import { describe, expect, test } from 'vitest';
import { writeDay } from '../../../core/utils/days';
import { dateFormat, labelledDays, performanceSeries, type PerformancePoint } from './performance';
import { marketCaps, topHoldings, topSectors, weightText } from './weights';

/**
 * Points whose value doesn't matter; days are written day, month, year.
 */
const on = (...days: string[]): PerformancePoint[] => days.map(fullDate => ({ value: 1, fullDate }));
/**
 * Both ends belong to it: `range(2018, 2024)` has seven numbers.
 */
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
/**
 * The first day of each given month in each year: 2025 with months 1 and 2 gives 01/01/2025 and
 * 01/02/2025.
 */
const firsts = (years: number[], months: number[]) =>
  on(...years.flatMap(year => months.map(month => `01/${String(month).padStart(2, '0')}/${year}`)));

// The format is judged by what it makes of the first point. The pairs lie close to the limits: six
// months of a year drop the day and five keep it.
test.each([
  ['seven years', firsts(range(2018, 2024), [1]), '2018'],
  ['each month of five years', firsts(range(2020, 2024), range(1, 12)), "Jan '20"],
  ['six months of one year', firsts([2025], range(1, 6)), "Jan '25"],
  ['five months of one year', firsts([2025], range(1, 5)), "01 Jan '25"],
  ['one day in each of five years', firsts(range(2020, 2024), [1]), "01 Jan '20"],
  ['days of a few weeks', on('05/03/2025', '06/03/2025', '02/04/2025'), "05 Mar '25"],
])('the days of %s', (_, points, first) => expect(writeDay(points[0].fullDate, dateFormat(points))).toBe(first));

// The labels are counted back from the last year: eleven years go in steps of three from 2026 to
// 2017, and 2016 stays without one.
test.each([
  ['six years', range(2021, 2026), [2022, 2024, 2026]],
  ['five years', range(2022, 2026), range(2022, 2026)],
  ['eleven years', range(2016, 2026), [2017, 2020, 2023, 2026]],
])('below a chart of %s stand as many years between any two', (_, years, labelled) => {
  // Each year stands three times, as with several points in a year, and yet may be labelled only
  // once.
  const texts = years.flatMap(year => [year, year, year]).map(String);
  expect(labelledDays(texts).map(point => Number(texts[point]))).toEqual(labelled);
});

test('a graph becomes three lines; an amount that is missing counts as 0', () => {
  // One row feeds all three lines, and its ISO date becomes 31/12/2024 in each of them.
  const rows = [{ Date: '2024-12-31T00:00:00', InvestedCapital: 100, MarketValue: 120, BenchmarkValue: null }];
  expect(performanceSeries(rows)).toEqual([100, 120, 0].map(value => [{ value, fullDate: '31/12/2024' }]));
});

describe('shares', () => {
  // The weights rise from 1, so the largest come last and the functions can't pass by taking the
  // first rows.
  const rows = (Type: string, count: number) => range(1, count).map(Weight => ({ Name: `${Type} ${Weight}`, Type, Weight }));
  const all = [...rows('Equity', 25), ...rows('Debt', 3), ...rows('Gold', 4)];

  test('the ten largest holdings of a kind', () => {
    expect(topHoldings(all, 'Equity').map(({ name }) => name)).toEqual(
      range(16, 25)
        .reverse()
        .map(weight => `Equity ${weight}`),
    );
    // A kind with fewer than ten holdings comes whole, without others to fill it up.
    expect(topHoldings(all, 'Debt')).toHaveLength(3);
  });

  test('ten sectors, but every market cap; a sector of its own names it', () => {
    // Fourteen rows, more than the ten at which sectors stop.
    const caps = range(1, 14).map(Weight => ({ MarketCap: `Cap ${Weight}`, Sector: `Sector ${Weight}`, Weight }));
    expect(topSectors(caps)).toHaveLength(10);
    expect(marketCaps(caps)).toHaveLength(14);
    // The first row has weight 1 and both names, and goes by its sector; the other has no sector,
    // so its cap names it, and its weight of 9 puts it in front.
    expect(marketCaps([caps[0], { MarketCap: 'Large Cap', Weight: 9 }]).map(({ name }) => name)).toEqual(['Large Cap', 'Sector 1']);
  });

  // At most two decimals, with no zeros added: 0.126 is rounded up to 0.13, and 7 stays 7. A
  // missing weight reads as 0%.
  test.each([
    [12.5, '12.5%'],
    [7, '7%'],
    [0.126, '0.13%'],
    [null, '0%'],
  ])('%s reads %s', (weight, text) => expect(weightText(weight)).toBe(text));
});
