import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from '../../../core/store/hooks';
import { useAsk } from '../../../core/store/useAsk';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { session } from '../../../session/slice';
import { Popup } from '../../../theme/Popup';
import { StepChoice } from '../StepChoice';
import { StepInput } from '../StepInput';
import { StepPage } from '../StepPage';
import { useFieldOrder } from '../useFieldOrder';
import { useMasterList } from '../useMasterList';
import { useSaveStep } from '../useSaveStep';
import { bankAnswers, bankFault, bankForm, payingTypes, withBank, withoutBlanks, type BankForm } from './bankForm';

/** The bank account that pays for the client's investments. */
export function BankAccount() {
  const { t } = useTranslation();
  const ask = useAsk();
  const record = useSelector(({ Auth }) => Auth.clientMasterData);
  const [form, setForm] = useState(() => bankForm(record));
  const [searching, setSearching] = useState(false);
  const types = useMasterList(query => session.getAccountTypeRequest({ params: query }));
  const step = useSaveStep('Fatca');
  const inOrder = useFieldOrder(['accNo', 'ifsc'], goOn);
  const change = (part: Partial<BankForm>) => setForm(before => ({ ...before, ...part }));

  const findBank = useEffectEvent(async () => {
    const { ifsc } = form;
    if (!Validator.validateIFSC(ifsc)) return;
    setSearching(true);
    const found = await ask(session.getBankMasterDetailRequest({ ifsc }));
    setSearching(false);
    setForm(before => (before.ifsc === ifsc ? withBank(before, found.ok ? found.value : undefined) : before));
  });
  useEffect(() => void findBank(), [form.ifsc]);

  function goOn() {
    const fault = bankFault(form);
    if (fault) Popup.error(t(fault));
    else step.save(bankAnswers(form), { bank: form });
  }

  return (
    <StepPage
      current={3}
      title={t(i18Key.BANK_ACCOUNT_DETAILS)}
      line={t(i18Key.BANK_ACCOUNT_INFO)}
      loading={types.loading || searching || step.saving}
      onContinue={goOn}>
      <StepInput
        {...inOrder('accNo')}
        label={t(i18Key.ACCOUNT_NUMBER)}
        isRequired
        keyboardType="number-pad"
        value={form.accNo}
        onChangeText={text => change({ accNo: withoutBlanks(text) })}
      />
      <StepChoice
        label={t(i18Key.BANK_ACCOUNT_TYPE)}
        rows={payingTypes(types.rows)}
        chosen={form.type}
        onChoose={type => change({ type })}
      />
      <StepInput
        {...inOrder('ifsc')}
        label={t(i18Key.IFSC)}
        isRequired
        autoCapitalize="characters"
        autoCorrect={false}
        value={form.ifsc}
        onChangeText={text => change({ ifsc: withoutBlanks(text) })}
      />
      <StepInput label={t(i18Key.BANK_NAME)} value={form.bankName} editable={false} />
      <StepInput label={t(i18Key.BRANCH_NAME)} value={form.branch} editable={false} />
      <StepInput label={t(i18Key.MICR_NUMBER)} value={form.micr} editable={false} />
    </StepPage>
  );
}
