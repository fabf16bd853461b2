/*
 * Draws one row of a fact list: a tinted icon, a label and a value aligned to the right. Colours
 * that depend on the current look are read by useLook on each render and laid over the fixed
 * styles, which are built once when the module loads.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { COLORS, Matrics, typography } from '../../../../theme';
import { Icon } from '../../../../theme/controls/Icon';
import { Text } from '../../../../theme/controls/Text';
import { useLook } from '../../../../theme/useLook';

type FundOverViewItemProps = {
  icon: ImageSourcePropType;
  label: string;
  value?: string | number;
  /** There is no rule below it. */
  isLast?: boolean;
};

/** One fact about a fund. */
export function FundOverViewItem({ icon, label, value, isLast = false }: FundOverViewItemProps) {
  const { theme, dark, brand } = useLook();
  // Unless isLast is set, the row draws its own rule underneath, so the caller has to mark the row
  // that ends a list.
  return (
    <View style={[styles.row, !isLast && styles.ruled]}>
      <View style={styles.icon}>
        <Icon source={icon} size={18} tint={dark ? COLORS.FAINT_GRAY : brand} />
      </View>
      <Text style={[styles.label, { color: theme.investmentValue }]}>{label}</Text>
      <Text style={[styles.value, { color: theme.nameText }]}>{value}</Text>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
/**
 * The three column widths add up to 100% of the row (15 + 50 + 35); widening one means narrowing
 * another.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', width: '95%', paddingVertical: Matrics.ms(10) },
  ruled: { borderBottomWidth: 1, borderColor: COLORS.ACCOUNTDETAILSBORDER_COLOR },
  icon: { width: '15%' },
  label: { width: '50%', fontSize: fontSizes.fs12 },
  value: { width: '35%', textAlign: 'right', fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
