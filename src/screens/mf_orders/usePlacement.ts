import { useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import type { OrderPlacementResult } from '../../core/api/families/orderRecords';
import { useDispatch } from '../../core/store/hooks';
import { useOneRun } from '../../core/store/useOneRun';
import { i18Key, i18n } from '../../i18n';
import { Popup } from '../../theme/Popup';
import { exchangeName } from './exchangeName';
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

/** Places the order of a form and leads to its payment. It goes on when the client leaves the form, and tells him the end in any case. */
export function usePlacement() {
  const dispatch = useDispatch();
  const { run, isRunning: isPlacing, isOpen } = useOneRun();
  /** What the form has to say: the order is placed, or nobody knows. */
  const [end, setEnd] = useState<{ placed?: OrderPlacementResult; doubt?: string }>({});

  async function place(order: Order, { exchangeId, mode, clientId, orders }: Way) {
    const placement = await run(() => placeOrders(dispatch, order));
    if (!placement) return;

    if (!placement.isPlaced) {
      // A toast is gone after a moment, and then a second order is one press away.
      return placement.isInDoubt && isOpen.current ? setEnd({ doubt: placement.trouble }) : Popup.error(placement.trouble);
    }
    const { result, orderSetId } = placement;
    const hasLeftForm = !isOpen.current;
    // Nowhere else can every order be paid: its page comes after a client who has left the form, too.
    if (result.PaymentLink && isPaidOnline(mode, exchangeId)) {
      return openPayment({ paymentLink: result.PaymentLink, orderSetId, orders, clientId, hasLeftForm });
    }
    if (hasLeftForm) return Popup.success(i18n.t(i18Key.ORDER_TEXT) + i18n.t(exchangeName(exchangeId)));
    return setEnd({ placed: result });
  }

  return { place, isPlacing, end, forgetEnd: () => setEnd({}) };
}
export type PlacementEnd = Pick<ReturnType<typeof usePlacement>, 'end' | 'forgetEnd'>;
