import { useMemo, useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BLEED, PIECE, PiecesInSight } from './Layer';

type StripProps = {
  /** How much of the chart is on view. */
  visible: number;
  onHold?: (held: boolean) => void;
  /** Gets what stops the strip while a finger holds a point, and what tells the left edge of the part on view. */
  children: (hold: (held: boolean) => void, leftEdge: () => number) => ReactNode;
};

/** Lets a chart that is wider than its place be dragged sideways. It opens at its newest end. */
export function Strip({ visible, onHold, children }: StripProps) {
  const [held, setHeld] = useState(false);
  const hold = (now: boolean) => {
    setHeld(now);
    onHold?.(now);
  };
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const left = useRef(0);
  const [piece, setPiece] = useState(0);
  const moved = (x: number) => {
    left.current = x;
    setPiece(Math.floor(x / PIECE));
  };
  // One more on either side, for a finger that is faster than the drawing.
  const inSight = useMemo(() => [piece - 1, piece + Math.ceil(visible / PIECE) + 1] as const, [piece, visible]);
  /* oxlint-disable-next-line react/refs -- read when a point is touched */
  const chart = useMemo(() => children(hold, () => left.current), [children]); // scrolling itself must not draw it again

  return (
    <ScrollView
      ref={strip}
      horizontal
      scrollEnabled={!held}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
      scrollEventThrottle={100}
      onContentSizeChange={width => {
        strip.current?.scrollToEnd({ animated: false });
        moved(Math.max(0, width - visible));
      }}
      onScroll={({ nativeEvent }) => moved(nativeEvent.contentOffset.x)}>
      <PiecesInSight value={inSight}>{chart}</PiecesInSight>
    </ScrollView>
  );
}

// It cuts off what reaches over its edge, as a line does at its highest point.
const styles = StyleSheet.create({ strip: { marginTop: -BLEED }, content: { paddingTop: BLEED } });
