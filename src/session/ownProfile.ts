import type { ClientProfileDetail } from '../core/api/families/profileRecords';
import type { Outcome } from '../core/store/calls';
import { currentState } from '../core/store/current';
import { recordOf } from '../core/store/fields';
import type { Ask } from '../core/store/useAsk';
import { home } from '../state/home/slice';
import { loginUser } from './selectors';

/** The signed-in client's profile. It has loaded with the dashboard, unless that failed. */
export async function ownProfile(ask: Ask): Promise<Outcome<ClientProfileDetail | null | undefined>> {
  const state = currentState();
  const loaded = recordOf(state.Home.clientProfileInfo);
  if (loaded) return { ok: true, value: loaded.ClientProfileDetail };
  const { UserId: clientId, SiteId: siteId } = loginUser(state) ?? {};
  const found = await ask(home.getClientProfileInfoRequest({ clientId, siteId }));
  return found.ok ? { ok: true, value: found.value.ClientProfileDetail } : found;
}
