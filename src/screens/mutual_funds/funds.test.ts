import { expect, test } from 'vitest';
import type { SummaryNode } from '../../core/api/families/portfolioRecords';
import { shortSchemeName } from '../../core/utils/schemeName';
import { organizeSchemesByCategory, sortFunds } from './fundGroups';
import { saysAll } from './invest/saysAll';
import { byScheme, sipMembers, totalAmount } from './sips/sipMembers';

test.each([
  ['Alpha Bluechip Fund - Direct Plan - Growth', 'Alpha Bluechip Fund - Direct Plan (G)'],
  ['Alpha Liquid Fund - Regular Plan - Daily Dividend Reinvestment', 'Alpha Liquid Fund - Regular Plan (DD)'],
  ['Alpha Gilt Fund', 'Alpha Gilt Fund'],
  ['Alpha Fund - Growth - Growth', 'Alpha Fund (G)'],
  [null, ''],
])('the short name of %s', (name, short) => expect(shortSchemeName(name)).toBe(short));

test.each([
  ['large cap', ['Alpha Large Cap Fund', 'Cap Large Plan', 'Alpha Largecap Fund']],
  ['large  cap', []],
  ['LARGE', ['Alpha Large Cap Fund', 'Cap Large Plan', 'Alpha Largecap Fund', 'AlphaLargecap']],
])('"%s" finds schemes word by word', (typed, found) => {
  const labels = ['Alpha Large Cap Fund', 'Cap Large Plan', 'Alpha Largecap Fund', 'AlphaLargecap'];
  expect(labels.filter(label => saysAll(typed, label))).toEqual(found);
});

const leaf = (ScriptName: string, AMCNAME: string, CurrentValue = 0): SummaryNode => ({
  ScriptName,
  AMCNAME,
  CurrentValue,
  ChildData: null,
});

test('every holding is in the group of its top level, however deep it lies', () => {
  const nodes: SummaryNode[] = [
    { Category: 'Equity', CurrentValue: 30, ChildData: [{ ChildData: [leaf('A', 'Banyan'), leaf('B', 'Coral')] }, { ChildData: null }] },
    { Category: 'Debt', ChildData: [leaf('C', 'Banyan')] },
    { Category: 'Equity', CurrentValue: 5, ChildData: [leaf('D', 'Coral')] },
    { ChildData: [leaf('E', 'Coral')] },
  ];
  const groups = organizeSchemesByCategory(nodes, 'Category');
  expect(
    groups.map(({ Category, CurrentValue, ChildData }) => [Category, CurrentValue, ChildData.map(row => row.ScriptName).join('')]),
  ).toEqual([
    ['Equity', 35, 'ABD'],
    ['Debt', undefined, 'C'],
  ]);
});

test('by name the funds of a house stand together, as they stood before; amounts fall', () => {
  const funds = [leaf('Z', 'coral', 5), leaf('A', 'Banyan', 9), leaf('B', 'Coral', 7)];
  const names = (sort: 'name' | 'current') =>
    sortFunds(funds, sort)
      .map(({ ScriptName }) => ScriptName)
      .join('');
  expect([names('name'), names('current')]).toEqual(['AZB', 'ABZ']);
});

test('SIPs by member and by scheme', () => {
  const sip = (ClientId: number, Scheme: string | null, Amount: number) =>
    ({ ClientId, Scheme, Amount, Investor: `Client ${ClientId}` }) as never;
  const rows = [sip(205, 'Beta Top 100', 0.1), sip(101, null, 1000), sip(205, 'alpha bluechip', 0.2)];
  expect(sipMembers(rows).map(({ clientName, sipList }) => [clientName, sipList.length])).toEqual([
    ['Client 101', 1],
    ['Client 205', 2],
  ]);
  expect(byScheme(rows).map(({ Scheme }) => Scheme)).toEqual(['alpha bluechip', 'Beta Top 100', null]);
  expect(totalAmount(sipMembers(rows)[1].sipList)).toBe(0.3);
});
