import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from '../../../core/store/hooks';
import { together } from '../../../core/store/useLookUp';
import { i18Key, useTranslation } from '../../../i18n';
import { session } from '../../../session/slice';
import { Popup } from '../../../theme/Popup';
import { indiaIn } from '../india';
import { StepChoice } from '../StepChoice';
import { StepInput } from '../StepInput';
import { StepPage } from '../StepPage';
import { useFieldOrder } from '../useFieldOrder';
import { useMasterList } from '../useMasterList';
import { useSaveStep } from '../useSaveStep';
import { addressAnswers, addressFault, addressForm, type AddressForm } from './addressForm';

const FIELDS = [
  { name: 'addr1', label: i18Key.ADDRESS1, isRequired: true },
  { name: 'addr2', label: i18Key.ADDRESS2 },
  { name: 'addr3', label: i18Key.ADDRESS3 },
  { name: 'pincode', label: i18Key.PINCODE, isRequired: true, keyboardType: 'number-pad', numberLength: 6 },
  { name: 'city', label: i18Key.CITY, isRequired: true },
] as const;
const ORDER = FIELDS.map(({ name }) => name);

/** The client's address in lines of its own. No step leads here: the basic information asks for it in one. */
export function Address() {
  const { t } = useTranslation();
  const record = useSelector(({ Auth }) => Auth.clientMasterData);
  const [form, setForm] = useState(() => addressForm(record));
  const countries = useMasterList(session.getCountryCodeRequest);
  const states = useMasterList(session.getStateCodeRequest);
  const step = useSaveStep('BankAccount');
  const inOrder = useFieldOrder(ORDER);
  const change = (part: Partial<AddressForm>) => setForm(before => ({ ...before, ...part }));

  const assumeIndia = useEffectEvent(() => form.country || change({ country: indiaIn(countries.rows) ?? '' }));
  useEffect(() => void assumeIndia(), [countries.rows]);

  function goOn() {
    const fault = addressFault(form);
    if (fault) Popup.error(t(fault));
    else if (!form.country && countries.retry) countries.retry();
    else step.save(addressAnswers(form), { address: form });
  }

  return (
    <StepPage
      current={3}
      title={t(i18Key.ADDRESS)}
      line={t(i18Key.ADD_ADDRESS_INFO)}
      loading={countries.loading || states.loading || step.saving}
      retry={together([countries, states]).retry}
      onContinue={goOn}>
      {FIELDS.map(({ name, label, ...field }) => (
        <StepInput
          key={name}
          {...field}
          {...inOrder(name)}
          label={t(label)}
          value={form[name]}
          onChangeText={text => change({ [name]: text })}
        />
      ))}
      <StepChoice label={t(i18Key.STATE)} rows={states.rows} chosen={form.state} onChoose={state => change({ state })} />
      <StepChoice label={t(i18Key.COUNTRY)} rows={countries.rows} chosen={form.country} onChoose={country => change({ country })} />
    </StepPage>
  );
}
