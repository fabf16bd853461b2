import { useEffect, useEffectEvent, useState } from 'react';
import { currentState } from '../../../core/store/current';
import { useSelector } from '../../../core/store/hooks';
import { together } from '../../../core/store/useLookUp';
import { i18Key, useTranslation } from '../../../i18n';
import { session } from '../../../session/slice';
import { CheckBox } from '../../../theme/controls/CheckBox';
import { Popup } from '../../../theme/Popup';
import { indiaIn } from '../india';
import { InfoBox } from '../InfoBox';
import { StepChoice } from '../StepChoice';
import { StepInput } from '../StepInput';
import { StepPage } from '../StepPage';
import { useMasterList } from '../useMasterList';
import { useSaveStep } from '../useSaveStep';
import { fatcaAnswers, fatcaFault, fatcaForm, type FatcaForm } from './fatcaForm';

/** Where the client's money comes from, and where he pays tax. */
export function Fatca() {
  const { t } = useTranslation();
  const record = useSelector(({ Auth }) => Auth.clientMasterData);
  const [form, setForm] = useState(() => fatcaForm(record, currentState().Auth.onboardingData?.fatca));
  const countries = useMasterList(session.getCountryCodeRequest);
  const incomes = useMasterList(session.getGrossIncomeRequest);
  const occupations = useMasterList(session.getClientOccupationRequest);
  const sources = useMasterList(session.getSourceOfWealthRequest);
  const step = useSaveStep('Nominee');
  const change = (part: Partial<FatcaForm>) => setForm(before => ({ ...before, ...part }));

  const india = indiaIn(countries.rows);
  const assumeResident = useEffectEvent(() => form.country === undefined && change({ country: india }));
  useEffect(() => void assumeResident(), [countries.rows]);

  function goOn() {
    const fault = fatcaFault(form);
    if (fault) Popup.error(t(fault));
    // Without the list he would be resident nowhere. When it is there, he sees what he says.
    else if (form.country === undefined && countries.retry) countries.retry();
    else step.save(fatcaAnswers(form), { fatca: form });
  }

  return (
    <StepPage
      current={4}
      title={t(i18Key.FATCA_DETAILS)}
      line={t(i18Key.FATCA_DETAILS_INFO)}
      loading={countries.loading || incomes.loading || step.saving}
      retry={together([countries, incomes, occupations, sources]).retry}
      onContinue={goOn}>
      <StepInput
        label={t(i18Key.PLACE_OF_BIRTH)}
        isRequired
        autoCapitalize="words"
        value={form.birthPlace}
        onChangeText={birthPlace => change({ birthPlace })}
      />
      <StepChoice
        label={t(i18Key.GROSS_INCOME)}
        rows={incomes.rows}
        chosen={form.grossIncome}
        onChoose={grossIncome => change({ grossIncome })}
      />
      <StepChoice
        label={t(i18Key.OCCUPASSION)}
        rows={occupations.rows}
        chosen={form.occupation}
        onChoose={occupation => change({ occupation })}
      />
      <StepChoice
        label={t(i18Key.SOURCE_OF_WEALTH)}
        rows={sources.rows}
        chosen={form.sourceOfWealth}
        onChoose={sourceOfWealth => change({ sourceOfWealth })}
      />
      <InfoBox label={t(i18Key.TAX_STATUS)} value={t(i18Key.INDIVIDUAL)} />
      <CheckBox
        label={t(i18Key.POLITICALLY_EXPOSED)}
        isChecked={form.isPoliticallyExposed}
        onPress={() => change({ isPoliticallyExposed: !form.isPoliticallyExposed })}
      />
      <CheckBox
        label={t(i18Key.INDIAN_RESIDENT)}
        isChecked={Boolean(form.country)}
        onPress={() => change({ country: form.country ? null : india })}
      />
    </StepPage>
  );
}
