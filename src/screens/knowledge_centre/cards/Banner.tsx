import { useEffect, useState, type ReactNode } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { mediaAddress } from '../../../core/api/mediaAddress';
import { COLORS, Matrics } from '../../../theme';

/** Until the picture's own is known, and when it can't be. */
const USUAL_RATIO = 16 / 9;
/** A card that comes back into sight has its height at once. */
const ratios = new Map<string, number>();

type BannerProps = { file?: string | null; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** An item's picture, as wide as its place and in its own proportions. */
export function Banner({ file, style, children }: BannerProps) {
  const uri = mediaAddress(file);
  const [, setKnown] = useState(uri);

  useEffect(() => {
    if (!uri || ratios.has(uri)) return;
    let shown = true;
    Image.getSize(
      uri,
      (width, height) => {
        ratios.set(uri, width / height);
        if (shown) setKnown(`${uri} `);
      },
      () => {},
    );
    return () => void (shown = false);
  }, [uri]);

  return (
    <View style={[styles.frame, { aspectRatio: (uri && ratios.get(uri)) || USUAL_RATIO }, style]}>
      {uri && <Image source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    borderRadius: Matrics.ms(10),
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE_1,
  },
});
