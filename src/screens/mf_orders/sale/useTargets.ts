import { useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import { rowsOf } from '../../../core/store/fields';
import { useLookUp } from '../../../core/store/useLookUp';
import { SCHEME_OPTIONS, type SchemeOption } from '../schemeOptions';
import { getTargets } from './getTargets';

/** The schemes of a fund house that a holding can be switched to. A scheme of another option is never chosen. */
export function useTargets(amc: Id | null | undefined, exchangeId: Id | undefined) {
  const [option, chooseOption] = useState<SchemeOption>(SCHEME_OPTIONS[0]);
  const [chosen, chooseTarget] = useState<Id>();
  const { answer, loading, retry } = useLookUp(
    exchangeId ? getTargets({ amc: amc ?? '', plan: 'regular', option, exchangeId }) : undefined,
  );
  const targets = rowsOf(answer?.ProductList);

  return { option, chooseOption, targets, targetId: targets.find(({ ID }) => ID === chosen)?.ID, chooseTarget, loading, retry };
}
