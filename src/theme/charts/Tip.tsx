import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../controls/Text';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';

/** One line of the box that shows a point's values, if wanted with a small square before it. */
export type TipLine = { text: string; color?: string; square?: string };

export type TipProps = {
  lines: readonly TipLine[];
  /** Above which place of the plot it stands, and the part of the plot that it may cover. */
  place: number;
  within: readonly [left: number, right: number];
  /** At the bottom of the plot, where the values at this point are high. */
  low?: boolean;
  background?: string;
  color?: string;
};

export function Tip({ lines, place, within: [left, right], low = false, background = COLORS.WHITE, color = COLORS.BLACK }: TipProps) {
  const [width, setWidth] = useState(0);
  const start = Math.max(left, Math.min(place - width / 2, right - width));
  if (!lines.length) return null;

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[
        styles.box,
        low && styles.low,
        { maxWidth: right - left, backgroundColor: background, transform: [{ translateX: start }] },
        !width && styles.unmeasured,
      ]}>
      {lines.map((line, index) => (
        <View key={index} style={styles.line}>
          {line.square && <View style={[styles.square, { backgroundColor: line.square }]} />}
          <Text style={[styles.text, { color: line.color ?? color }]}>{line.text}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    alignItems: 'center',
    paddingVertical: Matrics.ms(6),
    paddingHorizontal: Matrics.ms(10),
    borderWidth: 1,
    borderRadius: 3,
    borderColor: COLORS.GRAY_9,
  },
  low: { bottom: 0 },
  unmeasured: { opacity: 0 },
  line: { flexDirection: 'row', alignItems: 'center' },
  square: { width: Matrics.ms(8), height: Matrics.ms(8), marginRight: Matrics.ms(5) },
  text: { fontSize: typography.fontSizes.fs12, textAlign: 'center' },
});
