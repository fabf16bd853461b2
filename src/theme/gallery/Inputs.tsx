import { useRef, useState } from 'react';
import { i18Key, useTranslation } from '../../i18n';
import { CodeInput } from '../controls/CodeInput';
import { CustomButton } from '../controls/CustomButton';
import { DropArea } from '../controls/DropArea';
import { DropdownField, type DropdownHandle } from '../controls/DropdownField';
import { InputBox } from '../controls/InputBox';
import { MyInput } from '../controls/MyInput';
import { RCTTextInput } from '../controls/RCTTextInput';
import { IMAGES } from '../images';
import { Popup } from '../Popup';
import { Section } from './Section';

const MEMBERS = [
  'Aarav Deshpande',
  'Priya Raghunathan Venkatasubramanian',
  'आरव देशपांडे',
  'பிரியா ரகுநாதன்',
  'Kabir Mehta',
  'Meera Mehta',
  'Rohan Kulkarni',
  'Sana Kulkarni',
  'Vihaan Rao',
  'Zoya Rao',
].map((label, value) => ({ label, value }));

/** What is typed or chosen. All text fields hold the same text. */
export function Inputs() {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const [hidden, setHidden] = useState(true);
  const [code, setCode] = useState('');
  const typing = { value: text, onChangeText: setText };
  return (
    <>
      <Section name="InputBox">
        <InputBox label={t(i18Key.USER_ID)} placeholder="name@example.com" leftImage={IMAGES.USER} isRequired {...typing} />
        <InputBox
          label={t(i18Key.PASSWORD)}
          leftImage={IMAGES.PASSWORD}
          rightImage={hidden ? IMAGES.SHOW : IMAGES.HIDE}
          rightImageLabel={hidden ? 'Show' : 'Hide'}
          onRightImageClick={() => setHidden(!hidden)}
          secureTextEntry={hidden}
          returnKeyType="done"
          {...typing}
        />
        <InputBox label="Not editable" editable={false} value="₹ 12,34,567" />
      </Section>
      <Section name="RCTTextInput">
        <RCTTextInput label="Required" isRequired placeholder="Leave it empty" {...typing} />
        <RCTTextInput label="With an error" leftImage={IMAGES.EMAIL} errorText="This address is taken" {...typing} />
      </Section>
      <Section name="MyInput">
        <MyInput label="Amount (₹)" keyboardType="numeric" {...typing} />
      </Section>
      <Section name="CodeInput">
        <CodeInput label="One-time code" value={code} onChange={setCode} />
        <CodeInput label="Refused code" value={code} onChange={setCode} isWrong />
      </Section>
      <Section name="DropArea">
        <DropArea title="Cancelled cheque" text={t(i18Key.UPLOAD_DOCUMENT)} onPress={() => Popup.success('Pressed')} />
      </Section>
      <Dropdowns />
    </>
  );
}

function Dropdowns() {
  const [member, setMember] = useState<number>();
  const last = useRef<DropdownHandle>(null);
  const choice = { dropdownData: MEMBERS, selectedValue: member, onSelecteValue: setMember };
  return (
    <Section name="DropdownField">
      <DropdownField label="Member" isRequired {...choice} />
      <DropdownField label="With search" search searchPlaceholder="Search" {...choice} />
      <DropdownField label="Disabled" disabled {...choice} />
      <DropdownField label="Empty" ref={last} dropdownData={[] as typeof MEMBERS} />
      <CustomButton label="Open the empty one" onPress={() => last.current?.open()} />
    </Section>
  );
}
