import { useEffect, useRef, type ComponentRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';

/**
 * Keeps the chosen one of a row that scrolls sideways in sight, in the middle if it can be. The scroll view takes `row`,
 * and each child `onLayout={placeOf(id)}`.
 */
export function useChosenInView<Id>(chosen: Id) {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const room = useRef(0);
  const places = useRef(new Map<Id, LayoutRectangle>());

  function show(animated: boolean) {
    const place = places.current.get(chosen);
    if (place && room.current) ref.current?.scrollTo({ x: Math.max(0, place.x + (place.width - room.current) / 2), animated });
  }
  useEffect(() => show(true), [chosen]);

  return {
    row: {
      ref,
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        room.current = layout.width;
        show(false);
      },
    },
    placeOf:
      (id: Id) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        places.current.set(id, layout);
        if (id === chosen) show(false);
      },
  };
}
