import { Circle, Line } from 'react-native-svg';
import { COLORS } from '../colors';
import { Layer } from './Layer';
import type { Room } from './layout';
import type { Value } from './scales';
import { Tip, type TipProps } from './Tip';

/** The mark of one line at the point. */
export type Dot = { value: Value; color: string };

type PointerProps = Omit<TipProps, 'place' | 'low'> & { room: Room; point: number; dots: readonly Dot[]; lineColor: string };

/** What shows at the point under the finger: where it is, and its values. */
export function Pointer({ room: { width, height, places, y }, point, dots, lineColor, ...tip }: PointerProps) {
  const marks = dots.flatMap(({ value, color }) => (value == null ? [] : [{ top: y(value), color }]));
  return (
    <>
      <Layer width={width} height={height}>
        <Line x1={places[point]} x2={places[point]} y1={0} y2={height} stroke={lineColor} strokeOpacity={0.4} />
        {marks.map(({ top, color }, index) => (
          <Circle key={index} cx={places[point]} cy={top} r={4} fill={color} stroke={COLORS.WHITE} />
        ))}
      </Layer>
      <Tip {...tip} place={places[point]} low={marks.some(({ top }) => top < height / 3)} />
    </>
  );
}
