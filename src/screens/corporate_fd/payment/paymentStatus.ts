import type { Id } from '../../../core/api/endpoint';
import { currentState } from '../../../core/store/current';
import type { Ask } from '../../../core/store/useAsk';
import { siteId } from '../../../session/selectors';
import { blacklist } from '../../../state/blacklist/slice';

/** By the back end's number for it. */
const STATUSES = ['pending', 'paid', 'failed'] as const;

/** How the payment of a deposit stands: untold when the back end answers without saying so, nothing when it doesn't answer. */
export async function paymentStatus(ask: Ask, transactionNO: Id): Promise<(typeof STATUSES)[number] | 'untold' | undefined> {
  const answer = await ask(
    blacklist.checkFDPaymentStatus({ params: { SiteId: siteId(currentState()) ?? '', TransactionNO: transactionNO } }),
  );
  // An empty answer counts as a failure, but as one of which nobody says anything.
  if (!answer.ok) return answer.message === undefined && !answer.reason ? 'untold' : undefined;
  return STATUSES[Number(answer.value.response?.Status ?? NaN)] ?? 'untold';
}
