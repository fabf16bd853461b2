import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import type { KCContentItem } from '../../../core/api/families/content';
import { dispatch } from '../../../core/store/current';
import { useSelector } from '../../../core/store/hooks';
import { blacklist } from '../../../state/blacklist/slice';

/** The slice keeps each list under names made of its own: a category's path. */
const fieldNames = (list: string) => ({
  items: list,
  isRefreshing: `is${list}Refreshing`,
  isFetchingMore: `is${list}FetchingMore`,
  canLoadMore: `can${list}LoadMore`,
  isSearching: `is${list}Searching`,
  isSearchVisible: `is${list}SearchVisible`,
  searchText: `search${list}value`,
  isSortVisible: `is${list}SortBottomSheetVisible`,
});

type ListState = {
  items: readonly KCContentItem[];
  isRefreshing: boolean;
  isFetchingMore: boolean;
  canLoadMore: boolean;
  /** For a new text. */
  isSearching: boolean;
  isSearchVisible: boolean;
  searchText: string;
  isSortVisible: boolean;
};
type Chosen = Pick<ListState, 'isSearchVisible' | 'searchText' | 'isSortVisible'>;

const AT_FIRST: ListState = {
  items: [],
  isRefreshing: false,
  isFetchingMore: false,
  canLoadMore: true,
  isSearching: false,
  isSearchVisible: false,
  searchText: '',
  isSortVisible: false,
};

/** One list of the knowledge centre, for the screen that shows it and for the header that searches and sorts it. */
export function useListState(list: string) {
  const names = useMemo(() => fieldNames(list), [list]);
  const state = useSelector(({ Blacklist }) => {
    const known: Record<string, unknown> = Blacklist;
    return Object.fromEntries(Object.entries(AT_FIRST).map(([field, value]) => [field, known[names[field as keyof ListState]] ?? value]));
  }, shallowEqual) as ListState;

  const set = (chosen: Partial<Chosen>) =>
    Object.entries(chosen).forEach(([field, value]) =>
      dispatch(blacklist.setKCSortBottomSheet({ sateName: names[field as keyof Chosen], value })),
    );
  return { ...state, names, set };
}
