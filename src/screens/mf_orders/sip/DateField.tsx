import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { DatePicker } from '../../../theme/controls/DatePicker';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { soonestDay } from './notice';

type DateFieldProps = {
  label: string;
  date?: Dayjs;
  /** No day before this one, nor one that the exchange can't keep. */
  from?: Dayjs;
  /** Days until the first one that can be chosen, when no exchange has to prepare it. */
  notice?: number;
  disabled?: boolean;
  onChange: (date: Date) => void;
};

/** A day on which a SIP or a mandate begins, or ends. */
export function DateField({ label, date, from, notice, disabled = false, onChange }: DateFieldProps) {
  const { theme, caption } = useLook();
  const { t } = useTranslation();
  /** While the picker is open. */
  const [earliest, setEarliest] = useState<Date>();
  const text = date ? Validator.momentFormat(date) : t(i18Key.SELECT_DATE);

  const open = () => {
    const soonest = soonestDay(notice);
    setEarliest((from?.isAfter(soonest) ? from : soonest).toDate());
  };
  const close = () => setEarliest(undefined);

  return (
    <View style={styles.field}>
      <Text style={[styles.label, { color: caption }]}>{label}</Text>
      <Touchable label={`${label}, ${text}`} disabled={disabled} onPress={open} style={[styles.box, disabled && styles.faint]}>
        <Text style={[styles.text, { color: theme.fontColor }]}>{text}</Text>
      </Touchable>
      <DatePicker
        isVisible={earliest !== undefined}
        date={date?.toDate() ?? earliest}
        maximumDate={earliest}
        onConfirm={chosen => {
          onChange(chosen);
          close();
        }}
        onCancel={close}
      />
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  field: { flex: 1 },
  label: { marginBottom: Matrics.ms(5), fontSize: fontSizes.fs12 },
  box: { justifyContent: 'center', height: Matrics.ms(29), borderBottomWidth: 1, borderBottomColor: COLORS.LIGHT_BLUE },
  faint: { opacity: 0.5 },
  text: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
