import type { useBanks } from './useBanks';
import type { MandateOption } from './useMandates';

type Banks = ReturnType<typeof useBanks>;

/**
 * Who pays by a mandate pays from its bank account and from no other. Only its number tells which one that is, and where the
 * back end masks it the client's own choice counts.
 */
export function debitedBank(banks: Banks, mandate: MandateOption | undefined): Banks {
  if (!mandate) return { ...banks, banks: [] }; // there is nothing to choose yet
  const [debited, another] = banks.banks.filter(({ AccNo }) => AccNo && String(AccNo) === String(mandate.AccNo));
  return debited && !another ? { ...banks, banks: [debited], bankId: debited.ID } : banks;
}
