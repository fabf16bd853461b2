import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '../../core/api/endpoint';
import { navigate } from '../../core/navigation/Navigation';
import { useSelector } from '../../core/store/hooks';
import { useLoad } from '../../core/store/useLoad';
import { i18Key, i18n } from '../../i18n';
import { loginUser } from '../../session/selectors';
import { invest } from '../../state/invest/slice';
import { Popup } from '../../theme/Popup';

type Risk = { RiskID?: Id; RiskType?: string };

/** The client's risk profile. Some distributors take no order without one, and then the client is asked for it at once. */
export function useRiskProfile(clientId: Id) {
  const { load, waitsFor } = useLoad<'risk'>();
  const isMandatory = useSelector(state => Boolean(loginUser(state)?.IsRiskMandatory));
  const [risk, setRisk] = useState<Risk>();

  async function fetch() {
    const latest = await load('risk', invest.getRiskProfileRequest({ clientId }));
    if (!latest.ok) return;
    const riskId = latest.value?.RiskProfileId;
    if (!riskId) return void (isMandatory && askClient());
    const profile = await load('risk', invest.getRiskProfileByIdRequest({ riskId }));
    if (profile.ok) setRisk(profile.value?.[0]);
  }
  function askClient() {
    Popup.error(i18n.t(i18Key.RISK_CONFIGURE_ERROR));
    navigate('InsertRiskProfile', { memberId: clientId, isMemberSelection: false, refreshScreen: fetch });
  }
  const open = useEffectEvent(fetch);
  useEffect(() => void open(), []);

  return {
    risk,
    loading: waitsFor !== undefined,
    /** An order has to wait for the profile. */
    isMissing: isMandatory && !risk?.RiskID,
    askClient,
  };
}
