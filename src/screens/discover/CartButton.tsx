import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';

type CartButtonProps = { total?: number; onCartPress: () => void; style?: StyleProp<ViewStyle> };

/** Opens the cart, and says how many schemes are in it, when that is known. */
export function CartButton({ total, onCartPress, style }: CartButtonProps) {
  const { brand } = useLook();
  return (
    <Touchable label={total === undefined ? 'Cart' : `Cart, ${total}`} onPress={onCartPress} style={[styles.button, style]}>
      <Icon source={IMAGES.CART} size={Matrics.ms(20)} tint={COLORS.DOC_COLOR} />
      {total !== undefined && (
        <View style={[styles.badge, { backgroundColor: brand }]}>
          <Text style={styles.total}>{total}</Text>
        </View>
      )}
    </Touchable>
  );
}

const BADGE = Matrics.ms(16);
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Matrics.ms(54),
    height: Matrics.ms(34),
    borderRadius: Matrics.ms(17),
  },
  badge: {
    position: 'absolute',
    top: -Matrics.ms(3),
    right: Matrics.ms(2),
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: BADGE,
    height: BADGE,
    paddingHorizontal: Matrics.ms(3),
    borderRadius: BADGE / 2,
  },
  total: { color: COLORS.WHITE, fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs10 },
});
