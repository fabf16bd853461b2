/*
 * Shows a picture in a bordered frame: `Logo` as a remote address, else `Icon` as an image source,
 * else the bank building.
 */
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, IMAGES, Matrics } from '../../../theme';
import type { ShownOrder } from './shownOrder';

type OrderPictureProps = Pick<ShownOrder, 'Logo' | 'Icon'> & { borderColor?: string };

/** The fund house's logo in a circle, or the issuer's in a wider frame. */
export function OrderPicture({ Logo, Icon, borderColor = COLORS.WHITE }: OrderPictureProps) {
  // An empty `Logo` counts as none. With neither logo nor icon the frame stays round, around the
  // bank building.
  const isWide = !Logo && Icon !== undefined;
  return (
    <View style={[styles.frame, isWide && styles.wide, { borderColor }]}>
      <Image
        aria-hidden
        resizeMode="contain"
        source={Logo ? { uri: Logo } : (Icon ?? IMAGES.BANK_BUILDING)}
        defaultSource={IMAGES.BANK_BUILDING}
        style={styles.picture}
      />
    </View>
  );
}

/**
 * Half of this as radius makes the circle, so the wide frame, 1.8 times as broad, sets a radius of
 * its own.
 */
const SIZE = Matrics.ms(50);
const styles = StyleSheet.create({
  frame: { width: SIZE, height: SIZE, padding: Matrics.ms(7), borderWidth: 1, borderRadius: SIZE / 2, backgroundColor: COLORS.WHITE },
  wide: { width: SIZE * 1.8, borderRadius: Matrics.ms(10) },
  picture: { width: '100%', height: '100%' },
});
