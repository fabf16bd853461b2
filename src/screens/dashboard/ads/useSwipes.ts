import { useState } from 'react';
import { usePanGesture } from 'react-native-gesture-handler';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** A drag becomes a swipe after this way to the side; one up or down stays the page's. */
const SLOP = 20;
/** Points a second: faster than this, the direction alone decides, not the way. */
const FLICK = 400;
const MOTION = { duration: 300, easing: Easing.out(Easing.cubic) };

/**
 * A row of slides under the finger. `position` counts in slides and has parts of one while they move; `seen` is the
 * slide on which they came to rest.
 */
export function useSwipes(count: number, width: number) {
  const position = useSharedValue(0);
  const start = useSharedValue(0);
  const [seen, setSeen] = useState(0);

  const settle = (slide: number) => {
    'worklet';
    position.value = withTiming(slide, MOTION, finished => {
      if (finished) scheduleOnRN(setSeen, slide);
    });
  };
  const within = (slide: number) => {
    'worklet';
    return Math.min(Math.max(slide, 0), count - 1);
  };

  const swipe = usePanGesture({
    enabled: count > 1,
    activeOffsetX: [-SLOP, SLOP],
    failOffsetY: [-SLOP, SLOP],
    // @ts-expect-error -- Browsers decide at the first touch who gets a drag. The detector's own option doesn't reach them.
    touchAction: 'pan-y',
    onActivate: () => {
      start.value = Math.round(position.value);
    },
    onUpdate: ({ translationX }) => {
      position.value = within(start.value - translationX / width);
    },
    onDeactivate: ({ translationX, velocityX }) => {
      const side = Math.sign(translationX);
      const turns = Math.abs(velocityX) > FLICK ? Math.sign(velocityX) === side : Math.abs(translationX) > width / 4;
      settle(turns ? within(start.value - side) : start.value);
    },
  });

  return { swipe, position, seen, goTo: settle };
}
