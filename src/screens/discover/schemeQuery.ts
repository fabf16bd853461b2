import type { Id } from '../../core/api/endpoint';
import { i18Key } from '../../i18n';
import { discover } from '../../state/discover/slice';
import { CONST } from '../../theme/constants';

export const SORTS = [
  { column: 'ProductName', order: 'ASC', label: i18Key.A_TO_Z },
  { column: 'Return1Yr', order: 'DESC', label: i18Key.ONE_Y_RETURNS },
  { column: 'Return3Yr', order: 'DESC', label: i18Key.THREE_Y_RETURNS },
  { column: 'Return5Yr', order: 'DESC', label: i18Key.FIVE_Y_RETURNS },
] as const;

/** Ids of what the client ticked, in the order in which he did. */
export type Ticked = { houses: readonly Id[]; assets: readonly Id[]; categories: readonly Id[] };
export const NOTHING_TICKED: Ticked = { houses: [], assets: [], categories: [] };

/** What the client wants to see of the schemes on offer. */
export type SchemeQuery = Ticked & {
  /** The place in `SORTS`. */
  sort: number;
  /** Only what the distributor recommends. */
  isRecommended: boolean;
  /** The one scheme that the client looked up. */
  scheme?: { ID: Id; Name: string };
  /** Whether only recommended schemes were on view before he did. */
  wasRecommended?: boolean;
};

type Asking = { clientId: Id; SiteID: Id; plan: string };

/** Asks for one page, counted from 0. */
export const requestSchemes = (
  { categories, houses, assets, sort, scheme, isRecommended }: SchemeQuery,
  pageIndex: number,
  asking: Asking,
) =>
  discover.getMFRecommendationRequest({
    categoryId: categories.join(),
    amcId: houses.join(),
    assetId: assets.join(),
    pageno: pageIndex + 1,
    pagesize: CONST.LIMIT,
    sortcolumn: SORTS[sort].column,
    sortOrder: SORTS[sort].order,
    productId: scheme?.ID ?? '',
    isRecommended,
    ...asking,
  });
