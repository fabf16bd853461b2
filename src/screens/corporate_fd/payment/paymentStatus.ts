import type { Id } from '../../../core/api/endpoint';
import { currentState } from '../../../core/store/current';
import type { Ask } from '../../../core/store/useAsk';
import { siteId } from '../../../session/selectors';
import { blacklist } from '../../../state/blacklist/slice';

/** By the back end's number for it. */
const STATUSES = ['pending', 'paid', 'failed'] as const;

/** How the payment of a deposit stands; nothing when the back end doesn't tell. */
export async function paymentStatus(ask: Ask, transactionNO: Id): Promise<(typeof STATUSES)[number] | undefined> {
  const answer = await ask(blacklist.checkFDPaymentStatus({ params: { SiteId: siteId(currentState()) ?? '', TransactionNO: transactionNO } }));
  const status = answer.ok ? answer.value.response?.Status : undefined;
  return status == null ? undefined : STATUSES[Number(status)];
}
