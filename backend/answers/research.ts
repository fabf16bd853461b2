/*
 * Answers requests for fund research, recommended schemes, themes and the cart. A fund is found by
 * its plan id or its research id, then factsOf, the return functions and the constant tables below
 * supply the figures. The two styles of answer, the lists of researchOf and the flat fields under
 * Data.Api, draw on the same sources, so one fund shows the same figures in both. Recommendations
 * and themes filter the scheme list and share the row shape of inRow. The cart is the one thing
 * changed here: its rows and its row counter live in ask.data and outlast a request.
 */
import { reply, rowsOf, type Answers, type Ask } from '../ask.ts';
import { daysSince, inDays } from '../data/days.ts';
import { growth, rankings, sipReturns, yearlyReturns } from '../data/returns.ts';
import { assetClasses, categories, schemeOf, schemes, type Scheme } from '../data/schemes.ts';
import { report } from '../report.ts';
import { chosen, inPlan } from './products.ts';

/** Research knows the schemes by ids of its own. */
const researchId = ({ ID }: Scheme) => `F${ID}`;
/**
 * Drops the leading letter, so F12 looks up scheme 12. An id without a scheme falls back on the
 * first scheme, which spares the callers a check for undefined.
 */
const byResearchId = (id: unknown) => schemeOf(String(id).slice(1)) ?? schemes[0];
const round = (value: number) => Math.round(value * 100) / 100;

/** What the fund has returned since the first day, every few days. */
function returnsBetween(scheme: Scheme, start: string, end: string) {
  // Both ends become days before today. A start that is not given means 182 days back, and an end
  // in the future is pulled to today.
  const [from, to] = [daysSince(start) ?? 182, Math.max(0, daysSince(end) ?? 0)];
  // Aims at about 120 steps whatever the length of the range: 365 days give a step of 3, a range
  // under 180 days a step of 1. The lower bound of 1 prevents a division by zero when both ends
  // are the same day.
  const step = Math.max(1, Math.round((from - to) / 120));
  // Counts down from the start and stops short of the end: 365 days in steps of 3 give 122 points,
  // the last one 2 days ago. The end is then added below, so the series closes exactly on the day
  // that was asked for.
  const days = Array.from({ length: Math.max(1, Math.ceil((from - to) / step)) }, (_, index) => from - index * step);
  return [...days, to].map(before => ({ Date: inDays(-before), Value: growth(scheme, from, before) }));
}

/**
 * Each entry has the name shown in the research lists, the key that goes into a field name in
 * GetPortFolio, and the share in per cent. The shares add up to 100 and fall from first to last;
 * the highest exposure and the top five are read by position, so keep that order.
 */
const SECTORS: [name: string, key: string, share: number][] = [
  ['Financial Services', 'FinancialServices', 31.4],
  ['Technology', 'Technology', 13.2],
  ['Industrials', 'Industrials', 11.8],
  ['Consumer Cyclical', 'ConsumerCyclical', 10.9],
  ['Health Care', 'Healthcare', 8.6],
  ['Energy', 'Energy', 7.7],
  ['Basic Materials', 'BasicMaterials', 6.4],
  ['Consumer Defensive', 'ConsumerDefensive', 5.5],
  ['Utilities', 'Utilities', 4.5],
];
/**
 * The weights fall by 0.6 from 8.4 to 3, and rounding removes floating-point tails. The first
 * entry is reported as the highest exposure, so the largest must stay in front.
 */
const COMPANIES = [
  'Coral Coast Bank',
  'Monsoon Software',
  'Lantern Power',
  'Harvest Foods',
  'Bluepeak Steel',
  'Riverbend Cement',
  'Sunline Motors',
  'Evergreen Pharma',
  'Lakeside Bank',
  'Orchard Retail',
].map((name, index) => ({ security_name: `${name} Ltd`, security_pct_in_plan: round(8.4 - index * 0.6) }));
const BONDS = ['Government of India 2033', 'State Development Loan 2031', 'Lantern Power 2028', 'Coral Coast Bank 2027'].map(
  (security_name, index) => ({ security_name, security_pct_in_plan: round(14.2 - index * 2.1) }),
);
/**
 * Adds the first five shares, not the five largest, so the list must come in falling order. For
 * the sectors this gives 75.9, for the companies 36.
 */
const topFive = (shares: number[]) => round(shares.slice(0, 5).reduce((sum, share) => sum + share, 0));
/**
 * The three percentages add up to 100.
 */
