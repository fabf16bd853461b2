import type { ScaledSize } from 'react-native';

/** On phones the app fills the screen. */
export const frameOf = ({ width, height }: ScaledSize) => ({ width, height });
