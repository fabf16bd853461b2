/*
 * Writes the caller's label in green, or in red with `hasFailed`; the caller has to choose label
 * and flag together.
 */
import { StyleSheet } from 'react-native';
import { COLORS, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';

/** One word in red or green. */
export const StatusChip = ({ label, hasFailed = false }: { label: string; hasFailed?: boolean }) => (
  <Text style={[styles.chip, hasFailed ? styles.failed : styles.fine]}>{label}</Text>
);

/**
 * `overflow: 'hidden'` is what makes the rounded corners cut the background of a text on iOS.
 */
const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: Matrics.ms(10),
    paddingVertical: Matrics.ms(3),
    borderRadius: Matrics.ms(6),
    overflow: 'hidden',
    fontFamily: typography.fontFamily.GoogleSans.Medium,
    fontSize: typography.fontSizes.fs11,
  },
  fine: { color: COLORS.GREEN_1, backgroundColor: COLORS.PARROT_GREEN },
  failed: { color: COLORS.RED_COLOR, backgroundColor: 'rgba(239, 19, 36, 0.11)' },
});
