import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type KeyDownEvent } from 'react-native';
import { Matrics } from '../../theme/metrics';
import { useLook } from '../../theme/useLook';
import { shareOf, stepsFrom, valueAt, type Range } from './sliderValues';

type SliderProps = Range & {
  /** What is set, and its value in words; both are read aloud. */
  label: string;
  valueText: string;
  value: number;
  onChange: (value: number) => void;
  /** True while the thumb is dragged: the page around it must not scroll meanwhile. */
  onHold: (held: boolean) => void;
};

/** Steps up, by key or by what a screen reader asks for. */
const STEPS: Record<string, number | undefined> = {
  ArrowRight: 1,
  ArrowUp: 1,
  PageUp: 10,
  End: Infinity,
  increment: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageDown: -10,
  Home: -Infinity,
  decrement: -1,
};
/** A finger that moves further than this does not tap. */
const SLOP = 4;

type Grip = { left: number; pageX: number; pageY: number; onThumb: boolean; drags: boolean };

/** Sets a value by finger, mouse or keyboard. */
export function Slider({ label, value, valueText, onChange, onHold, ...range }: SliderProps) {
  const { theme, brand } = useLook();
  const [length, setLength] = useState(0);
  const grip = useRef<Grip>(undefined);
  const share = shareOf(value, range);

  const letGo = () => {
    if (grip.current?.drags) onHold(false);
    grip.current = undefined;
  };
  // A slider that goes away under a finger gives the page its scrolling back.
  useEffect(() => letGo, []);

  const moveTo = (left: number) => onChange(valueAt(left / length, range));
  const take = ({ nativeEvent: { locationX, pageX, pageY } }: GestureResponderEvent) => {
    const thumb = share * length;
    const onThumb = Math.abs(locationX - PADDING - thumb) <= REACH;
    grip.current = { left: onThumb ? thumb : locationX - PADDING, pageX, pageY, onThumb, drags: false };
  };
  const drag = ({ nativeEvent }: GestureResponderEvent) => {
    const held = grip.current;
    if (!held) return;
    const way = nativeEvent.pageX - held.pageX;
    if (!held.drags) {
      if (Math.abs(way) <= Math.max(SLOP, Math.abs(nativeEvent.pageY - held.pageY))) return;
      held.drags = true;
      onHold(true);
    }
    moveTo(held.left + way);
  };
  const release = () => {
    if (grip.current && !grip.current.drags && !grip.current.onThumb) moveTo(grip.current.left);
    letGo();
  };
  const step = (name: string) => {
    const steps = STEPS[name];
    if (steps) onChange(stepsFrom(value, steps, range));
    return steps !== undefined;
  };

  return (
    <View
      accessible
      role="slider"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={range.min}
      aria-valuemax={range.max}
      aria-valuenow={value || 0}
      aria-valuetext={valueText}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => void step(nativeEvent.actionName)}
      onKeyDown={(event: KeyDownEvent) => step(event.nativeEvent.key) && event.preventDefault()}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => !grip.current?.drags}
      onResponderGrant={take}
      onResponderMove={drag}
      onResponderRelease={release}
      onResponderTerminate={letGo}
      style={styles.slider}>
      <View style={styles.track} onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}>
        <View style={[styles.way, { width: `${share * 100}%`, backgroundColor: brand }]} />
        <View style={[styles.thumb, { left: `${share * 100}%`, backgroundColor: brand }]}>
          <View style={[styles.centre, { backgroundColor: theme.backgroundColor }]} />
        </View>
      </View>
    </View>
  );
}

const THUMB = Matrics.ms(15);
const CENTRE = Matrics.ms(9);
const TRACK = Matrics.ms(3);
const TRACK_COLOR = '#E6E6F1B2';
/** How far from the middle of the thumb a finger still takes it. */
const REACH = Matrics.ms(22);
/** The thumb stands out at both ends. */
const PADDING = THUMB / 2;

const styles = StyleSheet.create({
  // A browser leaves only the sideways moves to the slider.
  slider: {
    height: Matrics.ms(36),
    justifyContent: 'center',
    paddingHorizontal: PADDING,
    touchAction: 'pan-y',
    cursor: 'pointer',
  } as object,
  track: { height: TRACK, borderRadius: TRACK / 2, backgroundColor: TRACK_COLOR, pointerEvents: 'none' },
  way: { height: TRACK, borderRadius: TRACK / 2 },
  thumb: {
    position: 'absolute',
    top: (TRACK - THUMB) / 2,
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  centre: { width: CENTRE, height: CENTRE, borderRadius: CENTRE / 2 },
});
