import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { CONST } from '../constants';
import { Icon } from './Icon';
import type { IconProps } from './IconProps';
import { Touchable } from './Touchable';

export type IconButtonProps = IconProps & {
  /** What the button does, read aloud. */
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
};

/** A picture to press, with room for a finger around it. */
export function IconButton({ label, onPress, disabled, buttonStyle, ...icon }: IconButtonProps) {
  return (
    <Touchable label={label} onPress={onPress} disabled={disabled} style={[styles.button, buttonStyle]}>
      <Icon {...icon} />
    </Touchable>
  );
}

const { left, top } = CONST.hitSlope;
const styles = StyleSheet.create({
  // The margin takes the padding back, so that the room around the picture moves nothing. Browsers know no hit slop.
  button: { padding: left, margin: -top, alignItems: 'center', justifyContent: 'center' },
});
