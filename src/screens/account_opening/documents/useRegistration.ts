import type { Outcome } from '../../../core/store/calls';
import { dispatch } from '../../../core/store/current';
import { useDispatch } from '../../../core/store/hooks';
import { refusalOf } from '../../../core/store/refusalOf';
import { tellTrouble } from '../../../core/store/trouble';
import type { Send } from '../../../core/store/useAsk';
import { useOneRun } from '../../../core/store/useOneRun';
import { oneRun } from '../../../core/utils/oneRun';
import { i18Key, i18n } from '../../../i18n';
import type { OnlyMFAnswer } from '../../../session/openingRecords';
import { session } from '../../../session/slice';
import { home } from '../../../state/home/slice';
import { CONST } from '../../../theme/constants';
import { Popup } from '../../../theme/Popup';
import { ownAccount } from '../ownAccount';

const REGISTERED = 2;
const STILL_RUNS = 'Your registration is still on its way. Please wait a moment.';
const IN_DOUBT = 'The connection broke off, and we do not know whether your account was opened. Please look at your investment accounts before you try again.';

/**
 * Sends the client's registration, perhaps after his documents, and then does `onTaken`. It goes on when he leaves the screen: the
 * exchange can't be called back, and he must learn how it ended. Another one has to wait until then, or he would get two accounts.
 */
export function useRegistration(onTaken: (tradeCode?: string) => void) {
  const ask: Send = useDispatch();
  const { run, isRunning } = useOneRun();

  /** `prepare` gives the registration, or nothing when something went wrong, which the client was told. */
  async function register(prepare: (ask: Send) => Promise<object | undefined>) {
    dispatch(home.setDashboardAPICallDate(null)); // the app may be closed before the end: then the dashboard loads anew
    const body = await prepare(ask);
    if (!body) return;
    const before = await ownAccount(ask);
    if (!before.ok) return tellTrouble(before);
    if (before.value) return onTaken(before.value.TradeCode);

    const sent = await ask(session.addOnlyMFRequest({ ...body }));
    if (sent.ok && sent.value?.StatusCode === REGISTERED) return onTaken();
    if (!sent.ok && sent.reason === 'dropped') return; // he has signed out
    const after = await ownAccount(ask);
    if (after.ok && after.value) return onTaken(after.value.TradeCode);
    if (sent.ok || !sent.reason) Popup.error(troubleOf(sent));
  }

  return {
    waiting: isRunning,
    register: (prepare: Parameters<typeof register>[0]) =>
      run(async () => {
        const ended = await oneRun('registration', async () => {
          await register(prepare);
          return true;
        });
        if (!ended) Popup.error(STILL_RUNS);
      }),
  };
}

/** What is known of a registration that the exchange has not confirmed. */
function troubleOf(sent: Outcome<OnlyMFAnswer>) {
  if (!sent.ok) return sent.message === CONST.INTERNET_CONNECTION_ERROR ? sent.message : (refusalOf(sent) ?? IN_DOUBT); // offline nothing was sent
  const { StatusCode = null, Msg } = sent.value ?? {};
  return StatusCode === null ? IN_DOUBT : Msg || i18n.t(i18Key.ERROR_MSG);
}
