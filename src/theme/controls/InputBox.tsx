import { StyleSheet } from 'react-native';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { Field, type FieldProps } from './Field';

/** The field of the sign-in, password and account-opening forms. */
export const InputBox = (props: FieldProps) => <Field look={look} {...props} />;

const look = StyleSheet.create({
  field: { width: '86%' },
  caption: { height: Matrics.s(25) },
  box: { height: Matrics.s(45), borderBottomColor: COLORS.APPBORDERCOLOR },
  leftSlot: { width: '10%' },
  leftPicture: { width: Matrics.scale(20), maxWidth: '80%', height: Matrics.vs(20) },
  rightSlot: { width: '10%' },
  locked: { opacity: 0.5 },
});
