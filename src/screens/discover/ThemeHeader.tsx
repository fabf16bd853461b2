import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { IMAGES, Matrics } from '../../theme';
import { IconButton } from '../../theme/controls/IconButton';
import { useLook } from '../../theme/useLook';
import { CartButton } from './CartButton';

type ThemeHeaderProps = { total: number; handleBack: () => void; onCartPress: () => void };

/** The head of a theme's page: back, and the cart. */
export function ThemeHeader({ total, handleBack, onCartPress }: ThemeHeaderProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  return (
    <View style={[styles.header, dark ? { backgroundColor: theme.blackBlockBg } : styles.pale]}>
      <IconButton
        label={t(i18Key.BACK)}
        source={IMAGES.NEXT_ARROW}
        size={Matrics.ms(14)}
        tint={brand}
        onPress={handleBack}
        buttonStyle={[styles.back, { backgroundColor: theme.backgroundCard }]}
        style={styles.turned}
      />
      <CartButton total={total} onCartPress={onCartPress} style={dark ? { backgroundColor: theme.blackBlockBg } : styles.cart} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Matrics.ms(16),
    paddingVertical: Matrics.ms(12),
  },
  pale: { backgroundColor: '#F7F9FD' },
  back: { width: Matrics.ms(32), height: Matrics.ms(32), margin: 0, borderRadius: Matrics.ms(8), boxShadow: '0 0 6px rgba(0,0,0,0.1)' },
  turned: { transform: [{ rotate: '180deg' }] },
  cart: { backgroundColor: '#d5e4f6' },
});
