import { useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLookUp } from '../../core/store/useLookUp';
import { siteId as siteIdOf } from '../../session/selectors';
import { invest } from '../../state/invest/slice';
import { usableAccounts } from './account/accounts';

type Holder = {
  /** The fund house. */
  Ownerid?: Id | null;
  /** "" for a new one. */
  FolioNo?: string;
};

/**
 * The trading accounts that can place an order of the client: all of them, those that trade a folio, or none while the folio
 * is not known (null). The only one is chosen by itself.
 */
export function useTradingAccounts(clientId: Id, holder: Holder | null = {}, presetId?: Id | null) {
  const siteId = useSelector(siteIdOf) ?? '';
  const { answer, loading, retry } = useLookUp(holder ? invest.getClientTradingDetailsRequest({ clientId, siteId, ...holder }) : undefined);
  const [chosen, chooseAccountId] = useState(presetId);
  const accounts = answer === undefined ? undefined : usableAccounts(rowsOf(answer));

  return {
    /** Absent until they are known. */
    accounts,
    account: accounts?.length === 1 ? accounts[0] : accounts?.find(({ value }) => String(value) === String(chosen)),
    chooseAccount: ({ value }: { value: Id }) => chooseAccountId(value),
    loading,
    retry,
  };
}
