import type { ReactElement } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { rowKey } from '../../core/utils/rowKey';
import { EmptyList } from './EmptyList';
import { typing } from './FormScroll';
import { ListFoot } from './ListFoot';
import { RefreshScroll } from './RefreshScroll';

export type ListProps<Row extends object> = Pick<FlatListProps<Row>, 'contentContainerStyle' | 'ListHeaderComponent'> & {
  data: readonly Row[];
  /** Draws a memoised component: the list calls this for every row in sight each time that it changes. */
  renderItem: (row: Row) => ReactElement;
  /** Follows the header, and stays at the top when that has scrolled away. */
  bar?: ReactElement;
  /** With rows of one height a long list knows at once where each of them stands. */
  rowHeight?: number;
  /** Said in the place of rows when there are none. */
  empty?: string;
  /** Why they could not be loaded. Said in their place, with a button that asks again. */
  trouble?: string;
  refreshing: boolean;
  onRefresh: () => void;
  /** The end is near: time for more rows. Such a list has room below its last row. */
  onEndReached?: () => void;
  /** More rows are on their way. */
  waitsForMore?: boolean;
};

/** The bar's place among the rows. */
const BAR = {};

/** A list of any length, pulled down to load it anew. Only what is in sight, or nearly so, is drawn. */
export function List<Row extends object>({
  data,
  renderItem,
  bar,
  rowHeight,
  empty,
  trouble,
  refreshing,
  onRefresh,
  waitsForMore,
  ...rest
}: ListProps<Row>) {
  const nothing = (trouble ?? empty) === undefined ? undefined : <EmptyList message={empty} trouble={trouble} retry={onRefresh} />;
  const foot = rest.onEndReached && <ListFoot waits={waitsForMore} />;
  return (
    <FlatList
      {...typing}
      {...rest}
      data={bar ? [BAR as Row, ...data] : data}
      renderItem={({ item }) => (item === BAR ? bar! : renderItem(item))}
      stickyHeaderIndices={bar && [rest.ListHeaderComponent ? 1 : 0]}
      keyExtractor={rowKey}
      getItemLayout={rowHeight ? (_, index) => ({ index, length: rowHeight, offset: index * rowHeight }) : undefined}
      initialNumToRender={8}
      windowSize={5}
      maxToRenderPerBatch={3}
      updateCellsBatchingPeriod={16}
      onEndReachedThreshold={0.5}
      showsVerticalScrollIndicator={false}
      renderScrollComponent={props => <RefreshScroll {...props} refreshing={refreshing} onRefresh={onRefresh} />}
      ListFooterComponent={data.length ? foot : nothing}
    />
  );
}
