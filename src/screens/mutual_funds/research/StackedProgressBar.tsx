/*
 * Draws a horizontal bar whose parts are scaled to their own sum, so they need not add up to 100.
 */
import { StyleSheet, View } from 'react-native';
import { Matrics } from '../../../theme/metrics';

type StackedProgressBarProps = { data?: readonly { flex: number; color: string }[]; height?: number; width?: number | `${number}%` };

/** One bar, divided as its parts are to each other. */
export function StackedProgressBar({ data = [], height = Matrics.ms(20), width = '100%' }: StackedProgressBarProps) {
  if (!data.length) return null;
  // A part that is NaN counts as 0. Parts of 30 and 10 give 75% and 25%; a sum of 0 gives widths
  // of 0%, not a division by zero.
  const whole = data.reduce((sum, { flex }) => sum + (flex || 0), 0);
  return (
    <View aria-hidden style={[styles.bar, { width, height }]}>
      {data.map(({ flex, color }, index) => (
        <View key={index} style={{ width: `${whole ? ((flex || 0) / whole) * 100 : 0}%`, backgroundColor: color }} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ bar: { flexDirection: 'row', marginTop: Matrics.ms(12), borderRadius: 10, overflow: 'hidden' } });
