/*
 * Draws one row of an order's log: a checkmark on a track, the date with the status, and a chip.
 * The chip's word and colour both come from one flag, read from the status text alone.
 */
import { StyleSheet, View } from 'react-native';
import type { OrderStatusLogRow } from '../../../core/api/families/reportRecords';
import { readDay, writeDay } from '../../../core/utils/days';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { StatusChip } from './StatusChip';

/**
 * In lower case, as the status is lowered before the look-up. The whole text must match; any other
 * status, or none, gets the success chip.
 */
const FAILURES = ['failed', 'cancelled'];

/** One step of an order; a line leads to the next one. */
export function StatusView({ log: { Status, StatusDate, AddDate }, isLast }: { log: OrderStatusLogRow; isLast: boolean }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  // A row without a `StatusDate` shows when it was added: `2026-03-09T14:05:00` becomes 09 March
  // 2026 02:05:00 PM.
  const date = readDay(StatusDate) ?? AddDate;
  const hasFailed = FAILURES.includes(Status?.toLowerCase());
  return (
    <View style={styles.step}>
      <View style={styles.track}>
        <Icon source={IMAGES.CHECKMARK_CIRCLE} size={Matrics.ms(20)} />
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.texts}>
        <Text style={[styles.date, { color: theme.percentageText }]}>{writeDay(date, 'DD MMMM YYYY hh:mm:ss A') || '-'}</Text>
        <Text style={[styles.status, { color: theme.investmentTitle }]}>{Status}</Text>
      </View>
      <StatusChip hasFailed={hasFailed} label={t(hasFailed ? i18Key.FAILED : i18Key.SUCCESS)} />
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * The space between steps is padding inside `texts`, not a margin, so the stretched track covers
 * it and the line reaches the next checkmark.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'flex-start', gap: Matrics.ms(10) },
  track: { alignItems: 'center', alignSelf: 'stretch' },
  line: { flex: 1, width: 1, backgroundColor: COLORS.STOCKBORDER },
  texts: { flex: 1, gap: Matrics.ms(2), paddingBottom: Matrics.ms(16) },
  date: { fontSize: fontSizes.fs11 },
  status: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
});
