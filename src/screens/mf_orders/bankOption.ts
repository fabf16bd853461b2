import type { ClientTradeBank } from '../../core/api/families/payments';
import { joined } from '../../core/utils/texts';

/** A bank account as a choice. The client may have several with one bank, so that the number stands with its name. */
export const bankOption = (bank: ClientTradeBank) => ({
  ...bank,
  label: joined([bank.BankName, bank.AccNo], ' - '),
  value: bank.ID,
});
export type BankOption = ReturnType<typeof bankOption>;
