import { useMemo } from 'react';
import type { Id } from '../../../core/api/endpoint';
import { useLookUp } from '../../../core/store/useLookUp';
import { home } from '../../../state/home/slice';
import { fundResearch } from './fundResearch';

/** What is known of a scheme. */
export function useFundResearch(schemeId: Id) {
  const { answer, loading, trouble, retry } = useLookUp(home.getValueResearchRequest({ params: { plan_id: schemeId } }));
  const research = useMemo(() => fundResearch(answer), [answer]);
  return { research: loading || trouble ? undefined : research, trouble, retry };
}
