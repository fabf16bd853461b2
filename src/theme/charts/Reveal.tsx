import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedView, cubicBezier, keyframes } from '../controls/AnimatedView';
import { BLEED } from './Layer';

export type RevealProps = {
  width: number;
  height: number;
  /** Tells one drawing from the next: a new one is uncovered again. */
  drawing: string;
  /** Milliseconds for the first drawing, and for each later one. */
  first: number;
  later: number;
  children: ReactNode;
};

/** Uncovers a layer from left to right: a window slides over it while the layer slides back by as much. */
export function Reveal({ width, height, drawing, first, later, children }: RevealProps) {
  const [shown, setShown] = useState({ drawing, duration: first });
  if (shown.drawing !== drawing) setShown({ drawing, duration: later });

  const size = { width: width + 2 * BLEED, height: height + 2 * BLEED };
  const motion = { animationDuration: `${shown.duration}ms` } as object;
  return (
    <AnimatedView key={shown.drawing} style={[styles.window, size, motion]}>
      <AnimatedView style={[styles.content, size, motion]}>
        <View style={styles.layer}>{children}</View>
      </AnimatedView>
    </AnimatedView>
  );
}

// Most of the way is done at once, so that nobody waits for the latest values.
const slideFrom = (side: string): object => ({
  ...keyframes({ from: { transform: `translateX(${side})` }, to: { transform: 'translateX(0%)' } }),
  animationTimingFunction: cubicBezier(0.16, 1, 0.3, 1),
});

const styles = StyleSheet.create({
  window: { position: 'absolute', left: -BLEED, top: -BLEED, overflow: 'hidden', pointerEvents: 'none', ...slideFrom('-100%') },
  content: slideFrom('100%'),
  layer: { position: 'absolute', left: BLEED, top: BLEED },
});
