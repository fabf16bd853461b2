/*
 * Draws a filled button with an optional icon before its text. It takes no press while disabled or
 * loading, but the two look different: disabled turns it grey, whereas loading keeps the colour
 * and puts a spinner where the icon would be.
 */
import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { overlayWhite } from '../../../core/utils/colours';
import { COLORS, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';

type CFDButtonProps = {
  txt: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Something runs that the button has started: no further press is taken. */
  isLoading?: boolean;
  /**
   * An image of the app, which React Native refers to by number.
   */
  icon?: number;
  style?: StyleProp<ViewStyle>;
};

/** The filled button of the deposit pages, in the site's colour. */
export function CFDButton({ txt, onPress, disabled = false, isLoading = false, icon, style }: CFDButtonProps) {
  const { dark, brand } = useLook();
  // The order of the styles matters: the caller's style overrides the button's own, and the
  // disabled look comes last, so its grey wins over a background from the caller.
  return (
    <Touchable
      disabled={disabled || isLoading}
      onPress={onPress}
      style={[styles.button, { backgroundColor: dark ? overlayWhite(brand, 0.1) : brand }, style, disabled && styles.disabled]}>
      {isLoading ? (
        <ActivityIndicator size="small" color={COLORS.WHITE} />
      ) : (
        icon && <Icon source={icon} size={Matrics.ms(14)} tint={COLORS.WHITE} />
      )}
      <Text style={styles.label}>{txt}</Text>
    </Touchable>
  );
}

/**
 * The label may shrink, so a long text wraps beside the icon instead of running out of the button.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Matrics.ms(8),
    minHeight: Matrics.ms(40),
    paddingHorizontal: Matrics.ms(20),
    paddingVertical: Matrics.ms(8),
    borderRadius: Matrics.ms(10),
  },
  disabled: { backgroundColor: COLORS.FAINT_GRAY, opacity: 0.85 },
  label: {
    flexShrink: 1,
    textAlign: 'center',
    color: COLORS.WHITE,
    fontFamily: typography.fontFamily.GoogleSans.Bold,
    fontSize: typography.fontSizes.fs14,
  },
});
