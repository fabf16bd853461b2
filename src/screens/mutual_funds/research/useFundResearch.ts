import { useMemo } from 'react';
import { useLookUp } from '../../../core/store/useLookUp';
import { home } from '../../../state/home/slice';
import { fundResearch } from './fundResearch';
import type { MfInvestDetailsParams } from './MfInvestDetails';

/** What is known of a scheme. While research is down that is what the client picked it by: enough for an order. */
export function useFundResearch({ value, Name, Code }: MfInvestDetailsParams['MfInfo'] = {}) {
  const { answer, loading, trouble, retry } = useLookUp(home.getValueResearchRequest({ params: { plan_id: value ?? '' } }));
  const research = useMemo(() => fundResearch(answer, { Name, Code }), [answer, Name, Code]);
  return { research: loading ? undefined : research, trouble, retry };
}