const RATINGS = [
  { aggregated_rating: 'AAA', percentage_formatted: 61.5 },
  { aggregated_rating: 'Sovereign', percentage_formatted: 27.3 },
  { aggregated_rating: 'AA', percentage_formatted: 11.2 },
];
/**
 * The funds in FundManagerManagesList are dealt out to these entries in turn by index % 2. With a
 * third entry that divisor has to change as well, or the new one gets no funds.
 */
const MANAGERS = [
  {
    person_id: 71,
    fundmanager: 'Nandini Iyer',
    date_from: '2019-04-01T00:00:00',
    education: 'MBA (Finance), CFA',
    experience: 'Eighteen years with equity funds.',
  },
  {
    person_id: 72,
    fundmanager: 'Arjun Deshpande',
    date_from: '2021-08-16T00:00:00',
    education: 'B.Com., CA',
    experience: 'Twelve years with debt funds.',
  },
];

/** What is told of a fund in several places. Its assets are in crores; 3 per cent of them are cash. */
function factsOf({ category: { asset }, fund, plan }: Scheme) {
  // The share of equity depends on the asset class: 96, 97 or 66 for classes 1, 5 and 3, and 0 for
  // others. Debt takes what is left of 97, so class 3 has 31. Class 4 has neither, and researchOf
  // shows its 97 as commodities.
  const equity = { 1: 96, 5: 97, 3: 66 }[asset] ?? 0;
  // The figures are derived from the fund number, so they stay the same from call to call and for
  // both plans of a fund, apart from the expenses. Fund 10 has assets of 2100 + 1730 = 3830; the
  // launch year lies between 2003 and 2017.
  return {
    equity,
    debt: asset === 4 ? 0 : 97 - equity,
    launched: `${2003 + (fund % 15)}-06-12T00:00:00`,
    assets: 2100 + fund * 173,
    expenses: plan === 'direct' ? 0.72 : 1.64,
    style: equity ? ['Growth', 'Blend', 'Value'][fund % 3] : 'High Quality',
  };
}
/**
 * Percentages that add up to 100. They go out under these names in researchOf and under longer
 * ones in GetPortFolio.
 */
const sizes = { giant: 38, large: 31, mid: 21, small: 8, tiny: 2 };

