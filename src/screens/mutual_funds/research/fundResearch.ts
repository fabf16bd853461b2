/*
 * Reshapes the back end's answer, a set of loosely typed lists, into one record that the fund page
 * can draw without knowing column names. Rows are picked by list name, then small helpers turn
 * them into named facts, coloured parts and yearly rates. The general data decide whether there is
 * a fund at all, while the scheme is worked out separately and can fall back on what the client
 * picked. The exported types are largely derived from the result, so they follow a change made
 * here.
 */
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import type { Id } from '../../../core/api/endpoint';
import type { FundResearchData } from '../../../core/api/families/research';
import { rowsOf } from '../../../core/store/fields';
import { writeDay } from '../../../core/utils/days';
import type { Amount } from '../../../core/utils/numbers';
import { getSchemeTypeByAssestID } from '../../../core/utils/tables';
import { CONST } from '../../../theme/constants';
import { riskOf } from './risk';

// The "Do" in the launch date's format below is understood only with this plugin.
dayjs.extend(advancedFormat); // "12th June 2009"

/**
 * Columns are unchecked: a misspelt one compiles and simply reads as undefined.
 */
type Row = Record<string, any>;
export type Fact = { name: string; value?: string | number | null };
/** A share of the fund. `tone` is the place of its colour among the site's chart colours. */
export type Part = { name: string; value: number; tone: number };
/** A yearly return in per cent for each number of years that has one. */
export type Rates = Partial<Record<number, number>>;
export type Scheme = { FundName: string; productid?: Id };
/**
 * The rows are cast to this shape and not verified, so only the schemes, which are added here, are
 * sure to be present.
 */
export type Manager = { fundmanager: string; date_from?: string; education?: string; experience?: string; schemes: Scheme[] };
export type Holding = { security_name: string; security_pct_in_plan?: Amount };

/**
 * Zero counts as given. A beta of 0 is a result and keeps its row, which a plain truth test would
 * drop.
 */
const isGiven = (value: unknown) => value != null && value !== '';
/** A value with what stands around it; nothing without the value. */
const around = (before: string, value: Amount, after = '') => (value ? `${before}${value}${after}` : undefined);
/** A share of the fund. */
export const shareText = (percent: Amount) => (percent == null || percent === '' ? '-' : `${percent}%`);
const withCapital = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** What is known of a record, under the names that the client reads. */
const facts = (record: Row | undefined, names: Record<string, string>): Fact[] =>
  Object.entries(names)
    .filter(([key]) => isGiven(record?.[key]))
    .map(([key, name]) => ({ name, value: record![key] }));

/**
 * Each place pairs with the same place in a list of keys, so such lists must run in the order one,
 * three, five years.
 */
const YEARS = [1, 3, 5];
/**
 * Years without a value get no entry. From null, '14.2' and 15.1 comes { 3: 14.2, 5: 15.1 }, with
 * text turned into numbers. No record gives an empty object.
 */
const rates = (record: Row | undefined, keys: readonly string[]): Rates =>
  Object.fromEntries(YEARS.flatMap((years, at) => (isGiven(record?.[keys[at]]) ? [[years, Number(record![keys[at]])]] : [])));

/**
 * The keys are columns of a single row. Their order fixes each size's tone, so moving an entry
 * changes the colours.
 */
const SIZES = { giant: 'Giant cap', large: 'Large cap', mid: 'Mid cap', small: 'Small cap', tiny: 'Tiny cap' };
/**
 * Columns of the allocation row. The order is that of the parts shown, and tones are counted along
 * it.
 */
const ASSETS = ['equity', 'debt', 'others', 'commodities', 'realestate'];

/**
 * In this table and the ones below, the key must match the back end's column letter for letter,
 * and the order is that of the rows on the page.
 */
