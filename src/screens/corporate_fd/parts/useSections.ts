import { useRef, type ComponentRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { Matrics } from '../../../theme';

const MARGIN = Matrics.vs(16);

/**
 * Leads the client back to a section of a long page: `<ScrollView {...page}>` with `<View onLayout={place('bank')}>` right
 * inside it, then `show('bank')`.
 */
export function useSections<Section extends string>() {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  const tops = useRef<Partial<Record<Section, number>>>({});
  return {
    page: {
      ref: scroll,
      scrollEventThrottle: 100,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => void (offset.current = nativeEvent.contentOffset.y),
    },
    place:
      (section: Section) =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        void (tops.current[section] = nativeEvent.layout.y),
    /** A section that is in sight, or below, stays where it is. */
    show(section: Section) {
      const y = Math.max(0, (tops.current[section] ?? 0) - MARGIN);
      if (y < offset.current) scroll.current?.scrollTo({ y, animated: true });
    },
  };
}
