import type { CallAction, Outcome } from '../../core/store/calls';
import type { Ask } from '../../core/store/useAsk';

/** Milliseconds, more than an exchange takes. Some phones would wait for an answer for ever. */
const PATIENCE = 90_000;

/** Asks, and gives up after a while. Nobody knows then whether the question has arrived. */
export const inTime =
  (ask: Ask): Ask =>
  <R>(request: CallAction<any, R>) =>
    new Promise<Outcome<R>>(resolve => {
      const timer = setTimeout(() => resolve({ ok: false }), PATIENCE);
      void ask(request).then(outcome => {
        clearTimeout(timer);
        resolve(outcome);
      });
    });
