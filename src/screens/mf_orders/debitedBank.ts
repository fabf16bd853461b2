import type { useBanks } from './useBanks';
import type { MandateOption } from './useMandates';

type Banks = ReturnType<typeof useBanks>;

/** Who pays by a mandate pays from its bank account and from no other. */
export function debitedBank(banks: Banks, mandate: MandateOption | undefined): Banks {
  const debited = banks.banks.filter(({ AccNo }) => AccNo && AccNo === mandate?.AccNo);
  return { ...banks, banks: debited, bankId: debited.at(0)?.ID };
}
