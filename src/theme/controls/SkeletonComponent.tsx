import { use } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ThemeContext } from '../ThemeContext';
import { AnimatedView, cubicBezier, keyframes } from './AnimatedView';

export type SkeletonComponentProps = {
  width?: number;
  height?: number;
  borderRadius?: number;
  /** Milliseconds of one sweep, and of the rest before it. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
};

/** A block that a band of light sweeps across, in the place of something that is still loading. */
export function SkeletonComponent({ width = 200, height = 20, borderRadius = 4, duration = 1200, style }: SkeletonComponentProps) {
  const { theme } = use(ThemeContext);
  return (
    <View aria-hidden style={[styles.block, { width, height, borderRadius, backgroundColor: theme.dashboardToggleBg }, style]}>
      <AnimatedView
        key={duration}
        style={[styles.band, { height, backgroundColor: theme.amtTextStyles, animationDuration: `${2 * duration}ms` }]}
      />
    </View>
  );
}

// The band is 30 % as wide as the block, so a block's width is ten thirds of its own.
const BLOCK = `${1000 / 3}%`;
const at = (shift: string) => ({ transform: `translateX(${shift}) rotate(45deg)` });
const sweep: object = {
  ...keyframes({
    '0%': at(`-${BLOCK}`),
    '50%': { ...at(`-${BLOCK}`), animationTimingFunction: cubicBezier(0.65, 0, 0.35, 1) },
    '100%': at(BLOCK),
  }),
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({
  block: { overflow: 'hidden' },
  band: { width: '30%', opacity: 0.5, ...sweep },
});
