import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { DatePicker } from '../../../theme/controls/DatePicker';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { RowCaption } from './RowCaption';

type ClientInfoDateProps = { title: string; date?: Date; onDateChange: (date: Date) => void };

/** A row of a form that asks for a day in the past. */
export function ClientInfoDate({ title, date, onDateChange }: ClientInfoDateProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  /** While the picker is open. */
  const [today, setToday] = useState<Date>();
  const close = () => setToday(undefined);
  const text = Validator.momentFormat(date);
  return (
    <View>
      <RowCaption title={title} isRequired />
      <Touchable label={`${title}, ${text || t(i18Key.SELECT_DATE)}`} onPress={() => setToday(new Date())} style={styles.box}>
        <Text style={[styles.date, { color: theme.fontColor }]}>{text}</Text>
        <Icon source={IMAGES.DATEIMAGE} size={Matrics.ms(16)} tint={COLORS.FAINT_GRAY} />
      </Touchable>
      <DatePicker
        isVisible={today !== undefined}
        date={date}
        minimumDate={today}
        onConfirm={chosen => {
          close();
          onDateChange(chosen);
        }}
        onCancel={close}
      />
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: Matrics.ms(29),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.LIGHT_BLUE,
  },
  date: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
});
