import { useEffect, useMemo, useState } from 'react';
import type { KCListQuery } from '../../../core/api/families/content';
import type { Outcome } from '../../../core/store/calls';
import { useSelector } from '../../../core/store/hooks';
import { troubleOf } from '../../../core/store/trouble';
import { OVERTAKEN, useAsk } from '../../../core/store/useAsk';
import { readable } from '../../../core/utils/knowledgeCentre';
import { siteId } from '../../../session/selectors';
import { DEFAULT_CONTENT_LIST_LENGTH as PAGE } from '../../../state/blacklist/knowledgeCentre';
import { blacklist } from '../../../state/blacklist/slice';
import { CONST } from '../../../theme/constants';
import { useListState } from './useListState';

/** What all items of a list have in common. */
export type Common = Pick<KCListQuery, 'content_type_id' | 'category'>;
type How = { isRefreshing?: true; isFetchingMore?: true; isSearching?: true };

/** A list that is read page by page, sorted and searched. */
export function useContentList(list: string, common: Common) {
  const ask = useAsk();
  const site_id = useSelector(siteId) ?? 0;
  const { names, set, ...state } = useListState(list);
  const { items, isRefreshing, isFetchingMore, canLoadMore, isSearching, isSearchVisible, isSortVisible } = state;
  const [sortBy, setSortBy] = useState('date');
  const [answer, setAnswer] = useState<Outcome<unknown>>();
  const search_query = isSearchVisible ? state.searchText.trim() : '';

  async function load(how: How) {
    const page = { site_id, ...common, page_num: how.isFetchingMore ? items.length / PAGE : 0, size: PAGE };
    const fields = {
      dataStateName: names.items,
      isRefresingStateName: names.isRefreshing,
      isFetchingMoreStateName: names.isFetchingMore,
      canLoadMoreStateName: names.canLoadMore,
      isSearchingStateName: names.isSearching,
    };
    const next = await ask(
      search_query
        ? blacklist.searchKCContentByCategoryRequest({ ...fields, ...how, params: { ...page, search_query } })
        : blacklist.getKCBlogsListRequest({ ...fields, ...how, params: { ...page, sort_type: CONST.DESC, sort_by: sortBy } }),
    );
    if (next !== OVERTAKEN) setAnswer(next);
  }

  // At first, and when the search box or the sort sheet has closed.
  useEffect(() => {
    if (!isSearchVisible && !isSortVisible) void load({ isRefreshing: true });
  }, [isSearchVisible, isSortVisible]);
  useEffect(() => {
    if (search_query) void load({ isSearching: true });
  }, [search_query]);

  return {
    // The pages are counted by what came.
    items: useMemo(() => readable(items), [items]),
    hasAnswer: answer !== undefined,
    trouble: answer && troubleOf(answer),
    /** Another question's items are read from their start. */
    question: `${sortBy} ${search_query}`,
    isRefreshing,
    isFetchingMore,
    refresh: () => void load({ isRefreshing: true }),
    loadMore() {
      // What was found stays while another text is being typed; the plain list does not go on from it.
      if (isSearchVisible && !search_query) return;
      const busy = isRefreshing || isFetchingMore || isSearching;
      if (canLoadMore && !busy && items.length >= PAGE) void load({ isFetchingMore: true });
    },
    sort: { isVisible: isSortVisible, sortBy, onChoose: setSortBy, onClose: () => set({ isSortVisible: false }) },
  };
}
