import { i18Key, useTranslation } from '../../../i18n';
import { AmountFields } from '../AmountFields';
import { ChoosePaymentMode } from '../ChoosePaymentMode';
import { COUNTS } from './quantity';
import type { SaleForm } from './useSale';

/** Which part of a holding goes: some rupees' worth, some units, or all. */
export function QuantityFields({ title, sale }: { title: string; sale: SaleForm }) {
  const { order, quantity } = sale;
  const { t } = useTranslation();
  return (
    <>
      <ChoosePaymentMode
        label={title}
        Options={COUNTS}
        selectedPaymentOption={quantity.count}
        handlePaymentOptionSelection={sale.chooseCount}
        noOfOptions={3}
      />
      <AmountFields
        order={order}
        productRisk={sale.productRisk}
        label={t(quantity.count)}
        amount={quantity.text}
        setAmount={sale.type}
        showRs={quantity.count === i18Key.AMOUNT}
        isEditable={quantity.count !== i18Key.ALL_UNITS}
      />
    </>
  );
}
