import { useRef, useState, type ComponentRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../colors';
import { Overlay } from './Overlay';

/** Where something stands in the window. */
export type Anchor = { x: number; y: number; width: number; height: number };

/** What the layer leaves around its anchor. */
export type Room = { above: number; below: number; left: number };

type AnchoredLayerProps = {
  anchor: Anchor;
  label: string;
  onClose: () => void;
  children: (room: Room) => ReactNode;
};

/** For what opens beside something that was pressed. A press elsewhere closes it. */
export const AnchoredLayer = ({ label, onClose, ...room }: AnchoredLayerProps) => (
  <Overlay visible label={label} onClose={onClose} backgroundColor={COLORS.TRANSPARENT} style={styles.layer}>
    <FreeRoom {...room} />
  </Overlay>
);

/** Ends where the system's bars and the keyboard begin. */
function FreeRoom({ anchor, children }: Pick<AnchoredLayerProps, 'anchor' | 'children'>) {
  const { top, bottom } = useSafeAreaInsets();
  const layer = useRef<ComponentRef<typeof View>>(null);
  const [free, setFree] = useState<Anchor | null>(null);

  const roomIn = ({ x, y, height }: Anchor) => {
    const above = anchor.y - y;
    return { above, below: height - above - anchor.height, left: anchor.x - x };
  };

  return (
    <View
      ref={layer}
      pointerEvents="box-none"
      style={[styles.layer, { marginTop: top, marginBottom: bottom }]}
      onLayout={() => layer.current?.measureInWindow((x, y, width, height) => setFree({ x, y, width, height }))}>
      {free && children(roomIn(free))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignSelf: 'stretch', alignItems: 'stretch', justifyContent: 'flex-start' },
});
