/*
 * Draws one line of a legend: a square of colour, a label and a value. The caller brings the value
 * as finished text and picks the colour.
 */
import { StyleSheet, View } from 'react-native';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type ShareRowProps = { label: string; text: string; color: string };

/** A part of a divided bar in words. */
export function ShareRow({ label, text, color }: ShareRowProps) {
  const { theme } = useLook();
  return (
    <View style={styles.row}>
      <View style={[styles.swatch, { backgroundColor: color }]} />
      <Text style={[styles.label, { color: theme.investmentOptions }]}>{label}</Text>
      <Text style={[styles.text, { color: theme.fontColor }]}>{text}</Text>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
/**
 * The label takes all free width, which holds the value at the right edge however short the label
 * is. The swatch stays 10 by 10, without Matrics.ms.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8), paddingVertical: Matrics.ms(6) },
  swatch: { width: 10, height: 10 },
  label: { flex: 1, fontSize: fontSizes.fs13 },
  text: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
});
