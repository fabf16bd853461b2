import type { TextStyle } from 'react-native';

/** Phones keep room for letters that reach below their line. */
export const wholeLetters = (_lines?: number): TextStyle | undefined => undefined;
