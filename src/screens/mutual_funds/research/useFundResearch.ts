import { useEffect, useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import { useLoad } from '../../../core/store/useLoad';
import { home } from '../../../state/home/slice';
import { fundResearch, type FundResearch } from './fundResearch';

/** Asks once what is known of a scheme. */
export function useFundResearch(schemeId: Id) {
  const { load, trouble } = useLoad<'research'>();
  const [research, setResearch] = useState<FundResearch>();

  async function fetch() {
    const answer = await load('research', home.getValueResearchRequest({ params: { plan_id: schemeId } }));
    if (answer.ok) setResearch(fundResearch(answer.value));
  }
  useEffect(() => void fetch(), []);

  return { research, trouble, retry: () => void fetch() };
}
