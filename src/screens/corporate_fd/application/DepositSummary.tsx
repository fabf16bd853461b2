/*
 * Lays out a finished calculation as a card: a header with the interest rate, then rows of titled
 * boxes. DepositSummary turns the figures into pairs of title and text first, and Box only draws
 * such a pair. Nothing is worked out again here except the maturity date, which is counted from
 * the current day.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, CONST, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { rupees, type CFDDepositSummary } from '../calculator/depositSummary';
import { Card } from '../parts/Card';
import { HeaderText } from '../parts/HeaderText';

/**
 * Puts a space after the rupee sign that rupees writes. Only the first sign is replaced, and a
 * text without one stays as it is.
 */
const spaced = (amount: number | string) => rupees(amount).replace(CONST.RUPEE, `${CONST.RUPEE} `);

/** The deposit that the client has worked out. */
export function DepositSummary({ Tenure, DepositAmount, InterestRate, InterestPayoutOption, ...earned }: CFDDepositSummary) {
  const { t } = useTranslation();
  const { label } = InterestPayoutOption;
  // Two rows of two boxes and one of three. The first title of a row is the key of that row, and
  // each title is the key of its box, so titles within a row and the first titles of the rows have
  // to differ. The date moves with the day on which the card is drawn: a tenure of 12 gives the
  // same day next year, and where the target month is too short dayjs takes its last day, so 31
  // January plus 1 month ends in February.
  const rows = [
    [
      [`${label} ${t(i18Key.INTEREST)}`, spaced(earned.InterestPerPayout)],
      [t(i18Key.TOTAL_INTEREST), spaced(earned.TotalInterest)],
    ],
    [
      [t(i18Key.TENURE), `${Tenure} ${t(i18Key.MONTHS)}`],
      [t(i18Key.INTEREST_PAYOUT), label],
    ],
    [
      [t(i18Key.DEPOSIT_AMOUNT), spaced(DepositAmount)],
      [t(i18Key.MATURITY_VALUE), spaced(earned.MaturityValue)],
      [t(i18Key.MATURITY_DATE), dayjs().add(Tenure, 'month').format('DD MMM YYYY')],
    ],
  ];
  return (
    <Card>
      <View style={styles.header}>
        <HeaderText SubSection txt={t(i18Key.DEPOSIT_SUMMARY)} noMargin />
        <Text style={styles.rate}>{`${t(i18Key.INTEREST_RATE)}  ${InterestRate}%`}</Text>
      </View>
      {rows.map(boxes => (
        <View key={boxes[0][0]} style={styles.row}>
          {boxes.map(([title, value]) => (
            <Box key={title} title={title} value={value} />
          ))}
        </View>
      ))}
    </Card>
  );
}

/**
 * Boxes of one row share its width equally and are stretched to the same height. The title may
 * wrap, while the value stays on one line and shrinks to fit, so a large amount isn't cut off at
 * once.
 */
function Box({ title, value }: { title: string; value: string }) {
  const { theme } = useLook();
  return (
    <View style={[styles.box, { backgroundColor: theme.filterBlockBg }]}>
      <Text style={[styles.title, { color: theme.cardTitles }]}>{title}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color: theme.fontColor }]}>
        {value}
      </Text>
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * The rate needs overflow 'hidden' for its rounded corners, as iOS otherwise paints the background
 * of a text beyond them. In the boxes 'space-between' keeps the values level when only one title
 * wraps.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: Matrics.ms(6) },
  rate: {
    paddingHorizontal: Matrics.ms(8),
    paddingVertical: Matrics.ms(4),
    borderRadius: Matrics.ms(6),
    overflow: 'hidden',
    backgroundColor: COLORS.GREEN_4,
    color: COLORS.WHITE,
    fontFamily: fontFamily.GoogleSans.Medium,
    fontSize: fontSizes.fs12,
  },
  row: { flexDirection: 'row', gap: Matrics.ms(8) },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Matrics.ms(4),
    padding: Matrics.ms(8),
    borderRadius: Matrics.ms(8),
  },
  title: { textAlign: 'center', fontSize: fontSizes.fs11 },
  value: { textAlign: 'center', fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs13 },
});
