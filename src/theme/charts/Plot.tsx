import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from 'react-native-svg';
import { useLook } from '../useLook';
import { PointAxis, ValueAxis } from './Axis';
import { Layer } from './Layer';
import { layout, type LayoutProps, type Room } from './layout';
import { Pointer, type Dot } from './Pointer';
import type { Value } from './scales';
import { Strip } from './Strip';
import type { TipLine } from './Tip';
import { Touch } from './Touch';

/** What every chart with two axes takes. An axis without a colour has no line. */
export type PlotProps = LayoutProps & {
  /** What the chart shows, read aloud. */
  label: string;
  colors?: Partial<Record<'text' | 'grid' | 'pointAxis' | 'valueAxis' | 'tip' | 'tipText', string>>;
  /** Dashes of the grid, such as "4 4". */
  dashes?: string;
  /** What is told of a point while a finger or the mouse is at it. */
  tip?: (point: number) => readonly TipLine[];
  /** True while a finger holds a point: the page around the chart must not scroll meanwhile. */
  onHold?: (held: boolean) => void;
};

type FrameProps = PlotProps & {
  values: readonly Value[];
  banded?: boolean;
  /** What is marked at a point while it is touched. */
  dots?: (point: number) => readonly Dot[];
  children: (room: Room) => ReactNode;
};

/** The frame of a chart: its grid, its axes, and the values under the finger. The chart itself only draws its marks. */
export function Plot({ values, banded, dots, children, tip, onHold, ...props }: FrameProps) {
  const { theme } = useLook();
  const colors = { text: theme.fontColor, grid: theme.borderColor, ...props.colors };
  const { room, padding, left, visible, ticks, tickTexts, named, labelRoom } = layout(props, values, banded);
  const { width, height, places, y } = room;
  const inStrip = props.step !== undefined;

  const plot = (hold = onHold, leftEdge = () => 0) => (
    <View style={{ width: width + padding.right }}>
      <View style={{ width, height }}>
        <Layer width={width} height={height}>
          {ticks.map(tick => (
            <Line key={tick} x1={0} x2={width} y1={y(tick)} y2={y(tick)} stroke={colors.grid} strokeDasharray={props.dashes} />
          ))}
          {colors.valueAxis && <Line x1={0} x2={0} y1={0} y2={height} stroke={colors.valueAxis} />}
          {colors.pointAxis && <Line x1={0} x2={width} y1={height} y2={height} stroke={colors.pointAxis} />}
        </Layer>
        {children(room)}
        {tip && places.length > 0 && (
          <Touch label={props.label} places={places} lines={tip} inStrip={inStrip} onHold={hold}>
            {point => (
              <Pointer
                room={room}
                point={point}
                dots={dots?.(point) ?? []}
                lineColor={colors.text}
                lines={tip(point)}
                within={[leftEdge(), leftEdge() + Math.min(visible, width)]}
                background={colors.tip}
                color={colors.tipText}
              />
            )}
          </Touch>
        )}
      </View>
      <PointAxis
        texts={named.map(point => props.labels[point])}
        places={named.map(point => places[point])}
        room={labelRoom}
        tilt={props.tilt}
        color={colors.text}
      />
    </View>
  );

  return (
    <View style={[styles.frame, { width: props.width, height: props.height, paddingTop: padding.top }]}>
      <ValueAxis texts={tickTexts} tops={ticks.map(y)} width={left} color={colors.text} />
      {inStrip ? (
        <Strip width={width} visible={visible} onHold={onHold}>
          {plot}
        </Strip>
      ) : (
        plot()
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flexDirection: 'row' } });
