import { useEffect, useState } from 'react';
import type { CallAction } from '../../../core/store/calls';
import { useAsk } from '../../../core/store/useAsk';

/** Asks for a list when the screen opens. It stays undefined until there is an answer; a failure leaves it empty. */
export function useRows<Row>(request: () => CallAction<any, Row[]>) {
  const ask = useAsk();
  const [rows, setRows] = useState<Row[]>();
  useEffect(() => void ask(request()).then(answer => setRows(answer.ok ? answer.value : [])), []);
  return rows;
}
