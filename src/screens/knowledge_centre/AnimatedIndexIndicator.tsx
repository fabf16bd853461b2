/*
 * Draws one bar for each card and lets width and colour follow a shared position. That value is
 * read inside the animated style, so the bars move with it without a new render of the row.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { COLORS, Matrics } from '../../theme';
import { useLook } from '../../theme/useLook';

type AnimatedIndexIndicatorProps = {
  totalItems: number;
  /** In items, and in parts of one while they move. */
  position: SharedValue<number>;
};

/** Shows where a row of cards stands. */
export const AnimatedIndexIndicator = ({ totalItems, position }: AnimatedIndexIndicatorProps) => (
  <View aria-hidden style={styles.row}>
    {Array.from({ length: totalItems }, (_, index) => (
      <Segment key={index} index={index} position={position} />
    ))}
  </View>
);

function Segment({ index, position }: { index: number; position: SharedValue<number> }) {
  const { dark, brand } = useLook();
  const idle = dark ? COLORS.GRAY_0 : COLORS.LIGHT_GRAY;
  const face = useAnimatedStyle(() => {
    // At position 1.25 bar 1 has distance 0.25 and bar 2 has 0.75; those further off stop at 1 and
    // stay idle. What one bar loses in width its neighbour gains, so the row keeps its length
    // between cards.
    const distance = Math.min(Math.abs(position.value - index), 1);
    return { width: ACTIVE - (ACTIVE - IDLE) * distance, backgroundColor: interpolateColor(distance, [0, 1], [brand, idle]) };
  });
  return <Animated.View style={[styles.segment, face]} />;
}

const IDLE = Matrics.s(20);
const ACTIVE = Matrics.s(25);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Matrics.s(5) },
  segment: { height: Matrics.ms(4), borderRadius: Matrics.ms(2) },
});
