import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Navigation } from '../core/navigation/Navigation';
import { tellTrouble } from '../core/store/trouble';
import { useAsk } from '../core/store/useAsk';
import { useOneRun } from '../core/store/useOneRun';
import { Validator } from '../core/utils/Validator';
import { i18Key, useTranslation } from '../i18n';
import { CONST, IMAGES, Matrics, typography } from '../theme';
import { Button } from '../theme/controls/Button';
import { DefaultHeader } from '../theme/controls/DefaultHeader';
import { FormScroll } from '../theme/controls/FormScroll';
import { InputBox } from '../theme/controls/InputBox';
import { RootView } from '../theme/controls/RootView';
import { Text } from '../theme/controls/Text';
import { Popup } from '../theme/Popup';
import { useLook } from '../theme/useLook';
import { session } from './slice';

/** Has the back end mail the way to a new password. */
export function ForgotPassword() {
  const { t } = useTranslation();
  const { theme, dark, brand } = useLook();
  const ask = useAsk();
  const [email, setEmail] = useState('');
  const { run, isRunning } = useOneRun();

  async function onForgotPassword() {
    if (!email.trim()) return Popup.error(t(i18Key.EMAILID_PLACEHOLDER));
    if (!Validator.validateEmail(email)) return Popup.error(t(i18Key.VALIDATIONS.INVALID_EMAIL));
    const sent = await run(() => ask(session.forgotPasswordRequest({ email, siteId: CONST.MAIN_SITE_ID })));
    if (sent?.ok) {
      Navigation.pop();
      Popup.success(sent.value.message ?? undefined);
    } else if (sent && !sent.reason) {
      tellTrouble(sent);
      setEmail('');
    }
  }

  return (
    <RootView loading={isRunning}>
      <DefaultHeader handleBack={() => Navigation.pop()} />
      <FormScroll bounces={false} contentContainerStyle={styles.content}>
        <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
          {t(i18Key.HEADERS.FORGOT_PASSWORD)}
        </Text>
        <Text style={[styles.line, { color: theme.forgotPasswordInfo }]}>{t(i18Key.FORGOT_EMAIL_TEXT)}</Text>
        <Text style={[styles.line, { color: theme.forgotPasswordInfo }]}>{t(i18Key.FORGOT_SHARE_STEPS_TEXT)}</Text>
        <InputBox
          label={t(i18Key.EMAIL_ID)}
          placeholder={t(i18Key.EMAILID_PLACEHOLDER)}
          value={email}
          onChangeText={text => setEmail(text.replaceAll(' ', ''))}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          autoFocus
          returnKeyType="done"
          blurOnSubmit
          onSubmitEditing={onForgotPassword}
          leftImage={IMAGES.MESSAGE}
          leftImageStyle={{ tintColor: dark ? theme.imageTintColor : brand }}
          customFieldStyles={styles.field}
        />
        <Button label={t(i18Key.SEND)} onPress={onForgotPassword} customStyle={styles.button} />
      </FormScroll>
    </RootView>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: Matrics.ms(24) },
  title: { textAlign: 'center', marginBottom: Matrics.ms(10), fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs26 },
  line: { textAlign: 'center', paddingHorizontal: Matrics.ms(24), lineHeight: Matrics.ms(22), fontSize: fontSizes.fs14 },
  field: { marginTop: Matrics.ms(36) },
  button: { width: '86%', marginTop: Matrics.ms(36) },
});
