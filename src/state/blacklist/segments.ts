import type { PayloadAction } from '@reduxjs/toolkit';
import { ApiService } from '../../core/api/ApiService';
import type {
  GoalAssignment,
  GrandTotal,
  HoldingRow,
  PortfolioSummary,
  PortfolioSummaryQuery,
  SummaryNode,
} from '../../core/api/families/portfolioRecords';
import { stored, type FailureDetails } from '../../core/store/callRows';
import type { Meta } from '../../core/store/calls';
import { currentState } from '../../core/store/current';
import { assign, rowsOf } from '../../core/store/fields';
import { flag, isList, rows } from '../../core/store/success';
import { nextTurn } from '../../core/utils/nextTurn';
import { DEFAULT_SEGMENTS, SEGMENT_IDS, type Segment } from '../../core/utils/tables';
import { withLabels } from '../../core/utils/withLabels';
import { CONST } from '../../theme/constants';
import { byNumber } from '../../core/utils/byNumber';
import { joined } from '../../core/utils/texts';
import { totalOfSummary } from '../wholeTotals';

const GOALS = SEGMENT_IDS.PORTFOLIO_ALLOCATION;

/** One row of a segment's tree. It carries the field that names its level; a fund carries what its own page needs. */
export type SegmentNode = HoldingRow & { ChildData?: SegmentNode[] };

/** One goal of one member, with its share of them all. */
export type GoalAllocationRow = {
  id: number;
  Allocation: number;
  GoalName: string;
  CurrentValue: number;
  ID: number;
  ClientName: string;
  ABS: number;
  XIRR: number;
  /** Two decimals, as text. */
  percentage: string;
  ClientId: number;
  GrandTotal: { CurrentValue: number };
  segment_type: string;
  isLoading?: boolean;
  ChildData?: SegmentNode[];
  grandTotal?: GrandTotal;
  segmentId?: string;
};

export type InvestmentSegment = Segment & {
  segmentId?: string;
  /** The question whose answer it shows, or awaits. */
  asked?: number;
  /** False after a failure; absent before the first answer. */
  isLoaded?: boolean;
  /** Why the last request failed. */
  trouble?: string;
};

export type SegmentsState = {
  myInvestmentsSegments: InvestmentSegment[];
  /** The one that the client looks at. */
  segmentOnView: Segment['id'];
  /** Answers about money that were asked before this one are old. */
  moneySince: number;
  /** The total could not be had, and the client doesn't know yet. */
  hasFailed?: boolean;
  isPortfolioAllocation?: boolean | null;
  isPortfolio?: boolean | null;
  /** The goal that was broken down last. */
  ChildData?: SegmentNode[];
  grandTotal?: GrandTotal | null;
};

export const SEGMENTS_STATE: SegmentsState = { myInvestmentsSegments: DEFAULT_SEGMENTS, segmentOnView: SEGMENT_IDS.FAMILY, moneySince: 0 };

type Of<Key extends string, Value = string> = { [K in Key]: Value };

type SegmentQuery = PortfolioSummaryQuery & Of<'segmentId'>;
type GoalsPayload = Of<'segmentId'> & { params: { GoalStatusId: number; clientId: string } };

/** Another choice of members ends what was asked for the last one. */
const forTheseMembers = { until: 'resetMyInvestment' } as const;

type Names = ReadonlyMap<number | null | undefined, string>;
/** The family's members by names that tell them apart. */
const memberNames = (): Names => new Map(withLabels(rowsOf(currentState().Home.familyListData)).map(({ ID, label }) => [ID, label]));
const ofSegment = (message: string | undefined, { segmentId }: Of<'segmentId'>, { maintenance, answer }: FailureDetails<unknown>) => ({
  segmentId,
  error: maintenance ? CONST.SERVER_ERROR_MSG : message,
  isEmpty: isList(answer),
});

