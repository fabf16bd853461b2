import { useEffect, useEffectEvent } from 'react';
import type { CFDBankRow } from '../../../core/api/families/corporateFD';
import { useAsk } from '../../../core/store/useAsk';
import { blacklist } from '../../../state/blacklist/slice';
import { bankOf, type Application } from './application';
import { ifscState, ownBank, type Bank } from './bank';
import type { Change } from './useApplication';

/** The bank account of the application: one of the client's, or a new one. Its IFSC is looked up in the list of all banks. */
export function useBank(application: Application, change: Change) {
  const ask = useAsk();
  const { isAddingBank } = application;
  const bank = bankOf(application);
  const isLookedUp = ifscState(bank) === 'running';

  const editIn = (entry: 'newBank' | 'ownBank', part: (bank: Bank) => Bank) =>
    change(current => ({ [entry]: { ...current[entry], ...part(current[entry] ?? {}) } }));
  const entry = isAddingBank ? 'newBank' : 'ownBank';

  const lookUp = useEffectEvent(async () => {
    const ifsc = bank.IFSCCode!;
    const answer = await ask(blacklist.validateIFSCCode({ params: { ifsc } }));
    const found = answer.ok && answer.value.IFSCCode?.toUpperCase() === ifsc.toUpperCase() ? answer.value : undefined;
    editIn(entry, current => {
      if (current.IFSCCode !== ifsc) return {}; // typed over meanwhile
      if (!found) return { ifsc: 'unknown' };
      const { ID, BankName, BranchName } = found;
      return { ifsc: 'known', BankId: ID, ...(entry === 'newBank' && { BankName, BranchName }) };
    });
  });
  useEffect(() => {
    if (isLookedUp) void lookUp();
  }, [isLookedUp, entry, bank.IFSCCode]);

  return {
    bank,
    editBank: (part: Bank) => editIn(entry, () => part),
    editIFSC: (text: string) => editIn(entry, () => ({ IFSCCode: text.trim().toUpperCase(), ifsc: undefined })),
    chooseBank: (row: CFDBankRow) => change(current => ({ ownBank: ownBank(row, current.ownBank?.accountType) })),
    /** Nothing typed is lost: neither entry is cleared. */
    toggleNewBank: () =>
      change(({ isAddingBank: wasAdding, newBank, ownBank: own }) => ({
        isAddingBank: !wasAdding,
        ...(!wasAdding && { newBank: { ...newBank, accountType: own?.accountType } }),
      })),
  };
}
