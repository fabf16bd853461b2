import { useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { ClientGoalRow } from '../../core/api/families/orders';
import type { TransactionRow } from '../../core/api/families/reportRecords';
import { recordOf, rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLookUp } from '../../core/store/useLookUp';
import { siteId as siteIdOf } from '../../session/selectors';
import { invest } from '../../state/invest/slice';
import type { BuyMFInfo } from '../mutual_funds/openOrder';
import { usualPortfolio } from './usualPortfolio';

/** The portfolios that an order of the client can go into. One for a scheme that he holds stays where the scheme is. */
export function usePortfolios(clientId: Id, { isExistingScheme, existingPortFolio }: BuyMFInfo = {}) {
  const siteId = useSelector(siteIdOf) ?? '';
  const { answer, loading, retry } = useLookUp(invest.getGoalDetailOfClientRequest({ clientId, siteId }));
  const transactions = useSelector(({ Home }) => recordOf(Home.transactionsData)?.data?.Model);
  const [chosen, choosePortfolio] = useState<Id | undefined>(existingPortFolio);
  const goals = rowsOf(answer);
  const portfolios = isExistingScheme ? portfoliosOf(goals, transactions) : goals;

  return {
    portfolios,
    portfolioId: (portfolios.find(({ ID }) => ID === chosen) ?? usualPortfolio(portfolios))?.ID,
    choosePortfolio,
    loading,
    retry,
  };
}

/** Those in which a holding's transactions lie, by name; all of them when that is not known. */
export function portfoliosOf(goals: readonly ClientGoalRow[], transactions: readonly TransactionRow[] = []) {
  const holding = goals.filter(({ GoalName }) => transactions.some(({ PortfolioName }) => PortfolioName === GoalName.split(' - ')[0]));
  return holding.length ? holding : goals;
}
