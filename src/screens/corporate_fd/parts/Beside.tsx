/*
 * Gives each child an equal share of one row; a child that is null still takes its share, and a
 * fragment counts as one child.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Matrics } from '../../../theme';

/** Rows of a form side by side. */
export const Beside = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    {Children.map(children, child => (
      <View style={styles.part}>{child}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Matrics.ms(16) },
  part: { flex: 1 },
});
