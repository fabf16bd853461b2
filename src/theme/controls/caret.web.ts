/*
 * Does the browser's side of reading an edit and setting the caret, straight on the DOM input.
 */
import type { TextInputChangeEvent } from 'react-native';
import type { Typed } from '../../core/utils/typedNumbers';
import type { TextInputHandle } from './TextInput';

const elementOf = (target: unknown) => target as HTMLInputElement;

/** What an edit has left in an input. */
export function typedIn({ target, nativeEvent }: TextInputChangeEvent): Typed {
  const { value, selectionEnd } = elementOf(target);
  const { inputType } = nativeEvent as unknown as InputEvent;
  // With "12|34", Delete and Backspace both leave three digits; `erasesAhead` tells that it was
  // Delete.
  return { text: value, caret: selectionEnd ?? value.length, erasesAhead: inputType === 'deleteContentForward' };
}

export const placeCaret = (input: TextInputHandle, place: number) => elementOf(input).setSelectionRange(place, place);
