/*
 * Renders one table row under a dashed rule, with either a value or an arrow at its end. Which end
 * it gets depends on isRightArrow, and whether it reacts to a press on disabled; the two are set
 * separately.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { DashedLine } from './DashedLine';

type DashedLineItemViewProps = {
  name: string;
  /** Without one there is no row. */
  value?: string | number | null;
  /** Shown in place of the value: the row leads on. */
  isRightArrow?: boolean;
  /**
   * True unless given, so a row that should react needs disabled set to false as well as
   * onPressProduct.
   */
  disabled?: boolean;
  onPressProduct?: () => void;
  keyTextStyle?: StyleProp<TextStyle>;
};

/** A name and its value, or a name that can be pressed, under a dashed rule. */
export function DashedLineItemView({
  name,
  value,
  isRightArrow = false,
  disabled = true,
  onPressProduct,
  keyTextStyle,
}: DashedLineItemViewProps) {
  const { theme, dark } = useLook();
  // Any falsy value hides the row along with its rule: null, an empty string and the number 0, but
  // not the text "0". An arrow row is drawn without a value.
  if (!isRightArrow && !value) return null;
  const color = dark ? theme.investmentOptions : COLORS.DARK_GRAY;

  const texts = (
    <>
      <DashedLine />
      <View style={styles.row}>
        <Text style={[styles.text, isRightArrow && styles.wide, { color }, keyTextStyle]}>{name}</Text>
        {isRightArrow ? (
          <Icon source={IMAGES.RIGHT_ARROW} size={Matrics.ms(10)} tint={theme.fontColor} />
        ) : (
          <Text style={[styles.text, styles.value, { color: theme.fontColor }]}>{value}</Text>
        )}
      </View>
    </>
  );
  // Both branches hold the same content; only the wrapper changes.
  return disabled ? <View>{texts}</View> : <Touchable onPress={onPressProduct}>{texts}</Touchable>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(15), paddingVertical: Matrics.ms(10) },
  text: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs14 },
  wide: { flex: 1 },
  value: { flex: 1, textAlign: 'right' },
});
