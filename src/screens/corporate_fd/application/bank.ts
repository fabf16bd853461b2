import type { Id } from '../../../core/api/endpoint';
import type { CFDBankRow } from '../../../core/api/families/corporateFD';
import { textOf } from '../../../core/utils/texts';
import { Validator } from '../../../core/utils/Validator';
import { ACCOUNT_TYPES } from './options';

/** The account to which the issuer pays interest and capital. */
export type Bank = {
  /** The bank's number in the list of all banks, found by the IFSC. */
  BankId?: Id | null;
  BankName?: string;
  BranchName?: string | null;
  IFSCCode?: string;
  accno?: string;
  /** The number as the client's record has it, whatever is typed. */
  recordedAccno?: string;
  accountType?: number;
  /** It is neither a savings nor a current account: the issuer doesn't pay to it. */
  isOtherAccount?: boolean;
  /** How the look-up of the present IFSC ended. */
  ifsc?: 'known' | 'unknown';
};

const IFSC_LENGTH = 11;

/** A row without a type leaves the last one that was chosen. */
export function ownBank({ Acctype, accno, IFSCCode, ...row }: CFDBankRow, lastType?: number): Bank {
  const type = ACCOUNT_TYPES.find(({ value }) => value === Number(Acctype))?.value;
  return {
    ...row,
    IFSCCode: textOf(IFSCCode).trim(),
    accno: textOf(accno).trim(),
    recordedAccno: textOf(accno),
    accountType: Acctype ? type : lastType,
    isOtherAccount: Boolean(Acctype) && !type,
  };
}

export function ifscState({ IFSCCode, ifsc }: Bank): 'empty' | 'running' | 'known' | 'unknown' {
  if (!IFSCCode) return 'empty';
  if (IFSCCode.length !== IFSC_LENGTH) return 'unknown';
  return ifsc ?? 'running';
}

/** 9 to 18 digits, not all of them zero. */
export const isAccountNumber = (accno: string | undefined) => Validator.validateBankAccNo(accno) && Number(accno) > 0;

export const isBankComplete = (bank: Bank) =>
  Boolean(bank.BankName && bank.BranchName && bank.BankId && bank.accountType && !bank.isOtherAccount) &&
  ifscState(bank) === 'known' &&
  isAccountNumber(bank.accno);
