import { StyleSheet, View } from 'react-native';
import { Matrics, typography } from '../../theme';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

export type Fact = {
  label: string;
  /** "-" where the back end says that there is none; empty where it says nothing. */
  value?: string | number | null;
  lines?: number;
};

/** A label and what it says, above a thin line. */
export function FactRow({ label, value = '', lines }: Fact) {
  const { theme } = useLook();
  return (
    <View style={[styles.row, { borderColor: theme.overlay_dark_1 }]}>
      <Text style={[styles.label, { color: theme.investmentOptions }]}>{label}</Text>
      <Text selectable numberOfLines={lines} style={[styles.value, { color: theme.investmentTitle }]}>
        {value ?? '-'}
      </Text>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Matrics.ms(12),
    paddingVertical: Matrics.ms(10),
    borderBottomWidth: 1,
  },
  label: { flexShrink: 0, maxWidth: '50%', fontSize: fontSizes.fs12 },
  value: { flex: 1, textAlign: 'right', fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
