import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';
import { CONST } from '../constants';

export type TouchableProps = ComponentProps<typeof TouchableOpacity> & {
  /** Read aloud in place of the content; needed where there is only a picture. */
  label?: string;
};

/** Anything that can be pressed: by finger, mouse or keyboard. */
export function Touchable({ label, ...rest }: TouchableProps) {
  return <TouchableOpacity activeOpacity={CONST.activeOpacity} role="button" aria-label={label} {...rest} />;
}
