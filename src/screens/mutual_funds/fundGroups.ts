import type { HoldingRow, SummaryNode } from '../../core/api/families/portfolioRecords';
import { sortHoldings, type Sort } from '../holdings/views';

/** The field that names a group: asset class, category or fund house. */
export type GroupField = 'Category' | 'FundClassName' | 'AMCNAME';
/** A group with its own amounts and, whatever lies between them, its holdings. */
export type HoldingGroup = HoldingRow & { ChildData: HoldingRow[] };

/** A group may be empty too; only a holding names its fund house. */
const holdingsIn = (node: SummaryNode): HoldingRow[] => {
  if (Array.isArray(node.ChildData)) return node.ChildData.flatMap(holdingsIn);
  return node.ChildData === null && node.AMCNAME ? [node] : [];
};

/** The holdings of a summary under its top level. Nodes of one name make one group. */
export function organizeSchemesByCategory(nodes: readonly SummaryNode[], field: GroupField) {
  const groups = new Map<string, HoldingGroup>();
  for (const node of nodes) {
    const name = node[field];
    if (!name) continue;
    const group = groups.get(name) ?? { ...node, ChildData: [] };
    group.ChildData.push(...holdingsIn(node));
    groups.set(name, group);
  }
  return [...groups.values()];
}

/** Under "Name", the funds of one fund house stand together. */
export function sortFunds(holdings: readonly HoldingRow[], sort: Sort): HoldingRow[] {
  if (sort !== 'name') return sortHoldings(holdings, sort);
  const houseOf = ({ AMCNAME = '' }: HoldingRow) => AMCNAME.toLowerCase();
  return [...holdings].sort((a, b) => houseOf(a).localeCompare(houseOf(b)));
}
