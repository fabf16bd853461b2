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

/**
 * What all is worth at the end of a graph, unless that is an earlier day. Not what was invested: some graphs count that in a way of
 * their own.
 */
export function totalOfGraph(rows: readonly GraphRow[], { clientId }: Whose): WholeTotal {
  const last = rows.at(-1);
  const endsToday = readDay(last?.Date)?.isBefore(dayjs(), 'day') === false;
  const total = last && endsToday ? { CurrentValue: last.MarketValue } : undefined;
  return { clientId, total };
}
