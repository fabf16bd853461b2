import { useMemo, useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { OpeningEdge } from './Axis';
import { BLEED, PIECE, PiecesInSight } from './Layer';

type StripProps = {
  /** The width of the whole chart, and how much of it is on view. */
  width: number;
  visible: number;
  onHold?: (held: boolean) => void;
  /** Gets what stops the strip while a finger holds a point, and what tells the left edge of the part on view. */
  children: (hold: (held: boolean) => void, leftEdge: () => number) => ReactNode;
};

/** Lets a chart that is wider than its place be dragged sideways. It opens at its newest end. */
export function Strip({ width, visible, onHold, children }: StripProps) {
  const [held, setHeld] = useState(false);
  const hold = (now: boolean) => {
    setHeld(now);
    onHold?.(now);
  };
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const left = useRef(0);
  const [piece, setPiece] = useState(0);
  const newest = Math.max(0, width - visible);
  const [isAtNewest, setIsAtNewest] = useState(false);
  const moved = (x: number) => {
    left.current = x;
    setPiece(Math.floor(x / PIECE));
    setIsAtNewest(x > newest - 1);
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
      onContentSizeChange={() => {
        strip.current?.scrollToEnd({ animated: false });
        moved(newest);
      }}
      onScroll={({ nativeEvent }) => moved(nativeEvent.contentOffset.x)}>
      <PiecesInSight value={inSight}>
        <OpeningEdge value={isAtNewest && newest > 0 ? newest : undefined}>{chart}</OpeningEdge>
      </PiecesInSight>
    </ScrollView>
  );
}

// It cuts off what reaches over its edge, as a line does at its highest point.
const styles = StyleSheet.create({ strip: { marginTop: -BLEED }, content: { paddingTop: BLEED } });
