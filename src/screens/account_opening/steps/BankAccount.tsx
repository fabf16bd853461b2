import { i18Key, useTranslation } from '../../../i18n';
import { session } from '../../../session/slice';
import { StepChoice } from '../StepChoice';
import { StepInput } from '../StepInput';
import { StepPage } from '../StepPage';
import { useFieldOrder } from '../useFieldOrder';
import { useMasterList } from '../useMasterList';
import { useSaveStep } from '../useSaveStep';
import { bankAnswers, payingTypes, withoutBlanks } from './bankForm';
import { useBankForm } from './useBankForm';

/** The bank account that pays for the client's investments. */
export function BankAccount() {
  const { t } = useTranslation();
  const { form, change, searching, check } = useBankForm();
  const types = useMasterList(query => session.getAccountTypeRequest({ params: query }));
  const step = useSaveStep('Fatca');
  const inOrder = useFieldOrder(['accNo', 'ifsc'], goOn);

  async function goOn() {
    const bank = await check();
    if (bank) await step.save(bankAnswers(bank), { bank });
  }

  return (
    <StepPage
      current={3}
      title={t(i18Key.BANK_ACCOUNT_DETAILS)}
      line={t(i18Key.BANK_ACCOUNT_INFO)}
      loading={types.loading || searching || step.saving}
      retry={types.retry}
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
