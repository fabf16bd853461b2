import type { TradingAccount } from '../../core/api/families/portfolioRecords';
import type { Outcome } from '../../core/store/calls';
import { currentState } from '../../core/store/current';
import type { Ask } from '../../core/store/useAsk';
import { loginUser } from '../../session/selectors';
import { home } from '../../state/home/slice';

/**
 * The account with which the client invests, if he has one. It can be there without his knowing: the answer to his registration was
 * lost, or the app was closed before it came. The dashboard and the profile offer him to open one by the same list.
 */
export async function ownAccount(ask: Ask): Promise<Outcome<TradingAccount | undefined>> {
  const { UserId: clientId = '', SiteId: siteId } = loginUser(currentState()) ?? {};
  const found = await ask(home.getClientUCCListRequest({ clientId, siteId }));
  return found.ok ? { ok: true, value: found.value[0] } : found;
}
