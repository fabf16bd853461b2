export type Range = { min: number; max: number; step: number };

const within = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value));

/** From thousands to crores, the same way on the slider is the same factor. Elsewhere it is the same difference. */
const isWide = ({ min, max }: Range) => max / min >= 1000;

/** Where a value stands: 0 at the slider's start, 1 at its end. What is no number stands at the start. */
export function shareOf(value: number, range: Range) {
  const { min, max } = range;
  const share = isWide(range) ? Math.log(value / min) / Math.log(max / min) : (value - min) / (max - min);
  return within(share, 0, 1) || 0;
}

/** The value at such a place, on one of the steps. A finger finds no more than two digits of a large amount. */
export function valueAt(share: number, range: Range) {
  const { min, max, step } = range;
  const place = within(share, 0, 1);
  const value = isWide(range) ? min * (max / min) ** place : min + place * (max - min);
  const grain = isWide(range) ? Math.max(step, 10 ** (Math.floor(Math.log10(value)) - 1)) : step;
  return within(Math.round(value / grain) * grain, min, max);
}

/** So many steps up or down; from a value between two steps the first one leads to its neighbour. */
export function stepsFrom(value: number, steps: number, { min, max, step }: Range) {
  const place = (value || 0) / step;
  return within(((steps > 0 ? Math.floor(place) : Math.ceil(place)) + steps) * step, min, max);
}
