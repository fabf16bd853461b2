/*
 * Brings up to three lines of dated amounts onto one common row of days and hands them to
 * `LineChart` with labels, colours and the text of the tip. Names and colours go by a line's place
 * in `data`, so the order invested, market, benchmark must be kept. `memo` spares the chart a
 * render when the page around it changes only its scrolling.
 */
import { memo, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSelector } from '../../../core/store/hooks';
import { writeDay } from '../../../core/utils/days';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { LineChart } from '../../../theme/charts/LineChart';
import { evenly } from '../../../theme/charts/scales';
import { useChartColors } from '../../../theme/charts/useChartColors';
import { CONST } from '../../../theme/constants';
import { frameOf } from '../../../theme/frame';
import { Matrics } from '../../../theme/metrics';
import { useLook } from '../../../theme/useLook';
import { FORMAT_BY, labelledDays, type DateFormat, type PerformancePoint } from './performance';

type PerformanceLineChartProps = {
  /** Invested, market and benchmark values. */
  data?: readonly (readonly PerformancePoint[])[];
  /**
   * Concerns the labels below the chart; the tip shows the day as it stands in the data.
   */
  formatBy?: DateFormat;
  /** More room for the days below the chart. */
  extended?: boolean;
  /**
   * Takes away the third line, and with it the days that only this line has.
   */
  hideBenchMark?: boolean;
  /** False while a finger is on the chart: the page must not scroll meanwhile. */
  onTouchResponderChange?: (canScroll: boolean) => void;
};

const NAMES = [i18Key.INVESTMENT_CAPITAL, i18Key.MARKET_VALUE, i18Key.BENCHMARK_VALUE];

/** What a portfolio was worth over time. */
export const PerformanceLineChart = memo(function PerformanceLineChart({
  data = [],
  formatBy = FORMAT_BY.MONTH,
  extended = false,
  hideBenchMark = false,
  onTouchResponderChange,
}: PerformanceLineChartProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const chartColors = useChartColors();
  const short = useSelector(({ Auth }) => Auth.isAmtsFormated);
  const { width } = frameOf(useWindowDimensions());

  // `width` is among the dependencies because `evenly` works with it: a turned screen gets its
  // days anew.
  const { days, series } = useMemo(() => {
    const lines = hideBenchMark ? data.slice(0, 2) : data;
    // A map from day to amount for each line, so that lines with different days can be looked up
    // by the same day. If a day comes twice in a line, the later amount stays.
    const amounts = lines.map(points => new Map(points.map(point => [point.fullDate, point.value])));
    const days = evenly([...new Set(amounts.flatMap(line => [...line.keys()]))], width);
    // A line without an amount on some day gets `undefined` there, not 0, which keeps its values
    // in step with `days`.
    return { days, series: amounts.map((line, index) => ({ values: days.map(day => line.get(day)), color: chartColors[index] })) };
  }, [data, hideBenchMark, chartColors, width]);
  const labels = useMemo(() => days.map(day => writeDay(day, formatBy)), [days, formatBy]);
  // This has to stay below the hooks, which React needs in the same number on every render.
  if (!days.length) return null;

  const amountText = (amount: number | undefined) => {
    // Only a missing amount becomes a dash; 0 is an amount and is written as one.
    if (amount === undefined) return '-';
    return short ? Validator.formatAmount(amount) : Validator.roundValue(amount);
  };
  // `point` is an index into `days` and into the values of each line alike.
  const tip = (point: number) => [
    { text: days[point] },
    ...series.map(({ values, color }, index) => ({ text: `${t(NAMES[index])}: ${CONST.RUPEE}${amountText(values[point])}`, color })),
  ];

  return (
    <LineChart
      label={t(i18Key.PERFORMANCE_SUMMARY)}
      width={width - Matrics.ms(25)}
      height={CHART_HEIGHT}
      padding={{ left: Matrics.ms(45), bottom: Matrics.ms(extended ? 40 : 30) }}
      colors={{ pointAxis: theme.fontColor, valueAxis: theme.fontColor }}
      labels={labels}
      labelledPoints={labelledDays(labels)}
      tilt={30}
      sections={4}
      valueText={shortAmount}
      series={series}
      motion={{ first: 1000, later: 2000 }}
      tip={tip}
      onHold={held => onTouchResponderChange?.(!held)}
    />
  );
});

/**
 * Stands below the component, which reads it only when it renders, after the module has run.
 * `Analysis` reserves the same height while it waits.
 */
export const CHART_HEIGHT = Matrics.ms(280);
/**
 * The axis has short amounts whatever the user's setting, which counts in the tip alone. Being
 * outside the component, the function stays the same between renders.
 */
const shortAmount = (value: number) => Validator.formatAmount(value, 1);
