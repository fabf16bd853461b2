import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';

export type IconProps = {
  source: ImageSourcePropType;
  size?: number;
  /** Paints a one-colour picture; empty or absent leaves its own colours. */
  tint?: string;
  style?: StyleProp<ImageStyle>;
};
