import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { MarkedText } from './MarkedText';
import { Text } from './Text';

type CellProps = {
  label: string;
  value: string;
  color?: string;
  labelColor?: string;
  /** Behind the label. */
  icon?: ReactNode;
  /** More than one where the card can grow: some languages need them. */
  labelLines?: number;
};

/** One of the figures that stand side by side on a card. */
export function Cell({ label, value, color, labelColor, icon, labelLines = 1 }: CellProps) {
  const { theme, dark, brand } = useLook();
  return (
    <View style={styles.cell}>
      <MarkedText icon={icon} numberOfLines={labelLines} style={[styles.label, { color: labelColor ?? theme.investedTextAndAmountText }]}>
        {label}
      </MarkedText>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color: color ?? (dark ? theme.cardTitles : brand) }]}>
        {value}
      </Text>
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  // A press goes to what the cell stands on.
  cell: { alignItems: 'center', gap: Matrics.ms(3), pointerEvents: 'none' },
  label: { maxWidth: '100%', textAlign: 'center', fontSize: fontSizes.fs11, lineHeight: Matrics.ms(15) },
  value: { fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs12, lineHeight: Matrics.ms(17) },
});
