import { StyleSheet } from 'react-native';
import { COLORS, typography } from '..';
import { MyInput, type MyInputProps } from './MyInput';

/** An input as wide as the form around it. */
export const PlainInput = (props: MyInputProps) => (
  <MyInput
    {...props}
    placeholderTextColor={COLORS.GRAY}
    customOrderAmtViewStyle={styles.field}
    customLabelStyles={styles.wide}
    customViewStyles={styles.wide}
    customInputStyles={styles.text}
  />
);

const styles = StyleSheet.create({
  field: { marginTop: 0 },
  wide: { width: '100%' },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs13 },
});
