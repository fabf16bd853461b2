import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { AssetClassRow, RecommendedSchemeRow } from '../../core/api/families/research';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { usePages } from '../../core/store/usePages';
import { i18Key } from '../../i18n';
import { siteId as siteIdOf } from '../../session/selectors';
import { discover } from '../../state/discover/slice';
import { CONST } from '../../theme/constants';
import { sitePlan } from './sitePlan';

export const SORTS = [
  { column: 'ProductName', order: 'ASC', label: i18Key.A_TO_Z },
  { column: 'Return1Yr', order: 'DESC', label: i18Key.ONE_Y_RETURNS },
  { column: 'Return3Yr', order: 'DESC', label: i18Key.THREE_Y_RETURNS },
  { column: 'Return5Yr', order: 'DESC', label: i18Key.FIVE_Y_RETURNS },
] as const;

/** Ids of what the client ticked, in the order in which he did. */
export type Ticked = { houses: readonly Id[]; assets: readonly Id[]; categories: readonly Id[] };
export const NOTHING_TICKED: Ticked = { houses: [], assets: [], categories: [] };

export type Query = Ticked & {
  /** The place in `SORTS`. */
  sort: number;
  /** Only what the distributor recommends. */
  isRecommended: boolean;
  /** The one scheme that the client looked up. */
  scheme?: { ID: Id; Name: string };
  /** Whether only recommended schemes were on view before he did. */
  wasRecommended?: boolean;
};
const AT_FIRST: Query = { ...NOTHING_TICKED, sort: 1, isRecommended: true };

const withId = (scheme: RecommendedSchemeRow) => ({ ...scheme, ID: scheme.ScriptId });

/** The schemes on offer, page by page, with what narrows and sorts them. */
export function useScreener(assetClasses: readonly AssetClassRow[] | undefined) {
  const clientId = useSelector(({ Auth }) => Auth.loggedInUserId) ?? '';
  const SiteID = useSelector(siteIdOf) ?? '';
  const plan = useSelector(sitePlan);
  const [query, setQuery] = useState(AT_FIRST);
  const [isPulled, setIsPulled] = useState(false);

  const { load, forget, refresh, ...pages } = usePages(
    CONST.LIMIT,
    pageIndex =>
      discover.getMFRecommendationRequest({
        categoryId: query.categories.join(),
        amcId: query.houses.join(),
        assetId: query.assets.join(),
        pageno: pageIndex + 1,
        pagesize: CONST.LIMIT,
        sortcolumn: SORTS[query.sort].column,
        sortOrder: SORTS[query.sort].order,
        productId: query.scheme?.ID ?? '',
        isRecommended: query.isRecommended,
        clientId,
        SiteID,
        plan,
      }),
    answer => ({ Model: rowsOf(answer?.MFRecommendedList).map(withId) }),
  );
  const ask = useEffectEvent(() => {
    forget();
    load();
  });
  useEffect(() => ask(), [query]);

  // Some distributors recommend nothing. Their clients begin with all equity funds.
  const [hasBegun, setHasBegun] = useState(false);
  if (!hasBegun && (pages.rows?.length || pages.trouble)) setHasBegun(true);
  const equity = assetClasses?.find(({ CategoryName }) => CategoryName?.toLowerCase() === 'equity');
  const isBarren = !hasBegun && pages.rows?.length === 0;
  const widen = isBarren && equity !== undefined;
  if (widen) change({ assets: [equity.ID] });

  function change(part: Partial<Query>) {
    const isWidened = isBarren && part.assets !== undefined && part.assets.length > 0;
    if (isWidened) setHasBegun(true);
    setQuery({ ...query, ...part, ...(isWidened && { isRecommended: !query.isRecommended }) });
  }

  return {
    ...pages,
    query,
    change,
    /** The search finds schemes that nobody recommends, too. */
    pick: (scheme: Query['scheme']) =>
      change({ scheme, isRecommended: false, wasRecommended: query.scheme ? query.wasRecommended : query.isRecommended }),
    unpick: () => change({ scheme: undefined, isRecommended: query.wasRecommended ?? query.isRecommended }),
    refreshing: pages.refreshing && isPulled,
    refresh() {
      setIsPulled(true);
      refresh();
    },
    /** Brings the schemes up to date behind the client's back. */
    renew() {
      setIsPulled(false);
      if (hasBegun) refresh();
    },
  };
}
