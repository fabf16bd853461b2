import { i18Key, useTranslation } from '../../../i18n';
import { PaymentFields } from '../PaymentFields';
import { AmountFields } from '../AmountFields';
import { OrderPage } from '../OrderPage';
import { usePurchase } from './usePurchase';

/** Buys units of a scheme for a lump sum. */
export function PurchaseMF() {
  const { t } = useTranslation();
  const { order, waits, productRisk, amount, setAmount, payment, onPlaceOrder } = usePurchase();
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
