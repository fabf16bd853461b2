import { use, useEffect, useRef, useState, type ComponentProps, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n, i18Key, useTranslation } from '../../i18n';
import { COLORS } from '../colors';
import { CONST } from '../constants';
import { CheckBox } from '../controls/CheckBox';
import { CustomButton } from '../controls/CustomButton';
import { DefaultHeader } from '../controls/DefaultHeader';
import { DropdownField, type DropdownHandle } from '../controls/DropdownField';
import { Emoji } from '../controls/Emoji';
import { Button, DatePicker, EmptyList, Loader, Spinner } from '../controls';
import { InputBox } from '../controls/InputBox';
import { MyInput } from '../controls/MyInput';
import { RadioButton } from '../controls/RadioButton';
import { RCTTextInput } from '../controls/RCTTextInput';
import { ReadOnlyModal } from '../controls/ReadOnlyModal';
import { RootView } from '../controls/RootView';
import { SkeletonAvatar } from '../controls/SkeletonAvatar';
import { SkeletonCard } from '../controls/SkeletonCard';
import { SkeletonFlash } from '../controls/SkeletonFlash';
import { SkeletonRow } from '../controls/SkeletonRow';
import { SweetAlert } from '../controls/SweetAlert';
import { Tabbar } from '../controls/Tabbar';
import { Text } from '../controls/Text';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { Popup } from '../Popup';
import { ThemeContext } from '../ThemeContext';
import { typography } from '../typography';

const LONG_TEXT =
  'A message from the back end can be much longer than anyone had in mind when the dialog was drawn, and it still has to be read to its end.';
const MEMBERS = [
  'Aarav Deshpande', 'Priya Raghunathan Venkatasubramanian', 'आरव देशपांडे', 'பிரியா ரகுநாதன்', 'Kabir Mehta', 'Meera Mehta',
  'Rohan Kulkarni', 'Sana Kulkarni', 'Vihaan Rao', 'Zoya Rao',
].map((label, value) => ({ label, value }));
const TODAY = new Date();
const TABS = ['Home', 'Discover', 'Calculator', 'Profile'];

