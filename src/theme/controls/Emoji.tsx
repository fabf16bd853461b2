/*
 * Draws a tinted icon inside a bordered circle, with fill, border and tint all derived from the
 * brand colour that `useLook` gives.
 */
import { StyleSheet, View, type ImageSourcePropType, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { overlayWhite } from '../../core/utils/colours';
import { Matrics } from '../metrics';
import { useLook } from '../useLook';
import { Icon } from './Icon';

export type EmojiProps = {
  icon: ImageSourcePropType;
  /** Of the whole badge. */
  scale?: number;
  /**
   * Applied last, so it can replace the colours; a `transform` in it replaces the one that carries
   * `scale`.
   */
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
};

/** A small picture on a round badge in shades of the site's colour. */
export function Emoji({ icon, scale = 1, style, iconStyle }: EmojiProps) {
  const { dark, brand } = useLook();
  const backgroundColor = dark ? overlayWhite(brand, 0.7, false) : overlayWhite(brand, 0.9);
  const tint = dark ? overlayWhite(brand, 0.7) : brand;

  // A transform does not change layout: at a scale of 2 the badge looks twice as large, but its
  // neighbours keep their places.
  return (
    <View style={[styles.badge, { backgroundColor, borderColor: brand, transform: [{ scale }] }, style]}>
      <Icon source={icon} size={Matrics.ms(17)} tint={tint} style={iconStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignSelf: 'center', padding: Matrics.ms(6), borderWidth: 1, borderRadius: Matrics.ms(100) },
});
