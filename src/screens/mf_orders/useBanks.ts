import { useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLookUp } from '../../core/store/useLookUp';
import { siteId as siteIdOf } from '../../session/selectors';
import { invest } from '../../state/invest/slice';
import { bankOption } from './bankOption';

/** Only accounts that the exchange has checked. */
const VERIFIED = 2;

/** The bank accounts that can pay what a trading account orders. */
export function useBanks(clientId: Id, clientTradeId: Id | undefined) {
  const siteId = useSelector(siteIdOf) ?? '';
  const { answer, loading, retry } = useLookUp(
    clientTradeId ? invest.getBankListRequest({ clientId, siteId, clientTradeId, bankStatus: VERIFIED }) : undefined,
  );
  const [chosen, chooseBank] = useState<Id>();
  const banks = rowsOf(answer).map(bankOption);
  const bank = banks.find(({ ID }) => ID === chosen) ?? banks.find(({ IsDefault }) => IsDefault) ?? banks.at(0);

  return { banks, bankId: bank?.ID, chooseBank, loading, retry };
}
