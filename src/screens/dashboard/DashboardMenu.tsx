/*
 * Shows the product types as a grid of tiles, cut to the first few until the client asks for more,
 * and leads from a tile to its screen. The products come from the store and are put in order once
 * per change; whether the grid is expanded is kept here and is lost on unmount. A pressed tile
 * hands its type to manageNavigate, which looks up the route and reads the chosen members at that
 * moment.
 */
import { memo, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '../../core/navigation/Navigation';
import { currentState } from '../../core/store/current';
import { rowsOf } from '../../core/store/fields';
import { useSelector } from '../../core/store/hooks';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { Popup } from '../../theme/Popup';
import { useLook } from '../../theme/useLook';
import { PRODUCT_TYPE_ROUTES } from './productRoutes';
import { inGridOrder } from './products';
import { ProductTile } from './ProductTile';

/** So many cards show before the client asks for all. */
const FEW = 6;

/** What the clients hold by product type, and the way into each. */
export const DashboardMenu = memo(function DashboardMenu() {
  const { theme } = useLook();
  const products = useSelector(({ Home }) => Home.products);
  // Opening and closing the grid renders again, but sorts again only if the products have changed.
  const cards = useMemo(() => inGridOrder(rowsOf(products)), [products]);
  const [expanded, setExpanded] = useState(false);
  // Must stay below the hooks: React needs the same hooks in the same order on each render, and
  // the products may arrive later.
  if (cards.length === 0) return null;

  // Six cards show without a toggle; with seven, the first six show and the toggle appears.
  return (
    <SoftShadow style={[styles.block, { backgroundColor: theme.blockBg }]}>
      <Icon source={IMAGES.LINE} style={styles.handle} />
      <View style={styles.grid}>
        {(expanded ? cards : cards.slice(0, FEW)).map(card => (
          <ProductTile key={card.ID} card={card} onPress={manageNavigate} />
        ))}
      </View>
      {cards.length > FEW && <Toggle expanded={expanded} onPress={() => setExpanded(!expanded)} />}
    </SoftShadow>
  );
});

/** Of several members the client chooses one first; policies are listed for all of them at once. */
function manageNavigate(productType: number | string) {
  // A type that isn't in the map gives undefined and the notice. An entry that is present but
  // empty gets past that check and, without a family, does nothing on the last line.
  const route = PRODUCT_TYPE_ROUTES.get(productType);
  if (route === undefined) return Popup.error('Coming Soon...');
  // Read at the press and not through a hook, so the function can live outside the component and
  // still see the latest choice.
  const isFamily = currentState().Auth.selectedMembers.length > 1;
  // The number check is what sends policies past the member list: with two members chosen, a
  // numeric type opens FamilyMember, while a type given as a string opens its own route.
  if (isFamily && typeof productType === 'number') return navigate('FamilyMember', { productType });
  if (route) navigate(route);
}

/**
 * Keeps no state; the menu passes in the flag. aria-expanded tells a screen reader what the turned
 * arrow tells the eye.
 */
function Toggle({ expanded, onPress }: { expanded: boolean; onPress: () => void }) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  const color = dark ? theme.blue : brand;
  return (
    <Touchable aria-expanded={expanded} onPress={onPress} style={[styles.toggle, { borderColor: color }]}>
      <Text style={[styles.more, { color }]}>{t(expanded ? i18Key.VIEW_LESS : i18Key.VIEW_MORE)}</Text>
      <Icon source={IMAGES.DOWN_ARROW} size={Matrics.ms(10)} tint={color} style={expanded && styles.up} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'center', width: '95%', marginTop: Matrics.ms(14), paddingBottom: Matrics.ms(14), borderRadius: Matrics.ms(16) },
  handle: { alignSelf: 'center', width: Matrics.ms(36), height: Matrics.ms(4), marginVertical: Matrics.ms(8), tintColor: COLORS.GRAY_9 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Matrics.ms(6),
    marginTop: Matrics.ms(6),
    paddingHorizontal: Matrics.ms(16),
    paddingVertical: Matrics.ms(7),
    borderWidth: 1,
    borderRadius: Matrics.ms(18),
  },
  more: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs12 },
  up: { transform: [{ rotate: '180deg' }] },
});
