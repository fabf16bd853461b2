import { Image, StyleSheet, type ImageProps } from 'react-native';

/** Fills its parent, behind whatever comes after it. */
export const BackPicture = ({ style, ...rest }: ImageProps) => <Image {...rest} style={[styles.fill, style]} />;

const styles = StyleSheet.create({
  // Of itself a picture keeps its own size on phones.
  fill: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
});
