/*
 * Holds what the client fills in for a SIP and derives the rest on each render. The plan's
 * frequency selects a row of limits and days, and the plan with the exchange and the mandate's end
 * gives the term. On placing, `sipFault` judges these values, and `placeOrder` gets its answer
 * together with functions that build the payment and the order line.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { EXCHANGE_IDS } from '../../../core/utils/status';
import { numberText } from '../../../core/utils/typedNumbers';
import { i18Key } from '../../../i18n';
import { NEW_FOLIO } from '../../../state/invest/calls/folios';
import { invest } from '../../../state/invest/slice';
import { debitedBank } from '../debitedBank';
import type { OrderParams } from '../openOrder';
import { orderList, sipLine } from '../orderLines';
import { paymentModes } from '../paymentModes';
import { paymentOf } from '../paymentOf';
import { useBanks } from '../useBanks';
import { useMandates } from '../useMandates';
import { useOrderForm } from '../useOrderForm';
import { useRupees } from '../useRupees';
import { sipFault } from './sipFault';
import { changed, termFields, termOf, type Plan } from './term';
import { useFrequencies } from './useFrequencies';

/** A purchase that repeats. A mandate pays the instalments; on NSE the first one can be paid with the order. */
export function useSip(params: OrderParams) {
  const order = useOrderForm(params, true);
  const { scheme, clientId, userId, folio, account, exchangeId, form } = order;
  const isOnNse = exchangeId === EXCHANGE_IDS.NSE;

  const [plan, setPlan] = useState<Plan>({ frequency: '', instalments: '', isEndless: false });
  const { frequencies, frequency, sipDays, ...frequencyWait } = useFrequencies(scheme.ID, exchangeId, plan.frequency);
  const [chosenDay, chooseDay] = useState<string>();
  // A day counts only while it is on offer: after a change of frequency or exchange, one that is
  // not listed reads as not chosen.
  const sipDay = sipDays.find(day => day === chosenDay);
  const [typed, setAmount] = useRupees(frequency?.SIP_MINIMUM_INSTALLMENT_AMOUNT);
  const amount = numberText(typed);

  const mandates = useMandates(clientId, account);
  const [isFirstNow, setFirstNow] = useState(false);
  // An effect event reads the latest exchange and folio without making the folio a trigger. It
  // only ever switches the choice on, so the client's own unticking lasts until the exchange
  // changes.
  const followExchange = useEffectEvent(() => {
    if (isOnNse && folio === NEW_FOLIO.FolioNo) setFirstNow(true);
  });
  useEffect(() => followExchange(), [exchangeId]);
  const isPaidNow = isOnNse && isFirstNow;
  const ownBanks = useBanks(clientId, isOnNse ? account?.value : undefined);
  // When the mandate pays, the bank follows from the mandate chosen.
  const banks = form.mode === i18Key.MANDATE ? debitedBank(ownBanks, mandates.mandate) : ownBanks;
  // The name comes from the row found, not from the plan: a frequency that this exchange lacks
  // becomes '', which is never capped.
  const current = { ...plan, frequency: frequency?.SIP_FREQUENCY ?? '' };
  const term = termOf(current, exchangeId, mandates.mandate?.endDate);

  // The updater form builds on the latest plan, so two changes in a row both count.
  const changePlan = (part: Partial<Plan>) => setPlan(before => changed(before, part));

  function onPlaceOrder() {
    const { mandateId } = mandates;
    const { bankId } = banks;
    const fault = sipFault({ frequency, amount, sipDay, isEndless: plan.isEndless, term, mandateId, needsBank: isPaidNow, bankId });
    order.placeOrder(fault, choice => ({
      mode: isPaidNow ? form.mode : undefined,
      payment: isPaidNow
        ? orderSetId => {
            // The set's id is taken out to be sent again under another spelling, `OrderSetID`.
            const { OrderSetId, ...payment } = paymentOf({ ...form, exchangeId, bankId }, orderSetId, userId);
            return { ...payment, OrderSetID: OrderSetId, PayemtDetail: '', MandateId: mandateId };
          }
        : undefined,
      lines: set => {
        const purchase = { ...choice, amount, dividend: scheme.dividentReinvestment };
        // A daily SIP has no day and sends 0. The `!` relies on `sipFault` having named a missing
        // mandate, and on no line being built after a fault.
        const fields = { ...termFields(current, term), SIPDay: Number(sipDay ?? 0), BankId: '', MandateId: mandateId! };
        const line = sipLine(purchase, set, { ...fields, IsFirstInstallmentProcessed: isFirstNow });
        return invest.addSystematicOrderRequest(orderList([{ ...line, Unit: null }]));
      },
    }));
  }

  return {
    order,
    waits: [frequencyWait, mandates, banks],
    frequencies,
    frequency,
    sipDays,
    sipDay,
    chooseDay,
    amount: typed,
    setAmount,
    plan,
    changePlan,
    term,
    mandates,
    isFirstNow,
    toggleFirst: () => setFirstNow(!isFirstNow),
    payment: isPaidNow ? { modes: paymentModes(exchangeId, true), mode: form.mode, banks, mandates } : undefined,
    onPlaceOrder,
  };
}