export const segmentCalls = {
  getMyInvestmentSegment: stored(null, null, (query: SegmentQuery) => ApiService.getClientPortFolio(query), {
    ...forTheseMembers,
    onFailure: 'tellThenAlertToastOffline',
    ok: flag('statusCode'),
    async result({ data }, { segmentId }) {
      await nextTurn(); // thousands of rows were just read: the screen gets a frame before they are sorted out
      return { ...data, segmentId, names: memberNames() };
    },
    failure: ofSegment,
    money: totalOfSummary,
  }),
  getPortfolioAllocation: stored(
    'isPortfolioAllocation',
    null,
    (payload: GoalsPayload) => ApiService.getPortfolioAllocation(payload.params),
    {
      ...forTheseMembers,
      onFailure: 'alertThenTell', // the tab must stop waiting, also under maintenance
      ok: rows,
      result(goals) {
        const names = memberNames();
        return goals.map(goal => ({ ...goal, ClientName: names.get(goal.ClientId) ?? goal.ClientName }));
      },
      failure: ofSegment,
    },
  ),
  /** Breaks one goal down. */
  getMyInvestmentPortfolioSegment: stored('isPortfolio', null, (query: SegmentQuery) => ApiService.getClientPortFolio(query), {
    ...forTheseMembers,
    onFailure: 'tellThenAlertToastOffline',
    ok: flag('statusCode'),
    result: ({ data }, { clientId }) => ({ ...data, clientId, names: memberNames() }),
    money: true,
  }),
};

/** What a fund's own page reads of it. */
const FUND_FIELDS: readonly (keyof HoldingRow)[] = [
  'ScriptName',
  'NetPL',
  'CurrentValue',
  'InvestedCapital',
  'SIPStatus',
  'SIP',
  'Code',
  'FolioNo',
  'MSTARID',
  'TodayPLPer',
  'TodayPL',
  'AvgNav',
  'CurrentRate',
  'FolioID',
  'Avgdays',
  'ScriptId',
  'CurrentUnits',
  'ProductTypeId',
  'AMCId',
  'ClientId',
];

/** The rows of a portfolio summary, level by level, with what the segment shows of them. `keys` names the levels. */
function tree(
  summary: readonly (SummaryNode | null)[],
  [key, ...deeper]: readonly string[],
  names: Names,
  withFunds: boolean,
): SegmentNode[] {
  if (!key) return [];
  const own = [key, 'XIRR', 'ABS', 'CurrentValue', ...(key === 'ScriptName' ? ['Code'] : [])];
  const ofFund = [...own, ...FUND_FIELDS];
  const nodes: SegmentNode[] = [];
  for (const row of summary) {
    if (!row) continue;
    const node: Record<string, unknown> = {};
    for (const field of withFunds && row.ProductTypeId === CONST.PRODUCT_TYPES.MUTUAL_FUND ? ofFund : own) {
      const value = row[field as keyof HoldingRow];
      if (value !== undefined) node[field] = value;
    }
    if (key === 'ClientName') node.ClientName = names.get(row.ClientId) ?? row.ClientName;
    const children = Array.isArray(row.ChildData) ? tree(row.ChildData, deeper, names, withFunds) : [];
    if (children.length) node.ChildData = children;
    nodes.push(node);
  }
  return nodes;
}

const totalOf = ({ GrandTotal, Result }: PortfolioSummary) => GrandTotal ?? Result?.[0]?.GrandTotal;

/** The goals by their share. A goal without value is not shown, but keeps its place in the numbering. */
function goalRows(goals: GoalAssignment[]): GoalAllocationRow[] {
  const total = goals.reduce((sum, { PresentValue }) => sum + (PresentValue || 0), 0);
  return byNumber(goals, ({ Allocation }) => Allocation)
    .map((goal, at) => ({
      id: at + 1,
      Allocation: goal.Allocation,
      GoalName: joined([goal.GoalName, goal.ClientName && `(${goal.ClientName})`], ' - '),
      CurrentValue: goal.PresentValue,
      ID: goal.ID,
      ClientName: goal.ClientName,
      ABS: goal.Abs,
      XIRR: goal.XIRR,
      percentage: ((goal.PresentValue / total) * 100).toFixed(2),
      ClientId: goal.ClientId,
      GrandTotal: { CurrentValue: total },
      segment_type: GOALS,
    }))
    .filter(({ CurrentValue }) => CurrentValue > 0);
}

const change = (state: SegmentsState, id: string, fields: Partial<InvestmentSegment> | ((segment: InvestmentSegment) => object)) => {
  const segment = state.myInvestmentsSegments.find(one => one.id === id);
  if (segment) Object.assign(segment, typeof fields === 'function' ? fields(segment) : fields);
};

type Action<Payload> = PayloadAction<Payload> & { meta?: Meta };

