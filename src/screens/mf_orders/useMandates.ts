import { useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { MandateRow } from '../../core/api/families/payments';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { useLookUp } from '../../core/store/useLookUp';
import { joined } from '../../core/utils/texts';
import { siteId as siteIdOf } from '../../session/selectors';
import { invest } from '../../state/invest/slice';
import { openMandateForm } from './openPages';

type Account = { value: Id; exchangeId?: Id | null };

/** Told apart by their account and limit: a client may have several with one bank. */
const mandateOption = ({ ID, BankName, AccNo, MandateAmount, Status, EndDate }: MandateRow) => ({
  label: joined([BankName, joined([AccNo, MandateAmount != null && `(MandateAmount:-${MandateAmount})`], ''), Status], ' - '),
  value: ID,
  endDate: EndDate,
  AccNo,
});
export type MandateOption = ReturnType<typeof mandateOption>;

export const mandateOptions = (answer: { MandateList?: MandateRow[] | null } | undefined) => rowsOf(answer?.MandateList).map(mandateOption);

/** The mandates by which a trading account's orders can be debited: of one bank account, or of all. */
export function useMandates(clientId: Id, account: Account | undefined, bankId?: Id) {
  const siteId = useSelector(siteIdOf) ?? '';
  const { answer, loading, askAgain, retry } = useLookUp(
    account && invest.getMandateListRequest({ siteId, clientId, bankId, exchangeId: account.exchangeId, clientTradingId: account.value }),
  );
  const [chosen, chooseMandate] = useState<Id>();
  const mandates = mandateOptions(answer);
  const mandate = mandates.length === 1 ? mandates[0] : mandates.find(({ value }) => value === chosen);

  return {
    mandates,
    mandate,
    mandateId: mandate?.value,
    chooseMandate,
    loading,
    retry,
    addMandate: () => openMandateForm({ memberId: clientId, selectedUcc: account?.value, selectedBank: bankId, refreshScreen: askAgain }),
  };
}
