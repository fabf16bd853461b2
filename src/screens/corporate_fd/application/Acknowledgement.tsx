/*
 * Draws one row with a box and a label, and keeps no state of its own. A press anywhere on the row
 * calls onPress, and the tick shows once the caller passes isChecked as true. The same flag drives
 * aria-checked, so a screen reader and the eye are told the same.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import type { CheckBoxProps } from '../../../theme/controls/CheckBox';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';

/** What the client has to confirm before he pays. */
export function Acknowledgement({ label, isChecked, onPress }: Omit<CheckBoxProps, 'style'>) {
  const { theme } = useLook();
  return (
    <Touchable role="checkbox" aria-checked={isChecked} label={label} onPress={onPress} style={styles.row}>
      <View style={[styles.box, isChecked && styles.ticked]}>
        {isChecked && <Icon source={IMAGES.RIGHT_TICK} size={Matrics.ms(10)} tint={COLORS.WHITE} />}
      </View>
      <Text style={[styles.label, { color: theme.investmentTitle }]}>{label}</Text>
    </Touchable>
  );
}

/**
 * One size serves both sides and keeps the box square. At a scale of 1 the tick of 10 has (17 - 2
 * - 10) / 2 = 2.5 free on each side, as the border counts towards the width.
 */
const BOX = Matrics.ms(17);
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8), paddingVertical: Matrics.ms(8) },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BOX,
    height: BOX,
    borderWidth: 1,
    borderRadius: Matrics.ms(3),
    borderColor: COLORS.GRAY,
  },
  ticked: { borderColor: COLORS.SELECTED_SECTION, backgroundColor: COLORS.SELECTED_SECTION },
  label: { flexShrink: 1, fontSize: typography.fontSizes.fs12 },
});
