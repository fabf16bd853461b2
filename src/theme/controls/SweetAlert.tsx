/*
 * Shows a card with a picture, a title, a message and one or two buttons over the screen. It holds
 * no state: `visible` comes from the caller, and the buttons only call `onClick` and
 * `onHideModal`. The card therefore stays until the caller sets `visible` to false, whichever
 * button was pressed.
 */
import { StyleSheet, View, type ImageSourcePropType, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS } from '../colors';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { Icon } from './Icon';
import { Overlay } from './Overlay';
import { Text } from './Text';
import { Touchable } from './Touchable';

export type SweetAlertProps = {
  visible?: boolean;
  image?: ImageSourcePropType;
  title?: string;
  msg?: string;
  /** The left button; without a caption there is none. */
  label1?: string;
  /**
   * Called by the left button only, so it never runs while `label1` is empty. It does not hide the
   * card.
   */
  onClick?: () => void;
  /** The right button, always there. */
  label2?: string;
  /**
   * Called by the right button. Despite its name it hides nothing by itself: the caller has to
   * change `visible` in it.
   */
  onHideModal?: () => void;
  /** A thin line above the buttons. */
  isBorder?: boolean;
  /**
   * Fixes the height of the block with title and message, not that of the whole card. Without it
   * the block grows with its text.
   */
  customHeight?: number;
  /** Of title and message alike. */
  fontSize?: number;
  /**
   * This and `okTextStyle` apply to the right button alone and come last, so they win over its own
   * styles.
   */
  okButtonStyle?: StyleProp<ViewStyle>;
  okTextStyle?: StyleProp<TextStyle>;
};

/** Asks for one of two answers, or for one confirmation. The caller hides it. */
export function SweetAlert({
  visible = false,
  image = IMAGES.WARNING,
  title,
  msg,
  label1 = '',
  onClick,
  label2 = '',
  onHideModal,
  isBorder = true,
  customHeight,
  fontSize,
  okButtonStyle,
  okTextStyle,
}: SweetAlertProps) {
  const { theme, accent } = useLook();
  // Stays `false` without a `fontSize`, which a style list ignores, so the title keeps its 20 and
  // the message its 14, both scaled. A given size replaces both and is used as it is, without
  // scaling.
  const size = fontSize !== undefined && { fontSize };

  return (
    <Overlay visible={visible} label={title}>
      <View style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
        <Icon source={image} size={Matrics.ms(70)} style={styles.picture} />
        <View style={[styles.texts, customHeight !== undefined && { height: customHeight }]}>
          <Text style={[styles.title, { color: theme.fontColor }, size]}>{title}</Text>
          <Text style={[styles.message, { color: theme.fontColor }, size]}>{msg}</Text>
        </View>
        <View style={[styles.buttons, isBorder && { borderTopWidth: Matrics.ms(0.4), borderTopColor: accent }]}>
          {label1 !== '' && (
            <Touchable onPress={onClick} style={[styles.button, styles.left, { borderRightColor: accent }]}>
              <Text style={[styles.leftLabel, { color: accent }]}>{label1}</Text>
            </Touchable>
          )}
          <Touchable onPress={onHideModal} style={[styles.button, okButtonStyle]}>
            <Text style={[styles.rightLabel, { color: theme.investmentOptions }, okTextStyle]}>{label2}</Text>
          </Touchable>
        </View>
      </View>
    </Overlay>
  );
}

const { GoogleSans } = typography.fontFamily;
/**
 * Both buttons have `flex: 1`: two share the row equally, and the right one alone fills it. The
 * line between them is the left button's border, so it goes when that button does.
 */
const styles = StyleSheet.create({
  card: {
    width: '84%',
    borderRadius: Matrics.ms(5),
    shadowColor: COLORS.BLACK,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.42,
    shadowRadius: 5.1,
    elevation: 4,
  },
  picture: { alignSelf: 'center', margin: Matrics.ms(10) },
  texts: { alignSelf: 'center', minWidth: '80%', paddingHorizontal: Matrics.ms(30), paddingBottom: Matrics.ms(25) },
  title: { textAlign: 'center', fontFamily: GoogleSans.Bold, fontSize: Matrics.ms(20) },
  message: { marginTop: Matrics.ms(15), textAlign: 'center', fontSize: Matrics.ms(14) },
  buttons: { flexDirection: 'row', minHeight: Matrics.ms(50), marginTop: Matrics.ms(5) },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Matrics.ms(8) },
  left: { borderRightWidth: 0.6 },
  leftLabel: { textAlign: 'center', fontFamily: GoogleSans.Bold, fontSize: Matrics.ms(15) },
  rightLabel: { textAlign: 'center', fontSize: Matrics.ms(15) },
});
