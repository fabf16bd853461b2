import { memo, useCallback, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AdsBannerRecord } from '../../../core/utils/knowledgeCentre';
import { rowKey } from '../../../core/utils/rowKey';
import type { InvestmentSegment } from '../../../state/blacklist/segments';
import { Matrics } from '../../../theme';
import { Trouble } from '../../../theme/controls/Trouble';
import { loadSegment } from '../figures';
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

  if (isLoading || item.isLoaded === undefined) {
    return <View style={styles.loading}>{isLoading && <ListEmptyComponent isLoading />}</View>;
  }

  return (
    <View>
      {rows.length > 0 && <SeenRows rows={rows} rowHeight={ROW_HEIGHT} renderRow={renderRow} />}
      {rows.length === 0 && (item.isLoaded ? <ListEmptyComponent /> : <Trouble text={item.trouble} retry={() => void loadSegment()} />)}
      <FooterBanner bannerData={bannerData} onPressMFC={onPressMFC} />
    </View>
  );
});

const styles = StyleSheet.create({
  // So high that the tabs stay where they were pressed.
  loading: { minHeight: 0.75 * Matrics.screenHeight },
});
