import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Matrics } from '../../theme';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { useLook } from '../../theme/useLook';

/** A card around rows that belong together. */
export function Block({ children }: { children: ReactNode }) {
  const { theme } = useLook();
  return <SoftShadow style={[styles.block, { backgroundColor: theme.blockBg }]}>{children}</SoftShadow>;
}

const styles = StyleSheet.create({ block: { paddingHorizontal: Matrics.ms(14), borderRadius: Matrics.ms(12), overflow: 'hidden' } });
