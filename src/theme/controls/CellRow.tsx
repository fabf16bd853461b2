import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Matrics } from '../metrics';
import { useLook } from '../useLook';

/** Figures side by side, with thin lines between them. Of three, the one in the middle has the most room. */
export function CellRow({ children }: { children: ReactNode }) {
  const { theme } = useLook();
  return (
    <View style={styles.row}>
      {Children.toArray(children).map((cell, at, cells) => (
        <View
          key={at}
          style={[
            styles.slot,
            at === 1 && cells.length === 3 && styles.middle,
            at > 0 && [styles.divided, { borderColor: theme.overlay_dark_1 }],
          ]}>
          {cell}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', pointerEvents: 'box-none' },
  slot: { flex: 30, justifyContent: 'flex-end', paddingHorizontal: Matrics.ms(4), pointerEvents: 'box-none' },
  middle: { flex: 36 },
  divided: { borderLeftWidth: 1 },
});
