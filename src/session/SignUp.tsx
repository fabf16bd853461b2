import { useRef, type ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Navigation } from '../core/navigation/Navigation';
import { i18Key, useTranslation } from '../i18n';
import { COLORS, CONST, IMAGES, Matrics, typography } from '../theme';
import { Button } from '../theme/controls/Button';
import { FormScroll } from '../theme/controls/FormScroll';
import { RCTTextInput, type RCTTextInputProps } from '../theme/controls/RCTTextInput';
import { RootView } from '../theme/controls/RootView';
import { Spinner } from '../theme/controls/Spinner';
import { Text } from '../theme/controls/Text';
import type { TextInputHandle } from '../theme/controls/TextInput';
import { Touchable } from '../theme/controls/Touchable';
import { useLook } from '../theme/useLook';
import { useSecondaryColor } from './useSecondaryColor';
import { useSiteLogo } from './useSiteLogo';
import { isComplete, useSignUp, type SignUpForm } from './useSignUp';

/** In the order in which the return key goes through them. */
const FIELDS: (keyof SignUpForm)[] = ['firstName', 'middleName', 'lastName', 'email', 'mobile', 'otp', 'referralCode'];
/** With the last letter of these, a code goes out. */
const ADDRESSES: (keyof SignUpForm)[] = ['email', 'mobile'];
const GREYS = [COLORS.GRAY_9, COLORS.GRAY_9] as const;
const { VALIDATIONS, HEADERS } = i18Key;

/** A new client gives his name and proves that his address is his own; account opening goes on from there. */
export function SignUp() {
  const { t } = useTranslation();
  const { theme, dark, brand } = useLook();
  const secondary = useSecondaryColor();
  const logo = useSiteLogo();
  const inputs = useRef<Partial<Record<keyof SignUpForm, TextInputHandle | null>>>({});
  /** The code is what comes next, unless its client is writing elsewhere by now: his letters would go into it. */
  const goToCode = () => {
    const isElsewhere = FIELDS.some(name => !ADDRESSES.includes(name) && inputs.current[name]?.isFocused());
    if (!isElsewhere) inputs.current.otp?.focus();
  };
  const { form, change, leave, errorOf, ...signUp } = useSignUp(goToCode);
  const complete = isComplete(form) && !signUp.sending; // the last code holds no more

  const field = (name: keyof SignUpForm): RCTTextInputProps => ({
    value: form[name],
    onChangeText: text => change(name, text),
    onBlur: () => leave(name),
    errorText: errorOf(name),
    inputRef: input => void (inputs.current[name] = input),
    onSubmitEditing: () => inputs.current[FIELDS[FIELDS.indexOf(name) + 1]]?.focus(),
    leftImageStyle: { tintColor: dark ? theme.imageTintColor : brand },
  });
  const hint = (text: string) => <Text style={[styles.hint, { color: secondary }]}>{text}</Text>;

  return (
    <RootView loading={signUp.waiting}>
      <FormScroll contentContainerStyle={styles.content}>
        <Image source={logo} resizeMode="contain" style={styles.logo} />
        <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
          {t(HEADERS.SIGN_UP)}
        </Text>

        <Box>
          {hint(t(i18Key.AS_PER_PAN))}
          <RCTTextInput
            {...field('firstName')}
            label={t(i18Key.FNAME)}
            isRequired
            autoCapitalize="sentences"
            autoComplete="given-name"
            leftImage={IMAGES.USER}
          />
          <RCTTextInput
            {...field('middleName')}
            label={t(i18Key.MNAME)}
            autoCapitalize="sentences"
            autoComplete="additional-name"
            leftImage={IMAGES.USER}
          />
          <RCTTextInput
            {...field('lastName')}
            label={t(i18Key.LNAME)}
            isRequired
            autoCapitalize="sentences"
            autoComplete="family-name"
            leftImage={IMAGES.USER}
          />
        </Box>
        <Box>
          <RCTTextInput
            {...field('email')}
            label={t(VALIDATIONS.ENTER_EMAIL)}
            isRequired
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            leftImage={IMAGES.EMAIL}
          />
        </Box>
        <Box>
          {hint(t(i18Key.AS_PER_AADHAR))}
          <RCTTextInput
            {...field('mobile')}
            label={t(VALIDATIONS.ENTER_MOBILE)}
            isRequired
            keyboardType="number-pad"
            numberLength={10}
            autoComplete="tel-national"
            leftImage={IMAGES.MOBILE}
          />
          <RCTTextInput
            {...field('otp')}
            label={t(VALIDATIONS.ENTER_OTP)}
            isRequired
            keyboardType="number-pad"
            autoComplete="one-time-code"
            leftImage={IMAGES.OTP}
          />
          <Resend {...signUp} color={secondary} />
        </Box>
        <Box>
          <RCTTextInput
            {...field('referralCode')}
            label={t(VALIDATIONS.ENTER_REFERRAL_CODE)}
            returnKeyType="done"
            blurOnSubmit
            leftImage={IMAGES.CODE}
          />
        </Box>

        {CONST.MAIN_SITE_ID === 3 && (
          <Text style={[styles.terms, { color: theme.fontColor }]}>
            {`${t(i18Key.OTP_INFO)} `}
            <Text role="link" style={{ color: secondary }} onPress={() => Navigation.navigate('Terms')}>
              {t(i18Key.TERMS_CONDITION)}
            </Text>
          </Text>
        )}
        <Button
          label={t(HEADERS.SIGN_UP)}
          disabled={!complete}
          gradientColors={complete ? undefined : GREYS}
          onPress={signUp.verifyOTP}
          customStyle={styles.button}
        />
      </FormScroll>
    </RootView>
  );
}

function Box({ children }: { children: ReactNode }) {
  const { theme } = useLook();
  return <View style={[styles.box, { backgroundColor: theme.backgroundCard, borderColor: theme.borderColor }]}>{children}</View>;
}

type ResendProps = { sending: boolean; waiting: boolean; countdown?: string; canSend: boolean; resendOTP: () => void; color: string };

/** The way to another code, or how long the client has to wait for it. */
function Resend({ sending, waiting, countdown, canSend, resendOTP, color }: ResendProps) {
  const { t } = useTranslation();
  if (sending || !(countdown || canSend)) return <View style={styles.resend}>{sending && !waiting && <Spinner />}</View>;
  return (
    <View style={styles.resend}>
      {countdown ? (
        <Text style={[styles.link, { color }]}>{`${t(i18Key.RESEND_CODE_IN)} ${countdown}`}</Text>
      ) : (
        <Touchable onPress={resendOTP}>
          <Text style={[styles.link, { color }]}>{t(i18Key.RESEND_CODE)}</Text>
        </Touchable>
      )}
    </View>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  content: { gap: Matrics.ms(14), paddingHorizontal: '5%', paddingVertical: Matrics.ms(24) },
  logo: { alignSelf: 'center', width: Matrics.ms(200), height: Matrics.ms(72) },
  title: { textAlign: 'center', fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs26 },
  box: { gap: Matrics.ms(14), padding: Matrics.ms(16), borderWidth: 1, borderRadius: Matrics.ms(12) },
  hint: { fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs12 },
  resend: { alignSelf: 'flex-end', minHeight: Matrics.ms(20), justifyContent: 'center' },
  link: { fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs13 },
  terms: { textAlign: 'center', fontSize: fontSizes.fs13 },
  button: { width: '100%', marginVertical: Matrics.ms(10) },
});
