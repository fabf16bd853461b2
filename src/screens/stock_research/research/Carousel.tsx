import { useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, Matrics } from '../../../theme';
import { Touchable } from '../../../theme/controls/Touchable';

/** Cards side by side, and below them dots that tell which one is on view and lead to the others. */
export function Carousel({ cards }: { cards: readonly ReactNode[] }) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const [current, setCurrent] = useState(0);
  return (
    <View style={styles.carousel}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) =>
          setCurrent(cardAt(contentOffset.x, contentSize.width - layoutMeasurement.width, cards.length))
        }
        contentContainerStyle={styles.strip}>
        {cards.map((card, index) => (
          <View key={index} style={styles.card}>
            {card}
          </View>
        ))}
      </ScrollView>
      {cards.length > 1 && (
        <View style={styles.dots}>
          {cards.map((_, index) => (
            <Touchable
              key={index}
              label={`${index + 1} / ${cards.length}`}
              aria-current={index === current}
              disabled={index === current}
              onPress={() => strip.current?.scrollTo({ x: index * STEP })}
              style={styles.press}>
              <View style={[styles.dot, index === current && styles.lit]} />
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

/** The card on view when so much of the strip is passed; at its end that is the last one, although it never comes to the left edge. */
export function cardAt(offset: number, end: number, count: number, screenWidth = Matrics.screenWidth) {
  if (offset > 0 && offset >= end - 1) return count - 1;
  return Math.max(0, Math.round(Math.trunc(offset) / Math.trunc(0.87 * screenWidth)));
}

const GAP = Matrics.ms(10);
const WIDTH = Matrics.screenWidth - 100;
const STEP = WIDTH + GAP;
const styles = StyleSheet.create({
  carousel: { gap: Matrics.ms(6) },
  strip: { gap: GAP, padding: Matrics.ms(4) },
  card: { width: WIDTH },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  press: { padding: Matrics.ms(6) },
  dot: { width: Matrics.ms(8), height: Matrics.ms(8), borderRadius: Matrics.ms(4), backgroundColor: COLORS.OVERLAY_DARK_10 },
  lit: { backgroundColor: COLORS.PRIMARY },
});
