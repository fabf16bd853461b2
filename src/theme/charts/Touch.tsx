import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type KeyDownEvent, type PointerEvent } from 'react-native';
import { nearest } from './scales';
import type { TipLine } from './Tip';

export type TouchProps = {
  /** Where the points stand, from left to right. */
  places: readonly number[];
  /** What the chart shows, and what is told of a point; both are read aloud. */
  label: string;
  lines: (point: number) => readonly TipLine[];
  /** The chart lies in a strip that is dragged sideways, too: only a finger that rests on it holds a point. */
  inStrip?: boolean;
  /** True while a finger holds a point: nothing around the chart may scroll meanwhile. */
  onHold?: (held: boolean) => void;
  /** What is drawn for the point under the finger. */
  children: (point: number) => ReactNode;
};

const REST = 180;
/** So far a finger goes before its way counts. */
const SLOP = 6;
/** Values stay a little after a tap, or nobody could read them. */
const LINGER = 2500;
const STEPS: Record<string, number | undefined> = { ArrowLeft: -1, ArrowRight: 1, decrement: -1, increment: 1 };

/**
 * Covers a plot and finds the point that a finger, the mouse or the arrow keys are at. A tap, a rest and a move sideways
 * are for the chart; a finger that goes up or down scrolls the page.
 */
export function Touch({ places, label, lines, inStrip = false, onHold, children }: TouchProps) {
  const [chosen, setPoint] = useState<number>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const held = useRef(false);
  const start = useRef({ pageX: 0, pageY: 0 });
  const hovered = useRef(false);
  const last = places.length - 1;
  const point = chosen === undefined ? undefined : Math.min(chosen, last);

  const hold = (now: boolean) => {
    if (held.current === now) return;
    held.current = now;
    onHold?.(now);
  };
  // A chart that goes away under a finger gives the page its scrolling back.
  useEffect(() => () => (clearTimeout(timer.current), hold(false)), []);

  const show = ({ nativeEvent }: GestureResponderEvent) => setPoint(nearest(places, nativeEvent.locationX));
  const press = ({ nativeEvent }: GestureResponderEvent) => {
    const at = nearest(places, nativeEvent.locationX);
    start.current = nativeEvent;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      hold(true);
      setPoint(at);
    }, REST);
  };
  const move = (event: GestureResponderEvent) => {
    const { pageX, pageY } = event.nativeEvent;
    const [across, along] = [Math.abs(pageX - start.current.pageX), Math.abs(pageY - start.current.pageY)];
    if (!held.current && !inStrip && across > SLOP && across > along) {
      clearTimeout(timer.current);
      hold(true);
    }
    if (held.current) show(event);
  };
  const lift = (event: GestureResponderEvent) => {
    clearTimeout(timer.current);
    show(event);
    hold(false);
    if (!hovered.current) timer.current = setTimeout(setPoint, LINGER, undefined);
  };
  const giveUp = () => {
    clearTimeout(timer.current);
    hold(false);
    setPoint(undefined);
  };
  const hover = ({ nativeEvent }: PointerEvent, inside: boolean) => {
    if (nativeEvent.pointerType !== 'mouse') return;
    clearTimeout(timer.current);
    hovered.current = inside;
    setPoint(inside ? nearest(places, nativeEvent.offsetX) : undefined);
  };
  const step = (name: string) => {
    const by = STEPS[name];
    if (by) setPoint(Math.max(0, Math.min(last, (point ?? (by < 0 ? last + 1 : -1)) + by)));
    return by !== undefined;
  };

  return (
    <View
      accessible
      role="slider"
      tabIndex={0}
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={last}
      aria-valuenow={point ?? last}
      aria-valuetext={lines(point ?? last)
        .map(({ text }) => text)
        .join(', ')}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => void step(nativeEvent.actionName)}
      onKeyDown={(event: KeyDownEvent) => step(event.nativeEvent.key) && event.preventDefault()}
      onBlur={() => setPoint(undefined)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => !held.current}
      onResponderGrant={press}
      onResponderMove={move}
      onResponderRelease={lift}
      onResponderTerminate={giveUp}
      onPointerMove={event => hover(event, true)}
      onPointerLeave={event => hover(event, false)}
      style={[StyleSheet.absoluteFill, !inStrip && styles.across]}>
      {point !== undefined && <View style={[StyleSheet.absoluteFill, styles.shown]}>{children(point)}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  // A browser wants to know beforehand which moves are its own.
  across: { touchAction: 'pan-y' } as object,
  shown: { pointerEvents: 'none' },
});
