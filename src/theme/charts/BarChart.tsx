/*
 * Flattens the bars into parts, lets Plot derive the scale from their ends, and draws each part as
 * a rectangle with the places and the y function that Plot hands back. One animated view around
 * them all makes them grow together.
 */
import { StyleSheet } from 'react-native';
import { Rect } from 'react-native-svg';
import { AnimatedView, cubicBezier, keyframes } from '../controls/AnimatedView';
import { Layer } from './Layer';
import { Plot, type PlotProps } from './Plot';
import { stacked } from './scales';

type BarChartProps = PlotProps & {
  /** One bar for each point: its parts, from zero outwards. */
  bars: readonly (readonly number[])[];
  /** The colour of the first part, the second, and so on. */
  partColors: readonly string[];
  thickness?: number;
};

/** Bars that rise from zero, each of one part or more. */
export function BarChart({ bars, partColors, thickness = 30, ...plot }: BarChartProps) {
  // Point and part stay with each piece: the point finds its place across, the part its colour.
  const parts = bars.flatMap((bar, point) => stacked(bar).map(([from, to], part) => ({ point, part, from, to })));

  return (
    <Plot {...plot} values={[0, ...parts.map(({ to }) => to)]} banded>
      {({ width, height, places, y }) => {
        // A bar takes at most 70% of its point's share: 10 points in a width of 300 give 21, 5
        // points stay at 30.
        const thick = Math.min(thickness, (width / places.length) * 0.7);
        // Scaling starts at the zero line, so that bars below zero grow downwards.
        return (
          <AnimatedView style={[StyleSheet.absoluteFill, styles.rising, { transformOrigin: `0px ${y(0)}px` }]}>
            <Layer width={width} height={height}>
              {parts.map(({ point, part, from, to }) => (
                <Rect
                  key={`${point} ${part}`}
                  x={places[point] - thick / 2}
                  y={Math.min(y(from), y(to))}
                  width={thick}
                  height={Math.abs(y(from) - y(to))}
                  fill={partColors[part]}
                />
              ))}
            </Layer>
          </AnimatedView>
        );
      }}
    </Plot>
  );
}

const styles = StyleSheet.create({
  rising: {
    pointerEvents: 'none',
    animationDuration: '800ms',
    animationTimingFunction: cubicBezier(0.16, 1, 0.3, 1),
    ...keyframes({ from: { transform: 'scaleY(0)' }, to: { transform: 'scaleY(1)' } }),
  } as object,
});
