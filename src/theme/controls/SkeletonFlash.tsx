import { use } from 'react';
import { StyleSheet, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS } from '../colors';
import { ThemeContext } from '../ThemeContext';
import { AnimatedView, keyframes } from './AnimatedView';

export type SkeletonFlashProps = {
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  /** Milliseconds from the faint grey to the full one. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
};

/** A pulsing grey block in the place of a text that is still loading. */
export function SkeletonFlash({ width = 200, height = 20, borderRadius = 4, duration = 750, style }: SkeletonFlashProps) {
  const { dark } = use(ThemeContext);
  return (
    <AnimatedView
      // A new duration starts the pulse again.
      key={duration}
      aria-hidden
      style={[
        styles.block,
        { width, height, borderRadius },
        style,
        dark ? styles.dark : styles.light,
        { animationDuration: `${duration}ms` },
      ]}
    />
  );
}

const pulse = (faint: string, full: string): object => ({
  ...keyframes({ from: { backgroundColor: faint }, to: { backgroundColor: full } }),
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
});

const styles = StyleSheet.create({
  block: { overflow: 'hidden' },
  // The faint colour is a fifth of the way from nothing to the full one.
  light: pulse('rgba(92,92,92,0.2)', COLORS.LIGHT_GRAY),
  dark: pulse('rgba(66,66,66,0.2)', COLORS.FAINT_GRAY),
});
