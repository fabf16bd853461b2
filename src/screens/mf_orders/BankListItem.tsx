import { StyleSheet, View } from 'react-native';
import type { Id } from '../../core/api/endpoint';
import type { ClientTradeBank } from '../../core/api/families/payments';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';

type BankListItemProps = { item: ClientTradeBank; isSelected: boolean; onClickBank: () => void };

/** A bank account that can pay an order. */
export function BankListItem({ item, isSelected, onClickBank }: BankListItemProps) {
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  const entry = (caption: string, value: Id | null | undefined, isMarked = false) => (
    <View>
      <View style={styles.caption}>
        <Text style={[styles.small, { color: theme.percentageText }]}>{caption}</Text>
        {isMarked && <Icon source={IMAGES.CHECKED} size={Matrics.ms(16)} tint={dark ? theme.placeholderColor : brand} />}
      </View>
      <Text style={[styles.value, { color: theme.investmentTitle }]}>{value}</Text>
    </View>
  );

  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      activeOpacity={1}
      onPress={onClickBank}
      style={[
        styles.card,
        { backgroundColor: theme.backgroundColor, borderColor: isSelected && !dark ? brand : COLORS.PAYMENT_BOX_COLOR },
      ]}>
      <View style={styles.left}>
        {entry(t(i18Key.BANK_NAME), item.BankName)}
        {entry(t(i18Key.BRANCH), item.BranchName)}
      </View>
      <View style={styles.right}>{entry(t(i18Key.ACCOUNT_NUMBER), item.AccNo, isSelected)}</View>
    </Touchable>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    padding: Matrics.ms(12),
    borderWidth: 1,
    borderRadius: Matrics.ms(10),
    boxShadow: `0 0 4px ${COLORS.OVERLAY_DARK_10}`,
  },
  left: { width: '55%', gap: Matrics.ms(8), paddingRight: Matrics.ms(8) },
  right: { width: '45%' },
  caption: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: Matrics.ms(18) },
  small: { fontSize: fontSizes.fs11 },
  value: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs12 },
});
