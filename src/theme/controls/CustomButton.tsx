import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { joined } from '../../core/utils/texts';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { Text } from './Text';
import { Touchable } from './Touchable';

export type CustomButtonProps = {
  label?: string;
  /** Which one of several alike it is, read aloud after the label. */
  about?: string;
  onPress?: () => void;
  /** Presses are ignored; the look stays. */
  disabled?: boolean;
  /** Screens put the site's colour here. */
  customStyle?: StyleProp<ViewStyle>;
  labelStyles?: StyleProp<TextStyle>;
};

/** The main button's shape on one flat colour. */
export const CustomButton = ({ label, about, onPress, disabled = false, customStyle, labelStyles }: CustomButtonProps) => (
  <Touchable label={about && joined([label, about], ', ')} disabled={disabled} onPress={onPress} style={[styles.button, customStyle]}>
    <Text style={[styles.label, labelStyles]}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: '70%',
    height: Matrics.ms(48),
    borderRadius: Matrics.ms(15),
    backgroundColor: COLORS.PRIMARY,
  },
  label: {
    paddingHorizontal: Matrics.ms(8),
    textAlign: 'center',
    color: COLORS.WHITE,
    fontSize: typography.fontSizes.fs14,
  },
});
