import { StyleSheet } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { DropdownField } from '../../../theme/controls/DropdownField';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { Icon } from '../../../theme/controls/Icon';
import { MyInput } from '../../../theme/controls/MyInput';
import { PlainInput } from '../../../theme/controls/PlainInput';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { TryAgain } from '../../../theme/controls/TryAgain';
import { useLook } from '../../../theme/useLook';
import { WhoseOrder } from '../../mf_orders/account/WhoseOrder';
import { OrderEnd } from '../../mf_orders/OrderEnd';
import { StockLine } from './StockLine';
import type { StockOrderParams } from './stockOrder';
import { useStockOrder } from './useStockOrder';

const TITLES = { BUY: i18Key.PLACE_BUY_ORDER, Sell: i18Key.PLACE_SALE_ORDER };

/** An order for one stock: to buy it, or to sell some of what the client holds. */
export function BuyStock({ route: { params } }: { route: { params: StockOrderParams } }) {
  const { stockInfo, orderType } = params;
  const { brand } = useLook();
  const { t } = useTranslation();
  const { clientId, form, change, amount, toggleLimit, accounts, loading, retry, placeOrder, end, forgetEnd } = useStockOrder(params);
  const title = t(orderType ? TITLES[orderType] : i18Key.PLACE_ORDER);

  return (
    <RootView loading={loading}>
      <DefaultHeader handleBack={() => pop()} />
      <FormScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.form}>
        <StockLine stock={stockInfo} />
        <WhoseOrder clientId={clientId} />
        <DropdownField
          label={t(i18Key.UCC_ACC_NO)}
          dropdownData={accounts}
          labelField="TradeCode"
          valueField="ID"
          selectedValue={form.accountId}
          onSelecteValue={accountId => change({ accountId })}
          maxHeight={200}
        />
        <MyInput
          label={t(i18Key.QUANTITY)}
          placeholder="100"
          placeholderTextColor={COLORS.GRAY_1}
          keyboardType="number-pad"
          value={form.quantity}
          onChangeText={quantity => change({ quantity })}
          customOrderAmtViewStyle={styles.field}
          customLabelStyles={styles.wide}
          customViewStyles={styles.wide}
          customInputStyles={styles.quantity}
        />
        {orderType === 'Sell' && <LimitSwitch isOn={form.isLimit} onPress={toggleLimit} />}
        <PlainInput
          label={t(i18Key.SET_LIMIT_PRICE)}
          placeholder={t(i18Key.ENTER_LIMIT_PRICE)}
          isRupees
          editable={form.isLimit}
          value={String(amount)}
          onChangeText={limitPrice => change({ limitPrice })}
        />
        <PlainInput
          label={t(i18Key.RATIONAL)}
          placeholder={t(i18Key.ENTER_RATIONAL)}
          value={form.rationale}
          onChangeText={rationale => change({ rationale })}
        />
        <Text style={styles.note}>{t(i18Key.LTP_PRICE_NOTE)}</Text>
      </FormScroll>
      {retry ? (
        <TryAgain retry={retry} style={styles.button} />
      ) : (
        <CustomButton label={title} onPress={placeOrder} customStyle={[styles.button, { backgroundColor: brand }]} />
      )}
      <OrderEnd end={end} forgetEnd={forgetEnd} clientId={clientId} onLeave={() => pop()} />
    </RootView>
  );
}

/** Whether the client sells for a price of his own. */
function LimitSwitch({ isOn, onPress }: { isOn: boolean; onPress: () => void }) {
  const { brand, accent } = useLook();
  const { t } = useTranslation();
  return (
    <Touchable role="switch" aria-checked={isOn} label={t(i18Key.LIMIT_ORDER)} onPress={onPress} style={styles.limit}>
      <Icon source={isOn ? IMAGES.SWITCH_ON : IMAGES.SWITCH_OFF} size={Matrics.ms(32)} tint={isOn ? brand : undefined} />
      <Text style={[styles.limitLabel, { color: accent }]}>{t(i18Key.LIMIT_ORDER)}</Text>
    </Touchable>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  form: { gap: Matrics.ms(20), padding: Matrics.ms(16) },
  field: { marginTop: 0 },
  wide: { width: '100%' },
  quantity: { textAlign: 'center', fontSize: fontSizes.fs24 },
  limit: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: Matrics.ms(10) },
  limitLabel: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  note: { color: COLORS.RED_COLOR, fontStyle: 'italic', fontSize: fontSizes.fs11 },
  button: { width: '92%', marginVertical: Matrics.ms(12) },
});
