import { useNavigation } from '@react-navigation/native';
import { navigate } from '../../core/navigation/Navigation';
import { currentState, dispatch } from '../../core/store/current';
import { loosely1 } from '../../core/store/loosely';
import { tellTrouble } from '../../core/store/trouble';
import { useAsk } from '../../core/store/useAsk';
import { useOneRun } from '../../core/store/useOneRun';
import { splitName } from '../../core/utils/splitName';
import { textOf } from '../../core/utils/texts';
import { clientRecord } from '../../session/clientRecord';
import type { ClientDetail, ClientFields } from '../../session/openingRecords';
import { ownDetail } from '../../session/ownDetail';
import { ownProfile } from '../../session/ownProfile';
import { loginUser, siteRecord } from '../../session/selectors';
import { session } from '../../session/slice';
import { CONST } from '../../theme/constants';
import { openEndPage } from './ends/openEndPage';
import { ownAccount } from './ownAccount';
import { isPanAlone } from './record';

/** What the back end knows of a client goes ahead of him to the steps of account opening. Who has an account already comes to their end. */
export function useOpenAccount() {
  const ask = useAsk();
  /** Who has gone elsewhere stays there: perhaps in the steps themselves, to which another page has led him. */
  const { isFocused } = useNavigation();
  const { run, isRunning } = useOneRun();

  async function openAccount() {
    const account = await ownAccount(ask);
    if (!isFocused()) return undefined;
    if (!account.ok) return tellTrouble(account);
    if (account.value) return openEndPage(siteRecord(currentState())?.SiteId, { tradeCode: account.value.TradeCode });

    const { clientMasterData: held, takenClientMaster: taken } = currentState().Auth;
    const found = await findClient();
    if (!isFocused() || (!found.ok && found.reason === 'dropped')) return undefined; // or his session has ended
    // The steps send the whole record back: without one they would write an empty one over the client's own.
    if (!found.ok && !held) return tellTrouble(found);
    // What he has answered goes before what the back end has, if it had not taken that when it was asked.
    const isSaved = held === currentState().Auth.clientMasterData && JSON.stringify(held) === JSON.stringify(taken);
    if (found.ok) store(found.value.detail, found.value.panCard, isSaved);
    navigate('AddPanCard');
  }

  async function findClient() {
    const profile = await ownProfile(ask);
    if (!profile.ok) return profile;
    const { ClientName, PrimaryEmailId, PrimaryMobileNo, PanNo } = profile.value ?? {};
    const [firstName, middleName, lastName] = splitName(ClientName);
    const found = await ask(
      session.getClientDetailForOnBoardingRequest({
        firstName,
        middleName,
        lastName,
        email: PrimaryEmailId || '',
        phone: textOf(PrimaryMobileNo),
        siteId: CONST.MAIN_SITE_ID,
      }),
    );
    return found.ok ? { ok: true as const, value: { detail: found.value, panCard: PanNo ?? '' } } : found;
  }

  function store(found: ClientDetail | null, PANNO: string, isSaved: boolean) {
    const detail = ownDetail(found, { PANNO, ClientId: loginUser(currentState())?.UserId });
    const isKnown = loosely1(detail?.StatusCode) && detail?.ProspectId && detail.ClientMaster?.[0]?.ClientId;
    if (!isKnown) {
      // What he has answered stays: "unknown" may be an error as well.
      const held = currentState().Auth.clientMasterData;
      if (!held || isPanAlone(held)) dispatch(session.setClientMasterData({ ClientMasterDto: { PANNO } }));
      return;
    }
    const record = clientRecord(detail);
    if (isSaved) dispatch(session.setClientMasterData(record));
    const { ClientId, CLIENTNAME, EMAIL: Email, MOBILE: Phone }: ClientFields = record.ClientMasterDto;
    const [FirstName, MiddleName, LastName] = splitName(CLIENTNAME);
    dispatch(
      session.setProspectDataRequest({ prospect: { ID: detail.ProspectId, ClientId, FirstName, MiddleName, LastName, Email, Phone } }),
    );
  }

  return { waiting: isRunning, openAccount: () => run(openAccount) };
}
