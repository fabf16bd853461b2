/*
 * Draws one row of a pie's legend: a dot in the slice's colour, the name on a single line, and the
 * share.
 */
import { StyleSheet, View } from 'react-native';
import { Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/** One slice of a pie in words. */
export function PieDataItemView({ item: { name, value, color } }: { item: { name: string; value: number; color: string } }) {
  // `value` must already be in percent: it is printed with two decimals and not multiplied, so
  // 12.5 reads "12.50%".
  const { theme } = useLook();
  return (
    <View style={styles.item}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text numberOfLines={1} style={[styles.name, { color: theme.investmentOptions }]}>
        {name}
      </Text>
      <Text style={[styles.value, { color: theme.fontColor }]}>{`${value.toFixed(2)}%`}</Text>
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * The row has a fixed width and `name` takes what dot and figure leave over, so a long name is cut
 * short and not the number.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', width: Matrics.ms(150), paddingVertical: 5 },
  dot: { width: 10, height: 10, marginRight: 8, borderRadius: 5 },
  name: { flex: 1, fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  value: { marginLeft: Matrics.ms(6), fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
