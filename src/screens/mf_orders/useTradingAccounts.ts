import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLoad } from '../../core/store/useLoad';
import { siteId as siteIdOf } from '../../session/selectors';
import { invest } from '../../state/invest/slice';
import { usableAccounts, type UCCOption } from '../mutual_funds/invest/accounts';

/** The trading accounts that can place an order of the client. The only one is chosen by itself. */
export function useTradingAccounts(clientId: Id) {
  const { load, waitsFor } = useLoad<'accounts'>();
  const siteId = useSelector(siteIdOf) ?? '';
  const [accounts, setAccounts] = useState<UCCOption[]>();
  const [chosen, chooseAccount] = useState<UCCOption>();

  const open = useEffectEvent(async () => {
    const answer = await load('accounts', invest.getClientTradingDetailsRequest({ clientId, siteId }));
    if (answer.ok) setAccounts(usableAccounts(rowsOf(answer.value)));
  });
  useEffect(() => void open(), []);

  return {
    /** Absent until they are known. */
    accounts,
    account: accounts?.length === 1 ? accounts[0] : chosen,
    chooseAccount,
    loading: waitsFor !== undefined,
  };
}
