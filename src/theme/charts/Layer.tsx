import { createContext, use, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

/** A drawing ends at its frame: this much more room keeps the thick lines at a plot's edges whole. */
export const BLEED = 6;

/** The width of one drawing in a chart that is dragged sideways. Android keeps a picture of each, and has no room for a long one. */
export const PIECE = 400;

/** The first and the last piece in sight, in a chart that is dragged sideways. */
export const PiecesInSight = createContext<readonly [first: number, last: number] | undefined>(undefined);

type LayerProps = { width: number; height: number; children: ReactNode };

/** A drawing over the whole plot. */
export function Layer({ width, height, children }: LayerProps) {
  const inSight = use(PiecesInSight);
  if (!inSight)
    return (
      <Drawing from={-BLEED} to={width + BLEED} height={height}>
        {children}
      </Drawing>
    );

  const [first, last] = inSight;
  const end = Math.max(0, Math.ceil(width / PIECE) - 1);
  const pieces = Array.from({ length: end + 1 }, (_, piece) => piece).slice(Math.max(0, first), last + 1);
  return pieces.map(piece => (
    <Drawing
      key={piece}
      from={piece === 0 ? -BLEED : piece * PIECE}
      to={piece === end ? width + BLEED : (piece + 1) * PIECE}
      height={height}>
      {children}
    </Drawing>
  ));
}

type DrawingProps = { from: number; to: number; height: number; children: ReactNode };

function Drawing({ from, to, height, children }: DrawingProps) {
  const size = { width: to - from, height: height + 2 * BLEED };
  return (
    <View style={[styles.layer, { left: from }]}>
      <Svg {...size} viewBox={`${from} ${-BLEED} ${size.width} ${size.height}`}>
        {children}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ layer: { position: 'absolute', top: -BLEED, pointerEvents: 'none' } });
