/*
 * Draws a tick box and its label as one pressable row. It keeps no state of its own: `isChecked`
 * picks the picture and sets `aria-checked`, while a press only calls `onPress`. The caller has to
 * pass the flipped value back, or the mark stays as it was.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

export type CheckBoxProps = { label: string; isChecked: boolean; onPress: () => void; style?: StyleProp<ViewStyle> };

/** One thing to tick, whatever else is ticked beside it. */
export function CheckBox({ label, isChecked, onPress, style }: CheckBoxProps) {
  const { theme, accent } = useLook();
  return (
    <Touchable role="checkbox" aria-checked={isChecked} label={label} onPress={onPress} style={[styles.row, style]}>
      <Icon source={isChecked ? IMAGES.CHECKED_BOX : IMAGES.UN_CHECKED} size={Matrics.ms(17)} tint={accent} />
      <Text style={[styles.label, { color: theme.investmentTitle }]}>{label}</Text>
    </Touchable>
  );
}

/**
 * `flexShrink` lets a long label wrap within the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8), paddingVertical: Matrics.ms(7) },
  label: { flexShrink: 1, fontSize: typography.fontSizes.fs12 },
});
