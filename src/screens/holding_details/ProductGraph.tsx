import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import type { GraphRow } from '../../core/api/families/portfolioRecords';
import { Validator } from '../../core/utils/Validator';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, CONST, Matrics } from '../../theme';
import { Legend } from '../../theme/charts/Legend';
import { LineChart } from '../../theme/charts/LineChart';
import { extent, valueTicks } from '../../theme/charts/scales';
import { frameOf } from '../../theme/frame';
import { useLook } from '../../theme/useLook';

type ProductGraphProps = {
  data: readonly GraphRow[];
  /** True while a finger is on the chart: the page must not scroll meanwhile. */
  onHold?: (held: boolean) => void;
};

/** The distance between two days; a long course is dragged sideways. */
const STEP = 40;
const SECTIONS = 5;
export const GRAPH_HEIGHT = Matrics.ms(280);
/** Rupees between the axis's ends and the lines. */
const MARGIN = 20;
const shortText = (value: number) => Validator.formatAmount(value, 1);

/** What was put into a holding and what it was worth, day by day. */
export function ProductGraph({ data, onHold }: ProductGraphProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const { width } = frameOf(useWindowDimensions());
  const days = useMemo(() => data.map(({ Date }) => Validator.momentFormat(Date)), [data]);
  const series = useMemo(
    () => [
      { values: data.map(({ InvestedCapital }) => InvestedCapital ?? 0), color: COLORS.GREEN },
      { values: data.map(({ MarketValue }) => MarketValue ?? 0), color: COLORS.LOSS_COLOR },
    ],
    [data],
  );

  const domain = useMemo(() => {
    const [low, high] = extent(series.flatMap(({ values }) => values));
    return [low - MARGIN, high + MARGIN] as const;
  }, [series]);
  // "1.2 L" does not tell the values of a deposit's first days apart.
  const isNarrow = valueTicks(domain, SECTIONS, shortText).filter(tick => tick > domain[0] && tick < domain[1]).length < 2;

  return (
    <>
      <LineChart
        label={t(i18Key.MARKET_LEGEND)}
        width={width - Matrics.ms(48)}
        height={GRAPH_HEIGHT}
        colors={{ pointAxis: COLORS.GRAY_1, valueAxis: COLORS.GRAY_1, tip: theme.backgroundColor, tipText: theme.fontColor }}
        labels={days.map(day => day.slice(0, 5))}
        step={STEP}
        inset={15}
        domain={domain}
        sections={SECTIONS}
        valueText={isNarrow ? Validator.formatValue : shortText}
        series={series}
        tip={point => [
          { text: days[point] },
          ...series.map(({ values, color }) => ({ text: CONST.RUPEE + Validator.formatValue(values[point]), square: color })),
        ]}
        onHold={onHold}
      />
      <Legend
        entries={[
          { text: t(i18Key.INVESTED_LEGEND), color: COLORS.GREEN },
          { text: t(i18Key.MARKET_LEGEND), color: COLORS.LOSS_COLOR },
        ]}
      />
    </>
  );
}
