/*
 * Checks the pure arithmetic of the charts with worked numbers: thinning points, choosing axis
 * ticks, mapping values to heights, placing and labelling points, and stacking bars. Nothing is
 * rendered, and the tables call the helpers of `scales` directly with plain numbers. One test goes
 * through `layout` instead, because the room for a label depends on several of those helpers
 * together. The text functions at the top matter as much as the values: a tick step is accepted
 * only if its texts keep all digits.
 */
import { describe, expect, test } from 'vitest';
import { formatAmount } from '../../core/utils/numbers';
import { layout } from './layout';
import { evenly, evenTicks, heightScale, labelled, nearest, positions, stacked, valueTicks } from './scales';

/**
 * Exact below one lakh and coarse above it, so one axis can mix exact and rounded texts.
 */
const lakhs = (value: number) => (value < 1_00_000 ? `${value}` : `${Math.round(value / 1_00_000)} L`);
/**
 * Rounds small amounts too: 400 reads "0 K".
 */
const wholeUnits = (value: number) => (value < 1_00_00_000 ? `${Math.round(value / 1000)} K` : `${Math.round(value / 1_00_00_000)} Cr`);
const short = (value: number) => formatAmount(value, 1);

// The fraction of 390.5 is cut off, since a count must be whole. The set shows that no point is
// picked twice.
test('thirteen years of days are no more points than fit, from the first to the last', () => {
  const days = Array.from({ length: 4700 }, (_, day) => day);
  const shown = evenly(days, 390.5);
  expect([shown.length, new Set(shown).size, shown[0], shown.at(-1)]).toEqual([390, 390, 0, 4699]);
  expect(evenly([1, 2, 3], 390)).toEqual([1, 2, 3]);
});

describe('the value axis', () => {
  // A flat 1,50,000 at a step of 10,000 needs no section, gets the minimum of two, and starts one
  // step lower, at 1,40,000. Hidden amounts contain no digits, so every step counts as exact and
  // the first that fits is taken.
  test.each([
    ['growth', [1_00_000, 8_60_000], 4, short, [0, 2_50_000, 5_00_000, 7_50_000, 10_00_000]],
    ['one value, or a flat line', [1_50_000], 4, short, [1_40_000, 1_50_000, 1_60_000]],
    // With steps of 10,000 all labels would read "1.5 Cr".
    ['a nearly flat line', [1_50_00_000, 1_50_40_000], 4, short, [1_50_00_000, 1_60_00_000, 1_70_00_000]],
    // With steps of 40,000 the highest would read "1 L" at 1,20,000.
    ['texts in whole lakhs', [0, 1_20_000], 5, lakhs, [0, 1_00_000, 2_00_000]],
    // With steps of 500 two labels would read "2 K".
    ['texts in whole thousands and crores', [0, 2001], 5, wholeUnits, [0, 1000, 2000, 3000]],
    ['one of them reached', [0, 1_00_000], 5, lakhs, [0, 20_000, 40_000, 60_000, 80_000, 1_00_000]],
    ['losses', [-3.4, 2.1], 5, String, [-4.5, -3, -1.5, 0, 1.5, 3]],
    ['fractions', [0, 0.9], 4, String, [0, 0.25, 0.5, 0.75, 1]],
    ['only zeros', [0, 0], 4, String, [0, 1, 2]],
    ['nothing', [], 4, String, [0, 1, 2]],
    ['gaps', [null, 10, undefined, NaN, 50], 4, String, [10, 20, 30, 40, 50]],
    ['hidden amounts', [10, 50], 4, () => '***', [10, 20, 30, 40, 50]],
  ])('%s', (_, values, sections, textOf, ticks) => expect(valueTicks(values, sections, textOf)).toEqual(ticks));

  // Here the count of sections is fixed, so a rejected step widens the axis: 1,60,000 ends up
  // under a top of 5,00,000. A high of 0 is replaced by the number of sections, which gives steps
  // of 1.
  test.each([
    ['exact texts', 4_10_000, [0, 1_00_000, 2_00_000, 3_00_000, 4_00_000, 5_00_000]],
    // With steps of 40,000 the highest would read "2 L", and so would the one below.
    ['texts in whole lakhs', 1_60_000, [0, 1_00_000, 2_00_000, 3_00_000, 4_00_000, 5_00_000]],
    ['nothing', 0, [0, 1, 2, 3, 4, 5]],
  ])('five sections: %s', (_, high, ticks) => expect(evenTicks(high, 5, lakhs)).toEqual(ticks));

  // Sine and cosine of the seed give the same values on each run, so a failure can be repeated.
  // The powers of ten vary the magnitude, and the signs mix gains with losses.
  test('every value lies within it and no two labels read alike, whatever the values', () => {
    for (let seed = 1; seed < 500; seed++) {
      const values = [Math.sin(seed) * 10 ** (seed % 9), Math.cos(seed * 7) * 10 ** (seed % 8)];
      const ticks = valueTicks(values, 4, short);
      expect(ticks[0]).toBeLessThanOrEqual(Math.min(...values));
      expect(ticks.at(-1)).toBeGreaterThanOrEqual(Math.max(...values));
      expect(new Set(ticks.map(short)).size).toBe(ticks.length);
    }
  });
});

