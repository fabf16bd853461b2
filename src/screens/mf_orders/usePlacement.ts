import { useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { OrderPlacementResult } from '../../core/api/families/orderRecords';
import { useHeldRun } from '../../core/store/useHeldRun';
import { Popup } from '../../theme/Popup';
import { openPayment } from './openPages';
import { isPaidOnline, type PaymentMode } from './paymentModes';
import { placeOrders, type Order } from './placeOrders';

type Way = {
  exchangeId?: Id | null;
  /** Absent when nothing is paid now. */
  mode?: PaymentMode;
  /** Whose order it is. */
  clientId: Id;
  /** How many lines it has, when it is more than one. */
  orders?: number;
};

/** Places the order of a form, leads to its payment, or tells its client how it ended. He can't leave the form before. */
export function usePlacement(send = placeOrders) {
  const { run, isRunning: isPlacing } = useHeldRun();
  /** What the form has to say: the order is placed, or nobody knows. */
  const [end, setEnd] = useState<{ placed?: OrderPlacementResult; doubt?: string }>({});

  async function place(order: Order, { exchangeId, mode, clientId, orders }: Way) {
    const placement = await run(() => send(order));
    if (!placement) return;

    // Not as a toast in doubt: that is gone after a moment, and then a second order is one press away.
    if (!placement.isPlaced) return placement.isInDoubt ? setEnd({ doubt: placement.trouble }) : Popup.error(placement.trouble);
    const { result, orderSetId } = placement;
    if (!result.PaymentLink || !isPaidOnline(mode, exchangeId)) return setEnd({ placed: result });
    return openPayment({ paymentLink: result.PaymentLink, orderSetId, orders, clientId });
  }

  return { place, isPlacing, end, forgetEnd: () => setEnd({}) };
}
export type PlacementEnd = Pick<ReturnType<typeof usePlacement>, 'end' | 'forgetEnd'>;
