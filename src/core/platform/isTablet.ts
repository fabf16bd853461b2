import { Dimensions, Platform } from 'react-native';

/** Whether the screen, as it is held, has the room of a tablet. */
export function isTablet() {
  const { width, height } = Dimensions.get('window');
  return Platform.select({ android: width >= 600, ios: width >= 768 && height >= 1024, default: false });
}
