import type { ClientTradeBank } from '../../core/api/families/payments';

/** A bank account as a choice. The client may have several with one bank, so that the number stands with its name. */
export const bankOption = (bank: ClientTradeBank) => ({
  ...bank,
  label: [bank.BankName, bank.AccNo].filter(Boolean).join(' - '),
  value: bank.ID,
});
export type BankOption = ReturnType<typeof bankOption>;
