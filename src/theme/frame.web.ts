import type { ScaledSize } from 'react-native';

/** The largest phone that the app is drawn for. In a larger browser window it stands in a frame of this size. */
const LARGEST_PHONE = { width: 430, height: 932 };

export const frameOf = ({ width, height }: ScaledSize) => ({
  width: Math.min(width, LARGEST_PHONE.width),
  height: Math.min(height, LARGEST_PHONE.height),
});
