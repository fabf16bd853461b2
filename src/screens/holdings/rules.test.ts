/*
 * Checks the rules behind the holding lists without drawing anything: the bounds of a period, the
 * look-up of one client's holdings, and how a selection sorts, narrows and survives new groups.
 * The fixtures are shared between the tests and are only read, so a changed value in `all` or
 * `category` moves the expected names in several tables. Rows are compared by their names joined
 * into one string, which checks content and order at once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { SummaryNode } from '../../core/api/families/portfolioRecords';
import { periodOf, type Duration } from '../../state/home/periods';
import { heldIn } from '../dashboard/heldIn';
import { groupName, renewed, select, subgroupsOf, type Selection } from './views';

// `periodOf` is given no date of today, so the clock is faked here and set by each case.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Month 1 is February. The hours run backwards, 23 to 1, yet both ends must read 02-29-2024: only
 * the day counts.
 */
const picked = { from: new Date(2024, 1, 29, 23), to: new Date(2024, 1, 29, 1) };
// Bounds are written month first. The year runs from April to March, so 15 February 2025 still
// lies in the one begun on 04-01-2024. 31 March is the hard case for the previous month, as
// February has no such day.
test.each<[today: string, Duration, from: string, to: string]>([
  ['2024-03-10', 'CURRENT_MONTH', '03-01-2024', '03-31-2024'],
  ['2024-03-31', 'PREVIOUS_MONTH', '02-01-2024', '02-29-2024'],
  ['2025-01-10', 'PREVIOUS_MONTH', '12-01-2024', '12-31-2024'],
  ['2025-02-15', 'CURRENT_FY', '04-01-2024', '03-31-2025'],
  ['2025-05-15', 'CURRENT_FY', '04-01-2025', '03-31-2026'],
  ['2025-05-15', 'PREVIOUS_FY', '04-01-2024', '03-31-2025'],
  ['2025-05-15', 'CUSTOM_PERIOD', '02-29-2024', '02-29-2024'],
])('on %s, %s is from %s to %s', (today, duration, from, to) => {
  // A time without a zone is read as local, so the date holds wherever the test runs.
  vi.setSystemTime(`${today}T12:00`);
  expect(periodOf(duration, picked)).toMatchObject({ duration, from, to });
});

const stocks = { ProductTypeId: 2, CurrentValue: 900, NetPL: -1500, RGST: 100, ChildData: [{ ScriptName: 'Alpha' }] };
const portfolio = {
  Result: [
    { ClientId: 101, ChildData: [{ ProductTypeId: 2, CurrentValue: 5 }] },
    { ClientId: 102, ChildData: [stocks] },
  ],
};

test('the dashboard knows what one client holds of one product', () => {
  expect(heldIn(portfolio, '102', 2)).toEqual({
    holdings: stocks.ChildData,
    totals: expect.objectContaining({ CurrentValue: 900, NetPl: -1500, RGST: 100, RGLT: 0, DividiendPayout: 0 }),
  });
  // A known client without the product gets an empty list; an unknown client or no portfolio gives
  // undefined. `useHoldings` falls back on other sources only for the latter.
  expect(heldIn(portfolio, 102, 5)).toEqual({ holdings: [], totals: undefined });
  expect([heldIn(portfolio, 103, 2), heldIn(undefined, 102, 2)]).toEqual([undefined, undefined]);
});

/**
 * The cast lets in the text "NaN", which the type of `XIRR` forbids but the sort must cope with.
 */
const holding = (ScriptName: string, XIRR: unknown, NetPL?: number) => ({ ScriptName, XIRR: XIRR as number, NetPL });
const all = [holding('alpha', 5, -5), holding('Zeta', 'NaN'), holding('Beta', 30, 0), holding('Gamma', 12, 7)];
const category: SummaryNode = { FundClassName: 'Metals', ChildData: [{ ChildData: [all[2], all[0]] }] };
/**
 * An asset class has one level more than a category: client, then product, then the categories,
 * then the holdings.
 */
const asset: SummaryNode = {
  Category: 'Equity',
  ChildData: [{ ChildData: [{ ChildData: [{ FundClassName: 'Metals', ChildData: [all[0]] }] }] }],
};

test.each<[string, Selection, string]>([
  ['names go by their letters, capitals first', { sort: 'name', view: 'all' }, 'Beta Gamma Zeta alpha'],
  ['gains go from the largest to the losses; what has none is last', { sort: 'gain', view: 'all' }, 'Gamma Beta alpha Zeta'],
  ['returns go from the largest down; one that can not be worked out is 0', { sort: 'return', view: 'all' }, 'Beta Gamma alpha Zeta'],
  ['a category', { sort: 'name', view: 'category', group: category }, 'Beta alpha'],
  ['a part of an asset class', { sort: 'name', view: 'asset', group: asset, subgroup: subgroupsOf(asset)[0] }, 'alpha'],
  ['a group that came without holdings', { sort: 'name', view: 'issuer', group: {} }, ''],
])('%s', (_, selection, names) => {
  expect(
    select(all, selection)
      .map(({ ScriptName }) => ScriptName)
      .join(' '),
  ).toBe(names);
});

test('groups without the name that their view goes by have another one, and each leaves its own holdings', () => {
  const groups = [{ Category: 'Equity' }, { Category: 'Debt' }, {}, {}].map((group, at) => ({
    ...group,
    ChildData: [{ ChildData: [all[at]] }],
  }));
  expect(groups.map(group => groupName('category', group))).toEqual(['Equity', 'Debt', '', '']);
  // Two of the groups have the empty name. `chosenOf` looks for the same record before it compares
  // names, so the fourth leaves its own holding and not the third's.
  const left = groups.map(group => select(all, renewed({ sort: 'name', view: 'category', group }, groups)));
  expect(left).toEqual(all.map(holding => [holding]));
});

test.each<[string, SummaryNode[] | undefined, string]>([
  ['the newer rows of its group', [{ Category: 'Debt' }, { ...category, ChildData: [{ ChildData: [all[3]] }] }], 'Gamma'],
  ['all holdings when its group is gone', [{ FundClassName: 'Power', ChildData: [{ ChildData: [all[3]] }] }], 'Gamma Beta alpha Zeta'],
  ['all holdings when there are no groups', undefined, 'Gamma Beta alpha Zeta'],
])('with newer money a selection leaves %s', (_, groups, names) => {
  // `category` itself is in none of the lists, so only its name, Metals, can find it again. Where
  // that fails the view falls back to all, but the sort by gain stays.
  const selection = renewed({ sort: 'gain', view: 'category', group: category }, groups);
  expect(
    select(all, selection)
      .map(({ ScriptName }) => ScriptName)
      .join(' '),
  ).toBe(names);
});
