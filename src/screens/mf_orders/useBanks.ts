import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { ClientTradeBank } from '../../core/api/families/payments';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLoad } from '../../core/store/useLoad';
import { siteId as siteIdOf } from '../../session/selectors';
import { invest } from '../../state/invest/slice';

/** Only accounts that the exchange has checked. */
const VERIFIED = 2;

/** The bank accounts that can pay what a trading account orders. */
export function useBanks(clientId: Id, clientTradeId: Id | undefined) {
  const { load, waitsFor } = useLoad<'banks'>();
  const siteId = useSelector(siteIdOf) ?? '';
  const [banks, setBanks] = useState<ClientTradeBank[]>([]);
  const [bankId, chooseBank] = useState<Id>();

  const changeAccount = useEffectEvent(async () => {
    setBanks([]);
    chooseBank(undefined);
    if (!clientTradeId) return;
    const answer = await load('banks', invest.getBankListRequest({ clientId, siteId, clientTradeId, bankStatus: VERIFIED }));
    if (!answer.ok) return;
    const rows = rowsOf(answer.value);
    setBanks(rows);
    chooseBank((rows.find(({ IsDefault }) => IsDefault) ?? rows.at(0))?.ID);
  });
  useEffect(() => void changeAccount(), [clientTradeId]);

  return { banks, bankId, chooseBank, loading: waitsFor !== undefined };
}
