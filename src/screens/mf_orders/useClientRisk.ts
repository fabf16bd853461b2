import type { Id } from '../../core/api/endpoint';
import { useLookUp } from '../../core/store/useLookUp';
import { invest } from '../../state/invest/slice';

/** The client's latest risk profile, if he has one: `latest` names it, `profile` says how bold he is. */
export function useClientRisk(clientId: Id) {
  const latest = useLookUp(invest.getRiskProfileRequest({ clientId }));
  const riskId = latest.answer?.RiskProfileId;
  const profile = useLookUp(riskId ? invest.getRiskProfileByIdRequest({ riskId }) : undefined);
  return { latest, profile, risk: profile.answer?.[0] };
}
