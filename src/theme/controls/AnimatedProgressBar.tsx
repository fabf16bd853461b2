import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { AnimatedView, cubicBezier, keyframes } from './AnimatedView';
import { Text } from './Text';

export type AnimatedProgressBarProps = {
  /** Per cent. The label tells it as it is; the fill stays between empty and full. */
  progress?: number | string;
  barColor?: string;
  height?: number;
  fontSize?: number;
  showPercentage?: boolean;
  /** Stands at its value at once; only later changes are animated. */
  startsFull?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A bar that fills up from the left. Its label is white where the fill has reached it. */
export function AnimatedProgressBar({
  progress = 0,
  barColor = COLORS.GRAY_9,
  height = Matrics.ms(8),
  fontSize = Matrics.ms(8),
  showPercentage = true,
  startsFull = false,
  style,
}: AnimatedProgressBarProps) {
  const { theme, dark } = useLook();
  const percent = Number(progress) || 0;
  const rest = 100 - Math.min(100, Math.max(0, percent));
  const label = (color: string) =>
    showPercentage && <Text style={[styles.label, { color, fontSize, lineHeight: height } as TextStyle]}>{`${percent.toFixed(2)}%`}</Text>;

  return (
    <View style={[styles.track, { height, borderRadius: height / 2, backgroundColor: dark ? COLORS.DARK_BLACK : COLORS.GRAY_2 }, style]}>
      {label(theme.amtTextStyles)}
      {/* The fill slides in, and the white label slides back by as much: it stands still and is uncovered. */}
      <AnimatedView
        style={[
          styles.fill,
          !startsFull && styles.fillStart,
          { borderRadius: height / 2, backgroundColor: barColor, transform: [{ translateX: `${-rest}%` }] },
        ]}>
        <AnimatedView
          aria-hidden
          style={[styles.uncovered, !startsFull && styles.uncoveredStart, { transform: [{ translateX: `${rest}%` }] }]}>
          {label(COLORS.WHITE)}
        </AnimatedView>
      </AnimatedView>
    </View>
  );
}

// The way of a spring with a stiffness of 50 that doesn't swing.
const [duration, delay, easing] = ['1000ms', '100ms', cubicBezier(0.25, 0.3, 0.2, 1)];
const follow: object = {
  transitionProperty: 'transform',
  transitionDuration: duration,
  transitionDelay: delay,
  transitionTimingFunction: easing,
};
const slideFrom = (side: string): object => ({
  ...keyframes({ from: { transform: `translateX(${side})` } }),
  animationDuration: duration,
  animationDelay: delay,
  animationTimingFunction: easing,
  animationFillMode: 'backwards',
});

const layer = { position: 'absolute', top: 0, bottom: 0, left: 0, width: '100%' } as const;
const styles = StyleSheet.create({
  track: { width: '100%', overflow: 'hidden' },
  fill: { ...layer, overflow: 'hidden', ...follow },
  fillStart: slideFrom('-100%'),
  uncovered: { ...layer, ...follow },
  uncoveredStart: slideFrom('100%'),
  label: { position: 'absolute', top: 0, right: Matrics.ms(5), fontFamily: typography.fontFamily.GoogleSans.Bold },
});
