/*
 * Lays out a header and, below it, a scrolling banner and card. It takes no props and fetches
 * nothing: the content is fixed text, and only the brand colour and the translated words vary. The
 * banner takes the scheme's name from the card's module, so both show the same one.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { OrderPicture } from './OrderPicture';
import { SAMPLE_SCHEME, StockOrderStatus } from './StockOrderStatus';

/** A sketch of the page of a stock order, with a sample's content. Nothing leads here yet. */
export function StockOrderDetails() {
  const { brand } = useLook();
  const { t } = useTranslation();
  // The header stands outside the `ScrollView` and stays put while banner and card scroll
  // together. The arrow around `pop` keeps anything the header might pass to `handleBack` from
  // reaching it. `OrderPicture` gets no props here, which gives the bank building in a round frame
  // with a white border.
  return (
    <RootView>
      <DefaultHeader handleBack={() => pop()} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={[styles.banner, { backgroundColor: brand }]}>
          <Text role="heading" style={styles.title}>
            By Under Processing at BSE
          </Text>
          <Text style={styles.text}>Payment confirmation may take up to 24 hours.</Text>
          <Text style={styles.text}>Expecting units by 22 December 2023 (*Subject to payment confirmation)</Text>
          <View style={styles.scheme}>
            <OrderPicture />
            <Text numberOfLines={2} style={[styles.text, styles.name]}>
              {SAMPLE_SCHEME}
            </Text>
            <CustomButton label={t(i18Key.VIEW_DETAILS)} customStyle={styles.button} labelStyles={styles.text} />
          </View>
          <Text style={styles.amount}>{`${t(i18Key.RS)}1200`}</Text>
        </View>
        <StockOrderStatus />
      </ScrollView>
    </RootView>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * The card below is pulled up by 28, so the banner's bottom padding of 48 leaves about 20 of its
 * colour under the amount, before scaling. With less than 28 the card would cover the amount's
 * box.
 */
const styles = StyleSheet.create({
  banner: { gap: Matrics.ms(10), padding: Matrics.ms(18), paddingBottom: Matrics.ms(48) },
  title: { color: COLORS.WHITE, fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs17 },
  text: { color: COLORS.WHITE, fontSize: fontSizes.fs12 },
  scheme: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10) },
  name: { flex: 1 },
  button: { width: 'auto', height: Matrics.ms(34), borderWidth: 1, borderColor: COLORS.WHITE, backgroundColor: COLORS.TRANSPARENT },
  amount: {
    padding: Matrics.ms(12),
    borderWidth: 1,
    borderColor: COLORS.WHITE,
    borderRadius: Matrics.ms(10),
    color: COLORS.WHITE,
    fontFamily: fontFamily.GoogleSans.Bold,
    fontSize: fontSizes.fs18,
  },
});
