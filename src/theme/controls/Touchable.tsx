import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';
import { CONST } from '../constants';

export type TouchableProps = Omit<ComponentProps<typeof TouchableOpacity>, 'role' | 'accessibilityRole'> & {
  /** What it is to a screen reader. Android closes the app at a word that it doesn't know: "option" is one. */
  role?: 'button' | 'checkbox' | 'combobox' | 'link' | 'none' | 'option' | 'radio' | 'switch' | 'tab';
  /** Read aloud in place of the content; needed where there is only a picture. */
  label?: string;
};

/** Anything that can be pressed: by finger, mouse or keyboard. */
export function Touchable({ role = 'button', label, ...rest }: TouchableProps) {
  // A browser takes the first of the two, phones know only the second.
  return (
    <TouchableOpacity
      activeOpacity={CONST.activeOpacity}
      role={role}
      accessibilityRole={role === 'option' ? 'button' : role}
      aria-label={label}
      {...rest}
    />
  );
}
