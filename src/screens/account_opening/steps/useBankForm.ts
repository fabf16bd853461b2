import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Outcome } from '../../../core/store/calls';
import { currentState } from '../../../core/store/current';
import { tellTrouble } from '../../../core/store/trouble';
import { OVERTAKEN, useAsk } from '../../../core/store/useAsk';
import { Validator } from '../../../core/utils/Validator';
import { useTranslation } from '../../../i18n';
import type { BankMaster } from '../../../session/openingRecords';
import { session } from '../../../session/slice';
import { Popup } from '../../../theme/Popup';
import { bankFault, bankForm, withBank, type BankForm } from './bankForm';

const UNCHECKED = 'We could not check the IFSC. Please try again.';

/** The bank account as the client gives it, with the bank that its IFSC tells. */
export function useBankForm() {
  const { t } = useTranslation();
  const ask = useAsk();
  const [form, setForm] = useState(() => bankForm(currentState().Auth.clientMasterData));
  const [searching, setSearching] = useState(false);
  /** The look-up of the form's IFSC, which may still run. */
  const lookUp = useRef<Promise<Outcome<BankMaster>>>(undefined);

  async function findBank(ifsc: string) {
    setSearching(true);
    const found = await ask(session.getBankMasterDetailRequest({ ifsc }));
    if (found === OVERTAKEN) return found;
    setSearching(false);
    setForm(before => (before.ifsc === ifsc ? withBank(before, found.ok ? found.value : undefined) : before));
    return found;
  }
  const follow = useEffectEvent(() => {
    if (Validator.validateIFSC(form.ifsc)) lookUp.current = findBank(form.ifsc);
  });
  useEffect(() => follow(), [form.ifsc]);

  /** The form with its bank when nothing is wrong with it; else the client is told what is. */
  async function check(): Promise<BankForm | undefined> {
    const fault = bankFault({ ...form, bankName: form.ifsc });
    if (fault) return void Popup.error(t(fault));
    let found = await lookUp.current;
    // Without a bank in the answer the IFSC may be right all the same.
    if (found !== OVERTAKEN && !(found?.ok && found.value?.ID)) found = await (lookUp.current = findBank(form.ifsc));
    if (found === OVERTAKEN) return undefined; // another IFSC stands there by now
    if (!found.ok) return tellTrouble(found, UNCHECKED);
    const filled = withBank(form, found.value);
    const unknown = bankFault(filled);
    return unknown ? void Popup.error(t(unknown)) : filled;
  }

  return { form, change: (part: Partial<BankForm>) => setForm(before => ({ ...before, ...part })), searching, check };
}
