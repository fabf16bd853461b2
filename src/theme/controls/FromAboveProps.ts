import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type FromAboveProps = {
  shown: boolean;
  /** Milliseconds that it takes to come or go. */
  duration: number;
  /** How far above its place it starts. */
  distance: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};
