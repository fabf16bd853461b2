import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../../i18n';
import { useCountdown } from '../../../session/useCountdown';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { CODE_LENGTH, CodeInput } from '../../../theme/controls/CodeInput';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { IconButton } from '../../../theme/controls/IconButton';
import { News } from '../../../theme/controls/News';
import { Text } from '../../../theme/controls/Text';
import type { TextInputHandle } from '../../../theme/controls/TextInput';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { CFDButton } from './CFDButton';

/** Seconds until a new code can be asked for. */
const WAIT = 59;

type OTPProps = {
  headerVisible?: boolean;
  /** Shows a cross to close the panel. */
  onRequestClose?: () => void;
  onPressVerifyOTP?: (code: string) => void;
  onResendOTP?: () => void;
  isVerifyingOTP?: boolean;
  /** The last code was refused. */
  isInvalidOTP?: boolean;
};

/** Takes a one-time code. */
export function OTP({
  headerVisible = true,
  onRequestClose,
  onPressVerifyOTP,
  onResendOTP,
  isVerifyingOTP = false,
  isInvalidOTP = false,
}: OTPProps) {
  const { t } = useTranslation();
  const { theme, accent } = useLook();
  const [code, setCode] = useState('');
  const { left, start } = useCountdown(WAIT);
  const input = useRef<TextInputHandle>(null);
  useEffect(() => input.current?.focus(), []);
  const title = t(i18Key.OTP_VERIFY_TITLE);

  function resend() {
    start(WAIT);
    onResendOTP?.();
  }

  return (
    <View style={[styles.panel, headerVisible ? styles.whole : styles.popup, { backgroundColor: theme.backgroundCard }]}>
      {headerVisible && <DefaultHeader label={title} handleBack={() => pop()} />}
      <FormScroll automaticallyAdjustKeyboardInsets={headerVisible} contentContainerStyle={styles.content}>
        {onRequestClose && (
          <IconButton
            label="Close"
            source={IMAGES.CROSS_ICON}
            size={Matrics.ms(16)}
            tint={theme.color}
            onPress={onRequestClose}
            buttonStyle={styles.close}
          />
        )}
        <Image source={IMAGES.VERIFY_OTP} style={styles.picture} />
        <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
          {title}
        </Text>
        <CodeInput label={title} value={code} onChange={setCode} inputRef={input} isWrong={isInvalidOTP} />
        {isInvalidOTP && <News style={styles.wrong}>{t(i18Key.VALIDATIONS.UNABLE_TO_VERIFY_OTP)}</News>}
        <CFDButton
          txt={isVerifyingOTP ? `${t(i18Key.VERIFYING)}...` : t(i18Key.VERIFY)}
          disabled={code.length < CODE_LENGTH}
          isLoading={isVerifyingOTP}
          onPress={() => onPressVerifyOTP?.(code)}
          style={styles.button}
        />
        <View style={styles.resend}>
          <Text style={[styles.text, { color: theme.cardTitles }]}>{t(i18Key.NOT_RECEIVE_OTP)}</Text>
          <Touchable disabled={left !== undefined || isVerifyingOTP} onPress={resend}>
            <Text style={[styles.text, styles.link, { color: accent }]}>
              {left ? `${t(i18Key.RESEND)}  ${left}` : t(i18Key.RESEND_OTP)}
            </Text>
          </Touchable>
        </View>
      </FormScroll>
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  whole: { flex: 1 },
  popup: { width: '92%', maxHeight: '85%', borderRadius: Matrics.ms(16) },
  content: { gap: Matrics.ms(18), padding: Matrics.ms(20) },
  close: { alignSelf: 'flex-end' },
  picture: { alignSelf: 'center', width: Matrics.s(120), height: Matrics.s(120), resizeMode: 'contain' },
  title: { textAlign: 'center', fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs18 },
  wrong: { textAlign: 'center', color: COLORS.RED_COLOR, fontSize: fontSizes.fs13 },
  button: { alignSelf: 'stretch' },
  resend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Matrics.ms(8) },
  text: { fontSize: fontSizes.fs13 },
  link: { fontFamily: fontFamily.GoogleSans.Medium, textDecorationLine: 'underline' },
});
