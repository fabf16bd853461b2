import { StyleSheet, type TextStyle } from 'react-native';

/**
 * A browser cuts a text that may only have so many lines off at its box, and with it the feet of Telugu and Malayalam
 * letters, which reach below the line. Of one line only the sides have to be cut.
 */
export const wholeLetters = (lines?: number): TextStyle | undefined => (lines === 1 ? styles.one : lines ? styles.several : undefined);

const styles = StyleSheet.create({
  one: { overflowX: 'clip', overflowY: 'visible', minWidth: 0 } as object, // without a least width it still makes room for others
  several: { overflowClipMargin: '0.2em' } as object,
});
