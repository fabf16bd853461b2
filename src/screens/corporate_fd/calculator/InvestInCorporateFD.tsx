/*
 * Draws a fixed banner with a headline, a line of text and a picture. It takes no props and asks
 * for nothing, so the rate in the headline is plain text that does not follow the rate the
 * calculator is given.
 */
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/** The banner over the calculator. */
export function InvestInCorporateFD() {
  const { theme } = useLook();
  // The rate is a Text inside the headline's Text, so it flows on in the same line, and its
  // leading space parts it from the word before.
  return (
    <View style={[styles.banner, { backgroundColor: theme.insuranceBG }]}>
      <View style={styles.texts}>
        <Text style={[styles.title, { color: theme.fontColor }]}>
          {'Invest in Corporate FDs,\nEarn an AttractiveInterest\nof'}
          <Text style={[styles.title, styles.rate]}> 9.45% p.a.</Text>
        </Text>
        <Text style={[styles.line, { color: theme.cardTitles }]}>
          Secure your savings with high-rated fixed deposits and enjoy unbeatable returns
        </Text>
      </View>
      <Image source={IMAGES.DISCOVER_FD} style={styles.picture} />
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * The texts take the width that the picture leaves, so long lines wrap instead of pushing the
 * picture out.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8), padding: Matrics.ms(14), borderRadius: Matrics.ms(12) },
  texts: { flex: 1, gap: Matrics.ms(6) },
  title: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs14 },
  rate: { color: COLORS.SELECTED_SECTION },
  line: { fontSize: fontSizes.fs11 },
  picture: { width: Matrics.s(90), height: Matrics.s(90), resizeMode: 'contain' },
});
