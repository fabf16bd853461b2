import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';

type DropAreaProps = { title: string; /** The name of the chosen file, or an invitation to choose one. */ text: string; onPress: () => void };

/** Where a client hands over a file. */
export function DropArea({ title, text, onPress }: DropAreaProps) {
  const { theme, dark } = useLook();
  return (
    <View style={styles.field}>
      <Text style={[styles.title, { color: theme.fontColor }]}>{title}</Text>
      <Touchable label={`${title}, ${text}`} onPress={onPress}>
        <LinearGradient colors={dark ? DARK : LIGHT} style={styles.area}>
          <Icon source={IMAGES.UPLOAD} size={Matrics.ms(32)} />
          <Text style={[styles.text, { color: theme.investmentOptions }]}>{text}</Text>
        </LinearGradient>
      </Touchable>
    </View>
  );
}

const LIGHT = [COLORS.WHITE, COLORS.LIGHT_BLUE_2] as const;
const DARK = [COLORS.BLACK_1, COLORS.GRAY9] as const;
const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  field: { gap: Matrics.ms(8) },
  title: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  area: {
    alignItems: 'center',
    gap: Matrics.ms(8),
    padding: Matrics.ms(20),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.LIGHT_PRIMARY,
    borderRadius: Matrics.ms(8),
  },
  text: { textAlign: 'center', fontSize: fontSizes.fs12 },
});
