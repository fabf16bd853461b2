import { useEffect, useState } from 'react';
import { Navigation } from '../core/navigation/Navigation';
import { currentState, dispatch } from '../core/store/current';
import { tellTrouble } from '../core/store/trouble';
import { useAsk } from '../core/store/useAsk';
import { useOneRun } from '../core/store/useOneRun';
import { nextTurn } from '../core/utils/nextTurn';
import { Storage } from '../core/utils/Storage';
import { CONST } from '../theme/constants';
import { clientsByEmailBody, distributorListBody, switchLoginBody } from './bodies';
import type { DistributorRow } from './records';
import { loginUser, siteId } from './selectors';
import { NOTHING_FOUND } from './signIn';
import { session } from './slice';
import { switchSession } from './switchSession';
import { tellRefusal } from './tellRefusal';

const storedPassword = () => currentState().Auth.userIdPassword?.password;

/** The distributors that know an e-mail address, and the way on to the one that the client chooses. */
export function useDistributors(email: string | undefined) {
  const ask = useAsk();
  const [sites, setSites] = useState<DistributorRow[]>([]);
  const [chosen, setChosen] = useState<number | null>(null);
  const { run, isRunning } = useOneRun();
  const [isLoaded, setIsLoaded] = useState(false);

  async function fetchDistributors() {
    const address = email ?? (await Storage.getItem<string>(CONST.STORAGE.EMAIL).catch(() => null)) ?? '';
    const found = await ask(session.getDistributorListRequest(distributorListBody(address, storedPassword())));
    if (found.ok) setSites(found.value.SiteInfo_ ?? []);
    else tellRefusal(found, NOTHING_FOUND);
  }
  useEffect(() => {
    void fetchDistributors().finally(() => setIsLoaded(true));
    if (email) Storage.setItem(CONST.STORAGE.EMAIL, email).catch(() => {});
  }, []);

  const onContinue = () => void (chosen !== null && run(() => enter(chosen)));

  async function enter(site: number) {
    const ownEmail = loginUser(currentState())?.Email ?? ''; // the switch replaces the user
    if (!(await switchSession(ask, switchLoginBody(email ?? '', storedPassword(), site)))) return;
    const [branded, members] = await Promise.all([
      ask(session.getAppDataRequest({ siteId: siteId(currentState()) })),
      ask(session.getClientsByEmailRequest(clientsByEmailBody(ownEmail, storedPassword(), site))),
    ]);
    if (!branded.ok) return tellTrouble(branded); // else the last site's colours, plans and exchange would stay
    if (!members.ok) return tellRefusal(members, NOTHING_FOUND);
    const only = Array.isArray(members.value) && members.value.length === 1 ? members.value[0] : undefined;
    if (!only) return Navigation.navigate('MembersList');
    dispatch(session.setSelectedMembers([only.ID]));
    dispatch(session.storeLoggedInUserId(only.ID));
    await nextTurn();
    Navigation.reset(0, [{ name: 'Dashboard' }]);
  }

  return { sites, chosen, onSelectSite: setChosen, waiting: !isLoaded || isRunning, onContinue };
}
