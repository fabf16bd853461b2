/*
 * Shows a fund's returns for a chosen period, with the chips to choose it below.
 * `useTrailingReturns` holds the period and the rows; a press on a chip calls its `choose`, and
 * the frame above shows a spinner, the chart or a message accordingly.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { typography } from '../../../theme';
import { Chips } from '../../../theme/controls/Chips';
import { Spinner } from '../../../theme/controls/Spinner';
import { Text } from '../../../theme/controls/Text';
import { frameOf } from '../../../theme/frame';
import { useLook } from '../../../theme/useLook';
import { CHART_HEIGHT, MFDetailsLineChart } from './MFDetailsLineChart';
import { PERIOD_CHIPS } from './trailingReturns';
import { useTrailingReturns } from './useTrailingReturns';

type ReturnChartProps = {
  researchId: string;
  /** The page's room at both sides. */
  margin: number;
  onTouch?: (canScroll: boolean) => void;
};

/** The fund's returns over a period, and the choice of the period. */
export function ReturnChart({ researchId, margin, onTouch }: ReturnChartProps) {
  const { theme } = useLook();
  // The chart gets the frame's width less the margin on both sides: 360 with a margin of 14 leaves
  // 332.
  const { width } = frameOf(useWindowDimensions());
  // Waiting comes first, then rows; `trouble` is shown only when there are no rows.
  const { rows, period, waiting, trouble, choose } = useTrailingReturns(researchId);

  return (
    <View>
      <View style={styles.chart}>
        {waiting ? (
          <Spinner />
        ) : rows.length ? (
          <MFDetailsLineChart data={rows} graphWidth={width - 2 * margin} onChartTouchResponderChange={onTouch} />
        ) : (
          <Text style={[styles.nothing, { color: theme.fontColor }]}>{trouble ?? 'No data found'}</Text>
        )}
      </View>
      <Chips label="Period" options={PERIOD_CHIPS} selected={period} onSelect={choose} />
    </View>
  );
}

/**
 * The fixed height keeps the chips in place while spinner, chart and message take turns.
 */
const styles = StyleSheet.create({
  chart: { alignItems: 'center', justifyContent: 'center', height: CHART_HEIGHT },
  nothing: { textAlign: 'center', fontSize: typography.fontSizes.fs13 },
});
