import type { ScaledSize } from 'react-native';

/** The largest phone that the app is drawn for. In a larger browser window it stands in a frame of this size. */
const LARGEST_PHONE = { width: 430, height: 932 };

/** A phone that lies on its side is measured as if it stood: it will soon be turned. A computer's low, wide window is none. */
function standing({ width, height }: ScaledSize) {
  const shortSide = width > height && matchMedia('(pointer: coarse)').matches ? Math.min(screen.width, screen.height) : Infinity;
  return shortSide <= LARGEST_PHONE.width ? { width: shortSide, height: width } : { width, height };
}

export function frameOf(window: ScaledSize) {
  const { width, height } = standing(window);
  return { width: Math.min(width, LARGEST_PHONE.width), height: Math.min(height, LARGEST_PHONE.height) };
}
