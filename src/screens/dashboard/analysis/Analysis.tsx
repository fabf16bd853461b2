/*
 * Builds one scrolling page from what `useAnalysis` returns: a benchmark field, the chart with its
 * legend, and cards of shares. A choice in the field goes to `graph.onSelectValue`, and the new
 * series comes back through the same hook. The sections below the chart appear once they have
 * something to show. The page ends with a way to retry or with the message that there is no data,
 * never with both.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../../i18n';
import { Legend } from '../../../theme/charts/Legend';
import { useChartColors } from '../../../theme/charts/useChartColors';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { DropdownField } from '../../../theme/controls/DropdownField';
import { EmptyList } from '../../../theme/controls/EmptyList';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { Trouble } from '../../../theme/controls/Trouble';
import { Matrics } from '../../../theme/metrics';
import { typography } from '../../../theme/typography';
import { useLook } from '../../../theme/useLook';
import { CHART_HEIGHT, PerformanceLineChart } from './PerformanceLineChart';
import { ShareCard } from './ShareCard';
import { useAnalysis } from './useAnalysis';

/** The portfolio on view over time, by its parts, and by its largest holdings. */
export function Analysis() {
  const { theme } = useLook();
  const { t } = useTranslation();
  // The chart sets this to false while it is held, so that a finger moving along the line doesn't
  // drag the page away, and back to true on release.
  const [canScroll, setCanScroll] = useState(true);
  // `benchMarks` is the list to choose from and `benchMark` the chosen entry. Until that entry is
  // known the field is disabled, and it is left out if no name is awaited either.
  const { graph, benchMarks, benchMark, sectors, marketCaps, equity, debt, loading, retry, trouble } = useAnalysis();
  // The field has its place before the list is there, so that nothing below it jumps.
  const awaitsName = !benchMarks && graph.benchMarkId !== '';
  // One entry in any of the four lists, or a series for the chart, is enough to keep the message
  // away. After a failed load `retry` keeps it away too, because missing data then proves nothing.
  const isEmpty = !loading && !graph.series && [sectors, marketCaps, equity, debt].every(shares => shares.length === 0);
  // Shared by both headings, so that they look alike in each theme.
  const heading = [styles.heading, { color: theme.fontColor }];

  return (
    <RootView loading={loading}>
      <DefaultHeader handleBack={() => pop()} />
      <ScrollView scrollEnabled={canScroll} contentContainerStyle={styles.page}>
        <Text role="heading" style={heading}>
          {t(i18Key.PERFORMANCE_SUMMARY)}
        </Text>
        {(benchMark || awaitsName) && (
          <DropdownField
            label={t(i18Key.SELECT_BENCHMARK)}
            placeholder={t(i18Key.SELECT_BENCHMARK)}
            dropdownData={benchMarks}
            labelField="BenchMarkName"
            valueField="ID"
            selectedValue={benchMark?.ID}
            onSelecteValue={graph.onSelectValue}
            maxHeight={200}
            disabled={!benchMark}
            container={styles.dropdown}
          />
        )}
        <View style={[styles.chart, graph.waiting && styles.awaited]}>
          <PerformanceLineChart data={graph.series} formatBy={graph.format} extended onTouchResponderChange={setCanScroll} />
        </View>
        {(graph.series || graph.waiting) && (
          <PerformanceLegend hidden={graph.waiting} withBenchMark={benchMark !== undefined || awaitsName} />
        )}
        {(sectors.length > 0 || marketCaps.length > 0) && (
          <ShareCard
            lists={[
              { label: t(i18Key.SECTOR_ALLOCATION), shares: sectors },
              { label: t(i18Key.MARKET_CAP), shares: marketCaps },
            ]}
          />
        )}
        {(equity.length > 0 || debt.length > 0) && (
          <>
            <Text role="heading" style={heading}>
              {t(i18Key.HOLDINGS)}
            </Text>
            <ShareCard
              lists={[
                { label: t(i18Key.ALL), shares: [...equity, ...debt] },
                { label: t(i18Key.EQUITY), shares: equity },
                { label: t(i18Key.DEBT), shares: debt },
              ]}
            />
          </>
        )}
        {retry && !loading && <Trouble text={trouble} retry={retry} />}
        {isEmpty && !retry && <EmptyList message={t(i18Key.NO_DATA_FOUND)} />}
      </ScrollView>
    </RootView>
  );
}

/** While a graph is awaited it keeps its room, so that nothing below it jumps. */
function PerformanceLegend({ hidden, withBenchMark }: { hidden: boolean; withBenchMark: boolean }) {
  const { t } = useTranslation();
  // The colours are taken by position, in the order in which `PerformanceLineChart` gives them to
  // its lines. A change of order in one place only would make the legend name the wrong line.
  const [invested, market, benchMark] = useChartColors();
  // The benchmark comes last, so leaving it out doesn't shift the colours of the other two.
  const entries = [
    { text: t(i18Key.INVESTED_VALUE), color: invested },
    { text: t(i18Key.MARKET_VALUE), color: market },
    ...(withBenchMark ? [{ text: t(i18Key.BENCHMARK_VALUE), color: benchMark }] : []),
  ];
  // Opacity keeps the legend in the layout, which not rendering it would not. It hides it from the
  // eye alone, so `aria-hidden` does the same for screen readers.
  return (
    <View aria-hidden={hidden} style={hidden && styles.hidden}>
      <Legend entries={entries} />
    </View>
  );
}

/**
 * Used twice: the page is padded by it, and the chart takes it back with a negative margin to
 * reach both edges. The two must stay equal.
 */
const PADDING = Matrics.ms(14);
/**
 * `awaited` holds the chart's height open because the chart renders nothing at all while it has no
 * days.
 */
const styles = StyleSheet.create({
  page: { gap: Matrics.ms(16), padding: PADDING, paddingBottom: Matrics.ms(30) },
  heading: { fontSize: typography.fontSizes.fs16, fontFamily: typography.fontFamily.GoogleSans.SemiBold },
  dropdown: { width: '50%' },
  chart: { alignItems: 'center', marginHorizontal: -PADDING },
  awaited: { minHeight: CHART_HEIGHT },
  hidden: { opacity: 0 },
});
