import { numberText } from '../../../core/utils/typedNumbers';
import { i18Key } from '../../../i18n';
import { invest } from '../../../state/invest/slice';
import { leastAmount, paymentFault, wholeAmountFault } from '../faults';
import type { OrderParams } from '../openOrder';
import { orderList, purchaseLine } from '../orderLines';
import { paymentModes } from '../paymentModes';
import { paymentOf } from '../paymentOf';
import { useBanks } from '../useBanks';
import { useLimits } from '../useLimits';
import { useMandates } from '../useMandates';
import { useOrderForm } from '../useOrderForm';
import { useRupees } from '../useRupees';

/** A purchase for a lump sum, paid at once. */
export function usePurchase(params: OrderParams) {
  const order = useOrderForm(params, true);
  const { scheme, clientId, userId, folio, account, exchangeId, form, risk } = order;
  const { limits, ...limitsWait } = useLimits(scheme.ID, exchangeId);
  const least = leastAmount(limits, folio);
  const [typed, setAmount] = useRupees(least);
  const amount = numberText(typed);

  const banks = useBanks(clientId, account?.value);
  const mandates = useMandates(clientId, banks.bankId ? account : undefined, banks.bankId);
  const modes = paymentModes(exchangeId);
  const mode = modes.includes(form.mode) ? form.mode : i18Key.NET_BANKING;
  const payment = { ...form, mode, exchangeId, bankId: banks.bankId, mandateId: mandates.mandateId };

  const onPlaceOrder = () =>
    order.placeOrder(wholeAmountFault(amount, least) ?? paymentFault(payment), choice => ({
      mode,
      payment: orderSetId => paymentOf(payment, orderSetId, userId),
      lines: set => {
        const purchase = { ...choice, amount, dividend: scheme.dividentReinvestment };
        const risks = { clientRisk: risk.risk?.RiskID, productRisk: limits?.RiskId };
        return invest.addInsertOrderListRequest(orderList([purchaseLine(purchase, set, risks)]));
      },
    }));

  return {
    order,
    waits: [banks, limitsWait, ...(mode === i18Key.MANDATE ? [mandates] : [])],
    productRisk: limits?.RiskId,
    amount: typed,
    setAmount,
    payment: { modes, mode, banks, mandates },
    onPlaceOrder,
  };
}
