import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Navigation } from '../core/navigation/Navigation';
import { preload } from '../core/navigation/preload';
import { push } from '../core/platform/push';
import { setCurrentLanguage } from '../core/utils/device';
import { i18Key, useTranslation } from '../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../theme';
import { Button } from '../theme/controls/Button';
import { CustomButton } from '../theme/controls/CustomButton';
import { FormScroll } from '../theme/controls/FormScroll';
import { InputBox } from '../theme/controls/InputBox';
import { ReadOnlyModal } from '../theme/controls/ReadOnlyModal';
import { RootView } from '../theme/controls/RootView';
import { Text } from '../theme/controls/Text';
import type { TextInputHandle } from '../theme/controls/TextInput';
import { Touchable } from '../theme/controls/Touchable';
import { useLook } from '../theme/useLook';
import type { LoginParams } from './LoginParams';
import { useSecondaryColor } from './useSecondaryColor';
import { useSignIn } from './useSignIn';
import { useSignUpOffered } from './useSignUpOffered';
import { useSiteLogo } from './useSiteLogo';

/** Milliseconds that the form has for itself before the next screens load. */
const BREATH = 700;

/** Where every sign-in begins. */
export function Login({ route }: { route: { params?: LoginParams } }) {
  const { t } = useTranslation();
  const { theme, dark, brand } = useLook();
  const logo = useSiteLogo();
  const secondary = useSecondaryColor();
  const canSignUp = useSignUpOffered();
  const form = useSignIn(route.params);
  const [masked, setMasked] = useState(true);
  const password = useRef<TextInputHandle>(null);
  const iconStyle = { tintColor: dark ? theme.imageTintColor : brand };

  useEffect(() => {
    setCurrentLanguage();
    push.requestPermission().catch(() => {}); // the answer changes nothing here
    const timer = setTimeout(() => preload('Dashboard'), BREATH); // it is what comes next
    return () => clearTimeout(timer);
  }, []);

  return (
    <RootView loading={form.waiting}>
      <FormScroll bounces={false} contentContainerStyle={styles.content}>
        <Image source={logo} resizeMode="contain" style={styles.logo} />
        <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
          {t(i18Key.HEADERS.SIGN_IN)}
        </Text>
        <Text style={[styles.subtitle, { color: theme.forgotPasswordInfo }]}>{t(i18Key.TO_CONTINUE)}</Text>

        <InputBox
          label={t(i18Key.USER_ID)}
          placeholder={t(i18Key.VALIDATIONS.ENTER_USER_ID)}
          value={form.userId}
          onChangeText={form.setUserId}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="username"
          onSubmitEditing={() => password.current?.focus()}
          leftImage={IMAGES.USER}
          leftImageStyle={iconStyle}
        />
        <InputBox
          inputRef={password}
          label={t(i18Key.PASSWORD)}
          placeholder={t(i18Key.VALIDATIONS.ENTER_PASSWORD)}
          value={form.password}
          onChangeText={form.setPassword}
          secureTextEntry={masked}
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="current-password"
          returnKeyType="done"
          blurOnSubmit
          onSubmitEditing={form.onLogin}
          leftImage={IMAGES.PASSWORD}
          leftImageStyle={iconStyle}
          rightImage={masked ? IMAGES.HIDE : IMAGES.SHOW}
          rightImageCustomStyle={iconStyle}
          rightImageLabel={masked ? 'Show password' : 'Hide password'}
          onRightImageClick={() => setMasked(!masked)}
          customFieldStyles={styles.password}
        />
        <Touchable style={styles.forgot} onPress={() => Navigation.navigate('ForgotPassword')}>
          <Text style={[styles.link, { color: dark ? theme.fontColor : brand }]}>{t(i18Key.FORGOT_PASSWORD)}</Text>
        </Touchable>

        <Button label={t(i18Key.HEADERS.SIGN_IN)} onPress={form.onLogin} customStyle={styles.button} />
        {canSignUp && (
          <CustomButton
            label={t(i18Key.HEADERS.SIGN_UP)}
            onPress={() => Navigation.navigate('SignUp')}
            customStyle={[styles.signUp, { borderColor: secondary }]}
            labelStyles={{ color: theme.fontColor }}
          />
        )}
      </FormScroll>
      <ReadOnlyModal
        visible={form.refused}
        theme={theme}
        image={IMAGES.DELETE_ICON}
        isErrorMsg
        title="Error"
        message="Invalid_grant, Invalid UserId or password"
        isShowBtn
        btnText="OK"
        onPressOk={form.onRefusalRead}
      />
    </RootView>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingVertical: Matrics.ms(24) },
  logo: { alignSelf: 'center', width: Matrics.ms(250), height: Matrics.ms(100), marginBottom: Matrics.ms(28) },
  title: { textAlign: 'center', fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs26 },
  subtitle: { textAlign: 'center', marginTop: Matrics.ms(6), marginBottom: Matrics.ms(32), fontSize: fontSizes.fs14 },
  password: { marginTop: Matrics.ms(20) },
  forgot: { alignSelf: 'flex-end', marginRight: '7%', padding: Matrics.ms(8), marginTop: Matrics.ms(4) },
  link: { fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs13 },
  button: { width: '86%', marginTop: Matrics.ms(28) },
  signUp: {
    width: '86%',
    marginTop: Matrics.ms(16),
    borderWidth: 1.5,
    backgroundColor: COLORS.TRANSPARENT,
  },
});
