import type { Ask } from '../../../core/store/useAsk';
import { session } from '../../../session/slice';
import { Popup } from '../../../theme/Popup';

const REGISTERED = 2;

/** Sends a registration. Whether the exchange has taken it; if not, the client was told why. */
export async function register(ask: Ask, body: Record<string, unknown>) {
  const sent = await ask(session.addOnlyMFRequest(body));
  if (sent.ok && sent.value?.StatusCode === REGISTERED) return true;
  if (sent.ok) Popup.error(sent.value?.Msg);
  else if (!sent.reason) Popup.error(sent.message);
  return false;
}
