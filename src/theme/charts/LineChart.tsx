import { useId, useMemo } from 'react';
import { area, curveMonotoneX, line, type CurveFactory } from 'd3-shape';
import { Circle, LinearGradient, Path, Stop } from 'react-native-svg';
import { Layer } from './Layer';
import type { Room } from './layout';
import { Plot, type PlotProps } from './Plot';
import { Reveal, type RevealProps } from './Reveal';
import type { Value } from './scales';

export type Series = {
  /** One value for each point. */
  values: readonly Value[];
  color: string;
  thickness?: number;
  /** Fills the area under the line: how strongly at its top, and at its bottom. */
  shade?: readonly [top: number, bottom: number];
};

type LineChartProps = PlotProps & {
  series: readonly Series[];
  /** How a line runs between its points. */
  curve?: CurveFactory;
  motion?: Pick<RevealProps, 'first' | 'later'>;
};

/** Lines over time, if wanted with the areas under them. */
export function LineChart({ series, curve = curveMonotoneX, motion, ...plot }: LineChartProps) {
  const values = useMemo(() => series.flatMap(one => one.values), [series]);

  return (
    <Plot {...plot} values={values} dots={point => series.map(({ values, color }) => ({ value: values[point], color }))}>
      {room => {
        const shapes = series.map(one => ({ ...one, ...outline(one.values, room, curve) }));
        const lines = (
          <Layer width={room.width} height={room.height}>
            {shapes.map((shape, index) => (
              <Line key={index} {...shape} />
            ))}
          </Layer>
        );
        if (!motion) return lines;
        return (
          <Reveal {...motion} width={room.width} height={room.height} drawing={shapes.map(shape => shape.path).join()}>
            {lines}
          </Reveal>
        );
      }}
    </Plot>
  );
}

/** The line itself, the area between it and zero, and the place of a point that has no other to be joined to. */
function outline(values: readonly Value[], { places, y, height }: Room, curve: CurveFactory) {
  const known = places.flatMap((x, point) => {
    const value = values[point];
    return value == null ? [] : [{ x, y: y(value) }];
  });
  const ground = Math.max(0, Math.min(height, y(0)));
  return {
    path:
      line<{ x: number; y: number }>(
        point => point.x,
        point => point.y,
      ).curve(curve)(known) ?? '',
    fill:
      area<{ x: number; y: number }>(
        point => point.x,
        ground,
        point => point.y,
      ).curve(curve)(known) ?? '',
    single: known.length === 1 ? known[0] : undefined,
  };
}

function Line({ path, fill, single, color, shade, thickness = 3 }: Omit<Series, 'values'> & ReturnType<typeof outline>) {
  const id = useId();
  if (single) return <Circle cx={single.x} cy={single.y} r={4} fill={color} />;
  return (
    <>
      {shade && (
        <>
          <LinearGradient id={id} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor={color} stopOpacity={shade[0]} />
            <Stop offset={1} stopColor={color} stopOpacity={shade[1]} />
          </LinearGradient>
          <Path d={fill} fill={`url(#${id})`} />
        </>
      )}
      <Path d={path} fill="none" stroke={color} strokeWidth={thickness} strokeLinecap="round" strokeLinejoin="round" />
    </>
  );
}
