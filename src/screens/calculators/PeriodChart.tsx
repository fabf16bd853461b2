import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAmountText } from '../../core/utils/useAmountText';
import { useTranslation } from '../../i18n';
import { BarChart } from '../../theme/charts/BarChart';
import { Legend } from '../../theme/charts/Legend';
import { LineChart } from '../../theme/charts/LineChart';
import { valueTicks } from '../../theme/charts/scales';
import { COLORS } from '../../theme/colors';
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
  if (!points.length) return null;

  const names = points[0].parts.map(({ title }, part) => ({ text: t(title), color: PART_COLORS[part] }));
  const plot = {
    label,
    width: width - 2 * margin,
    height: HEIGHT,
    padding: { bottom: Matrics.ms(24), right: 0 },
    colors: { text: theme.cardTitles, pointAxis: COLORS.CHART_LINE },
    labels: points.map(point => point.label),
    valueText: chartLabel,
    onHold,
    tip: (point: number) => [
      { text: points[point].label },
      ...points[point].parts.map(({ amount }, part) => ({
        text: `${names[part].text}: ${amountText(amount)}`,
        square: names[part].color,
      })),
    ],
  };

  return (
    <View style={styles.chart}>
      {kind === 'bars' ? (
        <BarChart
          {...plot}
          bars={points.map(({ parts }) => parts.map(({ amount }) => amount).reverse())}
          partColors={names.map(({ color }) => color).reverse()}
        />
      ) : (
        <LineChart
          {...plot}
          inset={Matrics.ms(20)}
          ticks={valueTicks([0, ...points.flatMap(({ parts }) => parts.map(({ amount }) => amount))], 5, chartLabel)}
          series={names.map(({ color }, part) => ({ color, shade: SHADE, values: points.map(({ parts }) => parts[part].amount) })).reverse()}
        />
      )}
      <Legend entries={names} />
    </View>
  );
}

const PART_COLORS = [COLORS.CHART_GREEN, COLORS.CHART_ORANGE];
const SHADE = [0.8, 0.2] as const;
const HEIGHT = Matrics.ms(240);
const styles = StyleSheet.create({ chart: { gap: Matrics.ms(10) } });
