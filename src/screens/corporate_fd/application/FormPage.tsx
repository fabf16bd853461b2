import type { ComponentProps, ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet } from 'react-native';
import { Matrics } from '../../../theme';

type FormPageProps = Pick<ComponentProps<typeof ScrollView>, 'ref' | 'onScroll' | 'scrollEventThrottle'> & { children: ReactNode };

/** One page of the application, kept clear of the keyboard. */
export const FormPage = ({ children, ...page }: FormPageProps) => (
  <KeyboardAvoidingView style={styles.whole} behavior={Platform.OS === 'ios' ? 'padding' : undefined}>
    <ScrollView {...page} keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {children}
    </ScrollView>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  whole: { flex: 1 },
  page: { gap: Matrics.ms(16), paddingHorizontal: Matrics.ms(14), paddingTop: Matrics.ms(6), paddingBottom: Matrics.ms(30) },
});
