import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { arc, pie, type PieArcDatum } from 'd3-shape';
import Svg, { Path } from 'react-native-svg';

export type Slice = { value: number; color: string };

type PieChartProps = {
  /** In their order clockwise from the top. What is below zero has no place in a pie. */
  slices: readonly Slice[];
  size: number;
  /** The hole's part of the radius. */
  hole?: number;
  /** Stands in the hole. */
  children?: ReactNode;
};

/** A pie, or with a hole a ring. Its legend tells the values. */
export function PieChart({ slices, size, hole = 0, children }: PieChartProps) {
  const radius = size / 2;
  const outline = arc<PieArcDatum<Slice>>()
    .outerRadius(radius)
    .innerRadius(radius * hole);
  const layout = pie<Slice>()
    .value(slice => slice.value)
    .sort(null);

  return (
    <View style={[styles.frame, { width: size, height: size }]}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Svg width={size} height={size} viewBox={`${-radius} ${-radius} ${size} ${size}`}>
          {layout(slices.filter(({ value }) => value > 0)).map(slice => (
            <Path key={slice.index} d={outline(slice) ?? ''} fill={slice.data.color} />
          ))}
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
