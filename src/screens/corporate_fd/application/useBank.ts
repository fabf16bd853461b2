import { useEffect, useEffectEvent } from 'react';
import type { CFDBankRow } from '../../../core/api/families/corporateFD';
import { OVERTAKEN, useAsk } from '../../../core/store/useAsk';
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

  /** What the list of all banks says of the IFSC. */
  async function find() {
    const ifsc = bank.IFSCCode!;
    const answer = await ask(blacklist.validateIFSCCode({ params: { ifsc } }));
    if (answer === OVERTAKEN) return {};
    const found = answer.ok && answer.value.IFSCCode?.toUpperCase() === ifsc.toUpperCase() ? answer.value : undefined;
    const part: Bank = found
      ? { ifsc: 'known', BankId: found.ID, ...(entry === 'newBank' && { BankName: found.BankName, BranchName: found.BranchName }) }
      : { ifsc: 'unknown' };
    editIn(entry, current => (current.IFSCCode === ifsc ? part : {})); // else it was typed over meanwhile
    return part;
  }
  const lookUp = useEffectEvent(find);
  useEffect(() => {
    if (isLookedUp) void lookUp();
  }, [isLookedUp, entry, bank.IFSCCode]);

  return {
    bank,
    /** The application once its bank is looked up: that may still run, or have failed because of the connection. */
    async settleBank(): Promise<Application> {
      if (!isLookedUp && bank.ifsc !== 'unknown') return application;
      return { ...application, [entry]: { ...bank, ...(await find()) } };
    },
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
