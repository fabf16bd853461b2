import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import { useAsk } from '../../../core/store/useAsk';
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
      if (result === 'paid' || result === 'failed') return setEnd({ result, at: new Date() });
      if (Date.now() - opened >= PATIENCE) return setEnd({ result: result === 'pending' ? 'expired' : 'unknown', at: new Date() });
      timer = setTimeout(check, PAUSE);
    }
    return () => clearTimeout(timer);
  }, []);

  return end;
}
