import dayjs from 'dayjs';
import type { Id } from '../../../core/api/endpoint';
import { getSipStartDate } from '../../../core/utils/finance';
import { EXCHANGE_IDS, getPaymentCode } from '../../../core/utils/status';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, i18n } from '../../../i18n';
import { invest } from '../../../state/invest/slice';
import { orderList, purchaseLine, sipLine, type Purchase } from '../../mf_orders/orderLines';
import { needsPaymentDetail, needsUpiHandle } from '../../mf_orders/paymentModes';
import type { Order } from '../../mf_orders/placeOrders';
import type { Line } from './lines';
import type { Checkout } from './orderFault';

/** A SIP from the cart runs until the client ends it: so many months are thirty years. */
const INSTALMENTS = 360;
const DATE = 'MM-DD-YYYY';

/** The order for everything on the checkout: one set, with a line for each scheme. `user` places it, perhaps for another member. */
export function cartOrder(checkout: Checkout, user: Id, clientRisk?: Id): Order {
  const { lines, isSip, mode, mandateId } = checkout;
  const accountId = checkout.accountId!;
  const purchaseOf = ({ item, amount, folio }: Line): Purchase => ({ accountId, productId: item.ScriptId, amount, folio });

  return {
    set: {
      ClientTradingID: accountId,
      Description: checkout.rationale,
      GoalAssignID: checkout.portfolioId,
      AddDate: Validator.currentDateTime(),
      AddUser: user,
    },
    payment: mode && (OrderSetId => ({
      OrderSetId,
      PaymentModeId: getPaymentCode(i18n.t(mode)),
      BankId: checkout.bankId,
      PayemtDetail: isSip ? '' : paymentDetail(checkout),
      AddUser: user,
      MandateId: isSip || mode === i18Key.MANDATE ? mandateId : null,
    })),
    lines: set =>
      isSip
        ? invest.addSystematicOrderRequest(orderList(lines.map(line => sipLine(purchaseOf(line), set, planOf(line, checkout)))))
        : invest.addInsertOrderListRequest(
            orderList(lines.map(line => purchaseLine(purchaseOf(line), set, { clientRisk, productRisk: line.riskId ?? null }))),
          ),
  };
}

/** Only what the form asks for: a text that was typed for another way to pay stays here. */
function paymentDetail({ mode, exchangeId, paymentDetail: detail, upiHandle }: Checkout) {
  if (mode && needsPaymentDetail(mode, exchangeId)) return detail;
  return mode && needsUpiHandle(mode, exchangeId) ? upiHandle : '';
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
    EndDate: dayjs(StartDate, DATE).add(30, 'year').format(DATE),
    IsFirstInstallmentProcessed: isFirstInstallment,
  };
}
