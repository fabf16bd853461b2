import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Navigation } from '../core/navigation/Navigation';
import { currentState } from '../core/store/current';
import { tellTrouble } from '../core/store/trouble';
import { useAsk } from '../core/store/useAsk';
import { useOneRun } from '../core/store/useOneRun';
import { compactNumber } from '../core/utils/texts';
import { i18Key, useTranslation } from '../i18n';
import { COLORS, Matrics, typography } from '../theme';
import { Button } from '../theme/controls/Button';
import { DefaultHeader } from '../theme/controls/DefaultHeader';
import { RootView } from '../theme/controls/RootView';
import { Text } from '../theme/controls/Text';
import { TextInput } from '../theme/controls/TextInput';
import { Popup } from '../theme/Popup';
import { useLook } from '../theme/useLook';
import { india } from './countries';
import { CountryPicker } from './CountryPicker';
import { loginUser } from './selectors';
import { session } from './slice';

const LENGTH = 10;

/** A signed-in client gives a mobile number, to which a code goes. The country is only shown: the number travels as typed. */
export function PhoneNo() {
  const { t } = useTranslation();
  const { theme } = useLook();
  const ask = useAsk();
  const [no, setNo] = useState('');
  const [country, setCountry] = useState(india);
  const { run, isRunning } = useOneRun();

  function onSend() {
    if (!no.trim()) return Popup.error(t(i18Key.PHONE_NUMBER_MESSAGE));
    if (no.trim().length < LENGTH) return Popup.error(t(i18Key.VALIDATIONS.INVALID_MOBILE_NO));
    void run(handleSendOTP);
  }

  async function handleSendOTP() {
    const user = loginUser(currentState());
    const sent = await ask(session.sendOTPRequest({ phoneNumber: no, siteId: user?.SiteId, email: user?.Email ?? '' }));
    if (!sent.ok) return tellTrouble(sent);
    Popup.success(sent.value.Message);
    if (sent.value.IsSuccess === true) Navigation.navigate('VerificationCode', { no });
  }

  return (
    <RootView loading={isRunning}>
      <DefaultHeader handleBack={() => Navigation.pop()} />
      <View style={styles.content}>
        <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
          {t(i18Key.HEADERS.PHONE_NUMBER)}
        </Text>
        <Text style={[styles.line, { color: theme.forgotPasswordInfo }]}>{t(i18Key.PHONE_NUMBER_TEXT)}</Text>
        <View style={styles.row}>
          <CountryPicker country={country} onSelect={setCountry} />
          <Text style={[styles.text, { color: theme.fontColor }]}>{`(+${country.callingCode[0]})`}</Text>
          <View style={styles.rule} />
          <TextInput
            aria-label={t(i18Key.HEADERS.PHONE_NUMBER)}
            placeholder={t(i18Key.HEADERS.PHONE_NUMBER)}
            placeholderTextColor={COLORS.LIGHT_GRAY}
            value={no}
            onChangeText={text => setNo(compactNumber(text, LENGTH))}
            keyboardType="number-pad"
            autoComplete="tel-national"
            style={[styles.text, styles.input, { color: theme.fontColor }]}
          />
        </View>
        <Button label={t(i18Key.SEND)} onPress={onSend} customStyle={styles.button} />
      </View>
    </RootView>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: '7%', paddingVertical: Matrics.ms(24) },
  title: { textAlign: 'center', fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs26 },
  line: { textAlign: 'center', marginTop: Matrics.ms(10), lineHeight: Matrics.ms(22), fontSize: fontSizes.fs14 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(10),
    height: Matrics.ms(50),
    marginTop: Matrics.ms(36),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.APPBORDERCOLOR,
  },
  rule: { width: 1, height: Matrics.ms(24), backgroundColor: COLORS.GRAY_9 },
  text: { fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs17 },
  input: { flex: 1, height: '100%' },
  button: { width: '100%', marginTop: Matrics.ms(36) },
});
