import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { Field, type FieldProps } from './Field';
import { News } from './News';
import { useAfterPress } from './useAfterPress';

export type RCTTextInputProps = Omit<FieldProps, 'onBlur'> & {
  /** An error that the caller wants shown; the field's own one comes first. */
  errorText?: string;
  onBlur?: () => void;
};

/** A labelled field that checks, whenever it is left, that a required value is there. */
export function RCTTextInput({ errorText = '', onBlur, ...field }: RCTTextInputProps) {
  const { t } = useTranslation();
  const [missing, setMissing] = useState(false);
  const afterPress = useAfterPress();
  const current = missing ? t(i18Key.VALIDATIONS.FIELD_REQUIRED) : errorText;
  const [error, setError] = useState(current);
  useLayoutEffect(() => afterPress(() => setError(current)), [current]);

  const check = () => {
    setMissing(Boolean(field.isRequired) && !field.value?.trim());
    onBlur?.();
  };

  return (
    <View style={styles.whole}>
      <Field look={look} {...field} onBlur={check} />
      {error !== '' && (
        <News role="alert" style={styles.error}>
          {error}
        </News>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { width: '100%' },
  error: {
    marginTop: Matrics.ms(10),
    fontFamily: typography.fontFamily.GoogleSans.Medium,
    fontSize: typography.fontSizes.fs12,
    color: COLORS.RED_COLOR,
  },
});

const look = StyleSheet.create({
  field: { width: '100%' },
  caption: { height: Matrics.ms(15) },
  box: { height: Matrics.s(40), borderBottomColor: COLORS.GRAY_9 },
  leftSlot: { marginRight: Matrics.ms(10) },
  leftPicture: { width: Matrics.ms(16), height: Matrics.ms(16) },
  rightSlot: { marginRight: Matrics.ms(10) },
});
