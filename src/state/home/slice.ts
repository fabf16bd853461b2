import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CashflowSummary } from '../../core/api/families/portfolioRecords';
import { calls, type CallState } from '../../core/store/calls';
import { assign, rowsOf } from '../../core/store/fields';
import { DEFAULT_SEGMENTS, type Segment } from '../../core/utils/tables';
import { CONST } from '../../theme/constants';
import { analysis } from './calls/analysis';
import { dashboard } from './calls/dashboard';
import { family } from './calls/family';
import { holdings } from './calls/holdings';
import { orders } from './calls/orders';
import { riskProfile } from './calls/riskProfile';
import { statementImport } from './calls/statementImport';
import { openDepositCases, type OpenDeposits } from './openDeposits';

export const HOME_REDUCER = 'home_reducer';

export const homeCalls = calls(HOME_REDUCER, {
  ...dashboard,
  ...holdings,
  ...analysis,
  ...family,
  ...orders,
  ...statementImport,
  ...riskProfile,
});

export type LandingPageOption = { id: number; txt: string; isSelected: boolean };

/** A card of the dashboard's product grid. */
export type ProductCard = {
  /** A product type; "INSURANCE" for the card that stands for every kind of insurance. */
  ID: number | string;
  ProductType?: string | null;
  CurrentValue?: number | '';
  $id?: string;
  InsurancePolicies?: { ProductType?: string; ID: number }[];
};

export type DashboardAmounts = Partial<
  Record<
    | 'InvestedCapital'
    | 'NetPL'
    | 'GrandXirr'
    | 'ABS'
    | 'MarketValue'
    | 'TodayPL'
    | 'TodayPLPer'
    | 'RealisedGains'
    | 'UnrealisedGains'
    | 'DividiendPayout',
    number | null
  >
>;

/** Kept on the device, and gone with a sign-out. */
export type HomeState = CallState<typeof homeCalls.table> &
  OpenDeposits & {
    clientLandingpageOptions: LandingPageOption[];
    portfolioAllocationData: unknown[];
    myInvestmentsSegments: Segment[];

    products: ProductCard[];
    /** Absent until they are there; null when they could not be had. */
    dashboardAmounts?: DashboardAmounts | null;
    /** When the dashboard was last loaded as a whole. */
    dashboardAPICallDate?: string | null;
    clientLandingPageData?: LandingPageOption[];
    isMfcNotification?: boolean;
    dashboardMenu?: unknown;
    BRBPdata?: Partial<CashflowSummary>;
    isSitePropertiesLoading?: boolean;
    isSitePropertiesFailed?: boolean;
    /** The HTTP status with which the members' list or the product types last failed; a text when the device was offline. */
    statusCode?: number | string;
    /** The newest first. */
    recentSearchesData?: string[];
    isGetRecentSearches?: null;
  };

export const INITIAL_STATE: HomeState = {
  clientLandingpageOptions: CONST.CLIENT_LANDING_PAGE_OPTIONS,
  products: [],
  portfolioAllocationData: [],
  myInvestmentsSegments: DEFAULT_SEGMENTS,
  maxProductRateDate: '',
};

/** What is left for another choice of members: no screen may show the last one's money under their name. */
export const withoutFigures = (state: HomeState): HomeState => ({
  ...state,
  products: rowsOf(state.products).map(({ CurrentValue: _value, ...card }) => card),
  dashboardAmounts: undefined,
  clientPortfolio: null,
  BRBPdata: undefined,
  policyCount: null,
});

type Field<K extends keyof HomeState> = PayloadAction<HomeState[K]>;
type Change = (state: HomeState, action: PayloadAction<any>) => void;

/** These take the place of the plain cases of their calls. */
const ownCases = {
  /** The last record stays until a new one is there: without it the cash flows would be gone. */
  getSitePropertiesRequest: state => assign(state, { isSitePropertiesLoading: true, isSitePropertiesFailed: false }),
  getSitePropertiesSuccess: (state, { payload }) =>
    assign(state, { isSitePropertiesLoading: false, SiteProperties: payload, isSitePropertiesFailed: false }),
  getSitePropertiesFailed: state => assign(state, { isSitePropertiesLoading: false, isSitePropertiesFailed: true }),
  /** An answer without a list says nothing; an empty one, that there are no cash flows. */
  getBRBPdataSuccess(state, { payload }) {
    if (payload.Data) state.BRBPdata = payload.Data[0] ?? {};
  },
  /** The last record stays on show, whatever its status, until a new one is there. */
  getClientMasterDetailRequest: () => {},
  getClientMasterDetailFailed: state => void (state.isClientMasterDetail = false),
  /** Who is in no family may get an answer that is no list. It takes no members away that are known. */
  getFamilySuccess: (state, { payload }) =>
    assign(state, { isFamilyList: true, familyListData: Array.isArray(payload) ? payload : rowsOf(state.familyListData) }),
  getFamilyFailed: (state, { payload }) => assign(state, { isFamilyList: false, statusCode: payload }),
  getClientProductsFailed: (state, { payload }) => assign(state, { isClientProducts: false, statusCode: payload }),
} satisfies Record<string, Change>;

export const homeSlice = createSlice({
  name: HOME_REDUCER,
  initialState: INITIAL_STATE,
  reducers: {
    ...ownCases,
    ...openDepositCases,

    setProducts: (state, { payload }: Field<'products'>) => void (state.products = payload),
    setDashboardAmounts: (state, { payload }: Field<'dashboardAmounts'>) => void (state.dashboardAmounts = payload),
    /** They are known to be out of date. */
    forgetFigures: state => ({ ...withoutFigures(state), policyCount: state.policyCount }),
    /** Those of an earlier total. */
    forgetCashflows: state => void (state.BRBPdata = undefined),
    setDashboardAPICallDate: (state, { payload }: Field<'dashboardAPICallDate'>) => void (state.dashboardAPICallDate = payload),
    setClientLandingPageData: (state, { payload }: Field<'clientLandingPageData'>) => void (state.clientLandingPageData = payload),
    setIsMfcNotifiaction: (state, { payload }: Field<'isMfcNotification'>) => void (state.isMfcNotification = payload),
    setDashboardMenu: (state, { payload }: Field<'dashboardMenu'>) => void (state.dashboardMenu = payload),
    recentSearchesDataRequest: (state, { payload }: Field<'recentSearchesData'>) =>
      assign(state, { isGetRecentSearches: null, recentSearchesData: payload }),
    clearRiskProfileDataRequest: (state, { payload }: Field<'riskProfileByClientData'>) => void (state.riskProfileByClientData = payload),
    /** A fund's page leaves nothing behind for the next one. */
    resetDetailsSheetData: state =>
      assign(state, { isMfGraphDetail: null, fundOverViewData: null, marketCapData: null, assetAllocationData: null }),
  },
  extraReducers: homeCalls.cases,
});

/** The dashboard, the family's holdings and what goes with them. */
export const home = { ...homeSlice.actions, ...homeCalls.actions };
