/*
 * Shows a titled, dashed area that is pressed to choose a file, and then what was chosen. It opens
 * no picker itself: the caller does that in `onPress` and passes the outcome back as `text` or
 * `picture`. Until there is a picture, an upload icon and the text fill the area.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS } from '../colors';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Icon } from './Icon';
import { Text } from './Text';
import { Touchable } from './Touchable';

type DropAreaProps = {
  /**
   * Stands above the area and also begins the label that is read aloud.
   */
  title: string;
  /** The name of the chosen file, or an invitation to choose one. */
  text: string;
  /** The address of the chosen picture, which is shown in place of the text. */
  picture?: string;
  /**
   * Also called when something is already chosen, so a press can replace it.
   */
  onPress: () => void;
};

/** Where a client hands over a file. */
export function DropArea({ title, text, picture, onPress }: DropAreaProps) {
  const { theme, dark } = useLook();
  // The spoken label is built from `text` even while a picture covers it, so `text` has to make
  // sense in that state too.
  return (
    <View style={styles.field}>
      <Text style={[styles.title, { color: theme.fontColor }]}>{title}</Text>
      <Touchable label={`${title}, ${text}`} onPress={onPress}>
        <LinearGradient colors={dark ? DARK : LIGHT} style={styles.area}>
          {picture ? (
            <Image source={{ uri: picture }} resizeMode="contain" style={styles.picture} />
          ) : (
            <>
              <Icon source={IMAGES.UPLOAD} size={Matrics.ms(32)} />
              <Text style={[styles.text, { color: theme.investmentOptions }]}>{text}</Text>
            </>
          )}
        </LinearGradient>
      </Touchable>
    </View>
  );
}

/**
 * `as const` keeps these as tuples: the gradient's type asks for at least two colours, which a
 * plain array does not promise.
 */
const LIGHT = [COLORS.WHITE, COLORS.LIGHT_BLUE_2] as const;
const DARK = [COLORS.BLACK_1, COLORS.GRAY9] as const;
const { fontFamily, fontSizes } = typography;
/**
 * The area has no height of its own and grows with its content. A picture therefore needs a fixed
 * height, and "contain" fits it in whole, whatever its proportions.
 */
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
  picture: { width: '100%', height: Matrics.ms(160) },
});
