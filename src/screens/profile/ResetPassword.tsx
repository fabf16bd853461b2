import { useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { IMAGES, Matrics } from '../../theme';
import { Button } from '../../theme/controls/Button';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import type { FieldProps } from '../../theme/controls/Field';
import { FormScroll } from '../../theme/controls/FormScroll';
import { InputBox } from '../../theme/controls/InputBox';
import { RootView } from '../../theme/controls/RootView';
import type { TextInputHandle } from '../../theme/controls/TextInput';
import { useLook } from '../../theme/useLook';
import { usePasswordChange } from './usePasswordChange';

/** Replaces the password. An expired one makes this the only page there is. */
export function ResetPassword({ route }: { route: { params?: { isForceReset?: boolean } } }) {
  const { t } = useTranslation();
  const form = usePasswordChange(route.params?.isForceReset === true);
  const chosen = useRef<TextInputHandle>(null);
  const repeated = useRef<TextInputHandle>(null);

  return (
    <RootView loading={form.waiting}>
      <DefaultHeader label={t(i18Key.RESET_PASSWORD)} handleBack={form.leave} />
      <FormScroll bounces={false} contentContainerStyle={styles.content}>
        <PasswordBox
          label={t(i18Key.OLD_PASSWORD)}
          placeholder={t(i18Key.OLD_PASSWORD_PLACEHOLDER)}
          value={form.typed.old}
          onChangeText={form.type('old')}
          autoComplete="current-password"
          onSubmitEditing={() => chosen.current?.focus()}
        />
        <PasswordBox
          inputRef={chosen}
          label={t(i18Key.NEW_PASSWORD)}
          placeholder={t(i18Key.NEW_PASSWORD_PLACEHOLDER)}
          value={form.typed.chosen}
          onChangeText={form.type('chosen')}
          autoComplete="new-password"
          onSubmitEditing={() => repeated.current?.focus()}
        />
        <PasswordBox
          inputRef={repeated}
          label={t(i18Key.CONFIRM_PASSWORD)}
          placeholder={t(i18Key.CONFIRM_PASSWORD_PLACEHOLDER)}
          value={form.typed.repeated}
          onChangeText={form.type('repeated')}
          autoComplete="new-password"
          returnKeyType="done"
          blurOnSubmit
          onSubmitEditing={form.submit}
        />
        <Button label={t(i18Key.SUBMIT)} onPress={form.submit} customStyle={styles.button} />
      </FormScroll>
    </RootView>
  );
}

/** A field whose text shows while its eye is open. */
function PasswordBox(props: FieldProps & { inputRef?: Ref<TextInputHandle> }) {
  const { theme, dark, brand } = useLook();
  const [masked, setMasked] = useState(true);
  const tint = { tintColor: dark ? theme.imageTintColor : brand };
  return (
    <InputBox
      {...props}
      secureTextEntry={masked}
      autoCapitalize="none"
      autoCorrect={false}
      leftImage={IMAGES.PASSWORD}
      leftImageStyle={tint}
      rightImage={masked ? IMAGES.HIDE : IMAGES.SHOW}
      rightImageCustomStyle={tint}
      rightImageLabel={masked ? 'Show password' : 'Hide password'}
      onRightImageClick={() => setMasked(!masked)}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: Matrics.ms(20), paddingVertical: Matrics.ms(24) },
  button: { width: '86%', marginTop: Matrics.ms(20) },
});
