import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { currentState } from '../../../core/store/current';
import { useSelector } from '../../../core/store/hooks';
import { isDay } from '../../../core/utils/days';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { session } from '../../../session/slice';
import { Matrics } from '../../../theme';
import { Popup } from '../../../theme/Popup';
import { DateInput } from '../DateInput';
import { InfoBox } from '../InfoBox';
import { StepChoice } from '../StepChoice';
import { StepInput } from '../StepInput';
import { StepPage } from '../StepPage';
import { useFieldOrder } from '../useFieldOrder';
import { useMasterList } from '../useMasterList';
import { useSaveStep } from '../useSaveStep';
import { basicAnswers, basicFault, basicForm, isLocked, type BasicForm } from './basicForm';
import { usePlace } from './usePlace';

const ORDER = ['name', 'father', 'address', 'city', 'pincode'] as const;

/** Who the client is and where he lives. */
export function BasicInfo() {
  const { t } = useTranslation();
  const taken = useSelector(({ Auth }) => Auth.takenClientMaster);
  const [form, setForm] = useState(() => basicForm(currentState().Auth.clientMasterData));
  const states = useMasterList(session.getStateCodeRequest);
  const { locating, changePinCode } = usePlace(form, setForm, taken, states.rows);
  const step = useSaveStep('BankAccount');
  const inOrder = useFieldOrder(ORDER);
  const change = (part: Partial<BasicForm>) => setForm(before => ({ ...before, ...part }));

  function changeBirthDate(dob: string) {
    change({ dob });
    if (isDay(dob) && Validator.isMinor(dob)) Popup.error(t(i18Key.VALIDATIONS.ENTER_DOB_GREATER_18));
  }

  function goOn() {
    const fault = basicFault(form);
    if (fault) Popup.error(t(fault));
    else step.save(basicAnswers(form), { basicInfo: form });
  }

  const input = (name: keyof BasicForm) => ({
    value: String(form[name]),
    onChangeText: (text: string) => change({ [name]: text }),
    editable: !isLocked(form, taken, name),
  });
  const choice = <Name extends 'gender' | 'state'>(name: Name) => ({
    chosen: form[name],
    onChoose: (value: BasicForm[Name]) => change({ [name]: value }),
    disabled: isLocked(form, taken, name),
  });

  return (
    <StepPage
      current={2}
      title={t(i18Key.BASIC_INFO)}
      line={t(i18Key.BASIC_INFO_SUB)}
      loading={states.loading || locating || step.saving}
      retry={states.retry}
      onContinue={goOn}>
      <InfoBox label={t(i18Key.HOLDING_NATURE)} value={t(i18Key.SINGLE)} />
      <StepInput
        {...input('name')}
        {...inOrder('name')}
        label={t(i18Key.CLIENT_NAME)}
        isRequired
        autoCapitalize="words"
        autoComplete="name"
      />
      <StepInput {...input('father')} {...inOrder('father')} label={t(i18Key.FATHER_NAME)} autoCapitalize="words" />
      <StepChoice {...choice('gender')} label={t(i18Key.GENDER)} rows={genders(t)} />
      <DateInput {...input('dob')} onChangeText={changeBirthDate} label={t(i18Key.DOB)} />
      <StepInput
        {...input('address')}
        {...inOrder('address')}
        label={t(i18Key.ADDRESS)}
        isRequired
        multiline
        autoComplete="street-address"
        customBoxView={styles.lines}
        customInputStyles={styles.text}
      />
      <StepInput
        {...input('pincode')}
        {...inOrder('pincode')}
        onChangeText={changePinCode}
        label={t(i18Key.PINCODE)}
        isRequired
        keyboardType="number-pad"
        numberLength={6}
        autoComplete="postal-code"
      />
      <StepInput {...input('city')} {...inOrder('city')} label={t(i18Key.CITY)} isRequired />
      <StepChoice {...choice('state')} label={t(i18Key.STATE)} rows={states.rows} />
    </StepPage>
  );
}

const genders = (t: (key: string) => string) => [
  { ID: 'M', Name: t(i18Key.MALE) },
  { ID: 'F', Name: t(i18Key.FEMALE) },
  { ID: 'O', Name: 'Other' },
];

// It grows with its text; browsers have a word of their own for that.
const text = { height: 'auto', minHeight: Matrics.s(45), paddingVertical: Matrics.ms(12), fieldSizing: 'content' } as object;
const styles = StyleSheet.create({ lines: { height: 'auto' }, text });
