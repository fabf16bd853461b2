import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { MandateRow } from '../../core/api/families/payments';
import { navigate } from '../../core/navigation/Navigation';
import { useSelector } from '../../core/store/hooks';
import { useLoad } from '../../core/store/useLoad';
import { siteId as siteIdOf } from '../../session/selectors';
import { invest } from '../../state/invest/slice';

type Account = { value: Id; exchangeId?: Id | null };

const optionOf = ({ ID, BankName, AccNo, MandateAmount, Status, EndDate }: MandateRow) => ({
  label: `${BankName} - ${AccNo}(MandateAmount:-${MandateAmount}) - ${Status}`,
  value: ID,
  endDate: EndDate,
});
export type MandateOption = ReturnType<typeof optionOf>;

/** The mandates by which a trading account's orders can be debited. One of another account is never chosen. */
export function useMandates(clientId: Id, account: Account | undefined) {
  const { load, waitsFor } = useLoad<'mandates'>();
  const siteId = useSelector(siteIdOf) ?? '';
  const [mandates, setMandates] = useState<MandateOption[]>([]);
  const [chosen, chooseMandate] = useState<Id>();

  async function fetch() {
    if (!account) return;
    const { value: clientTradingId, exchangeId } = account;
    const answer = await load('mandates', invest.getMandateListRequest({ siteId, clientId, exchangeId, clientTradingId }));
    if (answer.ok) setMandates((answer.value?.MandateList ?? []).map(optionOf));
  }
  const changeAccount = useEffectEvent(() => {
    setMandates([]);
    void fetch();
  });
  useEffect(() => changeAccount(), [account?.value]);

  return {
    mandates,
    mandateId: (mandates.length === 1 ? mandates[0] : mandates.find(({ value }) => value === chosen))?.value,
    chooseMandate,
    loading: waitsFor !== undefined,
    addMandate: () => navigate('AddMandate', { selectedUcc: account?.value, refreshScreen: fetch }),
  };
}
