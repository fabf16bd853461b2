/*
 * Shows two coloured boxes side by side, one with the fund's strategy and one with its asset
 * classes in a sentence. The allocation's wording comes from the helper that stands beside the pie
 * charts; here the texts are only filtered and joined.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { i18Key, useTranslation } from '../../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../../theme';
import { Icon } from '../../../../theme/controls/Icon';
import { Text } from '../../../../theme/controls/Text';
import { allocationTexts, type AssetAllocation } from './Piecharts';

/** The fund in a few words: its strategy, and what it is invested in. */
export function AboutFund({ strategy = '', allocation }: { strategy?: string; allocation: AssetAllocation }) {
  const { t } = useTranslation();
  // Only an exact 0 is left out. A negative share, such as cash at -2, is part of the picture and
  // stays.
  const parts = allocationTexts(allocation).filter(({ value }) => value !== 0);
  return (
    <View style={styles.boxes}>
      <Box picture={IMAGES.HAND} title={t(i18Key.ABOUT_FUND)} text={strategy} color={COLORS.INVEST_COLOR1} />
      <Box
        picture={IMAGES.HEALTH}
        title={t(i18Key.FUND_ALLOCATION)}
        text={parts.map(({ text }) => text).join(', ')}
        color={COLORS.INVEST_COLOR2}
      />
    </View>
  );
}

type BoxProps = { picture: ImageSourcePropType; title: string; text: string; color: string };

/**
 * Text beyond four lines is cut off, so a long strategy cannot stretch the box without end.
 */
const Box = ({ picture, title, text, color }: BoxProps) => (
  <View style={[styles.box, { backgroundColor: color }]}>
    <Icon source={picture} size={Matrics.ms(24)} tint={COLORS.WHITE} />
    <Text style={styles.title}>{title}</Text>
    <Text numberOfLines={4} style={styles.text}>
      {text}
    </Text>
  </View>
);

const { fontFamily, fontSizes } = typography;
/**
 * Two boxes of 48% leave 4% of the width, which space-between puts between them as the gap.
 */
const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', justifyContent: 'space-between' },
  box: { gap: Matrics.ms(6), width: '48%', padding: Matrics.ms(12), borderRadius: Matrics.ms(10) },
  title: { color: COLORS.WHITE, fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  text: { color: COLORS.WHITE, fontSize: fontSizes.fs11 },
});
