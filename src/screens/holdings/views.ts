import type { HoldingRow, SummaryNode } from '../../core/api/families/portfolioRecords';
import { byNumber } from '../../core/utils/byNumber';
import { i18Key } from '../../i18n';

/** What a list can be sorted by: names from A to Z, amounts from the largest down. */
export const SORTS = {
  name: { label: i18Key.NAME_FILTER, field: 'ScriptName' },
  invested: { label: i18Key.INVESTTED_AMT_FILTER, field: 'InvestedCapital' },
  current: { label: i18Key.CURRENT_VAL_FILTER, field: 'CurrentValue' },
  gain: { label: i18Key.GAIN_FILTER, field: 'NetPL' },
  return: { label: i18Key.RETURN_FILTER, field: 'XIRR' },
} as const;
export type Sort = keyof typeof SORTS;

const byName = (a: HoldingRow, b: HoldingRow) => {
  const [first, second] = [a, b].map(({ ScriptName }) => ScriptName ?? '');
  return first < second ? -1 : Number(first > second);
};

export function sortHoldings(holdings: readonly HoldingRow[], sort: Sort): HoldingRow[] {
  const { field } = SORTS[sort];
  if (field === 'ScriptName') return [...holdings].sort(byName);
  // A return that can't be worked out reads 0, and "NaN" would leave the others unsorted.
  return byNumber(holdings, row => (Number.isFinite(row[field] ?? 0) ? row[field] : 0));
}

/** All holdings, or those of one group. `FilterBy` has the back end make the groups, and `name` is the field that names them. */
export const VIEWS = {
  all: { label: i18Key.ALL_FILTER },
  asset: { label: i18Key.BY_ASSET_FILTER, FilterBy: 'AssetWiseProductType', name: 'Category' },
  category: { label: i18Key.BY_CATEGORY_FILTER, FilterBy: 'Category', name: 'FundClassName' },
  issuer: { label: i18Key.BY_AMC_FILTER, FilterBy: 'AMC', name: 'AMCNAME' },
} as const satisfies Record<string, View>;
export type ViewName = keyof typeof VIEWS;
type View = { label: string; FilterBy?: string; name?: 'Category' | 'FundClassName' | 'AMCNAME' };

export type Selection = {
  sort: Sort;
  view: ViewName;
  group?: SummaryNode;
  /** Asset classes have a second level. */
  subgroup?: SummaryNode;
};

/** The one client and the one product of a group. */
const withinProduct = (node: SummaryNode | undefined) => node?.ChildData?.[0]?.ChildData ?? [];

/** The categories within an asset class. Between them lies the product type too. */
export const subgroupsOf = (group: SummaryNode | undefined): SummaryNode[] => withinProduct(group)[0]?.ChildData ?? [];

/** What a group is called: by the name that its view goes by, or by another one where that is missing. */
export function groupName(view: ViewName, group: SummaryNode) {
  const { name = 'Category' }: View = VIEWS[view];
  return group[name] || group.Category || group.FundClassName || group.AMCNAME || '';
}

/** The chosen one among the groups that there are now. Asked anew they are other records, known by their names. */
export function chosenOf(view: ViewName, groups: readonly SummaryNode[], chosen: SummaryNode | undefined) {
  const name = chosen && groupName(view, chosen);
  return groups.find(one => one === chosen) ?? (name ? groups.find(one => groupName(view, one) === name) : undefined);
}

/** A selection among groups that were asked anew. Without its group it leaves all holdings. */
export function renewed({ sort, view, ...old }: Selection, groups: readonly SummaryNode[] = []): Selection {
  const group = chosenOf(view, groups, old.group);
  const subgroup = chosenOf('category', subgroupsOf(group), old.subgroup);
  return group && (subgroup || !old.subgroup) ? { sort, view, group, subgroup } : { sort, view: 'all' };
}

/** What a selection leaves of the holdings, in its order. */
export function select(holdings: readonly HoldingRow[], { sort, view, group, subgroup }: Selection) {
  const rows = { all: holdings, asset: subgroup?.ChildData ?? [], category: withinProduct(group), issuer: withinProduct(group) }[view];
  return sortHoldings(rows, sort);
}
