import { useState } from 'react';
import { i18Key } from '../../../i18n';
import type { OrderParams } from '../openOrder';
import { useLimits } from '../useLimits';
import { useOrderForm } from '../useOrderForm';
import { quantityFault, soldQuantity, type Count } from './quantity';

/** What selling and switching have in common: a part of a holding that goes. */
export function useSale(params: OrderParams) {
  const order = useOrderForm(params, false);
  const { scheme, exchangeId, risk } = order;
  const { limits, ...limitsWait } = useLimits(scheme.ID, exchangeId);
  const [count, setCount] = useState<Count>(i18Key.AMOUNT);
  const [typed, setTyped] = useState('');
  const quantity = { count, text: count === i18Key.ALL_UNITS ? String(scheme.CurrentUnits ?? 0) : typed };

  return {
    order,
    /** Whether the sale suits the client is known with the limits: its banner must not push a page about that is in use. */
    limitsWait,
    productRisk: limits?.RiskId,
    quantity,
    type: setTyped,
    /** A number of rupees is no number of units: the field is emptied. */
    chooseCount(next: Count) {
      setCount(next);
      setTyped('');
    },
    fault: quantityFault(quantity, scheme),
    sold: soldQuantity(quantity, scheme),
    risks: { clientRisk: risk.risk?.RiskID, productRisk: scheme.RiskId },
  };
}
export type SaleForm = ReturnType<typeof useSale>;
