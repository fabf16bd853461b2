import dayjs from 'dayjs';
import type { Id } from '../core/api/endpoint';
import type { GraphRow, PortfolioSummaryAnswer } from '../core/api/families/portfolioRecords';
import type { WholeTotal } from '../core/store/money';
import { readDay } from '../core/utils/days';

type Whose = { clientId: Id; productType?: Id };

/** For the row of a call whose answer is a portfolio summary of everything, or of one product type. */
export function totalOfSummary({ data }: PortfolioSummaryAnswer, payload: Whose | { params: Whose }): WholeTotal {
  const { clientId, productType } = 'params' in payload ? payload.params : payload;
  return { clientId, productType, total: data?.GrandTotal };
}

/** The total with which the lines of a graph end, unless they end on an earlier day. */
export function totalOfGraph(rows: readonly GraphRow[], { clientId }: Whose): WholeTotal {
  const last = rows.at(-1);
  const endsToday = readDay(last?.Date)?.isBefore(dayjs(), 'day') === false;
  const total = last && endsToday ? { InvestedCapital: last.InvestedCapital, CurrentValue: last.MarketValue } : undefined;
  return { clientId, total };
}
