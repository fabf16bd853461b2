import { Matrics } from '../metrics';
import { typography } from '../typography';
import { extent, heightScale, labelled, positions, spaced, textWidth, valueTicks, type TextOf, type Value } from './scales';

export const AXIS_FONT = typography.fontSizes.fs10;
export const AXIS_LINE = Math.round(AXIS_FONT * 1.4);

export type LayoutProps = {
  width: number;
  height: number;
  /** Room around the plot. On the left it grows with the values' texts. */
  padding?: Partial<Record<'top' | 'right' | 'bottom' | 'left', number>>;

  /** One text for each point, from left to right. As many are shown as fit, unless `labelledPoints` names them. */
  labels: readonly string[];
  labelledPoints?: readonly number[];
  /** Degrees by which the labels rise to the right, ending at their points. */
  tilt?: number;
  /** The points' times; without them they stand one even step apart. */
  at?: readonly number[];
  /** Room before the first point and after the last. */
  inset?: number;
  /** A fixed distance between points: a chart wider than its place is then dragged sideways. */
  step?: number;

  /** The ends of the value axis, and the values that are labelled; without them both follow the data. */
  domain?: readonly [low: number, high: number];
  ticks?: readonly number[];
  sections?: number;
  valueText?: TextOf;

  /** Only the marks, over the whole place: no axes, no texts, no grid. */
  bare?: boolean;
};

/** Where things stand in a plot, measured from its top left corner. */
export type Room = { width: number; height: number; places: readonly number[]; y: (value: number) => number };

/** Where everything in a chart with two axes stands. `banded`: each point has a band of its own, as bars need. */
export function layout(props: LayoutProps, values: readonly Value[], banded = false) {
  const { labels, inset = 0, step, domain, bare = false, valueText = String } = props;
  const padding = { ...(bare ? NO_PADDING : PADDING), ...props.padding };
  const height = props.height - padding.top - padding.bottom;

  const sections = Math.max(2, Math.min(props.sections ?? 5, Math.floor(height / (1.5 * AXIS_LINE))));
  const round = props.ticks ?? valueTicks(domain ?? values, sections, valueText);
  const [low, high] = domain ?? (bare ? extent(values) : [round[0], round[round.length - 1]]);
  const ticks = bare ? [] : round.filter(tick => tick >= low && tick <= high);
  const tickTexts = ticks.map(valueText);

  const left = Math.max(padding.left, ...tickTexts.map(text => textWidth(text, AXIS_FONT) + Matrics.ms(8)));
  const visible = props.width - left - padding.right;
  const width = step ? 2 * inset + (labels.length - 1) * step : visible;
  const places = positions(labels.length, width, banded ? width / labels.length / 2 : inset, props.at);
  const room: Room = { width, height, places, y: heightScale([low, high], height) };

  const named = bare ? [] : shownLabels(props, places);
  const gaps = named.slice(1).map((point, index) => places[point] - places[named[index]]);
  // The name of a single point must not reach over the end of a chart that is dragged: it would make it longer.
  const labelRoom = Math.min(visible, ...(gaps.length ? gaps : [step ?? visible]));
  return { room, padding, left, visible, ticks, tickTexts, named, labelRoom };
}

/** Tilted labels need the height of a line beside each other, level ones the width of their longest word: they may break. */
function shownLabels({ labels, tilt = 0, labelledPoints }: LayoutProps, places: readonly number[]) {
  const widest = Math.max(0, ...labels.flatMap(text => text.split(' ')).map(word => textWidth(word, AXIS_FONT)));
  const room = tilt ? AXIS_LINE / Math.sin((tilt * Math.PI) / 180) : widest + Matrics.ms(4);
  return labelledPoints ? spaced(labelledPoints, places, room) : labelled(labels, places, room);
}

const NO_PADDING = { top: 0, right: 0, bottom: 0, left: 0 };
const PADDING = { top: Matrics.ms(10), right: Matrics.ms(10), bottom: Matrics.ms(30), left: 0 };