/** Every control in its states, for whoever changes one. Only development builds have this page. */
export function Gallery() {
  const { dark, theme, toggle } = use(ThemeContext);
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  useEffect(() => {
    if (open === 'loader') setTimeout(close, 2000);
  }, [open]);

  return (
    <RootView loading={open === 'loader'}>
      <DefaultHeader
        label="Gallery"
        navigation={{ pop: () => Popup.success('Back') }}
        isSearchIcon={IMAGES.SEARCH}
        isFilterIcon={IMAGES.SORT}
        isRightIcon={IMAGES.SHARE}
        rightLabel="Share"
        onSearch={() => setOpen('search')}
        onFilter={() => Popup.success('Filter')}
        onNavigateTo={() => Popup.success('Share')}
        isSearchVisible={open === 'search'}
        isSearching
        onCloseSearch={close}
        customSearchIconStyles={{ tintColor: theme.fontColor }}
        customFilterIconStyles={{ tintColor: theme.fontColor }}
        customRightIconStyles={{ tintColor: theme.fontColor }}
      />
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <View style={styles.row}>
          <RadioButton ButtonText="Light" isSelected={!dark} onPress={() => toggle(false, false)} />
          <RadioButton ButtonText="Dark" isSelected={dark} onPress={() => toggle(true, false)} />
        </View>
        <Languages />
        <Buttons />
        <Inputs />
        <Dropdowns />
        <Section title="Dates">
          <Opener name="date" onOpen={setOpen} />
          <Opener name="date up to today" onOpen={setOpen} />
        </Section>
        <Section title="Messages">
          <CustomButton label="Success toast" onPress={() => Popup.success(LONG_TEXT)} />
          <CustomButton label="Error toast" onPress={() => Popup.error(LONG_TEXT)} />
          {['loader', 'question', 'notice', 'error', 'long error'].map(name => (
            <Opener key={name} name={name} onOpen={setOpen} />
          ))}
        </Section>
        <Waiting />
        <Section title="Empty list"><EmptyList /></Section>
      </ScrollView>
      <Tabs />
      <Dialogs open={open} onClose={close} />
    </RootView>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const Opener = ({ name, onOpen }: { name: string; onOpen: (name: string) => void }) => (
  <CustomButton label={`Open ${name}`} onPress={() => onOpen(name)} />
);

function Languages() {
  const { i18n: current } = useTranslation();
  return (
    <DropdownField
      label="Language"
      dropdownData={Object.values(CONST.LANGUAGES)}
      labelField="LABEL"
      valueField="CODE"
      selectedValue={(current.language ?? 'en') as 'en'}
      onSelecteValue={code => void i18n.changeLanguage(code)}
    />
  );
}

const Buttons = () => (
  <Section title="Buttons">
    <Button label="Invest now" onPress={() => Popup.success('Pressed')} />
    <Button label="Disabled" disabled onPress={() => Popup.error('A disabled button was pressed')} />
    <Button label="मुझे और जानकारी चाहिए, कृपया मुझसे संपर्क करें" />
    <CustomButton label="On a flat colour" onPress={() => Popup.success('Pressed')} />
    <View style={styles.row}>
      <RadioButton ButtonText="Chosen" isSelected />
      <RadioButton ButtonText="Other" />
      <RadioButton ButtonText="Text only" hideRadio />
    </View>
    <CheckBox label="Ticked" isChecked onPress={() => {}} />
    <View style={styles.row}>
      {[IMAGES.EMOJI_HEART, IMAGES.SHARE_BOLD].map((icon, index) => <Emoji key={index} icon={icon} scale={1 + index / 2} />)}
    </View>
  </Section>
);

function Inputs() {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const [hidden, setHidden] = useState(true);
  const typing = { value: text, onChangeText: setText };
  return (
    <Section title="Inputs">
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
      <RCTTextInput label="Required" isRequired placeholder="Leave it empty" {...typing} />
      <RCTTextInput label="With an error" leftImage={IMAGES.EMAIL} errorText="This address is taken" {...typing} />
      <MyInput label="Amount (₹)" keyboardType="numeric" {...typing} />
    </Section>
  );
}

function Dropdowns() {
  const [member, setMember] = useState<number>();
  const last = useRef<DropdownHandle>(null);
  const choice = { dropdownData: MEMBERS, selectedValue: member, onSelecteValue: setMember };
  return (
    <Section title="Lists">
      <DropdownField label="Member" isRequired {...choice} />
      <DropdownField label="With search" search searchPlaceholder="Search" {...choice} />
      <DropdownField label="Disabled" disabled {...choice} />
      <DropdownField label="Empty" ref={last} dropdownData={[] as typeof MEMBERS} />
      <CustomButton label="Open the empty one" onPress={() => last.current?.open()} />
    </Section>
  );
}

const Waiting = () => (
  <Section title="Waiting">
    <Spinner />
    <SkeletonFlash width="100%" />
    <SkeletonFlash width="60%" duration={500} />
    <View style={styles.row}>
      <SkeletonAvatar />
      <SkeletonRow itemWidth={70} />
    </View>
    <SkeletonCard width={280} />
    <View style={styles.loader}>
      <Loader visible />
    </View>
  </Section>
);

const Tabs = () => {
  const routes = TABS.map(name => ({ key: name, name }));
  const descriptors = Object.fromEntries(TABS.map(name => [name, { options: { tabBarLabel: name } }]));
  const group = { state: { routes, index: 0 }, descriptors } as unknown as ComponentProps<typeof Tabbar>;
  return <Tabbar {...group} />;
};

function Dialogs({ open, onClose }: { open: string; onClose: () => void }) {
  const { theme } = use(ThemeContext);
  const { t } = useTranslation();
  const [date, setDate] = useState<Date>();
  const picking = {
    date,
    onCancel: onClose,
    onConfirm: (chosen: Date) => {
      setDate(chosen);
      onClose();
      Popup.success(chosen.toDateString());
    },
  };
  return (
    <>
      <DatePicker isVisible={open === 'date'} {...picking} />
      <DatePicker isVisible={open === 'date up to today'} minimumDate={TODAY} {...picking} />
      <SweetAlert
        visible={open === 'question'}
        title="This PAN is known"
        msg={LONG_TEXT}
        label1={t(i18Key.BACK)}
        onClick={onClose}
        label2={t(i18Key.CONTINUE)}
        onHideModal={onClose}
      />
      <SweetAlert visible={open === 'notice'} title="Mandate" msg="It was deleted." label2={t(i18Key.OKAY_LABEL)} onHideModal={onClose} />
      <ReadOnlyModal
        visible={open === 'error'}
        theme={theme}
        image={IMAGES.WARNING}
        isErrorMsg
        message="Your session is over"
        subMessage="Sign in again to go on."
        isShowBtn
        btnText={t(i18Key.OKAY_LABEL)}
        onPressOk={onClose}
      />
      <ReadOnlyModal
        visible={open === 'long error'}
        theme={theme}
        image={IMAGES.SUCCESS}
        message={LONG_TEXT.repeat(6)}
        isShowBtn
        btnText={t(i18Key.OKAY_LABEL)}
        onPressOk={onClose}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: Matrics.ms(20), padding: Matrics.ms(16) },
  section: { gap: Matrics.ms(14) },
  title: { fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs16, color: COLORS.GRAY_4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(16) },
  loader: { height: Matrics.ms(120) },
});
