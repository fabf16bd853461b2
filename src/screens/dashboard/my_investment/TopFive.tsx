/*
 * Shows a heading and a sideways strip of picture cards that comes to rest card by card. The items
 * are read from the store, pass through `rowsOf` and `readable`, and become one card each; nothing
 * is requested here. A press opens the `Blog` screen with parameters that depend on the item's
 * content type. With no items the heading still stands, above an empty strip.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { KCContentItem } from '../../../core/api/families/content';
import { mediaAddress } from '../../../core/api/mediaAddress';
import { navigate } from '../../../core/navigation/Navigation';
import { rowsOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { getRoutePramsForKCBlogByContentType, readable } from '../../../core/utils/knowledgeCentre';
import { useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { BackPicture } from '../../../theme/controls/BackPicture';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';

/**
 * `content_type` may be missing, in which case the helper is called with an undefined type. The
 * item itself goes along in the second argument.
 */
const onPressTop5Content = (item: KCContentItem) =>
  navigate('Blog', getRoutePramsForKCBlogByContentType(item.content_type?.Type, { item }));

/** The featured items of the knowledge centre. */
export function TopFive() {
  const { theme } = useLook();
  const { t } = useTranslation();
  // The selector returns the stored field as it is, and the rows are worked out after it. A
  // selector that built a new array each time could look changed at every check of the store.
  const items = readable(rowsOf(useSelector(({ Home }) => Home.top5KCContent)));

  return (
    <View style={styles.section}>
      <Text role="heading" style={[styles.heading, { color: theme.investmentTitle }]}>
        {t('knowledge_center:top_5')}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={CARD_WIDTH + GAP}
        decelerationRate="fast"
        contentContainerStyle={styles.strip}>
        {items.map(item => (
          <Touchable key={item.content.ID} label={item.content.Title} onPress={() => onPressTop5Content(item)}>
            <View style={styles.card}>
              <BackPicture source={{ uri: mediaAddress(item.content.BannerImage) }} resizeMode="cover" />
              <LinearGradient colors={SHADE} locations={[0.2, 0.5, 1]} style={styles.shade}>
                <Text numberOfLines={2} style={styles.title}>
                  {item.content.Title}
                </Text>
              </LinearGradient>
            </View>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Pairs one to one with the `locations` 0.2, 0.5 and 1, so a colour added here needs a location
 * there. The top fifth of the card stays clear, and the darkest part lies at the bottom, where the
 * title stands.
 */
const SHADE = [COLORS.TRANSPARENT, COLORS.OVERLAY_DARK_50, COLORS.BLACK] as const;
/**
 * Sets both the card's width and the snapping step: 275 + 15 makes a step of 290 before scaling.
 */
const CARD_WIDTH = Matrics.ms(275);
/**
 * Space between the cards and also at the strip's ends. Because both are equal, a card that has
 * snapped stands one gap from the left edge, like the first one at rest.
 */
const GAP = Matrics.ms(15);

const { GoogleSans } = typography.fontFamily;
/**
 * The card clips its content, as the picture and the shade would otherwise cover its rounded
 * corners.
 */
const styles = StyleSheet.create({
  section: { marginTop: Matrics.ms(20) },
  heading: {
    marginHorizontal: Matrics.ms(15),
    marginBottom: Matrics.ms(10),
    fontFamily: GoogleSans.SemiBold,
    fontSize: typography.fontSizes.fs16,
  },
  strip: { gap: GAP, paddingHorizontal: GAP, paddingBottom: Matrics.ms(20) },
  card: { width: CARD_WIDTH, height: Matrics.ms(120), borderRadius: Matrics.ms(10), overflow: 'hidden', backgroundColor: COLORS.WHITE_1 },
  shade: { flex: 1, justifyContent: 'flex-end', padding: Matrics.ms(12) },
  title: { textAlign: 'right', color: COLORS.WHITE, fontFamily: GoogleSans.Medium, fontSize: typography.fontSizes.fs13 },
});
