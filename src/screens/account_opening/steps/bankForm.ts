import { textOf } from '../../../core/utils/texts';
import { Validator } from '../../../core/utils/Validator';
import { i18Key } from '../../../i18n';
import type { BankMaster, ClientMasterDocument, NameRow } from '../../../session/openingRecords';
import { bankIn, type Answers } from '../record';

export type BankForm = {
  accNo: string;
  /** As the record had it when the step opened; nothing compares the two. */
  confirmAccNo: string;
  ifsc: string;
  bankName: string;
  branch: string;
  micr: string;
  /** Savings or current. */
  type: number | '';
  bankId: number | '';
};

const { VALIDATIONS } = i18Key;

/** Numbers are copied from bank papers, where they stand in groups. */
export const withoutBlanks = (text: string | number) => String(text).replace(/\s/g, '');

export function bankForm(record: ClientMasterDocument | undefined): BankForm {
  const { AccNo, NEFT_IFSCCode, AccountTypeId, BankId } = bankIn(record);
  const accNo = withoutBlanks(AccNo || '');
  return {
    accNo,
    confirmAccNo: accNo,
    ifsc: withoutBlanks(NEFT_IFSCCode || ''),
    bankName: '',
    branch: '',
    micr: '',
    type: AccountTypeId || '',
    bankId: BankId || '',
  };
}

/** Investment accounts are paid from these two alone. */
export const payingTypes = (types: NameRow[]) => types.filter(({ Name }) => Name === 'Savings Account' || Name === 'Current Account');

/** The bank that an IFSC belongs to; no names when nobody knows it. */
export const withBank = (form: BankForm, bank: BankMaster | undefined): BankForm =>
  bank?.ID
    ? { ...form, bankName: bank.BankName ?? '', branch: bank.BranchName ?? '', micr: textOf(bank.MicrCode), bankId: bank.ID }
    : { ...form, bankName: '', branch: '', micr: '' };

/** The first thing that is wrong with the form. */
export function bankFault({ accNo, type, ifsc, bankName }: BankForm) {
  if (!accNo) return VALIDATIONS.ENTER_BANK_ACCNO;
  if (!Validator.validateBankAccNo(accNo)) return VALIDATIONS.ENTER_VALID_BANK_ACCNO;
  if (!type) return VALIDATIONS.ENTER_BANK_ACC_TYPE;
  if (!ifsc) return VALIDATIONS.ENTER_BANK_IFSC;
  if (!Validator.validateIFSC(ifsc) || !bankName.trim()) return VALIDATIONS.ENTER_VALID_BANK_IFSC;
  return undefined;
}

export const bankAnswers = ({ accNo, bankId, type, ifsc }: BankForm): Answers => ({
  bank: { AccNo: accNo, BankId: bankId, AccountTypeId: type, NEFT_IFSCCode: ifsc },
});
