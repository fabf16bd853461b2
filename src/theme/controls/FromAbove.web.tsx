import { useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { FromAboveProps } from './FromAboveProps';

/** Comes down to its place and fades in, and goes the way it came: the browser moves it, without a line of script. */
export function FromAbove({ shown, duration, distance, style, children }: FromAboveProps) {
  const [entered, setEntered] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => requestAnimationFrame(() => setEntered(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  const here = shown && entered;
  const motion = {
    opacity: here ? 1 : 0,
    transform: [{ translateY: here ? 0 : -distance }],
    transitionProperty: 'opacity, transform',
    transitionDuration: `${duration}ms`,
    willChange: 'transform',
  } as ViewStyle;
  return <View style={[style, motion]}>{children}</View>;
}
