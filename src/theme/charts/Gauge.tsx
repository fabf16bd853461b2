import { StyleSheet, View } from 'react-native';
import { arc } from 'd3-shape';
import Svg, { Circle, Path } from 'react-native-svg';
import { AnimatedView, keyframes } from '../controls/AnimatedView';
import { Text } from '../controls/Text';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';

type GaugeProps = {
  value: number;
  min: number;
  max: number;
  /** The colours of the equally wide bands, from the low end. */
  bands: readonly string[];
  /** Its width; the dial is half as high. */
  size: number;
  /** Stands below the value. */
  caption?: string;
  captionColor?: string;
  /** Milliseconds in which the needle comes from the middle; 0 sets it at once. */
  duration?: number;
};

/** A half-circle dial with a needle, and below it the value as a whole number. */
export function Gauge({ value, min, max, bands, size, caption, captionColor, duration = 500 }: GaugeProps) {
  const { theme } = useLook();
  const radius = size / 2;
  const held = Math.max(min, Math.min(max, value || 0));
  const turn = max > min ? ((held - min) / (max - min)) * 180 - 90 : -90;
  const band = Math.PI / bands.length;
  const outline = arc<number>()
    .innerRadius(radius * 0.6)
    .outerRadius(radius - 1)
    .startAngle(index => index * band - Math.PI / 2)
    .endAngle(index => (index + 1) * band - Math.PI / 2);

  return (
    <View style={styles.gauge}>
      <View aria-hidden style={{ width: size, height: radius * (1 + HUB) }}>
        <Svg width={size} height={radius} viewBox={`${-radius} ${-radius} ${size} ${radius}`}>
          {bands.map((color, index) => (
            <Path key={color} d={outline(index) ?? ''} fill={color} stroke={COLORS.LIGHT_GRAY} />
          ))}
        </Svg>
        <AnimatedView
          style={[
            { position: 'absolute', width: size, height: size, transform: [{ rotate: `${turn}deg` }] },
            duration > 0 && [styles.turning, { animationDuration: `${duration}ms` } as object],
          ]}>
          <Svg width={size} height={size} viewBox="-1 -1 2 2">
            <Path d={`M0,-0.82L${HUB * 0.6},0H${-HUB * 0.6}Z`} fill={theme.fontColor} />
            <Circle r={HUB} fill={theme.fontColor} />
          </Svg>
        </AnimatedView>
      </View>
      <Text style={[styles.value, { color: theme.fontColor }]}>{Math.trunc(held)}</Text>
      {caption && <Text style={[styles.caption, { color: captionColor ?? theme.fontColor }]}>{caption}</Text>}
    </View>
  );
}

/** The needle's hub, as a part of the radius. */
const HUB = 0.08;

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  gauge: { alignItems: 'center' },
  turning: { animationTimingFunction: 'linear', ...keyframes({ from: { transform: 'rotate(0deg)' } }) } as object,
  value: { marginTop: Matrics.ms(4), fontSize: fontSizes.fs16, fontFamily: fontFamily.GoogleSans.Bold },
  caption: { textAlign: 'center', fontSize: fontSizes.fs12 },
});
