import { useDispatch } from '../../../core/store/hooks';
import { useOneRun } from '../../../core/store/useOneRun';
import type { Ask } from '../../../core/store/useAsk';
import { oneRun } from '../../../core/utils/oneRun';
import { session } from '../../../session/slice';
import { CONST } from '../../../theme/constants';
import { Popup } from '../../../theme/Popup';

const REGISTERED = 2;
const STILL_RUNS = 'Your registration is still on its way. Please wait a moment.';
const IN_DOUBT = 'The connection broke off, and we do not know whether your account was opened. Please look at your investment accounts before you try again.';

/**
 * Sends the client's registration, perhaps after his documents, and then does `onTaken`. It goes on when he leaves the screen: the
 * exchange can't be called back, and he must learn how it ended. Another one has to wait until then, or he would get two accounts.
 */
export function useRegistration(onTaken: () => void) {
  const ask: Ask = useDispatch();
  const { run, isRunning } = useOneRun();

  /** `prepare` gives the registration, or nothing when something went wrong, which the client was told. */
  async function register(prepare: (ask: Ask) => Promise<object | undefined>) {
    const body = await prepare(ask);
    if (body && (await send(ask, { ...body }))) onTaken();
    return 'ended';
  }

  return {
    waiting: isRunning,
    register: (prepare: Parameters<typeof register>[0]) =>
      run(async () => {
        if (!(await oneRun('registration', () => register(prepare)))) Popup.error(STILL_RUNS);
      }),
  };
}

/** Whether the exchange has taken a registration; if not, the client was told why. */
async function send(ask: Ask, body: Record<string, unknown>) {
  const sent = await ask(session.addOnlyMFRequest(body));
  if (sent.ok && sent.value?.StatusCode === REGISTERED) return true;
  if (sent.ok) Popup.error(sent.value?.Msg);
  else if (!sent.reason) Popup.error(sent.message === CONST.INTERNET_CONNECTION_ERROR ? sent.message : IN_DOUBT); // offline nothing was sent
  return false;
}
