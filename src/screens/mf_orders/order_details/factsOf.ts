/*
 * Turns an order into pairs of label and value, in the order they are to be shown. Labels stay
 * keys, while dates, amounts and yes or no are already written out as text. The caller passes in
 * how amounts are written, and the order itself is only read.
 */
import { writeDay } from '../../../core/utils/days';
import { joined } from '../../../core/utils/texts';
import { i18Key, i18n } from '../../../i18n';
import { isKnown, type ShownOrder } from './shownOrder';

type Fact = [label: string, value: string | number | null | undefined];
type AmountText = (amount?: number | null) => string;

export const dateText = (date: string | null | undefined) => writeDay(date) || '-';

const DATE_LABELS = new Map<string | undefined, string>([
  ['Switch', i18Key.SWITCH_DATE],
  ['STP', i18Key.STP_DATE],
  ['SWP', i18Key.SWP_DATE],
]);
/**
 * These are dated by their start and show a bare amount, without quantity and price.
 */
const REPEATING: readonly (string | undefined)[] = ['SIP', 'STP', 'SWP'];

export const repeats = ({ Transaction }: ShownOrder) => REPEATING.includes(Transaction);

/** What was ordered. The labels are keys of texts. */
export function orderFacts(order: ShownOrder, amountText: AmountText): Fact[] {
  const { Transaction, UsedByCFD, Amount, Quantity, Price } = order;
  // A row that doesn't apply is `false` and is filtered out below; one whose value is merely
  // missing stays. While the order isn't known the amount is left out, not shown as zero. A
  // purchase of 500 at 10.25 without a quantity gives '₹500 / 0 / ₹10.25'.
  const facts: (Fact | false)[] = [
    !UsedByCFD && [i18Key.ORDER_TYPE, Transaction],
    [DATE_LABELS.get(Transaction) ?? i18Key.DATE, dateText(repeats(order) ? order.StartDate : order.TransactionDate)],
    UsedByCFD === true && [i18Key.ORDER_TYPE, order.OrderType],
    (Transaction === 'Switch' || Transaction === 'STP') && [i18Key.TO_SCHEME, order.ToDisplayName],
    Transaction === 'SIP' && [i18Key.SIP_DAY, order.SIPDay],
    Transaction === 'SIP' && [i18Key.REG_DATE, dateText(order.TransactionDate)],
    !UsedByCFD && [i18Key.UCC, order.TradeCode],
    isKnown(order) &&
      (repeats(order) || UsedByCFD
        ? [i18Key.AMOUNT, amountText(Amount)]
        : [i18Key.AMOUNT_PRICE, `${amountText(Amount)} / ${Quantity ?? 0} / ${amountText(Price)}`]),
  ];
  // The last resort is the third part of the name: 'Issuer - 12 - Cumulative' gives 'Cumulative'.
  // A name with fewer parts gives no row.
  const scheme = UsedByCFD && (order.SchemeType || order.scheme || order.Name?.split(' - ')[2]);
  return [...facts.filter(fact => fact !== false), ...(scheme ? [[i18Key.SCHEME_TYPE, scheme] satisfies Fact] : [])];
}

const yesOrNo = (flag: unknown) => i18n.t(flag ? i18Key.YES : i18Key.NO);

/** How the instalments of a SIP are paid. */
export function sipFacts(order: ShownOrder): Fact[] {
  const { BankName, AccNo, MandateNumber, MandateAmount, MandateStatus } = order;
  // Compared with null, so that a mandate of 0 is still written.
  const amount = MandateAmount != null && `(${i18n.t(i18Key.MADATE_AMOUNT)}:-${MandateAmount})`;
  return [
    [i18Key.BANK_NAME, joined([BankName, AccNo && `xxxx${String(AccNo).slice(-4)}`], '\n')],
    [i18Key.MANDATE, joined([joined([BankName, MandateNumber], '-'), amount, MandateStatus], '\n')],
    [i18Key.FIRST_INSTALLMENT, yesOrNo(order.FirstOrderStatus)],
    [i18Key.STEP_UP_SIP, yesOrNo(order.StepupOrder)],
  ];
}
