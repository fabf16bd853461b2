import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { BackPicture } from '../../../theme/controls/BackPicture';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Carousel } from './Carousel';
import { HEADLINE } from './samples';

/** What has happened to the company lately. */
export const News = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Carousel
    cards={Array.from({ length: 5 }, (_, index) => (
      <View key={index} style={[styles.card, style]}>
        <View style={styles.badge}>
          <BackPicture source={IMAGES.GREEN_CIRCLE} />
          <Icon source={IMAGES.BANK_BUILDING} />
        </View>
        <Text style={styles.title}>{HEADLINE}</Text>
        <Text style={styles.text}>{HEADLINE}</Text>
      </View>
    ))}
  />
);

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(10), padding: Matrics.ms(14), borderRadius: Matrics.ms(10), backgroundColor: COLORS.PARROT_GREEN },
  badge: { alignItems: 'center', justifyContent: 'center', width: Matrics.ms(40), height: Matrics.ms(40) },
  title: { color: COLORS.MATEBLACK, fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs13 },
  text: { color: COLORS.FAINT_GRAY, fontSize: fontSizes.fs11 },
});
