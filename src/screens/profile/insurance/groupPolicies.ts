import type { InsuranceAnswer, InsurancePolicy } from '../../../core/api/families/portfolioRecords';

export type PolicyGroup = { clientId: number; policies: InsurancePolicy[] };

/** Policies by who holds them, in the order of the holders' ids. `TotalCount` has the last word on whether there are any. */
export function groupPolicies({ TotalCount, Data }: InsuranceAnswer): PolicyGroup[] {
  const groups = new Map<number, InsurancePolicy[]>();
  for (const policy of (Number(TotalCount) > 0 && Data) || [])
    groups.set(policy.ClientId, [...(groups.get(policy.ClientId) ?? []), policy]);
  return [...groups].map(([clientId, policies]) => ({ clientId, policies })).sort((a, b) => a.clientId - b.clientId);
}
