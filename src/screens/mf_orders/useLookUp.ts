import { useEffect, useEffectEvent, useState } from 'react';
import type { CallAction } from '../../core/store/calls';
import { useLoad } from '../../core/store/useLoad';

/**
 * Asks the back end, and asks anew whenever the question changes:
 *
 *     const { answer, loading } = useLookUp(account && invest.getBankListRequest({ clientTradeId: account.value, ... }));
 *
 * An answer stands only as long as its question: nothing of another client, folio or account is ever on the form.
 */
export function useLookUp<R>(request: CallAction<any, R> | undefined) {
  const { load } = useLoad();
  const question = request && JSON.stringify(request);
  const [found, setFound] = useState<{ question?: string; answer?: R }>({});

  async function ask() {
    if (!request) return;
    const outcome = await load('answer', request);
    setFound({ question, answer: outcome.ok ? outcome.value : undefined });
  }
  const follow = useEffectEvent(ask);
  useEffect(() => void follow(), [question]);

  const isSettled = question === found.question;
  return { answer: isSettled ? found.answer : undefined, loading: request !== undefined && !isSettled, askAgain: ask };
}