/** The lists of the research page. */
function researchOf(scheme: Scheme) {
  const { category, house, fundName, fund } = scheme;
  const { equity, debt, launched, assets, expenses, style } = factsOf(scheme);
  // These arrays and the rankings are read by position, for 1, 3 and 5 years in that order.
  const [sip1yr, sip3yr, sip5yr] = sipReturns(scheme);
  const [one, three, five] = rankings(scheme);
  // Up to four other funds of the same house in the same plan and option. Comparing the fund
  // number, not the scheme ID, keeps other variants of this very fund out.
  const others = schemes.filter(other => other.house === house && other.words === scheme.words && other.fund !== fund).slice(0, 4);
  // Each part is a list, even where it has one row, and a part that does not apply is an empty
  // list. Equity parts are filled when equity is not 0. Debt parts need more than 5 per cent, so
  // class 1 with its 1 per cent of debt gets none, while class 3 with 66 and 31 gets both kinds.
  // The sector filter uses equity itself as its test: 0 drops all sectors, another value keeps
  // them.
  return {
    generalInfoList: [
      {
        latestnav: scheme.nav,
        nav_change_1d_pct: growth(scheme, 1),
        starrating: 3 + (fund % 3),
        nav_date: inDays(-1),
        sip1yr,
        sip3yr,
        sip5yr,
        rank_1year_display: `#${one.rank} of ${one.peers}`,
      },
    ],
    FundOverviewList: [
      {
        fund_name: fundName,
        amc_code: house.Code,
        AssetType: category.asset === 5 ? 1 : category.asset,
        InvestmentStyle: style,
        category_name: category.Name,
        variant_fund_id: researchId(scheme),
        owner_id: house.ID,
        sip: true,
        allottment_date: launched,
        AUM: assets,
        benchmark: category.benchmark,
        expense_ratio: expenses,
        minsip: 500,
        exitload: category.asset === 5 ? 'Nil' : '1% within one year',
        lockindays: category.asset === 5 ? '1095' : '',
      },
    ],
    RankingList: [
      {
        return_1y: one.own,
        return_3y: three.own,
        return_5y: five.own,
        CategoryAvg1Yr: one.average,
        CategoryAvg3Yr: three.average,
        CategoryAvg5Yr: five.average,
        rank_1year: one.rank,
        rank_3year: three.rank,
        rank_5year: five.rank,
        Rank_1Y_Quartile: one.quartile,
        Rank_3Y_Quartile: three.quartile,
        Rank_5Y_Quartile: five.quartile,
      },
    ],
    FundHouseList: [
      {
        RiskoMeter: category.risk,
        objective_text_description: `Aims at long-term growth with investments of the kind "${category.Name}".`,
        BenchMark: category.benchmark,
        amcrank: house.ID,
        AMCAUM: 48_000 + house.ID * 3100,
        AMCDOINC: '1999-02-11T00:00:00',
        amcname: house.Name,
      },
    ],
    FundManagerList: MANAGERS,
    FundManagerManagesList: others.map(({ ID, Name }, index) => ({
      person_id: MANAGERS[index % 2].person_id,
      FundName: Name,
      productid: ID,
    })),
    ConcentrationAnalysisList: equity
      ? [
          {
            No_of_holdings: 58,
            top_5_concentration_stock: topFive(COMPANIES.map(company => company.security_pct_in_plan)),
            highest_exposure_stock: COMPANIES[0].security_name,
            No_of_sectors: SECTORS.length,
            top_5_concentration_sectors: topFive(SECTORS.map(([, , share]) => share)),
            highest_exposure_sector: SECTORS[0][0],
            PortfolioDate: inDays(-30),
          },
        ]
      : [],
    FundDistributionEquityList: equity ? [sizes] : [],
    Top10HoldingsEquityList: equity ? COMPANIES : [],
    FundDistributionDebtList: debt > 5 ? RATINGS : [],
    Top10HoldingsDebtList: debt > 5 ? BONDS : [],
    HoldingAnalysisAssetAllocationList: [
      {
        equity,
        debt,
        others: 3,
        commodities: category.asset === 4 ? 97 : 0,
        realestate: 0,
      },
    ],
    HoldingAnalysisEquityList: SECTORS.filter(() => equity).map(([sub_industry_name, , share]) => ({
      sub_industry_name,
      summed_asset_percentage: share,
    })),
    InstrumentBreakupList: Object.entries({ Equity: equity, Debt: debt, Cash: 3 })
      .filter(([, share]) => share > 0)
      .map(([abv, percentage]) => ({ abv, percentage })),
    PortfolioCharEquityList: equity ? [{ pe: 24.6, pb: 3.9, no_of_stocks: 58, ...sizes }] : [],
    PortfolioCharDebtList:
      debt > 5
        ? [
            {
              no_of_stocks: 34,
              average_maturity_period: 3.2,
              YTM: 7.4,
              Sensitivity_Comment: 'Moderate',
              Estimated_Yield_Range: '7.1 - 7.6',
              Duration: 2.6,
              CreditRating: 'AAA',
            },
          ]
        : [],
    RiskMeasuresList: [
      {
        standard_deviation: category.risk * 3.1,
        sharpe_ratio: 0.94,
        r_squared: 0.91,
        sortino_ratio: 1.22,
        alpha: 1.8,
        beta: 0.93,
      },
    ],
  };
}

/**
 * The row shape shared by recommendations, theme funds and the cart, so a field changed here
 * changes in all three.
 */
function inRow(scheme: Scheme) {
  const [Return1Yr, Return3Yr, Return5Yr] = yearlyReturns(scheme);
  return {
    ScriptId: scheme.ID,
    ProductName: scheme.Name,
    Code: scheme.house.Code,
    SchemeType: scheme.category.Name,
    Return1Yr,
    Return3Yr,
    Return5Yr,
    IsRecommended: scheme.recommended,
    ProductOwnerId: scheme.house.ID,
  };
}

/**
 * Lists growth schemes that pass the filters, sorted and cut to one page. A missing plan means
 * regular here, unlike in the product lists, where it stands for both. The list is narrowed to
 * recommended schemes just when isRecommended is the text "true".
 */
function recommended({ query }: Ask) {
  const found = schemes
    .filter(
      scheme =>
        scheme.schemeAs === 'Growth' &&
        inPlan(scheme, query.plan || 'regular') &&
        chosen(query.productId, scheme.ID) &&
        (query.isRecommended !== 'true' || scheme.recommended) &&
        chosen(query.amcId, scheme.house.ID) &&
        chosen(query.categoryId, scheme.category.ID) &&
        chosen(query.assetId, scheme.category.asset),
    )
    .map(inRow);
  // The cast does not check anything: the name is taken from the query as it is, and has to be a
  // field of inRow for the sort to have an effect.
  const column = query.SortColumn as 'ProductName' | 'Return1Yr';
  // The sort works in place, which is harmless to the shared scheme list because filter and map
  // have already made a new array. Any SortOrder other than DESC, in either case, sorts upwards.
  found.sort((a, b) => (a[column] > b[column] ? 1 : -1) * (query.SortOrder?.toUpperCase() === 'DESC' ? -1 : 1));
  // PageNo counts from one, unlike pageIndex in the product lists: page 2 with size 10 takes
  // positions 10 to 19.
  const size = Number(query.PageSize);
  return found.slice((Number(query.PageNo) - 1) * size, Number(query.PageNo) * size);
}

