import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { pop } from '../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../i18n';
import { Matrics, typography } from '../../theme';
import { Button } from '../../theme/controls/Button';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { FormScroll } from '../../theme/controls/FormScroll';
import { RootView } from '../../theme/controls/RootView';
import { Text } from '../../theme/controls/Text';
import { Trouble } from '../../theme/controls/Trouble';
import { useLook } from '../../theme/useLook';
import { Steps } from './Steps';

type StepPageProps = {
  current: number;
  total?: number;
  title: string;
  line: string;
  loading: boolean;
  /** Asks again for the lists that the client chooses from, when one of them could not be loaded. */
  retry?: () => void;
  /** Without it the step has a button of its own. */
  onContinue?: () => void;
  /** Else "Continue". */
  continueLabel?: string;
  /** The page stands still, while a finger draws on it. */
  isStill?: boolean;
  children: ReactNode;
};

const STEPS = 6;

/** The frame of every step of account opening. */
export function StepPage({
  current,
  total = STEPS,
  title,
  line,
  loading,
  retry,
  onContinue,
  continueLabel,
  isStill,
  children,
}: StepPageProps) {
  const { t } = useTranslation();
  const { theme } = useLook();
  return (
    <RootView loading={loading}>
      <DefaultHeader handleBack={() => pop()} />
      <FormScroll scrollEnabled={!isStill} contentContainerStyle={styles.content}>
        <Steps total={total} current={current} />
        <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
          {title}
        </Text>
        <Text style={[styles.line, { color: theme.forgotPasswordInfo }]}>{line}</Text>
        {children}
        {retry && <Trouble text="Not all of the lists could be loaded." retry={retry} style={styles.trouble} />}
        {onContinue && <Button label={continueLabel ?? t(i18Key.CONTINUE)} onPress={onContinue} customStyle={styles.button} />}
      </FormScroll>
    </RootView>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  content: { gap: Matrics.ms(18), paddingHorizontal: Matrics.ms(25), paddingBottom: Matrics.ms(36) },
  title: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs20 },
  line: { marginTop: -Matrics.ms(12), fontSize: fontSizes.fs13 },
  trouble: { paddingVertical: Matrics.ms(10) },
  button: { width: '100%', marginTop: Matrics.ms(10) },
});
