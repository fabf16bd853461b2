import { StyleSheet, View } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import { exchangeIcon } from '../../../core/utils/status';
import { joined } from '../../../core/utils/texts';
import { IMAGES, Matrics, typography } from '../../../theme';
import { DropdownField, type DropdownFieldProps } from '../../../theme/controls/DropdownField';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/** Some lists know less of an account than others. */
type Account = { label: string; value: Id; exchangeId?: Id | null; holdingType?: string | null; ArnNo?: string | null };

/** The choice of the trading account that places an order. */
export const UCCDropdown = <Row extends Account>(props: DropdownFieldProps<Row, 'value'>) => (
  <DropdownField {...props} renderRow={account => <AccountRow {...account} />} />
);

function AccountRow({ label, exchangeId, holdingType, ArnNo }: Account) {
  const { theme } = useLook();
  const icon = exchangeId ? exchangeIcon(exchangeId) : IMAGES.LENDEN_ICON;
  return (
    <View style={styles.row}>
      {icon && <Icon source={icon} />}
      <Text style={[styles.text, { color: theme.fontColor }]}>{joined([label, holdingType, ArnNo], ' - ')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8), marginHorizontal: Matrics.ms(8) },
  text: { flexShrink: 1, fontSize: typography.fontSizes.fs12 },
});
