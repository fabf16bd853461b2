import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Matrics } from '../../../theme';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { useLook } from '../../../theme/useLook';

/** A card in the site's colour, which is open at its top. */
export function SampleCard({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { theme, brand } = useLook();
  return <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard, borderColor: brand }, style]}>{children}</SoftShadow>;
}

const styles = StyleSheet.create({
  card: { padding: Matrics.ms(12), borderBottomWidth: 1, borderLeftWidth: 1, borderRightWidth: 1 },
});
