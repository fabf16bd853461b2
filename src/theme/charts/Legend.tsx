/*
 * Draws a centred, wrapping row of entries, each a coloured dot with its text in the font colour
 * of the current look.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../controls/Text';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';

/**
 * Texts must differ from one another, since each is also its entry's React key.
 */
type LegendProps = { entries: readonly { text: string; color: string }[] };

/** Which colour means what; a long legend goes on in the next line. */
export function Legend({ entries }: LegendProps) {
  const { theme } = useLook();
  return (
    <View style={styles.legend}>
      {entries.map(({ text, color }) => (
        <View key={text} style={styles.entry}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Text style={[styles.text, { color: theme.fontColor }]}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The radius is half the dot's side, which makes it round; the gap between entries is wider than
 * the one inside, so a dot stays with its own text.
 */
const styles = StyleSheet.create({
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: Matrics.ms(13), rowGap: Matrics.ms(6) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(5) },
  dot: { width: Matrics.ms(8), height: Matrics.ms(8), borderRadius: Matrics.ms(4) },
  text: { fontSize: typography.fontSizes.fs12 },
});
