/*
 * Sets its children below one another with an even gap, on a rounded background in the theme's
 * card colour with a soft shadow around it, so the rows need no margins of their own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Matrics } from '../../../theme';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { useLook } from '../../../theme/useLook';

/** The rows of a form that belong together. */
export function Card({ children }: { children: ReactNode }) {
  const { theme } = useLook();
  return (
    <SoftShadow>
      <View style={[styles.card, { backgroundColor: theme.backgroundCard }]}>{children}</View>
    </SoftShadow>
  );
}

const styles = StyleSheet.create({ card: { gap: Matrics.ms(16), padding: Matrics.ms(14), borderRadius: Matrics.ms(10) } });
