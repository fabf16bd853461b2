/*
 * Rebuilds pull-to-refresh from touch events. `start` remembers a finger that lands at the top,
 * `move` lets the wheel follow it, and `end` loads anew if it went far enough. The wheel is styled
 * directly on its DOM node, and `refreshing` from the caller decides where it rests.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef, type ComponentRef, type Ref } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { COLORS } from '../colors';
import { useLook } from '../useLook';

export type RefreshScrollProps = Omit<ScrollViewProps, 'refreshControl'> & {
  refreshing: boolean;
  onRefresh: () => void;
  ref?: Ref<ComponentRef<typeof ScrollView>>;
};

/** So far the finger goes, in pixels, before letting go loads anew. */
const PULL = 80;
/** The wheel follows the finger at half its speed, and rests here. */
const REST = PULL / 2;

/** Scrolls, and is pulled down at its top to load anew. Browsers know no such gesture inside a page. */
export function RefreshScroll({ refreshing, onRefresh, style, ref, ...rest }: RefreshScrollProps) {
  const { theme, accent } = useLook();
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const wheel = useRef<ComponentRef<typeof View>>(null);
  // The caller gets the inner `ScrollView`, while the component keeps its own ref for the
  // listeners.
  useImperativeHandle(ref, () => scroll.current!, []);
  // An effect event sees the latest props, though the listeners are attached once. While a load
  // runs, a further pull starts none.
  const refresh = useEffectEvent(() => refreshing || onRefresh());
  /** Set without drawing the page anew: it follows the finger. */
  const place = useEffectEvent((pulled: number) => {
    const { style: at } = wheel.current as unknown as HTMLElement;
    // A pull of 20 gives 10px and a quarter opacity, 80 gives 40px and full opacity, and 200 stops
    // at 60px.
    const offset = refreshing ? REST : Math.min(pulled / 2, REST * 1.5);
    at.transform = `translateY(${offset}px)`;
    at.opacity = String(Math.min(offset / REST, 1));
    at.transition = pulled ? 'none' : 'transform 0.2s, opacity 0.2s';
  });

  useEffect(() => {
    const node = scroll.current!.getScrollableNode() as unknown as HTMLElement;
    let from: Touch | undefined;
    // Counts only a pull that is more downward than sideways: 100 down and 30 across gives 100, 30
    // down and 40 across gives 0.
    const pulled = ({ changedTouches: [finger] }: TouchEvent) => {
      const down = from ? finger.clientY - from.clientY : 0;
      return down > Math.abs(finger.clientX - (from?.clientX ?? 0)) ? down : 0;
    };
    // A second finger clears `from`, which ends the pull.
    const start = ({ touches }: TouchEvent) => void (from = touches.length === 1 && node.scrollTop <= 0 ? touches[0] : undefined);
    const move = (event: TouchEvent) => {
      // Once the content has scrolled, this touch no longer counts, even if it returns to the top.
      if (node.scrollTop > 0) from = undefined;
      place(pulled(event));
    };
    const end = (event: TouchEvent) => {
      // Must be measured before `from` is cleared. A cancelled touch only puts the wheel back.
      if (event.type === 'touchend' && pulled(event) > PULL) refresh();
      from = undefined;
      place(0);
    };
    const listeners = { touchstart: start, touchmove: move, touchend: end, touchcancel: end };
    const each = Object.entries(listeners) as [keyof typeof listeners, (event: TouchEvent) => void][];
    each.forEach(([name, listener]) => node.addEventListener(name, listener, { passive: true }));
    return () => each.forEach(([name, listener]) => node.removeEventListener(name, listener));
  }, []);
  // Moves the wheel to its rest when loading begins and away when it ends.
  useEffect(() => place(0), [refreshing]);

  return (
    <View style={styles.frame}>
      <ScrollView ref={scroll} style={[styles.scroll, style]} {...rest} />
      <View
        ref={wheel}
        aria-hidden={!refreshing}
        role="status"
        aria-label="Refreshing"
        style={[styles.wheel, { backgroundColor: theme.backgroundCard }]}>
        <ActivityIndicator size="small" color={accent} />
      </View>
    </View>
  );
}

const WHEEL = 36;
const styles = StyleSheet.create({
  frame: { flex: 1 },
  scroll: { overscrollBehavior: 'contain' } as object,
  wheel: {
    position: 'absolute',
    top: -WHEEL,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: WHEEL,
    height: WHEEL,
    borderRadius: WHEEL / 2,
    opacity: 0,
    pointerEvents: 'none',
    boxShadow: `0 2px 8px ${COLORS.OVERLAY_DARK_20}`,
  },
});
