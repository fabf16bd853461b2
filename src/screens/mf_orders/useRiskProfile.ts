import { useEffect, useEffectEvent } from 'react';
import type { Id } from '../../core/api/endpoint';
import { navigate } from '../../core/navigation/Navigation';
import { useSelector } from '../../core/store/hooks';
import { i18Key, i18n } from '../../i18n';
import { loginUser } from '../../session/selectors';
import { Popup } from '../../theme/Popup';
import { useClientRisk } from './useClientRisk';

/** The client's risk profile. Some distributors take no order without one, and then the client is asked for it at once. */
export function useRiskProfile(clientId: Id) {
  const isMandatory = useSelector(state => Boolean(loginUser(state)?.IsRiskMandatory));
  const { latest, profile, risk } = useClientRisk(clientId);

  function askClient() {
    Popup.error(i18n.t(i18Key.RISK_CONFIGURE_ERROR));
    navigate('InsertRiskProfile', { memberId: clientId, isMemberSelection: false, refreshScreen: latest.askAgain });
  }
  const hasNone = isMandatory && latest.answer !== undefined && !latest.answer?.RiskProfileId;
  const open = useEffectEvent(askClient);
  useEffect(() => {
    if (hasNone) open();
  }, [hasNone]);

  return {
    risk,
    loading: latest.loading || profile.loading,
    /** Only needed where an order has to wait for the profile. */
    retry: isMandatory ? (latest.retry ?? profile.retry) : undefined,
    isMissing: isMandatory && !risk?.RiskID,
    askClient,
  };
}
