import type { RefObject } from 'react';
import { Pressable, type ViewProps } from 'react-native';
import { startTyping } from './startTyping';
import type { TextInputHandle } from './TextInput';

type InputFrameProps = ViewProps & { input: RefObject<TextInputHandle | null>; disabled?: boolean };

/** The line or the box of an input that does not fill it: a press beside the input is meant for it, too. Screen readers know only the input. */
export const InputFrame = ({ input, ...rest }: InputFrameProps) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    onPress={({ target }) => {
      if (target !== input.current) startTyping(input.current); // browsers tell of presses on the input itself, too
    }}
    {...rest}
  />
);
