import { LinearGradient } from 'expo-linear-gradient';
import { Platform, StyleSheet, type ColorValue, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { Text } from './Text';
import { Touchable } from './Touchable';

export type ButtonProps = {
  label?: string;
  onPress?: () => void;
  /** Presses are ignored; the look stays. */
  disabled?: boolean;
  /** From top to bottom. */
  gradientColors?: readonly [ColorValue, ColorValue, ...ColorValue[]];
  customStyle?: StyleProp<ViewStyle>;
  customButtonStyle?: StyleProp<ViewStyle>;
  labelStyles?: StyleProp<TextStyle>;
};

const BLUES = ['#406ED3', '#2C57B6', '#1F469E'] as const;

/** The main call to action. Its blues are the app's own, whatever the site's colour. */
export function Button({
  label,
  onPress,
  disabled = false,
  gradientColors = BLUES,
  customStyle,
  customButtonStyle,
  labelStyles,
}: ButtonProps) {
  return (
    <LinearGradient colors={gradientColors} style={[styles.frame, customStyle]}>
      <Touchable disabled={disabled} onPress={onPress} style={[styles.touch, customButtonStyle]}>
        <Text style={[styles.label, labelStyles]}>{label}</Text>
      </Touchable>
    </LinearGradient>
  );
}

const radius = Matrics.ms(15);
const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    width: '70%',
    height: Matrics.ms(48),
    borderRadius: radius,
    ...Platform.select({
      // Browsers draw such a wide shadow as a dark rim; this is how Android draws the same elevation.
      web: { boxShadow: '0 6px 6px -3px rgba(0,0,0,0.2), 0 10px 14px 1px rgba(0,0,0,0.14)' },
      default: {
        shadowColor: COLORS.BLACK,
        shadowOffset: { width: 0, height: 0 },
        shadowOpacity: 0.58,
        shadowRadius: Matrics.mvs(16),
        elevation: 10,
      },
    }),
  },
  touch: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius },
  label: {
    paddingHorizontal: Matrics.ms(8),
    textAlign: 'center',
    color: COLORS.WHITE,
    fontSize: typography.fontSizes.fs14,
  },
});
