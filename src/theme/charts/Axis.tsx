import { createContext, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../controls/Text';
import { Matrics } from '../metrics';
import { AXIS_FONT, AXIS_LINE } from './layout';
import { textWidth } from './scales';

type ValueAxisProps = { texts: readonly string[]; tops: readonly number[]; width: number; color: string };

/** The values at the left of a plot, each beside its line. */
export const ValueAxis = ({ texts, tops, width, color }: ValueAxisProps) => (
  <View aria-hidden style={{ width }}>
    {texts.map((text, index) => (
      <Text key={tops[index]} numberOfLines={1} style={[styles.label, styles.value, { top: tops[index] - AXIS_LINE / 2, color }]}>
        {text}
      </Text>
    ))}
  </View>
);

/** Where a chart that is dragged sideways is cut off, as long as it stands as it opened. */
export const OpeningEdge = createContext<number | undefined>(undefined);

type PointAxisProps = { texts: readonly string[]; places: readonly number[]; room: number; tilt?: number; color: string };

/** The names of the points below a plot: level in the room they have, or rising to the right and ending at their points. */
export function PointAxis({ texts, places, room, tilt, color }: PointAxisProps) {
  const edge = use(OpeningEdge);
  const isCut = (index: number) => edge !== undefined && Math.abs(places[index] - edge) < textWidth(texts[index], AXIS_FONT) / 2;
  return (
    <View aria-hidden>
      {texts.map((text, index) => (
        <Text
          key={places[index]}
          numberOfLines={tilt ? 1 : 2}
          style={[
            styles.label,
            { color },
            tilt
              ? [styles.tilted, { left: places[index] - LONGEST, transform: [{ rotate: `-${tilt}deg` }] }]
              : [styles.level, { left: places[index] - room / 2, width: room }],
          ]}>
          {isCut(index) ? '' : text}
        </Text>
      ))}
    </View>
  );
}

const LONGEST = Matrics.ms(100);

const styles = StyleSheet.create({
  label: { position: 'absolute', fontSize: AXIS_FONT, lineHeight: AXIS_LINE },
  value: { right: Matrics.ms(6), textAlign: 'right' },
  level: { top: Matrics.ms(5), textAlign: 'center' },
  tilted: { top: Matrics.ms(4), width: LONGEST, textAlign: 'right', transformOrigin: 'top right' },
});
