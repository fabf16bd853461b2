import { useEffect, useEffectEvent, useState } from 'react';
import { currentState } from '../../../core/store/current';
import { tellTrouble } from '../../../core/store/trouble';
import { useAsk } from '../../../core/store/useAsk';
import { Validator } from '../../../core/utils/Validator';
import { useTranslation } from '../../../i18n';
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
  /** The last look-up got no answer: the IFSC may be right. */
  const [isUnchecked, setIsUnchecked] = useState(false);

  async function findBank() {
    const { ifsc } = form;
    setSearching(true);
    const found = await ask(session.getBankMasterDetailRequest({ ifsc }));
    setSearching(false);
    setIsUnchecked(!found.ok);
    const fill = (before: BankForm) => withBank(before, found.ok ? found.value : undefined);
    setForm(before => (before.ifsc === ifsc ? fill(before) : before));
    return found.ok ? { ok: true as const, value: fill(form) } : found;
  }
  const follow = useEffectEvent(() => {
    if (Validator.validateIFSC(form.ifsc)) void findBank();
  });
  useEffect(() => follow(), [form.ifsc]);

  /** The form when nothing is wrong with it; else the client is told what is. */
  async function check(): Promise<BankForm | undefined> {
    const mayBeRight = isUnchecked && Validator.validateIFSC(form.ifsc) && !bankFault({ ...form, bankName: form.ifsc });
    const filled = mayBeRight ? await findBank() : { ok: true as const, value: form };
    if (!filled.ok) return tellTrouble(filled, UNCHECKED);
    const fault = bankFault(filled.value);
    return fault ? void Popup.error(t(fault)) : filled.value;
  }

  return { form, change: (part: Partial<BankForm>) => setForm(before => ({ ...before, ...part })), searching, check };
}
