/* oxlint-disable no-restricted-imports -- the one place that takes the toolkit's */
import type { ComponentProps, ComponentRef } from 'react';
import { StyleSheet, TextInput as ToolkitInput } from 'react-native';
import { typography } from '../typography';

/** What a `ref` to an input holds: `focus()`, `blur()` and so on. */
export type TextInputHandle = ComponentRef<typeof ToolkitInput>;
export type TextInputProps = ComponentProps<typeof ToolkitInput>;

/** A bare input in the app's own type. Forms use the labelled fields, `InputBox` and its relatives. */
export function TextInput({ style, ...rest }: TextInputProps) {
  return <ToolkitInput allowFontScaling={false} {...rest} style={[styles.input, style]} />;
}

const styles = StyleSheet.create({
  // The caret shows where the focus is; the browser's frame around the input would cut through the field's line.
  input: { fontFamily: typography.fontFamily.GoogleSans.Regular, outlineStyle: 'solid', outlineWidth: 0, padding: 0 },
});
