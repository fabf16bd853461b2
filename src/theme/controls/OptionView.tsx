import { StyleSheet } from 'react-native';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Text } from './Text';
import { Touchable } from './Touchable';

type OptionViewProps = { label: string; selected: boolean; onPress: () => void };

/** One of the things that a list can be narrowed or sorted by. */
export function OptionView({ label, selected, onPress }: OptionViewProps) {
  const { theme } = useLook();
  return (
    <Touchable role="tab" aria-selected={selected} onPress={onPress} style={styles.row}>
      <Text style={[styles.label, selected && styles.bold, { color: theme.investmentTitle }]}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    minHeight: Matrics.ms(55),
    paddingHorizontal: Matrics.ms(12),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.GRAY_TEXT,
  },
  label: { fontSize: typography.fontSizes.fs13 },
  bold: { fontFamily: typography.fontFamily.GoogleSans.Bold },
});
