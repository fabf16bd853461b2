import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { RupeeInput } from './RupeeInput';
import { Text } from './Text';
import { TextInput, type TextInputProps } from './TextInput';

export type MyInputProps = Pick<
  TextInputProps,
  'placeholder' | 'placeholderTextColor' | 'keyboardType' | 'maxLength' | 'editable' | 'onBlur'
> & {
  label?: string;
  value: string;
  onChangeText: (text: string) => void;
  /** The value is an amount, without commas. */
  isRupees?: boolean;
  customOrderAmtViewStyle?: StyleProp<ViewStyle>;
  customLabelStyles?: StyleProp<TextStyle>;
  customViewStyles?: StyleProp<ViewStyle>;
  customInputStyles?: StyleProp<TextStyle>;
};

/** A plain caption over an input, for amounts and units. */
export function MyInput({
  label,
  isRupees = false,
  keyboardType = isRupees ? 'decimal-pad' : 'default',
  editable = true,
  customOrderAmtViewStyle,
  customLabelStyles,
  customViewStyles,
  customInputStyles,
  ...typing
}: MyInputProps) {
  const { theme, dark, caption } = useLook();
  // The dark greys of the light look can't be read on black.
  const readable = dark && { color: theme.fontColor };
  const Input = isRupees ? RupeeInput : TextInput;

  return (
    <View style={[styles.field, customOrderAmtViewStyle]}>
      <Text style={[styles.label, { color: caption }, customLabelStyles]}>{label}</Text>
      <View style={[styles.box, customViewStyles]}>
        <Input
          aria-label={label}
          keyboardType={keyboardType}
          editable={editable}
          style={[styles.input, readable, customInputStyles]}
          {...typing}
        />
      </View>
    </View>
  );
}

const { GoogleSans } = typography.fontFamily;
const styles = StyleSheet.create({
  field: { marginTop: Matrics.ms(25) },
  label: {
    alignSelf: 'center',
    width: '87%',
    fontSize: typography.fontSizes.fs12,
  },
  box: {
    alignSelf: 'center',
    width: '87%',
    height: Matrics.ms(45),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.GRAPH_1,
  },
  input: {
    width: '100%',
    height: '100%',
    fontFamily: GoogleSans.Bold,
    fontSize: typography.fontSizes.fs15,
    color: COLORS.LABEL_1,
  },
});
