import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Matrics } from '../metrics';

export const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(16) } });
