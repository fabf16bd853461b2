import { useEffect, useEffectEvent, useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { Id } from '../../../core/api/endpoint';
import { useSelector } from '../../../core/store/hooks';
import { OVERTAKEN, useAsk } from '../../../core/store/useAsk';
import { INTEREST_PAYOUT_OPTIONS, DEFAULT_INVESTMENT_AMOUNT, TENURE_OPTIONS } from '../../../core/utils/finance';
import { loginUser } from '../../../session/selectors';
import { useFamily } from '../../../session/useFamily';
import { home } from '../../../state/home/slice';
import { amountFaults, depositSummary, type DepositChoices } from './depositSummary';

const AT_FIRST: DepositChoices = {
  amount: DEFAULT_INVESTMENT_AMOUNT,
  tenure: TENURE_OPTIONS[0],
  payout: INTEREST_PAYOUT_OPTIONS[0],
  isSeniorCitizen: false,
  isWomen: false,
};

/** The deposit that the client works out, at the issuer's rate for it, and whom it is for. */
export function useDeposit() {
  const ask = useAsk();
  const user = useSelector(loginUser);
  const family = useFamily();
  useSelector(({ Auth }) => Auth.isDecimalAmountFormated); // the summary's texts follow it
  const [choices, setChoices] = useState(AT_FIRST);
  const [memberId, setMemberId] = useState<Id>();
  const [answer, setAnswer] = useState<{ choices: DepositChoices; rate?: number | null; hasFailed: boolean }>();

  const lookUp = useEffectEvent(async () => {
    const card = await ask(
      home.getFixedDepositInterestRateRequest({
        params: {
          siteId: user?.SiteId ?? '',
          clientId: user?.UserId ?? '',
          investmentAmount: choices.amount,
          womenFlg: choices.isWomen,
          seniorCitizenFlg: choices.isSeniorCitizen,
          tenure: choices.tenure,
          interestPayout: choices.payout.value,
        },
      }),
    );
    if (card === OVERTAKEN) return;
    setAnswer({ choices, rate: card.ok ? card.value?.Data?.InterestRate : undefined, hasFailed: !card.ok });
  });
  const isAnswered = answer?.choices === choices;
  const isWaiting = choices.amount > 0 && !isAnswered;
  useEffect(() => {
    if (isWaiting) void lookUp();
  }, [isWaiting, choices]);

  // The figures of the last choices stay in sight while the next ones are worked out, but can't be invested in.
  const summary = answer && depositSummary(answer.choices, answer.rate);
  return {
    choices,
    change: (part: Partial<DepositChoices>) =>
      setChoices(current => {
        const next = { ...current, ...part };
        return shallowEqual(next, current) ? current : next;
      }),
    family,
    member: family.length === 1 ? family[0] : family.find(({ ID }) => ID === memberId),
    setMemberId,
    summary,
    isWaiting,
    isCurrent: isAnswered,
    canInvest: isAnswered && summary !== undefined && !amountFaults(choices.amount).length,
    /** The issuer's rate could not be asked for. That he names none for these choices is an answer. */
    hasFailed: isAnswered && answer.hasFailed,
    retry: () => setAnswer(undefined),
  };
}

export type Deposit = ReturnType<typeof useDeposit>;
