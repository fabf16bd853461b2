/*
 * Draws one pressable dot for each slide and colours it by its distance from `position`. A press
 * hands the slide's index to `onPress`; the colour then follows the shared value while the row
 * moves, with no render in between.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { COLORS, Matrics } from '../../../theme';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { DOTS_HEIGHT } from './sizes';

type DotsProps = { count: number; position: SharedValue<number>; onPress: (slide: number) => void };

export const Dots = ({ count, position, onPress }: DotsProps) => (
  <View style={styles.row}>
    {Array.from({ length: count }, (_, slide) => (
      <Touchable key={slide} label={`Show banner ${slide + 1}`} onPress={() => onPress(slide)} style={styles.touch}>
        <Dot slide={slide} position={position} />
      </Touchable>
    ))}
  </View>
);

function Dot({ slide, position }: { slide: number; position: SharedValue<number> }) {
  const { brand } = useLook();
  // At a `position` of 0.25 the first dot is a quarter of the way from `brand` to grey and the
  // second three quarters. From a distance of 1 on, a dot is plain grey.
  const color = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(Math.abs(position.value - slide), [0, 1], [brand, COLORS.GRAY_9]),
  }));
  return <Animated.View style={[styles.dot, color]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', height: DOTS_HEIGHT },
  touch: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: Matrics.ms(6) },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
