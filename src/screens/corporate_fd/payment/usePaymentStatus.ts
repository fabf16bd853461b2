import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import { useAsk } from '../../../core/store/useAsk';
import { closeDeposit } from './openDeposits';
import { paymentStatus } from './paymentStatus';

/** Milliseconds between two questions, and until the issuer's page gives up. */
const PAUSE = 2000;
const PATIENCE = 600_000;

/** `expired` when the issuer still waited at the end, `unknown` when nobody could say. */
export type PaymentEnd = { result: 'paid' | 'failed' | 'expired' | 'unknown'; at: Date };

/** Asks how the payment went until that is settled, through lost connections and maintenance, as long as its page is open. */
export function usePaymentStatus(transactionNO: Id) {
  const ask = useAsk();
  const [end, setEnd] = useState<PaymentEnd>();

  const status = useEffectEvent(() => paymentStatus(ask, transactionNO));
  useEffect(() => {
    const opened = Date.now();
    let timer = setTimeout(check, PAUSE);
    async function check() {
      const result = await status();
      const isSettled = result === 'paid' || result === 'failed';
      const isOver = isSettled || Date.now() - opened >= PATIENCE;
      // Behind his bank's app the client reads no news, and the system may end this one before he comes back.
      if (!isOver || AppState.currentState !== 'active') return void (timer = setTimeout(check, PAUSE));
      if (isSettled) void closeDeposit(transactionNO); // he knows, should he close the app now
      setEnd({ result: isSettled ? result : result === 'pending' ? 'expired' : 'unknown', at: new Date() });
    }
    return () => clearTimeout(timer);
  }, []);

  return end;
}
