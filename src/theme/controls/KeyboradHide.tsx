import type { ReactElement } from 'react';
import { Keyboard, TouchableWithoutFeedback } from 'react-native';

/** A tap beside the inputs puts the on-screen keyboard away. */
export const KeyboradHide = ({ children }: { children: ReactElement }) => (
  <TouchableWithoutFeedback accessible={false} onPress={Keyboard.dismiss}>
    {children}
  </TouchableWithoutFeedback>
);
