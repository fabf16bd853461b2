/*
 * Draws a card of fixed content in the layout of `OrderStatus`: a heading, steps with their chips,
 * a framed panel with the scheme and its amounts, and two buttons. It takes no props, so only
 * theme colours and translated words can change what it shows. It also exports the scheme's name
 * for the page around it, which keeps the import going one way, from page to card.
 */
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { Icon } from '../../../theme/controls/Icon';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { InfoView } from './InfoView';
import { OrderPicture } from './OrderPicture';
import { StatusChip } from './StatusChip';

export const SAMPLE_SCHEME = 'Nippon India Small Cap Growth Plan - GROWTH DIRECT';
/**
 * Each entry gives one row and serves as its React key, so the entries must differ; a fifth one
 * would add a fifth row.
 */
const STEPS = [1, 2, 3, 4];

/** The card of that sketch. */
export function StockOrderStatus() {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  // Being an array, it can be nested in another: React Native flattens `[text, styles.centred]`,
  // and later entries win over earlier ones.
  const text = [styles.text, { color: theme.investmentTitle }];
  // Takes a figure that is already written out, so nothing is rounded or shortened here: '8.9K'
  // just gets the translated currency text in front.
  const rupees = (figure: string) => t(i18Key.RS) + figure;
  // The picture gets the brand colour as its border, because the default white would not stand out
  // from its own white ground.
  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.blockBg }]}>
      <Icon source={IMAGES.LINE} size={Matrics.ms(40)} style={styles.handle} />
      <Text role="heading" style={text}>
        ORDER STATUS (ORDER ID: 1010101010)
      </Text>
      {STEPS.map(step => (
        <View key={step} style={styles.step}>
          <Text style={styles.number}>1</Text>
          <View style={styles.texts}>
            <Text style={[styles.date, { color: theme.percentageText }]}>{'19 December 2023  12:07 PM'}</Text>
            <Text style={text}>Order Placed</Text>
          </View>
          <StatusChip label={t(i18Key.SUCCESS)} />
        </View>
      ))}
      <View style={[styles.panel, { borderColor: brand }]}>
        <View style={styles.scheme}>
          <OrderPicture borderColor={brand} />
          <Text style={[text, styles.centred]}>{SAMPLE_SCHEME}</Text>
        </View>
        <InfoView label={t(i18Key.BUY_AMOUNT)} value={rupees('8.9K')} />
        <InfoView label={`${t(i18Key.STAMP_DUTY)} ⓘ`} value={rupees('3.97K')} />
        <InfoView label={t(i18Key.BUY_AMOUNT)} value={rupees('3.9K')} />
      </View>
      <View style={styles.buttons}>
        <CustomButton label={t(i18Key.VIEW_FUND)} customStyle={[styles.button, { backgroundColor: brand }]} />
        <CustomButton label={t(i18Key.INVEST_MORE)} customStyle={[styles.button, { backgroundColor: brand }]} />
      </View>
    </SoftShadow>
  );
}

const { fontSizes, fontFamily } = typography;
/**
 * For `number`, a line height equal to the height centres the digit, and a radius of half the
 * width makes the circle, which `overflow` then clips. The card's negative top margin relies on
 * the bottom padding of the banner above.
 */
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(16), marginTop: -Matrics.ms(28), padding: Matrics.ms(16), borderRadius: Matrics.ms(24) },
  handle: { alignSelf: 'center', height: Matrics.ms(6) },
  text: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  centred: { textAlign: 'center' },
  step: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10) },
  number: {
    width: Matrics.ms(20),
    height: Matrics.ms(20),
    lineHeight: Matrics.ms(20),
    borderRadius: Matrics.ms(10),
    overflow: 'hidden',
    textAlign: 'center',
    color: COLORS.WHITE,
    backgroundColor: COLORS.GREEN_1,
    fontSize: fontSizes.fs11,
  },
  texts: { flex: 1 },
  date: { fontSize: fontSizes.fs11 },
  panel: { padding: Matrics.ms(14), borderWidth: 1, borderRadius: Matrics.ms(12) },
  scheme: { alignItems: 'center', gap: Matrics.ms(8) },
  buttons: { flexDirection: 'row', gap: Matrics.ms(12) },
  button: { flex: 1, width: 'auto' },
});