/**
 * The categories are ids of scheme categories and decide which funds belong to a theme. They are
 * used in themeFunds and taken off before the themes are sent.
 */
const themes = [
  {
    ID: 1,
    Name: 'Wealth Creation',
    Logo: 'growth.png',
    Description: 'Equity funds for goals that are ten years away or more.',
    categories: [2, 3, 4],
  },
  {
    ID: 2,
    Name: 'Tax Saver',
    Logo: null,
    Description: 'Funds whose purchase counts for the deduction under section 80C.',
    categories: [5],
  },
  { ID: 3, Name: 'Beat FD', Logo: null, Description: 'Calm debt funds for money that a deposit would hold.', categories: [9, 10] },
  { ID: 4, Name: 'Gold Funds', Logo: null, Description: 'Gold without a locker.', categories: [11] },
  {
    ID: 5,
    Name: 'Steady Income',
    Logo: 'steady.png',
    Description: 'A mix of shares and bonds that moves less than the exchange.',
    categories: [6, 7],
  },
];
/**
 * Keeps recommended schemes whose words are exactly "Direct Growth" and whose category the theme
 * names. An unknown theme has no categories, so the optional chain gives undefined and the list is
 * empty.
 */
const themeFunds = (id: unknown) =>
  schemes.filter(
    ({ words, category, recommended: good }) =>
      words === 'Direct Growth' && good && themes.find(({ ID }) => ID === Number(id))?.categories.includes(category.ID),
  );

/**
 * Wraps fields the way callers of the Data.Api style expect them.
 */
const answer = (api: object) => ({ Data: { Api: api } });
/** Whoever asks names the fund by its research id. */
const fundIn = ({ body }: Ask) => byResearchId(body?.MstarId);