const CONCENTRATION = {
  No_of_holdings: 'No of holdings',
  top_5_concentration_stock: 'Top 5 Company concentration',
  highest_exposure_stock: 'Company having highest exposure',
  No_of_sectors: 'No of Sectors',
  top_5_concentration_sectors: 'Top 5 Sectors concentration',
  highest_exposure_sector: 'Sectors Having highest exposure',
};
const EQUITY_CHARACTERISTICS = {
  pe: 'PE',
  pb: 'PB',
  no_of_stocks: 'No. Of Stocks',
  giant: 'Giant Cap',
  large: 'Large Cap',
  mid: 'Mid Cap',
  small: 'Small Cap',
  tiny: 'Tiny Cap',
};
const DEBT_CHARACTERISTICS = {
  no_of_stocks: 'No Of Stocks',
  average_maturity_period: 'Average Maturity Period',
  YTM: 'YTM',
  Sensitivity_Comment: 'Sensitivity Comment',
  Estimated_Yield_Range: 'Estimated Yield Range',
  Duration: 'Duration',
  CreditRating: 'CreditRating',
};
const RISK_MEASURES = {
  standard_deviation: 'Standard Deviation',
  sharpe_ratio: 'Sharpe Ratio',
  r_squared: 'R Squared',
  sortino_ratio: 'Sortino Ratio',
  alpha: 'Alpha',
  beta: 'Beta',
};
/** Over one, three and five years. */
const RANKINGS = {
  'Fund Returns(%)': ['return_1y', 'return_3y', 'return_5y'],
  'Category Avg.(%)': ['CategoryAvg1Yr', 'CategoryAvg3Yr', 'CategoryAvg5Yr'],
  'Ranking in category': ['rank_1year', 'rank_3year', 'rank_5year'],
  Quartile: ['Rank_1Y_Quartile', 'Rank_3Y_Quartile', 'Rank_5Y_Quartile'],
};

/** The scheme as a list on which the client picked it knows it. */
export type PickedScheme = { Name?: string | null; Code?: string | null };

/** Which scheme it is, and what an order for it needs. */
const schemeOf = (overview: Row | undefined, picked: PickedScheme = {}) => ({
  name: (overview?.fund_name || picked.Name || '') as string,
  logoCode: (overview?.amc_code ?? picked.Code) as string | null | undefined,
  houseId: overview?.owner_id as Id | undefined,
  allowsSip: Boolean(overview?.sip),
});

/** What the head of the page tells, and what the fund's other requests need. */
function summary(general: Row, overview: Row | undefined, ranking: Row | undefined, house: Row | undefined) {
  // The style tag is built on the asset class: 'Growth' with 'Hybrid' gives 'Growth Hybrid'.
  // Without an asset class both tags are missing, and the filter below removes the gaps.
  const assetClass = getSchemeTypeByAssestID(overview?.AssetType);
  const risk = riskOf(house?.RiskoMeter);
  const style = assetClass && overview?.InvestmentStyle && `${overview.InvestmentStyle} ${assetClass}`;
  const tags = [risk && `${risk.name} Risk`, assetClass, style];
  // The casts only name the expected types and convert nothing. Missing data end differently by
  // field: the day's change becomes 0, the date "-", the rates an empty object, and the rest
  // mostly stay undefined.
  return {
    tags: tags.filter((tag): tag is string => Boolean(tag)),
    /** Names the fund in requests for its returns and its snapshot. */
    researchId: overview?.variant_fund_id as string | undefined,
    category: overview?.category_name as string | undefined,
    nav: around(CONST.RUPEE, general.latestnav),
    navDate: writeDay(general.nav_date, 'DD-MM-YYYY') || '-',
    dayChange: Number(general.nav_change_1d_pct ?? 0),
    rating: general.starrating as number | undefined,
    rank: general.rank_1year_display as string | undefined,
    sipRates: rates(general, ['sip1yr', 'sip3yr', 'sip5yr']),
    lumpsumRates: rates(ranking, RANKINGS['Fund Returns(%)']),
    riskMeter: house?.RiskoMeter as number | undefined,
    objective: house?.objective_text_description as string | undefined,
    benchmark: house?.BenchMark as string | undefined,
    houseName: house?.amcname as string | undefined,
    house: [
      { name: 'Rank (total assets)', value: around('#', house?.amcrank, ' in india') },
      { name: 'Total AUM', value: around(CONST.RUPEE, house?.AMCAUM, ' Cr') },
      { name: 'Date of Incorporation', value: writeDay(house?.AMCDOINC, 'DD MMM,YYYY') },
    ],
  };
}
export type FundSummary = NonNullable<FundResearch['fund']>;

/**
 * Unlike `facts`, this keeps a row for every name even if its value is missing, so the list has
 * the same eight rows for each fund.
 */
