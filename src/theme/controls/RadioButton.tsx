import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS } from '../colors';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { useLook } from '../useLook';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

export type RadioButtonProps = {
  isSelected?: boolean;
  onPress?: () => void;
  ButtonText?: ReactNode;
  /** Shows the text alone. */
  hideRadio?: boolean;
  disabled?: boolean;
  radioButtonContainerStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
};

/** One option of a choice that the caller keeps. */
export function RadioButton({
  isSelected = false,
  onPress,
  ButtonText,
  hideRadio = false,
  disabled = false,
  radioButtonContainerStyle,
  btnTextStyle,
}: RadioButtonProps) {
  const { theme, dark, site } = useLook();
  const tint = dark ? COLORS.WHITE : site;

  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      activeOpacity={1}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, radioButtonContainerStyle]}>
      {!hideRadio && (
        <View>
          <Icon source={isSelected ? IMAGES.FILLEDOUTERRADIO_CIRCLE : IMAGES.UNFILLEDRADIO_CIRCLE} size={Matrics.ms(19)} tint={tint} />
          {isSelected && (
            <View style={styles.dot}>
              <Icon source={IMAGES.FILLEDINNERRADIO_CIRCLE} size={Matrics.ms(9)} tint={tint} />
            </View>
          )}
        </View>
      )}
      <Text style={[styles.text, { color: theme.investmentTitle }, btnTextStyle]}>{ButtonText}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Not `flex`: phones would still give no width to a row that takes it back with `flexBasis: 'auto'`.
  row: { flexGrow: 1, flexShrink: 1, flexBasis: 0, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  dot: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
});
