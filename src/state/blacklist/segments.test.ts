import { beforeEach, expect, it } from 'vitest';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { Store } from '../../app/Store';
import { DEFAULT_SEGMENTS, SEGMENT_IDS } from '../../core/utils/tables';
import { clearLoginDataRequest } from '../../session/actions';
import { home } from '../home/slice';
import type { GoalAllocationRow, SegmentNode } from './segments';
import { blacklist } from './slice';

const clientId = '101,102,103';
const query = { clientId, siteId: 388, transDate: '01-15-2026', productType: '' };
const GOALS = SEGMENT_IDS.PORTFOLIO_ALLOCATION;
const segment = (id: string) => Store.getState().Blacklist.myInvestmentsSegments.find(one => one.id === id)!;
const load = (segmentId: string) =>
  Store.dispatch(blacklist.getMyInvestmentSegmentRequest({ ...query, FilterBy: segment(segmentId).FilterBy, segmentId }));
const loadGoals = () =>
  Store.dispatch(blacklist.getPortfolioAllocationRequest({ params: { GoalStatusId: 2, clientId }, segmentId: GOALS }));
const total = (nodes: { CurrentValue?: number | null }[] = []) => nodes.reduce((sum, { CurrentValue }) => sum + (CurrentValue ?? 0), 0);
const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

beforeEach(() => {
  Store.dispatch(clearLoginDataRequest());
  signInAs('meera@example.com');
});

it.each(DEFAULT_SEGMENTS.filter(({ id }) => id !== GOALS))('$id adds up to the portfolio at every level', async ({ id, keys }) => {
  await load(id);
  const { segmentData, grandTotal, isLoading } = segment(id);
  expect(isLoading).toBe(false);
  expect(total(segmentData)).toBeCloseTo(grandTotal.CurrentValue, 1);
  const check = (nodes: SegmentNode[], [key, ...deeper]: string[]) => {
    for (const node of nodes) {
      expect(node).toHaveProperty(key);
      if (!deeper.length) expect(node.ChildData).toBeUndefined();
      else expect(total(node.ChildData)).toBeCloseTo(node.CurrentValue!, 1);
      check(node.ChildData ?? [], deeper);
    }
  };
  check(segmentData, keys);
});

it('carries to a fund what its page needs, and to anything else no more than is shown', async () => {
  await load('family');
  const leaves = segment('family').segmentData.flatMap(({ ChildData }) => ChildData.flatMap((product: SegmentNode) => product.ChildData));
  const find = (name: string) => leaves.find(({ ScriptName }) => ScriptName.startsWith(name));
  expect(find('Marigold Large Cap')).toMatchObject({ ProductTypeId: 1, ClientId: 101, ScriptId: 1011, FolioNo: '410101/22' });
  expect(Object.keys(find('Bluepeak')).sort()).toEqual(['ABS', 'Code', 'CurrentValue', 'ScriptName', 'XIRR']);
});

it('numbers the goals by their share, counts those without value, and breaks one down', async () => {
  const meera = { GoalName: 'Home', ClientName: 'Meera', ClientId: 101, Abs: 1, XIRR: 2 };
  const goal = (ID: number, Allocation: number, PresentValue: number) => ({ ...meera, ID, Allocation, PresentValue });
  backEnd.next({ path: 'Api/goal', body: [goal(1, 10, 100), goal(2, 60, 500), goal(3, 30, 0)] });
  await loadGoals();
  const rows = (): GoalAllocationRow[] => segment(GOALS).segmentData;
  expect(rows().map(({ id, ID, percentage, GoalName }) => [id, ID, percentage, GoalName])).toEqual([
    [1, 2, '83.33', 'Home - (Meera)'],
    [3, 1, '16.67', 'Home - (Meera)'],
  ]);

  const ofMeera = { ...query, clientId: 101, FilterBy: 1, segmentId: GOALS, clientGoalAssignId: 1012 };
  await Store.dispatch(blacklist.getMyInvestmentPortfolioSegmentRequest(ofMeera));
  const { ChildData, grandTotal, isPortfolio } = Store.getState().Blacklist;
  expect(isPortfolio).toBe(true);
  expect(ChildData![0]).toHaveProperty('Category');
  expect(total(ChildData)).toBeCloseTo(grandTotal!.CurrentValue!, 1);
  expect(rows().every(row => row.ChildData === ChildData || row.ChildData?.length === ChildData!.length)).toBe(true);
});

it('tells members of one name apart, at every level and in the goals', async () => {
  backEnd.next({
    path: 'Api/ClientFamilyMapping',
    body: [101, 102].map(ID => ({ ID, CLIENTNAME: 'Meera Kulkarni', CLIENTCODE: `HW${ID}` })),
  });
  await Store.dispatch(home.getFamilyRequest({ clientId: 101, siteId: 388 }));
  const ofBoth = [101, 102].map(ClientId => ({ ClientId, ClientName: 'Meera Kulkarni ', CurrentValue: 1 }));
  const names = ['Meera Kulkarni (HW101)', 'Meera Kulkarni (HW102)'];
  const answer = { statusCode: 1, data: { Result: [{ Category: 'Equity', ChildData: ofBoth }] } };
  backEnd.next({ path: 'Api/Dashboard', body: answer });
  await load('assets');
  expect(segment('assets').segmentData[0].ChildData.map(({ ClientName }: SegmentNode) => ClientName)).toEqual(names);

  backEnd.next({
    path: 'Api/goal',
    body: ofBoth.map(of => ({ ...of, ID: of.ClientId, GoalName: 'Home', Allocation: 1, PresentValue: 1 })),
  });
  await loadGoals();
  expect(segment(GOALS).segmentData.map(({ GoalName }: GoalAllocationRow) => GoalName)).toEqual(names.map(name => `Home - (${name})`));
});

it.each([
  ['a family without goals is an answer', { body: [] }, { segmentData: [], isLoaded: true }],
  ['no list is none', { body: null }, { segmentData: [expect.anything()], isLoaded: false }],
])('%s', async (_, fault, goals) => {
  backEnd.next({ path: 'Api/goal', body: [{ ID: 1, Allocation: 100, PresentValue: 1 }] });
  await loadGoals();
  backEnd.next({ path: 'Api/goal', ...fault });
  await loadGoals();
  expect(segment(GOALS)).toMatchObject({ ...goals, isLoading: false });
});

it.each([
  ['an answer without rows is an empty list', { body: { statusCode: 1 } }, true],
  ['a refusal is no answer', { body: { statusCode: 0 } }, false],
  ['a failure stops the wait', { status: 503 }, false],
])('%s', async (_, fault, isLoaded) => {
  backEnd.next({ path: 'Api/Dashboard', ...fault });
  await load('assets');
  expect(segment('assets')).toMatchObject({ segmentData: [], isLoading: false, isLoaded });
});

it('drops what was asked for the members before', async () => {
  backEnd.next({ path: 'Api/Dashboard', after: 40, body: { statusCode: 1, data: { Result: [{ Category: 'Equity', CurrentValue: 1 }] } } });
  const asked = load('assets');
  await pause(10);
  Store.dispatch(blacklist.resetMyInvestment());
  expect(await asked).toEqual({ ok: false, reason: 'dropped' });
  await pause(60);
  expect(Store.getState().Blacklist.myInvestmentsSegments).toEqual(DEFAULT_SEGMENTS);
});
