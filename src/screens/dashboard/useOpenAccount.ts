import { useState } from 'react';
import { navigate } from '../../core/navigation/Navigation';
import { currentState } from '../../core/store/current';
import { recordOf } from '../../core/store/fields';
import { useDispatch } from '../../core/store/hooks';
import { useAsk } from '../../core/store/useAsk';
import { GlobalFunctions } from '../../core/utils/GlobalFunctions';
import { splitName } from '../../core/utils/splitName';
import type { ClientDetail } from '../../session/openingRecords';
import { session } from '../../session/slice';
import { CONST } from '../../theme';

/** Milliseconds until the loader has gone and the first step of account opening may come. */
const PAUSE = 500;

/** What the back end knows of a client goes ahead of him to the steps of account opening. */
export function useOpenAccount() {
  const dispatch = useDispatch();
  const ask = useAsk();
  const [waiting, setWaiting] = useState(false);

  async function openAccount() {
    const profile = recordOf(currentState().Home.clientProfileInfo)?.ClientProfileDetail;
    const [firstName, middleName, lastName] = splitName(profile?.ClientName);
    setWaiting(true);
    const found = await ask(
      session.getClientDetailForOnBoardingRequest({
        firstName, middleName, lastName,
        email: profile?.PrimaryEmailId || '',
        phone: profile?.PrimaryMobileNo || '',
        siteId: CONST.MAIN_SITE_ID,
      }),
    );
    if (found.ok) store(found.value, profile?.PanNo ?? '');
    setWaiting(false);
    setTimeout(() => currentState().Auth.isLogined && navigate('AddPanCard'), PAUSE);
  }

  function store(detail: ClientDetail, PANNO: string) {
    const isKnown = detail.StatusCode === 1 && detail.ProspectId && detail.ClientMaster?.[0]?.ClientId;
    if (!isKnown) return dispatch(session.setClientMasterData({ ClientMasterDto: { PANNO } }));

    const master = GlobalFunctions.getClientMasterData(detail);
    const { ClientId, CLIENTNAME, EMAIL: Email, MOBILE: Phone } = master.ClientMasterDto;
    const [FirstName, MiddleName, LastName] = splitName(CLIENTNAME);
    dispatch(session.setClientMasterData(master));
    return dispatch(session.setProspectDataRequest({ prospect: { ID: detail.ProspectId, ClientId, FirstName, MiddleName, LastName, Email, Phone } }));
  }

  return { waiting, openAccount };
}
