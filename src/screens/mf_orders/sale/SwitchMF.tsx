import { i18Key, i18n, useTranslation } from '../../../i18n';
import { invest } from '../../../state/invest/slice';
import { DropdownField } from '../../../theme/controls/DropdownField';
import type { OrderRoute } from '../openOrder';
import { orderList, switchLine } from '../orderLines';
import { OrderPage } from '../OrderPage';
import { SchemeChoice } from '../SchemeChoice';
import { HeldAmount } from './HeldAmount';
import { QuantityFields } from './QuantityFields';
import { useSale } from './useSale';
import { useTargets } from './useTargets';

/** Turns units of a holding into those of another scheme of the fund house. */
export function SwitchMF({ route: { params } }: OrderRoute) {
  const { t } = useTranslation();
  const sale = useSale(params);
  const { order } = sale;
  const { option, chooseOption, targets, targetId, chooseTarget, ...wait } = useTargets(order.scheme.AmcId, order.exchangeId);

  const onPlaceOrder = () =>
    order.placeOrder(targetId ? sale.fault : i18n.t(i18Key.SELECT_SCHEME), choice => ({
      lines: set => {
        const sold = { ...choice, ...sale.sold, dividend: option.code || null };
        return invest.addInsertOrderListRequest(orderList([switchLine(sold, targetId!, set, sale.risks)]));
      },
    }));

  return (
    <OrderPage title={t(i18Key.SWITCH)} order={order} waits={[wait, sale.limitsWait]} onPlaceOrder={onPlaceOrder}>
      <HeldAmount {...order.scheme} />
      {order.exchangeId && <SchemeChoice chosen={option} onChoose={chooseOption} />}
      <DropdownField
        label={t(i18Key.SELECT_TARGET_SCHEME)}
        placeholder={t(i18Key.SELECT_TARGET_SCHEME_PLACEHOLDER)}
        search
        searchPlaceholder={t(i18Key.SEARCH_PRODUCT)}
        dropdownData={targets}
        labelField="Name"
        valueField="ID"
        selectedValue={targetId}
        onSelecteValue={chooseTarget}
      />
      <QuantityFields title={t(i18Key.SWITCH_TYPE)} sale={sale} />
    </OrderPage>
  );
}
