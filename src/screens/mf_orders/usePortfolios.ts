import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { ClientGoalRow } from '../../core/api/families/orders';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLoad } from '../../core/store/useLoad';
import { siteId as siteIdOf } from '../../session/selectors';
import { invest } from '../../state/invest/slice';
import { usualPortfolio } from '../mutual_funds/invest/usualPortfolio';

/** The portfolios that an order of the client can go into. */
export function usePortfolios(clientId: Id) {
  const { load, waitsFor } = useLoad<'portfolios'>();
  const siteId = useSelector(siteIdOf) ?? '';
  const [portfolios, setPortfolios] = useState<ClientGoalRow[]>([]);
  const [portfolioId, choosePortfolio] = useState<Id>();

  const open = useEffectEvent(async () => {
    const answer = await load('portfolios', invest.getGoalDetailOfClientRequest({ clientId, siteId }));
    if (!answer.ok) return;
    const goals = rowsOf(answer.value);
    setPortfolios(goals);
    choosePortfolio(usualPortfolio(goals)?.ID);
  });
  useEffect(() => void open(), []);

  return { portfolios, portfolioId, choosePortfolio, loading: waitsFor !== undefined };
}
