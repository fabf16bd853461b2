import { useEffect, useEffectEvent, useState } from 'react';
import type { RecommendedSchemeRow } from '../../core/api/families/research';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { usePages } from '../../core/store/usePages';
import { siteId as siteIdOf } from '../../session/selectors';
import { CONST } from '../../theme/constants';
import { NOTHING_TICKED, requestSchemes, type SchemeQuery } from './schemeQuery';
import { sitePlan } from './sitePlan';
import type { FilterLists } from './useFilterLists';

const AT_FIRST: SchemeQuery = { ...NOTHING_TICKED, sort: 1, isRecommended: true };

const withId = (scheme: RecommendedSchemeRow) => ({ ...scheme, ID: scheme.ScriptId });

/** The schemes on offer, page by page, with what narrows and sorts them. */
export function useScreener(assetClasses: FilterLists['assets']) {
  const clientId = useSelector(({ Auth }) => Auth.loggedInUserId) ?? '';
  const SiteID = useSelector(siteIdOf) ?? '';
  const plan = useSelector(sitePlan);
  const [query, setQuery] = useState(AT_FIRST);
  const { load, forget, refresh, ...pages } = usePages(
    CONST.LIMIT,
    pageIndex => requestSchemes(query, pageIndex, { clientId, SiteID, plan }),
    { pageOf: answer => ({ Model: rowsOf(answer?.MFRecommendedList).map(withId) }) },
  );
  const [asked, setAsked] = useState<SchemeQuery>();
  const ask = useEffectEvent(() => {
    setAsked(query);
    forget();
    load();
  });
  useEffect(() => ask(), [query]);

  /** The first schemes are there, or nobody can tell which they are. */
  const [hasBegun, setHasBegun] = useState(false);
  if (!hasBegun && (pages.rows?.length || pages.trouble)) setHasBegun(true);

  // Some distributors recommend nothing. Their clients begin with all funds of an asset class: equity, else the first one ticked.
  const recommendsNothing = !hasBegun && pages.rows?.length === 0;
  const equity = assetClasses.rows?.find(({ CategoryName }) => CategoryName?.toLowerCase() === 'equity');
  if (recommendsNothing && equity) change({ assets: [equity.ID] });

  function change(part: Partial<SchemeQuery>) {
    const begins = recommendsNothing && Boolean(part.assets?.length);
    if (begins) setHasBegun(true);
    setQuery({ ...query, ...part, ...(begins && { isRecommended: false }) });
  }

  /** The client has pulled the list, and sees that it is loaded anew. */
  const [isPulled, setIsPulled] = useState(false);

  return {
    ...pages,
    /** Where nothing is recommended, also for what the client begins with instead. */
    loading: asked !== query || pages.loading || (recommendsNothing && assetClasses.loading),
    query,
    change,
    /** The search finds schemes that nobody recommends, too. */
    pick: (scheme: SchemeQuery['scheme']) =>
      change({ scheme, isRecommended: false, wasRecommended: query.scheme ? query.wasRecommended : query.isRecommended }),
    unpick: () => change({ scheme: undefined, isRecommended: query.wasRecommended ?? query.isRecommended }),
    refreshing: pages.refreshing && isPulled,
    refresh() {
      setIsPulled(true);
      refresh();
    },
    /** Brings the schemes up to date behind the client's back. Those that he waits for are new in any case. */
    renew() {
      setIsPulled(false);
      if (hasBegun && !pages.loading) refresh();
    },
  };
}
