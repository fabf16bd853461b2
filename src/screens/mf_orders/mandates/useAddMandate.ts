import { useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import { currentState, dispatch } from '../../../core/store/current';
import { rowsOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { useAsk } from '../../../core/store/useAsk';
import { useHeldRun } from '../../../core/store/useHeldRun';
import { together, useLookUp } from '../../../core/store/useLookUp';
import { whyNotDone } from '../../../core/store/whyNotDone';
import { numberText } from '../../../core/utils/typedNumbers';
import { i18Key, i18n } from '../../../i18n';
import { clientIdOnView, siteId as siteIdOf } from '../../../session/selectors';
import { invest } from '../../../state/invest/slice';
import { CONST } from '../../../theme/constants';
import { Popup } from '../../../theme/Popup';
import { usableAccounts } from '../account/accounts';
import { bankOption } from '../bankOption';
import type { AddMandateParams } from '../openPages';
import { exchangeOf } from './exchanges';
import { mandateForm, type Mandate } from './mandateForm';
import { inDoubt, mandateOutcome } from './mandateOutcome';

/** Only accounts that the exchange has checked. */
const VERIFIED = 2;

/** The form for a mandate. Each choice stands only as long as it is on offer. */
export function useAddMandate({ memberId, selectedUcc, selectedBank, refreshScreen }: AddMandateParams) {
  const ask = useAsk();
  const { run, isRunning: isSending } = useHeldRun();
  const siteId = useSelector(siteIdOf) ?? '';
  const ownId = useSelector(clientIdOnView) ?? '';
  const [clientId, chooseMember] = useState(memberId ?? ownId);
  const [accountId, chooseAccount] = useState(selectedUcc);
  const [bankId, chooseBank] = useState(selectedBank);
  const [channelId, chooseChannel] = useState<Id>();
  const [typed, setAmount] = useState('100000');
  const amount = numberText(typed);
  const [startDate, setStartDate] = useState(() => new Date());
  /** What the exchange said: that it has taken the mandate, or a remark. */
  const [reply, setReply] = useState<{ remark?: string }>();

  const types = useLookUp(invest.getMandateTypesRequest({}));
  const accountList = useLookUp(invest.getInvestUCCListRequest({ clientId, siteId }));
  const accounts = accountList.answer && usableAccounts(rowsOf(accountList.answer)).filter(({ exchangeId }) => exchangeOf(exchangeId));
  const account = accounts?.length === 1 ? accounts[0] : accounts?.find(({ value }) => String(value) === String(accountId));
  const exchange = exchangeOf(account?.exchangeId);

  const bankList = useLookUp(
    account && invest.getBankListRequest({ clientId, siteId, clientTradeId: account.value, bankStatus: VERIFIED }),
  );
  const banks = rowsOf(bankList.answer).map(bankOption);
  const usualBank = banks.find(({ IsDefault }) => IsDefault) ?? (banks.length === 1 ? banks[0] : undefined);
  const bank = banks.find(({ ID }) => String(ID) === String(bankId)) ?? usualBank;

  const channelList = useLookUp(
    exchange?.hasChannels && bank
      ? invest.getEmandateChannelTypeNSERequest({
          params: { BankdetailId: bank.ID, SiteId: siteId, ExchangeTypeId: account?.exchangeId ?? undefined },
        })
      : undefined,
  );
  const channels = rowsOf(channelList.answer?.Data);
  const channel = channels.find(({ Value }) => Value === channelId)?.Value;

  async function register(mandate: Mandate) {
    const login = await ask(invest.getUserCredentialsRequest({ siteTransactionDetailId: account?.siteTransactionDetailId, siteId }));
    const [credentials] = login.ok ? rowsOf(login.value) : [];
    if (!credentials) return Popup.error(whyNotDone(login) ?? i18n.t(i18Key.EXCHANGE_AWAY));

    const addedBy = currentState().Auth.loggedInUserId ?? '';
    const form = mandateForm(mandate, { clientId, siteId, addedBy, login: credentials });
    const answer = await dispatch(mandate.exchange.register(form));
    if (!answer.ok && answer.reason === 'dropped') return; // he has signed out
    const refusal = whyNotDone(answer);
    const outcome = answer.ok ? mandateOutcome(mandate.exchange.name, answer.value) : refusal ? { refusal } : inDoubt();
    if ('refusal' in outcome) return Popup.error(outcome.refusal);
    refreshScreen(); // in doubt, too: there the client looks
    setReply(outcome);
  }

  function submit() {
    const missing = (key: string) => Popup.error(i18n.t(key));
    if (!account || !exchange) return missing(i18Key.SELECT_UCC_NO);
    if (!bank) return missing(i18Key.SELECT_BANK_PLACEHOLDER);
    if (!(Number(amount) > 0)) return missing(amount ? i18Key.ENTER_VALID_AMT : i18Key.ENTER_AMOUNT);
    if (exchange.hasChannels && channel === undefined) return missing(i18Key.SELECT_CHANNEL_TYPE);
    return void run(() => register({ exchange, account, bank, amount, startDate, channel }));
  }

  return {
    loading: accountList.loading || bankList.loading || isSending,
    /** There when something could not be loaded. */
    retry: together([accountList, bankList, channelList]).retry,
    clientId,
    chooseMember,
    /** Absent until they are known. */
    accounts,
    account,
    chooseAccount,
    exchange,
    types: (types.answer ?? []).filter(({ Value }) => Number(Value) === CONST.mandate_types.nach_e_mandate),
    banks,
    bank,
    chooseBank,
    channels,
    channel,
    chooseChannel,
    amount: typed,
    setAmount,
    startDate,
    setStartDate,
    submit,
    reply,
    forgetReply: () => setReply(undefined),
  };
}
