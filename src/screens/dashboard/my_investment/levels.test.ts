/*
 * Checks the rules of the drill-down as plain functions, without drawing anything: shares, the
 * step to a lower level, where a press leads, sorting and which tabs are shown. Most cases start
 * from `family`, a default segment with a round total, and pass the result of one function on to
 * the next as the sheet would.
 */
import { expect, test } from 'vitest';
import { DEFAULT_SEGMENTS } from '../../../core/utils/tables';
import { isShown, levelBelow, sortLevel, valuesOf, wayFrom, type DeepDiveParams, type InvestmentRow } from './levels';

/**
 * With a total of 400, an amount of 100 is a share of 25.
 */
const family = { ...DEFAULT_SEGMENTS[0], grandTotal: { CurrentValue: 400 } };

// A third of 400 parts is 0.0833 percent, rounded to 0.08. A row's own percentage goes before the
// computed one, even as a string. The empty row gives NaN, which counts as 0.
test.each<[InvestmentRow, number]>([
  [{ CurrentValue: 100 }, 25],
  [{ CurrentValue: 1 / 3 }, 0.08],
  [{ CurrentValue: 100, percentage: '12.34' }, 12.34],
  [{ CurrentValue: -100 }, -25],
  [{}, 0],
])('the share of %o', (row, percentage) => expect(valuesOf(row, family, 0)).toMatchObject({ percentage, xirr: 0, abs: 0 }));

// 5 / 0 is Infinity, not NaN, and has to end as 0 too.
test('a total of nothing makes no share', () =>
  expect(valuesOf({ CurrentValue: 5 }, { ...family, grandTotal: { CurrentValue: 0 } }, 0).percentage).toBe(0));

// The depth rises by one with each level because the same `keys` are handed down. The fund's share
// is 30 of 60, so 50; against the family's 400 it would be 7.5.
test('each level is named by its own field and measured against the row that led there', () => {
  const fund = { ScriptName: 'Marigold Bluechip', ProductTypeId: 1, CurrentValue: 30, ClientId: 101 };
  const funds = { ProductType: 'Mutual Funds', ProductTypeId: 1, CurrentValue: 60, ChildData: [fund] };
  const meera = { ClientName: 'Meera', CurrentValue: 100, ChildData: [funds] };

  const products = levelBelow(meera, family, 0);
  expect(products).toMatchObject({ title: 'Meera', subTitle: '25.00% - is allocated to Meera', data: [funds] });
  expect(valuesOf(funds, products, 1)).toMatchObject({ name: 'Mutual Funds', percentage: 60 });

  const schemes = levelBelow(funds, products, 1);
  expect(schemes).toMatchObject({ title: 'Mutual Funds', subTitle: '60.00% - is allocated to Mutual Funds' });
  expect(valuesOf(fund, schemes, 2)).toMatchObject({ name: 'Marigold Bluechip', percentage: 50 });
});

// The group has a product type as well, which shows that children go before the details page. The
// goal leads down although it has no children.
test.each<[string, InvestmentRow, ReturnType<typeof wayFrom>]>([
  ['a group', { ChildData: [{}], ProductTypeId: 1 }, 'level'],
  ['a goal that was not broken down yet', { segment_type: 'portfolio_allocation' }, 'level'],
  ['a fund', { ProductTypeId: 1 }, 'details'],
  ['a share', { ProductTypeId: 2 }, undefined],
  ['a leaf without a product type', { ChildData: [] }, undefined],
])('%s leads to: %3$s', (_name, row, way) => expect(wayFrom(row)).toBe(way));

test('presses on the columns sort the level, and turn the column round that it is sorted by', () => {
  // 'A' and 'a' tie in both columns, so they must keep their order in either direction. The row
  // without values is printed as '-' and must stay last.
  const rows = [
    ['b', 2],
    ['A', 3],
    [undefined, undefined],
    ['c', 1],
    ['a', 3],
  ] as const;
  let level = {
    ...levelBelow({}, family, 0),
    data: rows.map(([ProductType, CurrentValue]) => ({ ProductType, CurrentValue })),
  } as DeepDiveParams;
  // Sorts at depth 1, where the name is read from `ProductType`. Each press works on the level
  // that the one before it left.
  const press = (column: 'sorting1' | 'sorting2') => {
    level = sortLevel(level, column, 1);
    return level.data.map(({ ProductType }) => ProductType ?? '-').join('') + (level.isAscending ? ' up' : ' down');
  };

  expect(press('sorting1')).toBe('cbAa- down');
  expect(press('sorting1')).toBe('Aabc- up');
  // A change of column keeps the direction: still up, which for values means 3, 3, 2, 1.
  expect(press('sorting2')).toBe('Aabc- up');
  expect(press('sorting2')).toBe('cbAa- down');
  expect(press('sorting1')).toBe('cbAa- down');
});

// Undefined members, unlike an empty list, leave the family tab in place. A single member hides
// both tabs, even with a tag, and a `TagTemplateID` of 0 counts as no tag.
test.each([
  [undefined, 'family assets products portfolio_allocation sectors securities'],
  [[], 'assets products portfolio_allocation sectors securities'],
  [[{ TagTemplateID: 1 }], 'assets products portfolio_allocation sectors securities'],
  [[{ TagTemplateID: 0 }, {}], 'family assets products portfolio_allocation sectors securities'],
  [[{}, { TagTemplateID: 7 }], 'family assets products portfolio_allocation sectors securities tags'],
])('the tabs of the family %o', (members, ids) =>
  expect(
    DEFAULT_SEGMENTS.filter(segment => isShown(segment, members))
      .map(({ id }) => id)
      .join(' '),
  ).toBe(ids),
);