const waiting = (state: SegmentsState, { payload, meta }: Action<Of<'segmentId'>>) =>
  change(state, payload.segmentId, { isLoading: true, asked: meta?.asked });
/** Only the latest question about a segment is answered. */
const answered = (state: SegmentsState, id: string, { meta }: Action<unknown>, fields: Parameters<typeof change>[2]) => {
  if (state.myInvestmentsSegments.find(one => one.id === id)?.asked === meta?.asked) change(state, id, fields);
};
/** Nothing there is an answer too. */
const stopped = (state: SegmentsState, action: Action<Of<'segmentId'> & { error?: string; isEmpty?: boolean }>) => {
  const { segmentId, error, isEmpty = false } = action.payload;
  answered(state, segmentId, action, { isLoading: false, isLoaded: isEmpty, trouble: error, ...(isEmpty && { segmentData: [] }) });
};

export const segmentCases = {
  getMyInvestmentSegmentRequest: waiting,
  getMyInvestmentSegmentSuccess: (state: SegmentsState, action: Action<PortfolioSummary & Of<'segmentId'> & Of<'names', Names>>) =>
    answered(state, action.payload.segmentId, action, ({ keys }) => ({
      // Frozen here, the store doesn't go through thousands of new rows once more.
      segmentData: Object.freeze(tree(action.payload.Result ?? [], [...keys], action.payload.names, true)),
      grandTotal: totalOf(action.payload),
      isLoading: false,
      isLoaded: true,
    })),
  getMyInvestmentSegmentFailed: stopped,

  getPortfolioAllocationRequest(state: SegmentsState, action: Action<Of<'segmentId'>>) {
    state.isPortfolioAllocation = null;
    waiting(state, action);
  },
  getPortfolioAllocationSuccess(state: SegmentsState, action: Action<GoalAssignment[]>) {
    state.isPortfolioAllocation = true;
    const segmentData = goalRows(action.payload);
    answered(state, GOALS, action, { segmentData, grandTotal: undefined, isLoading: false, isLoaded: true, segmentId: GOALS });
  },
  getPortfolioAllocationFailed(state: SegmentsState, action: Action<Of<'segmentId'>>) {
    state.isPortfolioAllocation = false;
    stopped(state, action);
  },

  /** The goal's tree starts below the goals, and every goal of its client gets it. */
  getMyInvestmentPortfolioSegmentSuccess(
    state: SegmentsState,
    { payload }: PayloadAction<PortfolioSummary & Of<'clientId', number | string> & Of<'names', Names>>,
  ) {
    const keys = DEFAULT_SEGMENTS.find(({ id }) => id === GOALS)!.keys.filter(key => key !== 'GoalName');
    const ChildData = tree(payload.Result ?? [], keys, payload.names, false);
    const grandTotal = totalOf(payload);
    const broken = { isLoading: false, ChildData, grandTotal, segmentId: GOALS };
    change(state, GOALS, ({ segmentData }) => ({
      segmentData: segmentData.map(row => (String(row.ClientId) === String(payload.clientId) ? { ...row, ...broken } : row)),
      grandTotal,
      isLoading: false,
      segmentId: GOALS,
    }));
    assign(state, { isPortfolio: true, ChildData, grandTotal: payload.GrandTotal });
  },

  showSegment: (state: SegmentsState, { payload }: PayloadAction<Segment['id']>) => void (state.segmentOnView = payload),
  /** Newer money is there since this question: what was asked before it is gone, or not awaited any more. */
  setMoneySince(state: SegmentsState, { payload: asked }: PayloadAction<number>) {
    state.moneySince = asked;
    state.myInvestmentsSegments = state.myInvestmentsSegments.map((segment, at) =>
      (segment.asked ?? 0) < asked ? DEFAULT_SEGMENTS[at] : segment,
    );
  },
  /** Goals without the total that they belong to aren't shown. */
  dropGoals: (state: SegmentsState, { payload: trouble }: PayloadAction<string | undefined>) =>
    change(state, GOALS, { segmentData: [], isLoading: false, isLoaded: false, trouble, asked: undefined }),
  setHasFailed: (state: SegmentsState, { payload }: PayloadAction<boolean>) => void (state.hasFailed = payload),
  /** For another choice of members. */
  resetMyInvestment: (state: SegmentsState) => void (state.myInvestmentsSegments = DEFAULT_SEGMENTS),
};