const overviewFacts = (overview: Row) => [
  { name: 'Investment Style', value: overview.InvestmentStyle },
  { name: 'Launch Date', value: writeDay(overview.allottment_date, 'Do MMMM YYYY') },
  { name: 'AUM', value: around(CONST.RUPEE, overview.AUM, ' Cr') },
  { name: 'Benchmark', value: overview.benchmark },
  { name: 'TER', value: around('', overview.expense_ratio, '%') },
  { name: 'Min SIP inv', value: around(CONST.RUPEE, overview.minsip) },
  { name: 'Exit Load', value: overview.exitload },
  { name: 'Lock In', value: overview.lockindays },
];

/**
 * Undefined when there are neither parts nor holdings, so that a reader can test for the kind as a
 * whole. Either list alone is enough to keep it.
 */
const held = (parts: Part[], holdings: Row[]) => (parts.length || holdings.length ? { parts, holdings: holdings as Holding[] } : undefined);

/** What the page of a fund shows, made of the back end's lists. Of several lists only the first row counts. */
export function fundResearch(answer: FundResearchData | null | undefined, picked?: PickedScheme) {
  // Each list is reached by its name, and an answer of null or without lists ends in rowsOf as
  // undefined.
  const all = (list: string): Row[] => rowsOf(answer?.lstValueResearchDataById?.[list]);
  const first = (list: string) => all(list).at(0);
  const [general, overview, ranking] = ['generalInfoList', 'FundOverviewList', 'RankingList'].map(first);
  // Made before and apart from `fund`, because a scheme can be named from the client's pick even
  // when there are no general data.
  const scheme = schemeOf(overview, picked);
  const concentration = first('ConcentrationAnalysisList');
  // Sizes come as one row with a column for each size, ratings as one row for each rating. Hence
  // only the first row is read here, but all rows below.
  const sizes = first('FundDistributionEquityList');
  const ratings = all('FundDistributionDebtList');
  const assets = first('HoldingAnalysisAssetAllocationList');

  // Tones of sizes are given before the unknown ones are filtered out, so with mid cap unknown
  // small cap keeps tone 3. Assets are filtered first, so their tones have no gaps: with debt at
  // 0, equity gets 0 and others 1. A size of 0 stays, an asset of 0 does not. Managers find their
  // schemes by strict equality of person_id, so both lists must use the same type. A ranking value
  // that is missing or 0 reads "-".
  return {
    scheme,
    fund: general && { ...scheme, ...summary(general, overview, ranking, first('FundHouseList')) },
    overview: overview ? overviewFacts(overview) : [],
    managers: all('FundManagerList').map(manager => ({
      ...manager,
      schemes: all('FundManagerManagesList').filter(({ person_id }) => person_id === manager.person_id),
    })) as Manager[],
    concentration: concentration && { date: writeDay(concentration.PortfolioDate, "MMM'YY"), facts: facts(concentration, CONCENTRATION) },
    /** What the fund holds of each kind. */
    equity:
      sizes &&
      held(
        Object.entries(SIZES)
          .map(([key, name], tone): Part => ({ name, value: sizes[key], tone }))
          .filter(({ value }) => value != null),
        all('Top10HoldingsEquityList'),
      ),
    debt:
      ratings.length > 0 &&
      held(
        ratings.map((row, tone): Part => ({ name: row.aggregated_rating, value: row.percentage_formatted, tone })),
        all('Top10HoldingsDebtList'),
      ),
    assets: ASSETS.filter(key => Number(assets?.[key]) > 0).map((key, tone): Part => ({
      name: withCapital(key),
      value: Number(assets![key]),
      tone,
    })),
    sectors: all('HoldingAnalysisEquityList').map((row, tone): Part => ({
      name: row.sub_industry_name,
      value: Number(row.summed_asset_percentage),
      tone,
    })),
    instruments: all('InstrumentBreakupList').map((row): Fact => ({ name: row.abv, value: shareText(row.percentage) })),
    rankings: ranking && Object.entries(RANKINGS).map(([name, keys]) => [name, ...keys.map(key => String(ranking[key] || '-'))]),
    characteristics: {
      equity: facts(first('PortfolioCharEquityList'), EQUITY_CHARACTERISTICS),
      debt: facts(first('PortfolioCharDebtList'), DEBT_CHARACTERISTICS),
    },
    risks: facts(first('RiskMeasuresList'), RISK_MEASURES),
  };
}
/**
 * Derived from the function, so a field added to its result reaches every reader's type by itself.
 */
export type FundResearch = ReturnType<typeof fundResearch>;
