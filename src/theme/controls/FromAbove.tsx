import { Animated } from 'react-native';
import type { FromAboveProps } from './FromAboveProps';
import { useFade } from './useFade';

/** Comes down to its place and fades in, and goes the way it came. */
export function FromAbove({ shown, duration, distance, style, children }: FromAboveProps) {
  const { progress } = useFade(shown, duration);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [-distance, 0] });
  return <Animated.View style={[style, { opacity: progress, transform: [{ translateY }] }]}>{children}</Animated.View>;
}
