import { i18Key, useTranslation } from '../../../i18n';
import { AmountFields } from '../AmountFields';
import type { OrderRoute } from '../openOrder';
import { OrderPage } from '../OrderPage';
import { PaymentFields } from '../PaymentFields';
import { usePurchase } from './usePurchase';

/** Buys units of a scheme for a lump sum. */
export function PurchaseMF({ route: { params } }: OrderRoute) {
  const { t } = useTranslation();
  const { order, waits, productRisk, amount, setAmount, payment, onPlaceOrder } = usePurchase(params);
  const { form, change } = order;

  return (
    <OrderPage title={t(i18Key.MF_TITLE)} order={order} waits={waits} onPlaceOrder={onPlaceOrder}>
      <AmountFields
        order={order}
        productRisk={productRisk}
        label={t(i18Key.INVESTMENT_AMT)}
        amount={amount}
        setAmount={setAmount}
        showRs
        showMoneyOption
      />
      <PaymentFields {...payment} exchangeId={order.exchangeId} form={form} change={change} />
    </OrderPage>
  );
}
