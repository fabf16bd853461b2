import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RecommendedSchemeRow } from '../../core/api/families/research';
import { percentText } from '../../core/utils/numbers';
import { shortSchemeName } from '../../core/utils/schemeName';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { CustomButton } from '../../theme/controls/CustomButton';
import { Icon } from '../../theme/controls/Icon';
import { SchemeTitle } from '../../theme/controls/SchemeTitle';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import { investIn, openScheme } from './openScheme';

type FundItemProps = { item: RecommendedSchemeRow; isInCart: boolean; onAddToCart: (scheme: RecommendedSchemeRow) => void };

/** Per cent a year. New funds have no figure for the longer periods. */
const returnText = (rate: number | null | undefined = 0) => (rate === null ? 'N/A' : percentText(rate));

/** A scheme on offer, with what it has returned and the two ways to buy it. */
export const FundItem = memo(function FundItem({ item, isInCart, onAddToCart }: FundItemProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  const name = shortSchemeName(item.ProductName);
  const returns = [item.Return1Yr, item.Return3Yr, item.Return5Yr];

  return (
    <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundCard }]}>
      <View style={styles.head}>
        <Touchable onPress={() => openScheme(item)} style={styles.title}>
          <SchemeTitle code={item.Code} name={name}>
            <Text style={[styles.small, { color: dark ? COLORS.LIGHT_GRAY : brand }]}>{item.SchemeType}</Text>
          </SchemeTitle>
        </Touchable>
        {item.IsRecommended && <Icon source={IMAGES.THUMB} size={Matrics.ms(20)} />}
      </View>
      <View style={styles.returns}>
        {returns.map((rate, index) => (
          <View key={index} style={[styles.return, index > 0 && { borderLeftWidth: 1, borderLeftColor: theme.overlay_dark_1 }]}>
            <Text style={[styles.small, { color: theme.percentageText }]}>{`${index * 2 + 1} ${t(i18Key.YEAR)}`}</Text>
            <Text style={[styles.rate, { color: dark ? theme.cardTitles : brand }]}>{returnText(rate)}</Text>
          </View>
        ))}
      </View>
      <View style={styles.buttons}>
        <CustomButton
          label={t(i18Key.INVEST)}
          about={name}
          onPress={() => investIn(item)}
          customStyle={[styles.button, styles.invest]}
          labelStyles={styles.label}
        />
        <CustomButton
          label={t(i18Key.ADD_TO_CART)}
          about={name}
          disabled={isInCart}
          onPress={() => onAddToCart(item)}
          customStyle={[styles.button, { backgroundColor: isInCart ? COLORS.GRAY_1 : brand }]}
          labelStyles={styles.label}
        />
      </View>
    </SoftShadow>
  );
});

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  card: { gap: Matrics.ms(12), marginBottom: Matrics.ms(12), padding: Matrics.ms(12) },
  head: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8) },
  title: { flex: 1 },
  small: { fontSize: fontSizes.fs11 },
  returns: { flexDirection: 'row' },
  return: { flex: 1, alignItems: 'center', gap: Matrics.ms(2) },
  rate: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs13 },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 15 },
  button: { width: Matrics.ms(125), height: Matrics.ms(34), borderRadius: Matrics.ms(17) },
  invest: { backgroundColor: COLORS.DOC_COLOR },
  label: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
