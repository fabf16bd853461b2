import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

/** A drawing ends at its frame: this much more room keeps the thick lines at a plot's edges whole. */
export const BLEED = 6;

type LayerProps = { width: number; height: number; children: ReactNode };

/** A drawing over the whole plot. */
export const Layer = ({ width, height, children }: LayerProps) => {
  const size = { width: width + 2 * BLEED, height: height + 2 * BLEED };
  return (
    <View style={styles.layer}>
      <Svg {...size} viewBox={`${-BLEED} ${-BLEED} ${size.width} ${size.height}`}>
        {children}
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({ layer: { position: 'absolute', left: -BLEED, top: -BLEED, pointerEvents: 'none' } });
