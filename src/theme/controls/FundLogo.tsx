/*
 * Shows a logo on a white plate, loading it by `code` from the image address or taking the bundled
 * picture when there is no code.
 */
import { Image, StyleSheet, View } from 'react-native';
import { IMAGES_PATH } from '../../core/api/addresses';
import { COLORS } from '../colors';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';

/** The fund house's logo; a bank building without one, and until it is there. */
export function FundLogo({ code, size }: { code?: string | null; size: number }) {
  // A code that already ends in a dot and further characters is used as it is; otherwise ".png" is
  // added: "abc" becomes "abc.png", "abc.jpg" stays.
  return (
    <View style={styles.plate}>
      <Image
        aria-hidden
        resizeMode="contain"
        source={code ? { uri: IMAGES_PATH.STOCK_IMAGE + (/\.[^.]+$/.test(code) ? code : `${code}.png`) } : IMAGES.BANK_BUILDING}
        defaultSource={IMAGES.BANK_BUILDING}
        style={{ width: size, height: size }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  plate: {
    pointerEvents: 'none',
    padding: Matrics.ms(5),
    borderRadius: Matrics.ms(8),
    backgroundColor: COLORS.WHITE,
    boxShadow: `0 0 4px ${COLORS.OVERLAY_DARK_10}`,
  },
});
