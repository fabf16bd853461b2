import { i18Key, i18n, useTranslation } from '../../../i18n';
import { invest } from '../../../state/invest/slice';
import { BankField } from '../BankField';
import type { OrderRoute } from '../openOrder';
import { orderList, saleLine } from '../orderLines';
import { OrderPage } from '../OrderPage';
import { useBanks } from '../useBanks';
import { HeldAmount } from './HeldAmount';
import { QuantityFields } from './QuantityFields';
import { useSale } from './useSale';

/** Sells units of a holding; the money goes to a bank account. */
export function SaleMF({ route: { params } }: OrderRoute) {
  const { t } = useTranslation();
  const sale = useSale(params);
  const { order } = sale;
  const { banks, bankId, chooseBank, ...wait } = useBanks(order.clientId, order.account?.value);

  const onPlaceOrder = () =>
    order.placeOrder(sale.fault ?? (bankId ? undefined : i18n.t(i18Key.SELECT_BANK_PLACEHOLDER)), choice => ({
      lines: set => invest.addInsertOrderListRequest(orderList([saleLine({ ...choice, ...sale.sold }, bankId!, set, sale.risks)])),
    }));

  return (
    <OrderPage title={t(i18Key.SELL)} order={order} waits={[wait, sale.limitsWait]} onPlaceOrder={onPlaceOrder}>
      <HeldAmount {...order.scheme} />
      <QuantityFields title={t(i18Key.SELL_TYPE)} sale={sale} />
      <BankField banks={banks} bankId={bankId} onChoose={chooseBank} />
    </OrderPage>
  );
}
