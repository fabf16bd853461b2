/*
 * Shows the client's picture as a round, pressable frame, with an optional pencil badge at its
 * edge. ProfileImage reads the photo from the client's master data in the store; without one it
 * renders Initials, which reads the name from the same record and draws the letters on a gradient
 * of the brand colour. The caller gives the size, and the frame, photo, spinner and default letter
 * size follow from it. While disabled, a veil with a spinner lies over whichever of the two is
 * shown.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from 'react-native';
import { recordOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { overlayWhite } from '../../core/utils/colours';
import { getMemberName } from '../../core/utils/texts';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { useLook } from '../../theme/useLook';

type ProfileImageProps = {
  onPress?: () => void;
  /** Something is done to the picture: it takes no press, and says so. */
  disabled?: boolean;
  /**
   * Diameter of the frame, already scaled by the caller: it is used as it is, without another
   * Matrics call.
   */
  size?: number;
  /** So much smaller than the frame is the disc with the initials. */
  padding?: number;
  nameInitialsFontSize?: number;
  /**
   * The badge is drawn outside the Pressable and lets touches through, so a tap on it lands on the
   * picture below and runs the same onPress.
   */
  showEditIcon?: boolean;
};

/**
 * Both the default size and the threshold: anything smaller gets 12-point initials and the small
 * spinner, this size and above get 20-point initials and the large one.
 */
const LARGE = Matrics.ms(98);
const { fontSizes } = typography;

/** The client's photo, or his initials on the site's colours. */
export function ProfileImage({
  onPress,
  disabled = false,
  size = LARGE,
  padding = Matrics.ms(10),
  nameInitialsFontSize = size < LARGE ? fontSizes.fs12 : fontSizes.fs20,
  showEditIcon = false,
}: ProfileImageProps) {
  const { theme, dark } = useLook();
  const { t } = useTranslation();
  // The record holds bare base64 data. The data URI prefix is added where the image is drawn, so a
  // value that already carried one would not load.
  const photo = useSelector(({ Home }) => recordOf(Home.clientMasterData)?.UserImage);
  // Half the side as radius makes the square a circle. Frame and photo share this style, so the
  // photo fills the frame exactly, while the initials shrink by the padding.
  const circle = { width: size, height: size, borderRadius: size / 2 };
  // One colour serves as press ripple and as the cover while disabled, so both follow the dark or
  // light look.
  const veil = dark ? COLORS.OVERLAY_DARK_40 : COLORS.OVERLAY_LIGHT_40;

  return (
    <View>
      <Pressable
        role="button"
        aria-label={t(i18Key.PROFILE)}
        disabled={disabled}
        onPress={onPress}
        android_ripple={{ color: veil, foreground: true }}
        style={[styles.frame, circle]}>
        {photo ? (
          <Image source={{ uri: `data:image/png;base64,${photo}` }} resizeMode="cover" style={circle} />
        ) : (
          <Initials size={size - padding} fontSize={nameInitialsFontSize} />
        )}
        {disabled && (
          <View style={[styles.veil, { backgroundColor: veil }]}>
            <ActivityIndicator size={size < LARGE ? 'small' : 'large'} color={theme.amtTextStyles} />
          </View>
        )}
      </Pressable>
      {showEditIcon && (
        <View pointerEvents="none" style={[styles.edit, { backgroundColor: theme.backgroundColor }]}>
          <Icon source={IMAGES.EDIT} size={Matrics.ms(20)} tint={theme.amtTextStyles} />
        </View>
      )}
    </View>
  );
}

/**
 * Receives the diameter with the padding already taken off. The dashboard header passes a padding
 * of 0, so there the gradient fills the frame and no white ring is left around it.
 */
function Initials({ size, fontSize }: { size: number; fontSize: number }) {
  const { theme, dark, brand } = useLook();
  const name = useSelector(({ Home }) => recordOf(Home.clientMasterData)?.CLIENTNAME);
  return (
    <LinearGradient
      colors={[brand, overlayWhite(brand, 0.7, !dark), overlayWhite(brand, 0.9, !dark)]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[styles.initials, { width: size, height: size, borderRadius: size / 2 }]}>
      <Text style={[styles.letters, { color: theme.fontColor, fontSize }]}>{getMemberName(name)}</Text>
    </LinearGradient>
  );
}

/**
 * Without "as const" the values would widen to string, and the styles these are spread into would
 * no longer type-check.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const rim = { borderWidth: StyleSheet.hairlineWidth, borderColor: COLORS.GRAY_9 };
const styles = StyleSheet.create({
  frame: { ...centred, ...rim, overflow: 'hidden', backgroundColor: COLORS.WHITE },
  veil: { ...StyleSheet.absoluteFill, ...centred },
  initials: { ...centred, ...rim },
  letters: { fontFamily: typography.fontFamily.GoogleSans.Bold },
  edit: { position: 'absolute', bottom: 2, left: 70, padding: 4, borderRadius: Matrics.ms(14) },
});
