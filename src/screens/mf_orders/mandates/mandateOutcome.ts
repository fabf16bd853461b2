import type { MandateAnswer } from '../../../core/api/families/payments';
import { reasonIn } from '../../../core/store/refusalOf';
import { i18Key, i18n } from '../../../i18n';

type MandateOutcome =
  | 'accepted'
  /** Why not, in the exchange's words. */
  | { refusal: string }
  /** What the exchange has to say to the client. */
  | { remark: string }
  /** It says nothing: the mandate may be registered. */
  | 'unclear';

const refused = (reason: unknown): MandateOutcome => ({ refusal: String(reason || i18n.t(i18Key.MANDATE_NOT_TAKEN)) });

/** How an exchange took a mandate. Each one answers in fields of its own. */
export function mandateOutcome(exchange: string, answer?: MandateAnswer | null): MandateOutcome {
  const text = typeof answer === 'string' ? reasonIn(answer) : undefined;
  if (text) return refused(text); // as with orders, a plain text stands where the record would be
  const { respStatus, StatusCode, Msg, Data } = answer ?? {};
  if ((respStatus ?? StatusCode ?? Msg ?? Data ?? null) === null) return 'unclear';
  if (exchange === 'MFU') return String(respStatus) === '0' ? 'accepted' : refused(respStatus);
  if (exchange === 'BSE' && StatusCode === 1) return refused(Msg);
  if (StatusCode === 2) return 'accepted';
  return Data?.Remark && !Data.IsSuccess ? { remark: Data.Remark } : refused(Msg);
}
