import { useEffect, type ComponentProps, type ReactNode } from 'react';
import { Keyboard, StyleSheet, type ScrollView } from 'react-native';
import { Matrics } from '../../../theme';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { Loader } from '../../../theme/controls/Loader';

type FormPageProps = Pick<ComponentProps<typeof ScrollView>, 'ref' | 'onScroll' | 'scrollEventThrottle'> & {
  /** What stands here is being checked: until that is done nothing can be changed. */
  isHeld?: boolean;
  children: ReactNode;
};

/** One page of the application, kept clear of the keyboard. */
export function FormPage({ isHeld = false, children, ...page }: FormPageProps) {
  // On phones the field that has the keyboard takes what is typed, whatever covers it.
  useEffect(() => {
    if (isHeld) Keyboard.dismiss();
  }, [isHeld]);
  return (
    <>
      <FormScroll {...page} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {children}
      </FormScroll>
      <Loader visible={isHeld} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: Matrics.ms(16), paddingHorizontal: Matrics.ms(14), paddingTop: Matrics.ms(6), paddingBottom: Matrics.ms(30) },
});
