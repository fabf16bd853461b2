import { useEffect, useState } from 'react';
import type { Question } from '../../../core/store/calls';
import { rowsOf } from '../../../core/store/fields';
import { useNewerMoney } from '../../../core/store/money';
import { troubleOf } from '../../../core/store/trouble';
import { OVERTAKEN, useAsk } from '../../../core/store/useAsk';

/** Asks for a list when the screen opens. It stays undefined until there is an answer; a failure leaves it empty, with a way to ask again. */
export function useRows<Row>(request: () => Question<Row[]>) {
  const ask = useAsk();
  const [rows, setRows] = useState<Row[]>();
  const [asked, setAsked] = useState<number>();
  const [trouble, setTrouble] = useState<string>();

  async function load() {
    const answer = await ask(request());
    if (answer === OVERTAKEN) return;
    setRows(answer.ok ? rowsOf(answer.value) : []);
    setAsked(answer.ok ? answer.asked : undefined);
    setTrouble(troubleOf(answer));
  }
  useEffect(() => void load(), []);
  useNewerMoney(asked, () => void load());
  return { rows, trouble, retry: trouble ? load : undefined };
}
