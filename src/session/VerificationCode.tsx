import { StyleSheet, View } from 'react-native';
import { Navigation } from '../core/navigation/Navigation';
import { i18Key, useTranslation } from '../i18n';
import { Matrics, typography } from '../theme';
import { Button } from '../theme/controls/Button';
import { CodeInput } from '../theme/controls/CodeInput';
import { DefaultHeader } from '../theme/controls/DefaultHeader';
import { FormScroll } from '../theme/controls/FormScroll';
import { RootView } from '../theme/controls/RootView';
import { SweetAlert } from '../theme/controls/SweetAlert';
import { Text } from '../theme/controls/Text';
import { Touchable } from '../theme/controls/Touchable';
import { useLook } from '../theme/useLook';
import { useVerification, type VerificationCodeParams } from './useVerification';

/** Takes the code that was sent to a client's number or e-mail address. */
export function VerificationCode({ route }: { route: { params?: VerificationCodeParams } }) {
  const { t } = useTranslation();
  const { theme, accent } = useLook();
  const { otp, setOtp, waiting, panExists, countdown, resendOTP, onVerify, handlePanExistConfirmation } = useVerification(route.params);

  return (
    <RootView loading={waiting}>
      <DefaultHeader handleBack={() => Navigation.pop()} />
      <FormScroll contentContainerStyle={styles.content}>
        <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
          {t(i18Key.HEADERS.VERIFICATION_CODE)}
        </Text>
        <Text style={[styles.line, { color: theme.forgotPasswordInfo }]}>{t(i18Key.VERIFICATION_CODE_TEXT)}</Text>
        <CodeInput label={t(i18Key.HEADERS.VERIFICATION_CODE)} value={otp} onChange={setOtp} />
        <View style={styles.resend}>
          {countdown ? (
            <Text style={{ color: theme.forgotPasswordInfo }}>{`${t(i18Key.RESEND_CODE)} ${countdown}`}</Text>
          ) : (
            <Touchable onPress={resendOTP}>
              <Text style={[styles.link, { color: accent }]}>{t(i18Key.RESEND_CODE)}</Text>
            </Touchable>
          )}
        </View>
        <Button label={t(i18Key.VERIFY)} onPress={onVerify} customStyle={styles.button} />
      </FormScroll>
      <SweetAlert
        visible={panExists}
        title={t(i18Key.PAN_EXIST_MESSAGE)}
        msg={t(i18Key.PAN_EXIST_CONFIRM_MESSAGE)}
        label1={t(i18Key.BACK)}
        onClick={() => handlePanExistConfirmation(false)}
        label2={t(i18Key.CONTINUE)}
        onHideModal={() => handlePanExistConfirmation(true)}
      />
    </RootView>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: Matrics.ms(24), paddingVertical: Matrics.ms(24) },
  title: { textAlign: 'center', fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs26 },
  line: {
    textAlign: 'center',
    marginTop: Matrics.ms(10),
    marginBottom: Matrics.ms(36),
    lineHeight: Matrics.ms(22),
    fontSize: fontSizes.fs14,
  },
  resend: { alignItems: 'center', marginTop: Matrics.ms(24) },
  link: { fontFamily: GoogleSans.Medium },
  button: { width: '78%', marginTop: Matrics.ms(36) },
});
