import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { AnimatedView } from '../../../theme/controls/AnimatedView';

type SlidesProps = {
  /** The place of the page that is seen. */
  current: number;
  /** `at` is a page's place, from 0 to 6. A page that slides out must still be there. */
  pages: { key: string; at: number; content: ReactNode }[];
  style?: StyleProp<ViewStyle>;
};

/** There is room for this many pages side by side. */
const PLACES = 7;
const share = (places: number) => `${(100 * places) / PLACES}%` as const;

/** Pages side by side. The whole row slides until the current one is seen; the others can't be reached. */
export const Slides = ({ current, pages, style }: SlidesProps) => (
  <View style={[styles.window, style]}>
    <AnimatedView style={[styles.row, { transform: [{ translateX: share(-current) }] }]}>
      {pages.map(({ key, at, content }) => (
        <View key={key} aria-hidden={at !== current} style={[styles.page, { left: share(at) }, at !== current && styles.away]}>
          {content}
        </View>
      ))}
    </AnimatedView>
  </View>
);

const slide = (property: string): object => ({
  transitionProperty: property,
  transitionDuration: '300ms',
  transitionTimingFunction: 'ease-out',
});

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: { flexGrow: 1, flexShrink: 1, width: `${100 * PLACES}%`, ...slide('transform') },
  // Hidden at the end of the slide and shown at its start.
  page: { flexGrow: 1, flexShrink: 1, width: share(1), ...slide('visibility') },
  away: { position: 'absolute', top: 0, bottom: 0, ...({ visibility: 'hidden' } as object) },
});
