/*
 * Draws one pressable product tile, three to a row: a picture, a name that can depend on the site,
 * and a line of value. The product comes in through the props, while the site, the number format
 * and the policy count are read from the store. useValueText turns these into a text or undefined,
 * and the tile then chooses between that text, a blank line of the same height and no line.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { recordOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { Validator } from '../../core/utils/Validator';
import { renderImageSiteWise } from '../../icons/productIcon';
import { i18Key, useTranslation } from '../../i18n';
import { siteId } from '../../session/selectors';
import type { ProductCard } from '../../state/home/slice';
import { COLORS, CONST, Matrics, typography } from '../../theme';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import { getLanguageValue, SITE_WITH_OWN_NAMES } from './productName';

const { INSURANCE, SGB } = CONST.PRODUCT_TYPES;

type ProductTileProps = { card: ProductCard; onPress: (productType: ProductCard['ID']) => void };

/** A product type with what the clients hold of it. */
export const ProductTile = memo(function ProductTile({ card, onPress }: ProductTileProps) {
  const { theme, dark } = useLook();
  const { t } = useTranslation();
  const site = useSelector(siteId);
  const value = useValueText(card);
  // Until the dashboard amounts are in the store, a tile without a text draws a non-breaking
  // space, so the value line already takes its height and the tile does not grow when a value
  // arrives. Once they are there, a tile without a value drops the line.
  const isKnown = useSelector(({ Home }) => Boolean(Home.dashboardAmounts));
  // Needs both the site and the product to match. It blocks the press, fades the tile to 0.3 and
  // adds the "coming soon" line; a value, if there is one, still shows below.
  const isComing = site === SITE_WITH_OWN_NAMES && card.ID === SGB;

  return (
    <Touchable disabled={isComing} onPress={() => onPress(card.ID)} style={[styles.tile, isComing && styles.dimmed]}>
      {renderImageSiteWise(card)}
      <Text numberOfLines={3} style={[styles.name, { color: theme.fontColor }]}>
        {getLanguageValue(card.ProductType ?? '', site)}
      </Text>
      {isComing && <Text style={[styles.coming, { color: theme.fontColor }]}>{t(i18Key.COMING_SOON)}</Text>}
      {(value || !isKnown) && <Text style={[styles.value, { color: dark ? COLORS.GRAY : COLORS.BLACK }]}>{value ?? '\u00a0'}</Text>}
    </Touchable>
  );
});

/** "₹12.35 L", "₹12,34,567", or "( 3 )" for three policies. An amount without a rupee is not shown. */
function useValueText({ ID, CurrentValue }: ProductCard) {
  const { t } = useTranslation();
  const short = useSelector(({ Auth }) => Auth.isAmtsFormated);
  const policies = useSelector(({ Home }) => recordOf(Home.policyCount)?.TotalPolicyCount) ?? 0;
  // With at least one policy the count wins over CurrentValue. With 0, or before the count is
  // known, insurance falls through to the amount like the other products.
  if (ID === INSURANCE && policies > 0) return `( ${policies} )`;
  if (!CurrentValue) return undefined;
  const text = short ? Validator.formatAmount(CurrentValue) : Validator.roundValue(CurrentValue);
  // Number() reads a plain "0" or "0.00" as 0, and the line is hidden. "12.35 L" and "12,34,567"
  // give NaN, which is not equal to 0, so they are shown.
  return Number(text) === 0 ? undefined : t(i18Key.RS) + text;
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  tile: { alignItems: 'center', width: `${100 / 3}%`, paddingHorizontal: Matrics.ms(4), paddingVertical: Matrics.ms(10) },
  dimmed: { opacity: 0.3 },
  name: { marginTop: Matrics.ms(6), textAlign: 'center', fontSize: fontSizes.fs12 },
  coming: { fontSize: fontSizes.fs10 },
  value: { marginTop: Matrics.ms(2), fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs12 },
});
