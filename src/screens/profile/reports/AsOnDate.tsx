import dayjs from 'dayjs';
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES, Matrics, typography } from '../../../theme';
import { DatePicker } from '../../../theme/controls/DatePicker';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { ReportRow } from './ReportRow';

type AsOnDateProps = {
  date: Date;
  onChange: (date: Date) => void;
  /** Stands beside the caption. */
  status?: { text: string; color: string };
  children: ReactNode;
};

/** The day for which a report tells what the client holds, and the buttons that fetch it. */
export function AsOnDate({ date, onChange, status, children }: AsOnDateProps) {
  const { t } = useTranslation();
  const { theme, accent } = useLook();
  /** The latest day that can be chosen, while one is. */
  const [today, setToday] = useState<Date>();
  const close = () => setToday(undefined);
  const text = dayjs(date).format('DD-MM-YYYY');
  const label = (
    <>
      {t(i18Key.ASON)}
      {status && <Text style={[styles.status, { color: status.color }]}>{`  ${status.text}`}</Text>}
    </>
  );
  const button = (
    <Touchable label={`${t(i18Key.ASON)} ${text}`} onPress={() => setToday(new Date())} style={styles.date}>
      <Text style={[styles.text, { color: theme.investmentTitle }]}>{text}</Text>
      <Icon source={IMAGES.DATEPICKER} size={Matrics.ms(16)} tint={accent} />
    </Touchable>
  );

  return (
    <>
      <ReportRow label={label} value={button}>
        {children}
      </ReportRow>
      <DatePicker
        isVisible={today !== undefined}
        date={date}
        minimumDate={today}
        onCancel={close}
        onConfirm={chosen => {
          close();
          onChange(chosen);
        }}
      />
    </>
  );
}

const { GoogleSans } = typography.fontFamily;
const styles = StyleSheet.create({
  status: { fontFamily: GoogleSans.SemiBold },
  date: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8), paddingVertical: Matrics.ms(4) },
  text: { fontFamily: GoogleSans.Medium, fontSize: typography.fontSizes.fs13 },
});
