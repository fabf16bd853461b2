import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../../i18n';
import { CountryPicker } from '../../../session/CountryPicker';
import { india } from '../../../session/countries';
import { IMAGES, Matrics, typography } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { DropdownField } from '../../../theme/controls/DropdownField';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { Icon } from '../../../theme/controls/Icon';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { Block } from '../Block';
import { HeaderAndInfo } from './HeaderAndInfo';

type Row = {
  title: string;
  placeholder?: string;
  /** Stands in the field, whatever is typed. */
  preset?: string;
  /** Chosen from a list, which is still empty. */
  isChoice?: true;
  isPhone?: true;
};

const PHONE: Row = { title: i18Key.HEADERS.PHONE_NUMBER, placeholder: i18Key.HEADERS.PHONE_NUMBER, isPhone: true };

const FORMS = {
  AddMember: {
    header: i18Key.ADD_MEMBER,
    rows: [
      { title: i18Key.FNAME, placeholder: i18Key.FNAME_PLACEHOLDER },
      { title: i18Key.LNAME, placeholder: i18Key.LNAME_PLACEHOLDER },
      { title: i18Key.RELATIONSHIP, isChoice: true },
      PHONE,
    ],
  },
  EditMember: {
    header: i18Key.HEADERS.EDIT_MEMBER,
    rows: [{ title: i18Key.FNAME }, { title: i18Key.LNAME }, { title: i18Key.RELATIONSHIP }, PHONE],
  },
  JointAccount: {
    header: i18Key.HEADERS.CREATE_JOINT_ACCOUNT,
    rows: [
      { title: i18Key.PRIMARY_ACCOUNT, isChoice: true },
      { title: i18Key.FNAME_TITLE, preset: 'First name' },
      { title: i18Key.LNAME_TITLE, preset: 'Last name' },
      { title: i18Key.PAN_TITLE, preset: 'ABCDE1234F' },
    ],
  },
} satisfies Record<string, { header: string; rows: Row[] }>;

/** Holds the place of the forms for members and joint accounts: nothing that is typed here is sent or kept. */
export function MemberForm({ route }: { route: { name: keyof typeof FORMS } }) {
  const { t } = useTranslation();
  const { header, rows }: { header: string; rows: Row[] } = FORMS[route.name];
  const [typed, setTyped] = useState<Record<string, string>>({});

  return (
    <RootView>
      <DefaultHeader label={t(header)} handleBack={() => pop()} />
      <FormScroll contentContainerStyle={styles.page}>
        <Block>
          {rows.map(({ title, placeholder, preset, isChoice, isPhone }) =>
            isChoice ? (
              <DropdownField key={title} label={t(title)} container={styles.choice} />
            ) : (
              <View key={title} style={styles.row}>
                {isPhone && <CallingCode />}
                <HeaderAndInfo
                  input
                  title={t(title)}
                  placeholder={placeholder && t(placeholder)}
                  keyboardType={isPhone && 'numeric'}
                  value={preset ?? typed[title] ?? ''}
                  onChangeText={text => setTyped({ ...typed, [title]: text })}
                  extraStyle={styles.field}
                />
              </View>
            ),
          )}
        </Block>
      </FormScroll>
    </RootView>
  );
}

/** Lists the countries; the code stays as it is. */
function CallingCode() {
  const { theme } = useLook();
  return (
    <CountryPicker country={india} onSelect={() => {}}>
      <View style={styles.code}>
        <Text style={[styles.codeText, { color: theme.fontColor }]}>+1</Text>
        <Icon source={IMAGES.BLACKDOWN_ARROW} size={Matrics.ms(10)} tint={theme.fontColor} />
      </View>
    </CountryPicker>
  );
}

const styles = StyleSheet.create({
  page: { padding: Matrics.ms(15) },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: Matrics.ms(12) },
  field: { flex: 1 },
  choice: { paddingVertical: Matrics.ms(14) },
  code: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(6), paddingVertical: Matrics.ms(14) },
  codeText: { fontSize: typography.fontSizes.fs14 },
});
