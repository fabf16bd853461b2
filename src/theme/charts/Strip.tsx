import { useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { ScrollView } from 'react-native';

type StripProps = {
  onHold?: (held: boolean) => void;
  /** Gets what stops the strip while a finger holds a point, and what tells the left edge of the part on view. */
  children: (hold: (held: boolean) => void, leftEdge: () => number) => ReactNode;
};

/** Lets a chart that is wider than its place be dragged sideways. It opens at its newest end. */
export function Strip({ onHold, children }: StripProps) {
  const [held, setHeld] = useState(false);
  const hold = (now: boolean) => {
    setHeld(now);
    onHold?.(now);
  };
  const left = useRef(0);
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  return (
    <ScrollView
      ref={strip}
      horizontal
      scrollEnabled={!held}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      onContentSizeChange={() => strip.current?.scrollToEnd({ animated: false })}
      onScroll={({ nativeEvent }) => void (left.current = nativeEvent.contentOffset.x)}>
      {/* oxlint-disable-next-line react/refs -- read when a point is touched: scrolling itself must not draw the chart again */}
      {children(hold, () => left.current)}
    </ScrollView>
  );
}
