/*
 * Shows a numeric code in six cells while a single hidden input does the typing. The caller owns
 * the code: text from the input goes through `enter`, a press on a cell goes through `start`, and
 * both report by `onChange` and wait for the new `value`. The cells are drawn from `value` alone,
 * and `focused` only decides whether the next empty cell is highlighted.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef, useState, type RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { startTyping } from './startTyping';
import { Text } from './Text';
import { TextInput, type TextInputHandle } from './TextInput';

/**
 * The indexes of the cells. `CODE_LENGTH` is derived from them, so a longer code needs only
 * another entry here.
 */
const CELLS = [0, 1, 2, 3, 4, 5];
export const CODE_LENGTH = CELLS.length;
const BLUES = ['#406ED3', '#2C57B6', '#1F469E'] as const;

export type CodeInputProps = {
  value: string;
  onChange: (code: string) => void;
  /** What the code is, read aloud. */
  label: string;
  /** The code was refused. */
  isWrong?: boolean;
  inputRef?: RefObject<TextInputHandle | null>;
};

/**
 * Takes a one-time code, typed, pasted or offered by the system's keyboard. One invisible input lies under the cells,
 * so that it comes as a whole. A press on a cell clears it and those after it.
 */
export function CodeInput({ value, onChange, label, isWrong = false, inputRef }: CodeInputProps) {
  const { theme, brand } = useLook();
  const ownRef = useRef<TextInputHandle>(null);
  // A caller that passes its own ref can focus or blur the input from outside; the code below uses
  // whichever ref is in force.
  const input = inputRef ?? ownRef;
  const [focused, setFocused] = useState(false);

  // Whitespace goes before the cut, so a pasted "123 456" arrives whole as "123456", where cutting
  // first would lose the 6. With the last sign in place the input gives up the focus.
  const enter = (text: string) => {
    const code = text.replace(/\s/g, '').slice(0, CODE_LENGTH);
    onChange(code);
    if (code.length === CODE_LENGTH) input.current?.blur();
  };
  // With "1234" entered, a press on cell 2 leaves "12", and the next digit lands in that cell. A
  // press beyond the end, such as cell 5, removes nothing and only starts the typing.
  const start = (cell: number) => {
    onChange(value.slice(0, cell));
    startTyping(input.current);
  };

  // The cells come after the input and so lie above it, which is how they get the presses. They
  // are hidden from screen readers and the Tab key, for which the input alone stands.
  return (
    <View style={styles.row}>
      <TextInput
        ref={input}
        aria-label={label}
        value={value}
        onChangeText={enter}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        keyboardType="number-pad"
        inputMode="numeric"
        autoComplete="one-time-code"
        autoCorrect={false}
        caretHidden
        style={styles.input}
      />
      {CELLS.map(cell => (
        <Pressable key={cell} aria-hidden tabIndex={-1} onPress={() => start(cell)} style={styles.place}>
          {cell < value.length ? (
            <LinearGradient colors={BLUES} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={[styles.cell, isWrong && styles.wrong]}>
              <Text style={[styles.sign, styles.filled]}>{value[cell]}</Text>
            </LinearGradient>
          ) : (
            <View
              style={[styles.cell, { borderColor: focused && cell === value.length ? brand : theme.borderColor }, isWrong && styles.wrong]}>
              <Text style={[styles.sign, { color: theme.fontColor }]}>-</Text>
            </View>
          )}
        </Pressable>
      ))}
    </View>
  );
}

/**
 * `wrong` comes last where the cells' styles are joined, so its red border wins over the
 * highlight.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: Matrics.ms(8) },
  // Large enough for the system to offer the code, too faint to be seen.
  input: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0.01, color: COLORS.TRANSPARENT },
  place: { flexShrink: 1, width: Matrics.ms(46), height: Matrics.ms(50) },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.TRANSPARENT,
    borderRadius: Matrics.ms(10),
  },
  wrong: { borderWidth: 2, borderColor: COLORS.RED_COLOR },
  sign: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs20 },
  filled: { color: COLORS.WHITE },
});
