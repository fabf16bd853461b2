import { StyleSheet, View } from 'react-native';
import { COLORS, Matrics, typography } from '../../../theme';
import { Field, type FieldProps } from '../../../theme/controls/Field';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { rowLabel } from './rowLabel';
import { RowSkeleton } from './RowSkeleton';

type ClientInfoFieldProps = FieldProps & { errorMessage?: string; isLoading?: boolean };

/** A row of a form that the client types into. */
export function ClientInfoField({ errorMessage, isLoading = false, ...field }: ClientInfoFieldProps) {
  const { theme } = useLook();
  if (isLoading) return <RowSkeleton />;
  return (
    <View>
      <Field
        look={look}
        autoCorrect={false}
        returnKeyType="done"
        blurOnSubmit
        placeholderTextColor={COLORS.FAINT_GRAY}
        labelStyles={[styles.label, { color: theme.cardTitles }]}
        customInputStyles={[styles.input, { color: theme.fontColor }]}
        customBoxView={errorMessage ? styles.wrong : undefined}
        {...field}
      />
      {errorMessage && <Text style={styles.error}>{errorMessage}</Text>}
    </View>
  );
}

const look = StyleSheet.create({
  field: { width: '100%' },
  caption: { height: rowLabel.lineHeight, marginBottom: rowLabel.marginBottom },
  box: { height: Matrics.ms(29), borderBottomColor: COLORS.LIGHT_BLUE },
  leftSlot: {},
  leftPicture: {},
  rightSlot: { width: Matrics.ms(40) },
});
const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  label: { fontFamily: fontFamily.GoogleSans.Regular, fontSize: fontSizes.fs12 },
  input: { flexGrow: 1, paddingLeft: 0, fontSize: fontSizes.fs13 },
  wrong: { borderBottomColor: COLORS.RED_COLOR },
  error: { marginTop: Matrics.ms(4), color: COLORS.RED_COLOR, fontSize: fontSizes.fs11 },
});
