/*
 * Turns the raw rows of trailing returns into what `LineChart` needs and draws them as one shaded
 * curve. The rows are cleaned first, and days, month labels, positions, range and values are then
 * all derived from the cleaned list. A point's index therefore means the same row in each of them,
 * which the tip relies on when it looks up the day and the return.
 */
import { curveNatural } from 'd3-shape';
import { memo, useMemo } from 'react';
import type { TrailingReturnRow } from '../../../core/api/families/research';
import { readDay } from '../../../core/utils/days';
import { percentText } from '../../../core/utils/numbers';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics } from '../../../theme';
import { LineChart } from '../../../theme/charts/LineChart';
import { useLook } from '../../../theme/useLook';
import { namedDays, returnRange } from './trailingReturns';

type MFDetailsLineChartProps = {
  data: readonly TrailingReturnRow[];
  /** False while a finger is on the chart: the page must not scroll meanwhile. */
  onChartTouchResponderChange?: (canScroll: boolean) => void;
  graphWidth?: number;
};

/** What a fund has returned since the first day, day by day. */
export const MFDetailsLineChart = memo(function MFDetailsLineChart({
  data,
  onChartTouchResponderChange,
  graphWidth = Matrics.s(310),
}: MFDetailsLineChartProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  // Worked out again only when `data` is another array, so the caller should pass the same one
  // while nothing has changed.
  const course = useMemo(() => {
    // A row with an unreadable day or a value that is no finite number is left out; `flatMap`
    // drops it because it gives an empty list.
    const rows = data.flatMap(({ Date, Value: given }) => {
      const day = readDay(Date);
      // `Number(null)` is 0, so without the `NaN` a missing value would be drawn as a return of
      // zero.
      const Value = Number(given ?? NaN); // it may be a text
      return day && Number.isFinite(Value) ? { day, Value } : [];
    });
    const days = rows.map(({ day }) => day);
    // Neighbours among the picked points are compared by these texts. If points 0, 10 and 20 read
    // "Jan 24", "Jan 24" and "Feb 24", point 10 goes unnamed. The first has no neighbour before it
    // and is kept.
    const labels = days.map(day => day.format('MMM YY'));
    return {
      days,
      labels,
      at: days.map(day => day.valueOf()),
      // A month is named once.
      labelledPoints: namedDays(days.length).filter((day, index, named) => labels[day] !== labels[named[index - 1]]),
      domain: returnRange(rows),
      values: rows.map(({ Value }) => Value),
    };
  }, [data]);
  const series = useMemo(() => [{ values: course.values, color: brand, thickness: 2, shade: SHADE }], [course, brand]);

  return (
    <LineChart
      label={t(i18Key.TRAILING_RETURNS)}
      width={graphWidth}
      height={CHART_HEIGHT}
      padding={PADDING}
      colors={{ text: theme.amtTextStyles, grid: dark ? theme.overlay_dark_2 : COLORS.LIGHT_GRAY }}
      dashes="4 4"
      tilt={20}
      at={course.at}
      labels={course.labels}
      labelledPoints={course.labelledPoints}
      domain={course.domain}
      valueText={axisText}
      curve={curveNatural}
      series={series}
      tip={point => [{ text: course.days[point].format('DD MMM YYYY') }, { text: `${percentText(course.values[point])} Return` }]}
      onHold={held => onChartTouchResponderChange?.(!held)}
    />
  );
});

const SHADE = [0.1, 0.1] as const;
/**
 * Exported because `ReturnChart` reserves the same height for its spinner and its message.
 */
export const CHART_HEIGHT = Matrics.vs(250);
const PADDING = { top: Matrics.vs(20), bottom: Matrics.vs(40), left: Matrics.s(40), right: Matrics.s(10) };
const axisText = (value: number) => value.toFixed(1);
