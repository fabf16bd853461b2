/*
 * Reads the text and the caret from a change event, and sets the caret in an input.
 */
import type { TextInputChangeEvent } from 'react-native';
import type { Typed } from '../../core/utils/typedNumbers';
import type { TextInputHandle } from './TextInput';

/** What an edit has left in an input. */
export const typedIn = ({ nativeEvent: { text, selection } }: TextInputChangeEvent): Typed => ({
  text,
  caret: selection?.end ?? text.length,
});

/**
 * Start and end are the same, so nothing gets selected.
 */
export const placeCaret = (input: TextInputHandle, place: number) => input.setSelection(place, place);
