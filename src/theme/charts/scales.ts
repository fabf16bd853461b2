/** What a point shows; without a value it has no mark. */
export type Value = number | null | undefined;

export type TextOf = (value: number) => string;

const isNumber = (value: Value): value is number => Number.isFinite(value);
const tidy = (value: number) => Number(value.toPrecision(12)); // 0.6, not 0.6000000000000001

/** The smallest and the largest value; 0 and 0 when there is none. */
export function extent(values: readonly Value[]): readonly [low: number, high: number] {
  const known = values.filter(isNumber);
  return known.length ? [Math.min(...known), Math.max(...known)] : [0, 0];
}

/** At most so many of the points, evenly spread, with the first and the last: a screen shows no more than it has columns. */
export function evenly<Point>(points: readonly Point[], most: number): readonly Point[] {
  const count = Math.floor(most);
  if (points.length <= count) return points;
  return Array.from({ length: count }, (_, at) => points[Math.round((at * (points.length - 1)) / (count - 1))]);
}

/** 1, 1.5, 2, 2.5, 3 ... from `least` up. */
function* roundSteps(least: number) {
  const first = Math.floor(Math.log10(least));
  for (let power = first; power < first + 12; power++) {
    for (const digit of [1, 1.5, 2, 2.5, 3, 4, 5, 6, 8]) {
      const step = tidy(digit * 10 ** power);
      if (step >= tidy(least)) yield step;
    }
  }
}

const digits = (text: string) => text.replace(/\D/g, '').replace(/^0+|0+$/g, '');

/** Whether a text keeps all digits of its value: "1 L" does for 1,00,000, not for 1,20,000. */
const isExact = (value: number, textOf: TextOf) => digits(textOf(value)) === digits(textOf(tidy(value * 1e8)));

/**
 * The round values at which the axis is labelled: at least two sections and at most `sections` around all `values`.
 * Steps that their texts would round are passed over, so a nearly flat line gets a wider axis. A flat one runs through the middle.
 */
export function valueTicks(values: readonly Value[], sections: number, textOf: TextOf = String): number[] {
  const [low, high] = extent(values);
  for (const step of roundSteps((high - low || Math.abs(high) / 10 || sections) / sections)) {
    const first = Math.floor(low / step);
    const needed = Math.ceil(high / step) - first;
    const count = Math.max(2, needed);
    const below = first - Math.floor((count - needed) / 2);
    const start = low >= 0 ? Math.max(below, 0) : below;
    const ticks = Array.from({ length: count + 1 }, (_, index) => tidy((start + index) * step));
    if (needed <= sections && ticks.every(tick => isExact(tick, textOf))) return ticks;
  }
  return [low, high];
}

/** Zero and `sections` even steps around `high`. Steps that their texts would round are passed over. */
export function evenTicks(high: number, sections: number, textOf: TextOf): number[] {
  for (const step of roundSteps((high || sections) / sections)) {
    const ticks = Array.from({ length: sections + 1 }, (_, index) => tidy(index * step));
    if (ticks.every(tick => isExact(tick, textOf))) return ticks;
  }
  return [0, high];
}

/** Turns a value into its distance from the top of a plot. */
export function heightScale([low, high]: readonly [number, number], height: number) {
  return (value: number) => (high === low ? height / 2 : height * ((high - value) / (high - low)));
}

/** Where points stand in a plot: `at` their times, or one even step apart. A single point stands in the middle. */
export function positions(count: number, width: number, inset = 0, at?: readonly number[]) {
  const places = at ?? Array.from({ length: count }, (_, index) => index);
  const first = places[0];
  const span = places[count - 1] - first;
  return Array.from({ length: count }, (_, index) => (span ? inset + ((places[index] - first) / span) * (width - 2 * inset) : width / 2));
}

/** Which points are labelled: the first and the last among them, with `room` for each and no text twice in a row. */
export function labelled(labels: readonly string[], places: readonly number[], room: number) {
  for (let count = labels.length; count > 1; count--) {
    const chosen = Array.from({ length: count }, (_, index) => Math.round((index * (labels.length - 1)) / (count - 1)));
    if (spaced(chosen, places, room).length === count)
      return chosen.filter((point, index) => !index || labels[point] !== labels[chosen[index - 1]]);
  }
  return labels.length ? [0] : [];
}

/** Leaves out the points that have no `room` before the next one. */
export const spaced = (points: readonly number[], places: readonly number[], room: number) =>
  points.reduceRight<number[]>((kept, point) => (kept.length && places[kept[0]] - places[point] < room ? kept : [point, ...kept]), []);

/** The point whose place is closest to a finger. */
export function nearest(places: readonly number[], x: number) {
  return places.reduce((best, place, index) => (Math.abs(place - x) < Math.abs(places[best] - x) ? index : best), 0);
}

/** A good guess, made before anything is drawn. */
export const textWidth = (text: string, fontSize: number) => text.length * fontSize * 0.58;

/** Where each part of a bar begins and ends. Losses hang below zero. */
export function stacked(parts: readonly number[]) {
  const ends = { up: 0, down: 0 };
  return parts.map(part => {
    const side = part < 0 ? 'down' : 'up';
    const from = ends[side];
    ends[side] += part;
    return [from, ends[side]] as const;
  });
}
