import { useRef } from 'react';
import type { GestureResponderEvent, PointerEvent } from 'react-native';

/** A touch that has moved this far sideways is a swipe. */
const WOBBLE = 5;

/** Tells a tap from a swipe: `follow` goes on the view around what is pressed, `tapped` around what the press does. */
export function useTap() {
  const from = useRef<number>(undefined);
  const swiped = useRef(false);

  const begin = () => {
    from.current = undefined;
    swiped.current = false;
  };
  const move = (x: number) => {
    from.current ??= x;
    if (Math.abs(x - from.current) > WOBBLE) swiped.current = true;
  };

  return {
    follow: {
      onTouchStart: begin,
      onTouchMove: ({ nativeEvent }: GestureResponderEvent) => move(nativeEvent.touches[0].pageX),
      // A mouse sends no touches, and a key neither.
      onPointerDown: begin,
      onPointerMove: ({ nativeEvent }: PointerEvent) => move(nativeEvent.pageX),
      onKeyDown: begin,
    },
    tapped: (act: () => void) => () => {
      if (!swiped.current) act();
    },
  };
}
