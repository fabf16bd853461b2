import type { Field } from '../../../core/store/fields';
import type { GoalAllocationRow, SegmentNode } from '../../../state/blacklist/segments';
import { percentText } from '../../../core/utils/numbers';
import { getProductDetailsScreenNameByProductTypeId, SEGMENT_IDS, type Segment } from '../../../core/utils/tables';

/** A group of holdings or a single one; a goal, which has a share of its own; or what the plain fields say. */
export type InvestmentRow = SegmentNode &
  Partial<Pick<GoalAllocationRow, 'ID' | 'segment_type'>> & {
    percentage?: number | string;
    name?: string;
    amount?: number;
    xirr?: number;
    abs?: number;
  };

/** What the rows of a level have in common. `keys` names the field of their name, level by level. */
export type Level = {
  keys: readonly string[];
  sortingTitles: readonly string[];
  /** Of what their shares are parts. */
  grandTotal?: { CurrentValue?: number | null };
};

/** One level of the drill-down, and what is known of the row that led there. */
export type DeepDiveParams = Level & {
  title: string;
  subTitle: string;
  data: InvestmentRow[];
  clientId?: number | null;
  segment_type?: string;
  clientGoalAssignId?: number;
} & Partial<Sorting>;

type Sorting = { sorting1: boolean; sorting2: boolean; isAscending: boolean };

const finite = (value: unknown) => (Number.isFinite(Number(value)) ? Number(value) : 0);

/** What a row shows at its depth; the segment's page is depth 0. What can't be computed counts as 0. */
export function valuesOf(row: InvestmentRow, { keys, grandTotal }: Level, depth: number) {
  const amount = row.amount ?? row.CurrentValue;
  const share = row.percentage ?? (Number(amount) / Number(grandTotal?.CurrentValue)) * 100;
  return {
    name: String(row.name ?? row[keys[depth] as keyof SegmentNode] ?? ''),
    amount,
    xirr: finite(row.xirr ?? row.XIRR),
    abs: finite(row.abs ?? row.ABS),
    percentage: Math.round(finite(share) * 100) / 100,
  };
}

/** Where a press on a row leads: a level down, to the holding's own page, or nowhere. */
export function wayFrom({ segment_type, ChildData, ProductTypeId }: InvestmentRow): 'level' | 'details' | undefined {
  if (segment_type === SEGMENT_IDS.PORTFOLIO_ALLOCATION || ChildData?.length) return 'level';
  return getProductDetailsScreenNameByProductTypeId(ProductTypeId!) ? 'details' : undefined;
}

/** The level below a row. Its shares are parts of the row's amount. */
export function levelBelow(row: InvestmentRow, level: Level, depth: number): DeepDiveParams {
  const { name, amount, percentage } = valuesOf(row, level, depth);
  return {
    keys: level.keys,
    sortingTitles: level.sortingTitles,
    grandTotal: { CurrentValue: amount },
    title: name,
    subTitle: `${percentText(percentage)} - is allocated to ${name}`,
    data: row.ChildData ?? [],
    clientId: row.ClientId,
    segment_type: row.segment_type,
    clientGoalAssignId: row.ID,
  };
}

const { compare } = new Intl.Collator(undefined, { sensitivity: 'accent' });

/** Rows without the value come last, whichever way the list is sorted. */
const sorted = <V>(rows: InvestmentRow[], value: (row: InvestmentRow) => V | null | undefined, order: (a: V, b: V) => number) =>
  rows
    .map(row => ({ row, key: value(row) }))
    .sort((a, b) => (a.key == null || b.key == null ? Number(a.key == null) - Number(b.key == null) : order(a.key, b.key)))
    .map(({ row }) => row);

/**
 * Sorts a level by name (`sorting1`) or value (`sorting2`). The column that it is sorted by turns round; the other one
 * keeps the direction. Ascending means A to Z, but the largest value first.
 */
export function sortLevel(level: DeepDiveParams, column: 'sorting1' | 'sorting2', depth: number): DeepDiveParams {
  const isAscending = Boolean(level.isAscending) !== Boolean(level[column]);
  const sign = isAscending ? 1 : -1;
  const data =
    column === 'sorting1'
      ? sorted(
          level.data,
          row => valuesOf(row, level, depth).name || undefined,
          (a, b) => sign * compare(a, b),
        )
      : sorted(
          level.data,
          row => row.CurrentValue,
          (a, b) => sign * (b - a),
        );
  return { ...level, data, isAscending, sorting1: column === 'sorting1', sorting2: column === 'sorting2' };
}

type Member = { TagTemplateID?: number | null };

/** Whether a segment says anything about the family: who is alone needs neither members nor family tags. */
export function isShown({ id }: Pick<Segment, 'id'>, family: readonly Member[] | undefined) {
  if (id !== SEGMENT_IDS.FAMILY && id !== SEGMENT_IDS.TAGS) return true;
  if (family && family.length <= 1) return false;
  return id === SEGMENT_IDS.FAMILY || Boolean(family?.some(({ TagTemplateID }) => TagTemplateID));
}

/** The segments that are shown to the family, and the one on view: the first, where the tab that was open has gone. */
export function segmentsOf<S extends Segment>(all: readonly S[], onView: Segment['id'], members: Field<Member[]>) {
  const family = Array.isArray(members) ? members : undefined;
  const segments = all.filter(segment => isShown(segment, family));
  return { segments, selected: segments.find(({ id }) => id === onView) ?? segments[0] };
}
