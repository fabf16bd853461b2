import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/** `progress` runs from 0 to 1 when `shown` turns true and back when it turns false; draw the part while `present`. */
export function useFade(shown: boolean, duration: number) {
  const [progress] = useState(() => new Animated.Value(0));
  const [present, setPresent] = useState(shown);
  if (shown && !present) setPresent(true);

  useEffect(() => {
    if (!present) return;
    const easing = shown ? Easing.out(Easing.ease) : Easing.in(Easing.ease);
    const motion = Animated.timing(progress, { toValue: shown ? 1 : 0, duration, easing, useNativeDriver: Platform.OS !== 'web' });
    motion.start(({ finished }) => finished && !shown && setPresent(false));
    return () => motion.stop();
  }, [shown]);

  return { progress, present };
}
