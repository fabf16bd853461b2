import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Matrics } from '../../../theme';
import { FormScroll } from '../../../theme/controls/FormScroll';

type FormPageProps = Pick<ComponentProps<typeof ScrollView>, 'ref' | 'onScroll' | 'scrollEventThrottle'> & { children: ReactNode };

/** One page of the application, kept clear of the keyboard. */
export const FormPage = ({ children, ...page }: FormPageProps) => (
  <FormScroll {...page} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
    {children}
  </FormScroll>
);

const styles = StyleSheet.create({
  page: { gap: Matrics.ms(16), paddingHorizontal: Matrics.ms(14), paddingTop: Matrics.ms(6), paddingBottom: Matrics.ms(30) },
});
