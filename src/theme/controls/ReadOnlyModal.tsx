import { use } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType, type StyleProp, type TextStyle } from 'react-native';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import type { ThemePalette } from '../palettes';
import { ThemeContext } from '../ThemeContext';
import { typography } from '../typography';
import { Button } from './Button';
import { Icon } from './Icon';
import { Overlay } from './Overlay';
import { Text } from './Text';

export type ReadOnlyModalProps = {
  visible?: boolean;
  /** The caller's palette. */
  theme: ThemePalette;
  image?: ImageSourcePropType;
  /** Shows the title. */
  isErrorMsg?: boolean;
  title?: string;
  message?: string;
  subMessage?: string;
  isShowBtn?: boolean;
  btnText?: string;
  onPressOk?: () => void;
  msgTextStyle?: StyleProp<TextStyle>;
};

/** Tells the client something. It has no way out of its own: the caller hides it. */
export function ReadOnlyModal({
  visible = false,
  theme,
  image,
  isErrorMsg = false,
  title = 'Error',
  message,
  subMessage = '',
  isShowBtn = false,
  btnText = '',
  onPressOk,
  msgTextStyle,
}: ReadOnlyModalProps) {
  const { dark } = use(ThemeContext);
  const plainColor = dark ? theme.fontColor : COLORS.MATEBLACK;

  return (
    <Overlay visible={visible} label={isErrorMsg ? title : message}>
      <View style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
        {image && (
          <View style={styles.picture}>
            <Icon source={image} size={Matrics.ms(60)} />
          </View>
        )}
        <ScrollView style={styles.scroll} contentContainerStyle={styles.texts}>
          {isErrorMsg && <Text style={[styles.title, { color: theme.fontColor }]}>{title}</Text>}
          <Text style={[styles.message, { color: isShowBtn ? theme.investmentOptions : plainColor }, msgTextStyle]}>{message}</Text>
          {subMessage !== '' && <Text style={[styles.subMessage, { color: theme.investmentOptions }]}>{subMessage}</Text>}
        </ScrollView>
        {isShowBtn && <Button label={btnText} onPress={onPressOk} customStyle={styles.button} />}
      </View>
    </Overlay>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    width: '90%',
    maxHeight: '80%',
    padding: Matrics.ms(20),
    borderRadius: Matrics.ms(10),
  },
  // Half of it stands above the card.
  picture: { marginTop: -50, borderRadius: Matrics.ms(30), overflow: 'hidden', backgroundColor: COLORS.WHITE },
  scroll: { flexGrow: 0, alignSelf: 'stretch' },
  texts: { alignItems: 'center', gap: Matrics.ms(8), paddingVertical: Matrics.ms(12) },
  title: { textAlign: 'center', fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs26 },
  message: { textAlign: 'center', fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs17, lineHeight: 25 },
  subMessage: { textAlign: 'center', fontSize: fontSizes.fs14 },
  button: { width: '40%', marginTop: Matrics.ms(8) },
});
