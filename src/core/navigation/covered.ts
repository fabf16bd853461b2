import type { ViewStyle } from 'react-native';

/** A phone itself takes a screen out of sight that another one covers. */
export const covered: ViewStyle | undefined = undefined;
