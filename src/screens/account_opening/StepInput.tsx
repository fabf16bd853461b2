import { StyleSheet } from 'react-native';
import type { FieldProps } from '../../theme/controls/Field';
import { InputBox } from '../../theme/controls/InputBox';

/** A field as wide as the step around it. */
export const StepInput = (props: FieldProps) => (
  <InputBox {...props} customFieldStyles={styles.field} customInputStyles={[styles.text, props.customInputStyles]} />
);

const styles = StyleSheet.create({ field: { width: '100%' }, text: { paddingLeft: 0 } });