/** Fund research and Discover. */
export const research: Answers = {
  'Api/MorningStar/GetValueReserachDatabyId': ({ query }: Ask) => ({
    lstValueResearchDataById: researchOf(schemeOf(query.plan_id) ?? schemes[0]),
  }),
  'Api/MorningStar/GetTraillingReturn': (ask: Ask) =>
    answer({
      Raw: returnsBetween(fundIn(ask), ask.body?.StartDate, ask.body?.EndDate),
    }),
  'Api/MorningStar/ExportFundSnapshotPDF': ({ query }: Ask) => {
    const scheme = byResearchId(query.productId);
    const { fundName, house, category } = scheme;
    // The separator carries the per cent sign between the numbers and the template adds the last
    // one, so 12, 10 and 9 read "12 %, 10 %, 9 %".
    const lines = [
      house.Name,
      `Category: ${category.Name}`,
      `Benchmark: ${category.benchmark}`,
      `Returns over 1, 3 and 5 years: ${yearlyReturns(scheme).join(' %, ')} %`,
    ];
    return reply(200, report(fundName, lines), { 'Content-Type': 'application/pdf' });
  },
  'Api/MorningStar/GetFundBasicDetail': (ask: Ask) => {
    const scheme = fundIn(ask);
    const { category } = scheme;
    // Taken from the same function as the research page, so launch, assets, expenses and style
    // agree with it.
    const { launched, assets, expenses, style } = factsOf(scheme);
    return answer({
      FSCBIInceptionDate: launched,
      ARFNetExpenseRatio: expenses,
      FSCBICategoryName: category.Name,
      PSRPTotalMarketValueNet: assets,
      PrimaryIndexName: category.benchmark,
      PSRPEquityStyleBoxLongName: style,
      MRRiskOverall: category.risk,
      ICInvestmentStrategy: `Invests in the category "${category.Name}" for long-term growth.`,
    });
  },
  'Api/MorningStar/GetAssetAllocation': (ask: Ask) => {
    const { equity, debt } = factsOf(fundIn(ask));
    // The four shares add up to 100. Since equity and debt make 97 for the other classes, the last
    // field is 0 there; for class 4 it is 97.
    return answer({
      AABRPAssetAllocEquityNet: equity,
      AABRPAssetAllocCashNet: 3,
      AABRPAssetAllocBondNet: debt,
      AABRPOtherNet: 97 - equity - debt,
    });
  },
  'Api/MorningStar/GetPortFolio': (ask: Ask) => {
    const { equity } = factsOf(fundIn(ask));
    const held = (equity ? COMPANIES : BONDS).map(({ security_name, security_pct_in_plan }) => ({
      Name: security_name,
      Weighting: security_pct_in_plan,
    }));
    // Spreading the number 0 adds no fields, so a fund without equity gets neither the market
    // sizes nor the sectors. Otherwise each sector key is built into a field name: Energy becomes
    // GSSBRPEquitySectorEnergyLongRescaled.
    return answer({
      ...(equity && {
        MCBRPMarketCapGiantLongRescaled: sizes.giant,
        MCBRPMarketCapLargeLongRescaled: sizes.large,
        MCBRPMarketCapMidLongRescaled: sizes.mid,
        MCBRPMarketCapSmallLongRescaled: sizes.small,
        MCBRPMarketCapMicroLongRescaled: sizes.tiny,
        ...Object.fromEntries(SECTORS.map(([, key, share]) => [`GSSBRPEquitySector${key}LongRescaled`, share])),
      }),
      FHV2Holdings: { HoldingDetail: held },
    });
  },
  'Api/MorningStar/GetFundManager': answer({ FMManagers: { Manager: MANAGERS.map(({ fundmanager }) => ({ Name: fundmanager })) } }),

  'Api/MFRecommendation/GetMFRecommendedSchemes': (ask: Ask) => ({ Status: 1, MFRecommendedList: recommended(ask) }),
  // The back end crosses the two names.
  'Api/MFRecommendation/GetAllSubCategory': { Status: 1, AssetClassList: categories.map(({ ID, Name }) => ({ ID, Name })) },
  'Api/ProductCategory/GetAllAssetClassForMFRecommendation': { Status: 1, CategoryList: assetClasses },
  'Api/MFRecommendation/GetAllMFThemeFunds': { Status: 1, MFThemeFundList: themes.map(({ categories: _, ...theme }) => theme) },
  'Api/MFRecommendation/GetMFThemeFundByThemeId': ({ query }: Ask) => ({
    Status: 1,
    MFThemeFundByThermeId: themeFunds(query.themeID).map(scheme => ({ ThemeId: Number(query.themeID), Scheme: inRow(scheme) })),
  }),

  'Api/MFRecommendation/GetMFRecommendedAddToCart': (ask: Ask) => ({
    Status: 1,
    MFRecommendedAddToCart: rowsOf(ask, ask.data.cart, ask.query.clientId).map(({ MFAddToCartId, scheme }) => ({
      MFAddToCartId,
      ...inRow(scheme),
    })),
  }),
  'Api/MFRecommendation/InsertMFRecommendedAddToCart': ({ body, data }: Ask) => {
    const [ClientId, scheme] = [Number(body.ClientId), schemeOf(body.productId)];
    if (!scheme) return { Status: 0, message: 'This scheme is not offered any more.' };
    // A client can have a scheme in the cart once. The scheme is compared as an object, not by ID,
    // so this relies on schemeOf giving the same object each time. Refusals come back as Status 0
    // with a message, not as an HTTP error.
    if (data.cart.some(line => line.ClientId === ClientId && line.scheme === scheme)) {
      return { Status: 0, message: 'This scheme is in your cart already.' };
    }
    // The counter goes up before use and is not lowered on deletion, so a removed row's number is
    // not given out again, as it could be if it came from the length of the cart.
    const MFAddToCartId = ++data.lastCartRow;
    data.cart.push({ MFAddToCartId, ClientId, scheme });
    return { Status: 1, MFRecommendedAddToCart: { ID: MFAddToCartId } };
  },
  'Api/MFRecommendation/DeleteMFRecommendedAddToCart': (ask: Ask) => {
    const { data, query } = ask;
    const line = data.cart.find(({ MFAddToCartId }) => MFAddToCartId === Number(query.Id));
    // The line is put through rowsOf with its own client, the same gate that the cart listing
    // uses. If nothing comes back, the answer is the same as for a row that does not exist, and
    // the cart stays as it was.
    if (!line || !rowsOf(ask, [line], line.ClientId).length) return { Status: 0, message: 'This scheme is not in your cart.' };
    // Removes the row from the shared array in place, so the next listing no longer has it.
    data.cart.splice(data.cart.indexOf(line), 1);
    return { Status: 1, MFRecommendedAddToCart: line.MFAddToCartId };
  },
};
