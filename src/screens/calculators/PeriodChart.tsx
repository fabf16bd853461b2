/*
 * Draws a calculator's results over several periods, as stacked bars or as areas, with a legend
 * below. The points are first split into names with colours and into amounts by period and part.
 * Chart, tips and legend all find a part by its index, so each point must list its parts in the
 * same order. An empty list of points draws nothing.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAmountText } from '../../core/utils/useAmountText';
import { useTranslation } from '../../i18n';
import { BarChart } from '../../theme/charts/BarChart';
import { Legend } from '../../theme/charts/Legend';
import { LineChart } from '../../theme/charts/LineChart';
import { evenTicks } from '../../theme/charts/scales';
import { frameOf } from '../../theme/frame';
import { Matrics } from '../../theme/metrics';
import { useLook } from '../../theme/useLook';
import { chartLabel } from './chartLabel';
import type { Figure } from './results';

type PeriodChartProps = {
  /** What the chart shows, read aloud. */
  label: string;
  kind: 'bars' | 'areas';
  /** One for each period; the same parts in each, the upper one first. */
  points: readonly { label: string; parts: readonly Figure[] }[];
  /** The page's room at both sides of the chart. */
  margin: number;
  onHold: (held: boolean) => void;
};

/** The results over shorter and longer periods. */
export function PeriodChart({ label, kind, points, margin, onHold }: PeriodChartProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText({ bareZero: true, exact: true });
  const { width } = frameOf(useWindowDimensions());
  // Stands below the hooks, which must run in the same order on each render, and above
  // `points[0]`, which an empty list does not have.
  if (!points.length) return null;

  const names = points[0].parts.map(({ title }, part) => ({ text: t(title), color: PART_COLORS[part] }));
  // One list for each period, with one amount for each part. With 22,486 over 60,000 the axis must
  // reach 82,486 for bars, but only 60,000 for areas.
  const amounts = points.map(({ parts }) => parts.map(({ amount }) => amount));
  // Bars stand on one another, areas before one another.
  const highest = Math.max(...amounts.map(parts => (kind === 'bars' ? parts.reduce((sum, part) => sum + part, 0) : Math.max(...parts))));
  const plot = {
    label,
    width: width - 2 * margin,
    height: HEIGHT,
    padding: { bottom: Matrics.ms(24), right: 0 },
    colors: { text: theme.cardTitles, pointAxis: AXIS_COLOR },
    labels: points.map(point => point.label),
    valueText: chartLabel,
    ticks: evenTicks(highest, 5, chartLabel),
    onHold,
    tip: (point: number) => [
      { text: points[point].label },
      ...points[point].parts.map(({ amount }, part) => ({
        text: `${names[part].text}: ${amountText(amount)}`,
        square: names[part].color,
      })),
    ],
  };

  // Both charts get the parts in reverse, the lower one first, so amounts and colours must be
  // turned round together. `reverse` changes its array in place, hence the copy of `parts`.
  return (
    <View style={styles.chart}>
      {kind === 'bars' ? (
        <BarChart {...plot} bars={amounts.map(parts => [...parts].reverse())} partColors={names.map(({ color }) => color).reverse()} />
      ) : (
        <LineChart
          {...plot}
          inset={Matrics.ms(20)}
          series={names.map(({ color }, part) => ({ color, shade: SHADE, values: amounts.map(parts => parts[part]) })).reverse()}
        />
      )}
      <Legend entries={names} />
    </View>
  );
}

/**
 * Found by a part's place, the upper one first. A third part would have no colour here.
 */
const PART_COLORS = ['#55B45D', '#FE9F2C'];
const AXIS_COLOR = '#E6E6F1';
const SHADE = [0.8, 0.2] as const;
const HEIGHT = Matrics.ms(240);
const styles = StyleSheet.create({ chart: { gap: Matrics.ms(10) } });
