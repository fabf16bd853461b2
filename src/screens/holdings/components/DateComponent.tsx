import { StyleSheet, View } from 'react-native';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';

type DateComponentProps = { label: string; selectedDate?: Date; onPress: () => void };

/** A date under what it is for. A press asks for another one. */
export function DateComponent({ label, selectedDate, onPress }: DateComponentProps) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  const text = selectedDate ? Validator.momentFormat(selectedDate) : t(i18Key.DATE_PLACEHOLDER);
  return (
    <View style={styles.field}>
      <Text style={[styles.text, { color: theme.investmentTitle }]}>{label}</Text>
      <Touchable label={`${label}, ${text}`} onPress={onPress} style={[styles.button, { borderColor: theme.overlay_dark_2 }]}>
        <Text style={[styles.text, { color: selectedDate ? theme.fontColor : COLORS.GRAY_7 }]}>{text}</Text>
        <Icon source={IMAGES.DATEPICKER} size={Matrics.ms(16)} tint={accent} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: Matrics.ms(10), gap: Matrics.ms(6) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Matrics.ms(10),
    borderWidth: 1,
    borderRadius: Matrics.ms(8),
  },
  text: { fontSize: typography.fontSizes.fs12 },
});