// Distances count from the top, so 100 maps to 0. The flat range would otherwise divide by zero.
test('heights: the top value at the top, a range without extent in the middle', () => {
  expect([100, 50, 0].map(heightScale([0, 100], 200))).toEqual([0, 100, 200]);
  expect(heightScale([7, 7], 200)(7)).toBe(100);
});

// By time, 10 lies a quarter of the way from 0 to 40, hence 25. Equal dates have no span to divide
// by and fall back to the middle.
test.each([
  ['even steps', 3, 0, undefined, [0, 50, 100]],
  ['room at the sides', 3, 10, undefined, [10, 50, 90]],
  ['by time', 3, 0, [0, 10, 40], [0, 25, 100]],
  ['a single point in the middle', 1, 10, undefined, [50]],
  ['one date for all', 2, 0, [5, 5], [50, 50]],
  ['none', 0, 0, undefined, []],
])('places: %s', (_, count, inset, at, places) => expect(positions(count, 100, inset, at)).toEqual(places));

// With one point the plot is only twice the inset wide, 30, and the point stands at 15. A label
// room of 40 reaches to 35, which the right padding has to cover.
test('the name of a single day ends with the chart: a longer one would be dragged to its empty end', () => {
  const { room, padding, labelRoom } = layout({ width: 300, height: 200, labels: ['24/12'], step: 40, inset: 15 }, [1]);
  expect(room.places[0] + labelRoom / 2).toBeLessThanOrEqual(room.width + padding.right);
});

describe('labels', () => {
  const months = Array.from({ length: 12 }, (_, month) => String(month));
  // Twelve points over 110 stand 10 apart, so a room of 50 needs five steps between labels.
  const places = positions(12, 110);

  // For the repeated year, six candidates fit: 0, 2, 4, 7, 9 and 11. Repeats are dropped only
  // after that, so 2020 stands at point 2 although it begins at point 1.
  test.each([
    ['all fit', months, 9, [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]],
    ['they would overlap', months, 50, [0, 6, 11]],
    ['only one fits', months, 200, [0]],
    ['the same year for many points', ['2019', ...Array(11).fill('2020')], 20, [0, 2]],
    ['no points', [], 10, []],
  ])('%s', (_, labels, room, shown) => expect(labelled(labels, places, room)).toEqual(shown));
});

// 24 and 26 lie on either side of the midpoint, 25.
test('the point nearest to a finger, also beyond the ends', () => {
  expect([-20, 24, 26, 900].map(x => nearest([0, 50, 100], x))).toEqual([0, 0, 1, 2]);
});

// Gains and losses keep separate running ends, so the 4 continues from 3 and not from 1.
test('a bar: gains rise from zero, losses hang below it', () => {
  expect(stacked([3, -2, 4, -1])).toEqual([
    [0, 3],
    [0, -2],
    [3, 7],
    [-2, -3],
  ]);
});
