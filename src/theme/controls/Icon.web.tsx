import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Matrics } from '../metrics';
import type { IconProps } from './IconProps';

/**
 * A small picture that only illustrates: it is not read aloud. It is a single element. The toolkit's pictures are made of
 * several, measure themselves and are painted through a filter, which long lists can't afford.
 */
export function Icon({ source, size = Matrics.ms(18), tint, style }: IconProps) {
  const { tintColor = tint, resizeMode: _, ...rest } = StyleSheet.flatten(style) ?? {};
  const picture = `url("${(source as { uri: string }).uri}")`;
  const paint = tintColor ? { backgroundColor: tintColor, maskImage: picture } : { backgroundImage: picture };
  return <View aria-hidden style={[styles.icon, { width: size, height: size }, paint as ViewStyle, rest as ViewStyle]} />;
}

const fitted = (layer: 'background' | 'mask') => ({
  [`${layer}Size`]: 'contain',
  [`${layer}Position`]: 'center',
  [`${layer}Repeat`]: 'no-repeat',
});
const styles = StyleSheet.create({ icon: { ...fitted('background'), ...fitted('mask') } });
