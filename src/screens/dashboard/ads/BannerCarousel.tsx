/*
 * Sets the slides side by side in one row and moves that row behind a window one slide wide.
 * `useSwipes` owns the motion: a drag and a press on a dot both change `position`, and a motion
 * that finishes sets `seen`. The row and the dots follow `position` through animated styles, so a
 * drag needs no render here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { AdsBannerItem } from '../../../core/utils/knowledgeCentre';
import { BannerSlide } from './BannerSlide';
import { Dots } from './Dots';
import { useSwipes } from './useSwipes';

type BannerCarouselProps = {
  slides: AdsBannerItem[];
  width: number;
  height: number;
  onPressCardItem: (slide: AdsBannerItem) => void;
};

/** `AdsBanner`, once it is loaded. One video plays at a time, and only while its slide is seen. */
export function BannerCarousel({ slides, width, height, onPressCardItem }: BannerCarouselProps) {
  const { swipe, position, seen, goTo } = useSwipes(slides.length, width);
  const [playing, setPlaying] = useState<number>();
  // Setting state during the render makes React render again before it goes on to the slides, so
  // none of them is told to play out of sight. The test is against `undefined` because 0 is the
  // first slide.
  if (playing !== undefined && playing !== seen) setPlaying(undefined);
  // With a width of 300 and a `position` of 1.5 the row stands at -450: half of the second slide
  // and half of the third are in the window.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: -position.value * width }] }));

  return (
    <GestureHandlerRootView style={styles.root}>
      <GestureDetector gesture={swipe}>
        <View style={[styles.window, { width, height }]}>
          <Animated.View style={[styles.row, moved]}>
            {slides.map((slide, index) => (
              <View key={index} aria-hidden={index !== seen} style={{ width }}>
                <BannerSlide
                  slide={slide}
                  place={`${index + 1} of ${slides.length}`}
                  width={width}
                  height={height}
                  isSeen={index === seen}
                  isPlaying={index === playing}
                  onPlay={isPlaying => setPlaying(isPlaying ? index : undefined)}
                  onPress={onPressCardItem}
                />
              </View>
            ))}
          </Animated.View>
        </View>
      </GestureDetector>
      {slides.length > 1 && <Dots count={slides.length} position={position} onPress={goTo} />}
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  window: { overflow: 'hidden' },
  row: { flexDirection: 'row' },
});
