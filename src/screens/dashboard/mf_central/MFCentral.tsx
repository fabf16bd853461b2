/*
 * Shows one of three views, depending on the `step` that `useMFCentral` reports: a form for the
 * code, a notice while the holdings are fetched, and a notice of success. The hook owns the code,
 * the countdown and the requests. This component passes its values and handlers on to the controls
 * and adds only the delayed focus and the way back. Leaving by the header or by closing the
 * success notice takes the screen off the navigation stack.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { recordOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Button } from '../../../theme/controls/Button';
import { CodeInput } from '../../../theme/controls/CodeInput';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import type { TextInputHandle } from '../../../theme/controls/TextInput';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { Notice } from './Notice';
import { useMFCentral } from './useMFCentral';

/** The keyboard waits until the screen stands still. */
const ARRIVING = 500;

/** Takes the code that was sent to the client's phone, and fetches his statement with it. */
export function MFCentral({ route }: { route: RouteProp<{ MFCentralVerifyOtp?: { data?: string } }> }) {
  // All hooks stand above the early returns below, since React needs them in the same order at
  // every render, whatever the step.
  const { t } = useTranslation();
  const { theme, accent } = useLook();
  const mobile = useSelector(({ Home }) => recordOf(Home.clientProfileInfo)?.ClientProfileDetail?.PrimaryMobileNo);
  // The parameters of the route are optional, so the hook may get undefined here.
  const { step, code, setCode, timeLeft, resending, resendOTP, onVerify } = useMFCentral(route.params?.data);
  const input = useRef<TextInputHandle>(null);

  useEffect(() => {
    // The field is looked up when the timer fires, not when it is set. If a notice has replaced
    // the form by then, there is no field and nothing happens.
    const timer = setTimeout(() => input.current?.focus(), ARRIVING);
    // Leaving within the half second cancels the focus, so no keyboard is called up by a screen
    // that is gone.
    return () => clearTimeout(timer);
  }, []);

  // This notice gets no `onClose`, unlike the one for success: the step changes through the hook
  // alone.
  if (step === 'retrieving') {
    return <Notice picture={IMAGES.MF_CENTRAL_GIF} title={t(i18Key.RETRIEVING_HOLDINGS)} texts={[t(i18Key.HOLD_ON)]} />;
  }
  if (step === 'fetched') {
    return (
      <Notice
        picture={IMAGES.SUCEESS_GIF}
        title={t(i18Key.SUCCESSFULLY_FETCHED)}
        texts={[t(i18Key.SUCCESSFULLY_FETCHED_MSG), t(i18Key.MF_SUCCESS_NOTE)]}
        onClose={() => pop()}
      />
    );
  }

  const plain = { color: theme.investmentOptions };
  // While `timeLeft` has a value it is shown as plain text, and there is nothing to press. Once it
  // is empty or zero, the same place holds the link that sends another code. `resending` drives
  // the loading state of the whole page, not of the link alone.
  return (
    <RootView loading={resending}>
      <DefaultHeader handleBack={() => pop()} />
      <FormScroll contentContainerStyle={styles.page}>
        <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
          {t(i18Key.OTP_VERIFY_TITLE)}
        </Text>
        <Text style={[styles.text, plain]}>
          {t(i18Key.OTP_VERIFY_SUB_TITLE)} <Text style={[styles.text, styles.bold, { color: theme.fontColor }]}>{mobile}</Text>
        </Text>
        <CodeInput inputRef={input} label={t(i18Key.ENTER_OTP_MESSAGE)} value={code} onChange={setCode} />
        <View style={styles.resend}>
          <Text style={[styles.text, plain]}>{t(i18Key.NOT_RECEIVE_OTP)}</Text>
          {timeLeft ? (
            <Text style={[styles.text, plain]}>
              {t(i18Key.RESEND)} <Text style={[styles.text, styles.bold, { color: theme.fontColor }]}>{timeLeft}</Text>
            </Text>
          ) : (
            <Touchable onPress={resendOTP} style={styles.touch}>
              <Text style={[styles.text, styles.bold, { color: accent }]}>{t(i18Key.RESEND_OTP)}</Text>
            </Touchable>
          )}
        </View>
        <Button label={t(i18Key.VERIFY)} onPress={onVerify} customStyle={styles.button} />
      </FormScroll>
    </RootView>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
/**
 * In `touch`, the padding of 8 makes the link easier to hit, and the margin of -8 takes that room
 * back, so the row grows no taller. The left margin stays 0 to keep the pressable area off the
 * question before it: the texts stand 4 + 8 = 12 apart, before scaling.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: Matrics.ms(24), paddingHorizontal: Matrics.ms(20), paddingTop: Matrics.ms(44), paddingBottom: Matrics.ms(30) },
  title: { textAlign: 'center', fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs24 },
  text: { textAlign: 'center', fontSize: fontSizes.fs14, lineHeight: Matrics.ms(21) },
  bold: { fontFamily: GoogleSans.Bold },
  resend: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: Matrics.ms(4) },
  touch: { padding: Matrics.ms(8), margin: -Matrics.ms(8), marginLeft: 0 },
  button: { marginTop: Matrics.ms(8) },
});
