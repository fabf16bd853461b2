import { memo, useCallback, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AdsBannerRecord } from '../../../core/utils/knowledgeCentre';
import { rowKey } from '../../../core/utils/rowKey';
import type { InvestmentSegment } from '../../../state/blacklist/segments';
import { Matrics } from '../../../theme';
import { FooterBanner } from './FooterBanner';
import type { DeepDiveParams, InvestmentRow } from './levels';
import { ListEmptyComponent } from './ListEmptyComponent';
import { MyInvestmentListItem, ROW_HEIGHT } from './MyInvestmentListItem';
import { SeenRows } from './SeenRows';

type DeepDiveListProps = {
  item: InvestmentSegment;
  bannerData?: AdsBannerRecord | null;
  onDeepDiveListItemPress: (below: DeepDiveParams) => void;
  onPressMFC?: () => void;
};

/** The page of a segment: its groups, and what stands below every page. */
export const DeepDiveList = memo(function DeepDiveList({ item, bannerData, onDeepDiveListItemPress, onPressMFC }: DeepDiveListProps) {
  // Thousands of rows have just been sorted out when they arrive: the screen gets a frame before they are drawn.
  const isLoading = useDeferredValue(item.isLoading) || item.isLoading;
  const rows = item.segmentData ?? [];
  const renderRow = useCallback(
    (row: InvestmentRow, index: number) => (
      <MyInvestmentListItem
        key={row.ID ?? rowKey(row)} // a goal is another record once it was broken down
        item={row}
        level={item}
        index={index}
        disablePress={false}
        onPress={onDeepDiveListItemPress}
      />
    ),
    [item, onDeepDiveListItemPress],
  );

  if (isLoading) {
    return (
      <View style={styles.loading}>
        <ListEmptyComponent isLoading />
      </View>
    );
  }

  return (
    <View>
      {rows.length ? <SeenRows rows={rows} rowHeight={ROW_HEIGHT} renderRow={renderRow} /> : <ListEmptyComponent />}
      <FooterBanner bannerData={bannerData} onPressMFC={onPressMFC} />
    </View>
  );
});

const styles = StyleSheet.create({
  // So high that the tabs stay where they were pressed.
  loading: { minHeight: 0.75 * Matrics.screenHeight },
});
