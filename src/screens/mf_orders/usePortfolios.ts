import { useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { ClientGoalRow } from '../../core/api/families/orders';
import type { TransactionRow } from '../../core/api/families/reportRecords';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLookUp } from '../../core/store/useLookUp';
import { siteId as siteIdOf } from '../../session/selectors';
import { home } from '../../state/home/slice';
import { transactionQuery } from '../../state/home/transactionQuery';
import { invest } from '../../state/invest/slice';
import { CONST } from '../../theme/constants';
import type { BuyMFInfo } from './openOrder';
import { usualPortfolio } from './usualPortfolio';

/** The portfolios that an order of the client can go into. One for a scheme that he holds stays where the scheme is. */
export function usePortfolios(clientId: Id, scheme: BuyMFInfo = {}) {
  const siteId = useSelector(siteIdOf);
  const { answer, loading, retry } = useLookUp(invest.getGoalDetailOfClientRequest({ clientId, siteId: siteId ?? '' }));
  const holding = useHolding(clientId, scheme);
  const [chosen, choosePortfolio] = useState<Id | undefined>(scheme.existingPortFolio);
  const { portfolios, usual } = portfoliosOf(rowsOf(answer), scheme.isExistingScheme ? rowsOf(holding.answer) : undefined);

  return {
    portfolios,
    portfolioId: (portfolios.find(({ ID }) => ID === chosen) ?? usual)?.ID,
    choosePortfolio,
    loading: loading || holding.loading,
    retry,
  };
}

/** The transactions of a scheme that the client holds. They name its portfolio, and without them he can still choose one. */
function useHolding(clientId: Id, { ID, folioNumber, isExistingScheme }: BuyMFInfo) {
  const siteId = useSelector(siteIdOf);
  const about = { clientId, siteId, productType: CONST.PRODUCT_TYPES.MUTUAL_FUND, pageSize: CONST.LIMIT };
  return useLookUp(
    isExistingScheme ? home.getHoldingTransactionsRequest(transactionQuery({ ScriptId: ID, FolioNo: folioNumber }, about)) : undefined,
  );
}

/**
 * What can be chosen, and what is chosen beforehand. A holding stays in the portfolio that its transactions name; when they
 * name none, only the client knows where it belongs.
 */
export function portfoliosOf(goals: readonly ClientGoalRow[], held?: readonly TransactionRow[]) {
  if (!held) return { portfolios: goals, usual: usualPortfolio(goals) };
  const own = goals.filter(({ GoalName }) => held.some(({ PortfolioName }) => PortfolioName === GoalName?.split(' - ')[0]));
  if (own.length) return { portfolios: own, usual: usualPortfolio(own) };
  return { portfolios: goals, usual: goals.length === 1 ? goals[0] : undefined };
}
