import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, Matrics } from '../../../theme';
import { AnimatedView, keyframes } from '../../../theme/controls/AnimatedView';

/** Draws the client's eye to a part of the page: it pulses twice each time `count` goes up. */
export const Flash = ({ count, children }: { count: number; children: ReactNode }) => (
  <View>
    {count > 0 && <AnimatedView key={count} aria-hidden style={styles.highlight} />}
    {children}
  </View>
);

const pulse: object = {
  ...keyframes({ from: { backgroundColor: COLORS.TRANSPARENT }, to: { backgroundColor: COLORS.FAINT_GRAY } }),
  animationDuration: '500ms',
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 4,
  animationDirection: 'alternate',
};
const styles = StyleSheet.create({
  highlight: {
    position: 'absolute',
    top: -Matrics.vs(10),
    right: -Matrics.s(10),
    bottom: -Matrics.vs(10),
    left: -Matrics.s(10),
    borderRadius: Matrics.ms(10),
    ...pulse,
  },
});
