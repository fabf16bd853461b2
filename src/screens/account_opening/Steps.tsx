import { StyleSheet, View } from 'react-native';
import { COLORS, Matrics } from '../../theme';
import { useLook } from '../../theme/useLook';

/** How far the client has come: `current` of `total` segments are coloured. */
export function Steps({ total, current }: { total: number; current: number }) {
  const { theme, dark, brand } = useLook();
  const ahead = dark ? theme.overlay_dark_2 : COLORS.EXTRA_LIGHT_GRAY;
  return (
    <View role="progressbar" aria-valuemin={0} aria-valuemax={total} aria-valuenow={current} style={styles.bar}>
      {Array.from({ length: total }, (_, step) => (
        <View key={step} style={[styles.step, { backgroundColor: step < current ? brand : ahead }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginTop: Matrics.ms(10), marginBottom: Matrics.ms(20) },
  step: { flex: 1, height: Matrics.ms(6), margin: Matrics.ms(3), borderRadius: Matrics.ms(20) },
});
