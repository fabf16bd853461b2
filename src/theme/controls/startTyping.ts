import { Keyboard } from 'react-native';
import type { TextInputHandle } from './TextInput';

/** Gives an input the focus, and with it the keyboard: Android leaves the focus in an input whose keyboard was put away, and brings it back to none that has the focus. */
export function startTyping(input: TextInputHandle | null) {
  if (!Keyboard.isVisible()) input?.blur();
  input?.focus();
}
