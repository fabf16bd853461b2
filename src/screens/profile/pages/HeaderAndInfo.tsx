import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { TextInput, type TextInputProps } from '../../../theme/controls/TextInput';
import { useLook } from '../../../theme/useLook';

export type HeaderAndInfoProps = Pick<TextInputProps, 'value' | 'onChangeText' | 'placeholder' | 'keyboardType'> & {
  title?: string;
  info?: string | null;
  /** Runs when the value is pressed. */
  onPressText?: () => void;
  /** An input takes the place of the value. */
  input?: boolean;
  extraStyle?: StyleProp<ViewStyle>;
  borderStyle?: StyleProp<ViewStyle>;
  otherTextStyle?: StyleProp<TextStyle>;
};

/** A title over what it says. */
export function HeaderAndInfo({
  title = '',
  info,
  onPressText,
  input,
  extraStyle,
  borderStyle,
  otherTextStyle,
  ...typing
}: HeaderAndInfoProps) {
  const { theme } = useLook();
  const value = [styles.value, { color: theme.investmentTitle }];
  return (
    <View style={[styles.row, extraStyle, borderStyle]}>
      <Text style={[styles.title, { color: theme.headerTitle }, otherTextStyle]}>{title}</Text>
      {input ? (
        <TextInput {...typing} aria-label={title} placeholderTextColor={COLORS.GRAY} maxLength={LONGEST} style={value} />
      ) : (
        <Text selectable onPress={onPressText} role={onPressText && 'button'} style={value}>
          {info ?? ''}
        </Text>
      )}
    </View>
  );
}

const LONGEST = 10;
const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  row: { gap: Matrics.ms(6), paddingVertical: Matrics.ms(14) },
  title: { fontSize: fontSizes.fs12 },
  value: { minHeight: Matrics.ms(20), fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs14 },
});
