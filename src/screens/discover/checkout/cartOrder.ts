import dayjs from 'dayjs';
import type { Id } from '../../../core/api/endpoint';
import { dayText } from '../../../core/utils/days';
import { getSipStartDate } from '../../../core/utils/finance';
import { EXCHANGE_IDS } from '../../../core/utils/status';
import { numberText } from '../../../core/utils/typedNumbers';
import { invest } from '../../../state/invest/slice';
import { orderList, purchaseLine, sipLine, type Purchase } from '../../mf_orders/orderLines';
import { orderSet } from '../../mf_orders/orderSet';
import { paymentOf } from '../../mf_orders/paymentOf';
import type { Order } from '../../mf_orders/placeOrders';
import type { Line } from './lines';
import type { Checkout } from './orderFault';

/** A SIP from the cart runs until the client ends it: so many months are thirty years. */
const INSTALMENTS = 360;

/** The order for everything on the checkout: one set, with a line for each scheme. `user` places it, perhaps for another member. */
export function cartOrder(checkout: Checkout, user: Id, clientRisk?: Id): Order {
  const { lines, isSip, mode, mandateId } = checkout;
  const accountId = checkout.accountId!;
  const purchaseOf = ({ item, amount, folio }: Line): Purchase => ({
    accountId,
    productId: item.ScriptId,
    amount: numberText(amount),
    folio,
  });

  return {
    set: orderSet({ ...checkout, accountId }, user),
    payment:
      mode &&
      (OrderSetId => {
        const payment = paymentOf({ ...checkout, mode }, OrderSetId, user);
        return isSip ? { ...payment, MandateId: mandateId } : payment;
      }),
    lines: set =>
      isSip
        ? invest.addSystematicOrderRequest(orderList(lines.map(line => sipLine(purchaseOf(line), set, planOf(line, checkout)))))
        : invest.addInsertOrderListRequest(
            orderList(lines.map(line => purchaseLine(purchaseOf(line), set, { clientRisk, productRisk: line.riskId ?? null }))),
          ),
  };
}

function planOf({ sipDay = '' }: Line, { exchangeId, bankId, mandateId, isFirstInstallment }: Checkout) {
  const StartDate = getSipStartDate(sipDay, isFirstInstallment);
  return {
    BankId: exchangeId === EXCHANGE_IDS.NSE ? '' : (bankId ?? ''),
    MandateId: mandateId!,
    FrequencyType: 'MONTHLY',
    NumOfInstallment: INSTALMENTS,
    SIPDay: sipDay,
    StartDate,
    EndDate: thirtyYearsAfter(StartDate),
    IsFirstInstallmentProcessed: isFirstInstallment,
  };
}

/** Dates are "MM-DD-YYYY", which not every engine reads. */
function thirtyYearsAfter(date: string) {
  const [month, day, year] = date.split('-').map(Number);
  return dayText(dayjs(new Date(year, month - 1, day)).add(30, 'year'));
}
