import { Image } from 'react-native';
import { Matrics } from '../metrics';
import type { IconProps } from './IconProps';

/** A small picture that only illustrates: it is not read aloud. */
export function Icon({ source, size = Matrics.ms(18), tint, style }: IconProps) {
  return (
    <Image
      source={source}
      resizeMode="contain"
      aria-hidden
      style={[{ width: size, height: size }, tint ? { tintColor: tint } : undefined, style]}
    />
  );
}
