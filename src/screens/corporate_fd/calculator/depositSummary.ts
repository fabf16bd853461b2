import { calculateFixedDeposit, DEPOSIT_SUMMARY_VALIDATIONS, type INTEREST_PAYOUT_OPTIONS } from '../../../core/utils/finance';
import { groupIndian } from '../../../core/utils/numbers';
import { CONST } from '../../../theme/constants';

/** What the client wants of a deposit. */
export type DepositChoices = {
  /** In rupees; 0 while the field is empty. */
  amount: number;
  /** In months. */
  tenure: number;
  payout: (typeof INTEREST_PAYOUT_OPTIONS)[number];
  isSeniorCitizen: boolean;
  isWomen: boolean;
};

/** A deposit at the issuer's rate, as the client saw it: the application is for exactly this. */
export type CFDDepositSummary = {
  Tenure: number;
  DepositAmount: number;
  /** Per cent a year. */
  InterestRate: number;
  InterestPayoutOption: DepositChoices['payout'];
  TotalInterest: string;
  MaturityValue: string;
  InterestPerPayout: string;
};

/** Nothing when the issuer has named no rate for these choices. */
export function depositSummary({ amount, tenure, payout }: DepositChoices, rate: number | null | undefined): CFDDepositSummary | undefined {
  if (!(Number(rate) > 0 && amount > 0)) return undefined;
  const { totalInterest, maturityValue, interestPerPayout } = calculateFixedDeposit(amount, Number(rate), payout.value, tenure, true);
  return {
    Tenure: tenure,
    DepositAmount: amount,
    InterestRate: Number(rate),
    InterestPayoutOption: payout,
    TotalInterest: totalInterest,
    MaturityValue: maturityValue,
    InterestPerPayout: interestPerPayout,
  };
}

/** An amount of a summary, which is rounded already. */
export const rupees = (amount: number | string) => CONST.RUPEE + groupIndian(String(amount));

/** What keeps an amount from being invested. */
export const amountFaults = (amount: number) => [
  ...(DEPOSIT_SUMMARY_VALIDATIONS.minimumAmount(amount) ? [] : [`Minimum amount should be ${CONST.RUPEE}5,000`]),
  ...(DEPOSIT_SUMMARY_VALIDATIONS.isAmountValid(amount) ? [] : [`Deposit amount should be in multiples of ${CONST.RUPEE}1,000`]),
];
