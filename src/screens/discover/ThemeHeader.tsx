import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { CONST, IMAGES, Matrics } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import { CartButton } from './CartButton';

type ThemeHeaderProps = { total?: number; handleBack: () => void; onCartPress: () => void };

/** The head of a theme's page: back, and the cart. */
export function ThemeHeader({ total, handleBack, onCartPress }: ThemeHeaderProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  return (
    <View style={[styles.header, dark ? { backgroundColor: theme.blackBlockBg } : styles.pale]}>
      <Touchable label={t(i18Key.BACK)} onPress={handleBack} style={styles.back}>
        <View style={[styles.square, { backgroundColor: theme.backgroundCard }]}>
          <Icon source={IMAGES.NEXT_ARROW} size={Matrics.ms(14)} tint={brand} style={styles.turned} />
        </View>
      </Touchable>
      <CartButton total={total} onCartPress={onCartPress} style={dark ? { backgroundColor: theme.blackBlockBg } : styles.cart} />
    </View>
  );
}

const ROOM = CONST.hitSlope.left;
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Matrics.ms(16),
    paddingVertical: Matrics.ms(12),
  },
  pale: { backgroundColor: '#F7F9FD' },
  // Room for a thumb, which the margin takes back.
  back: { padding: ROOM, margin: -ROOM },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Matrics.ms(32),
    height: Matrics.ms(32),
    borderRadius: Matrics.ms(8),
    boxShadow: '0 0 6px rgba(0,0,0,0.1)',
  },
  turned: { transform: [{ rotate: '180deg' }] },
  cart: { backgroundColor: '#d5e4f6' },
});
