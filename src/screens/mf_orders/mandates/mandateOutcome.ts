import type { MandateAnswer } from '../../../core/api/families/payments';
import { reasonIn } from '../../../core/store/whyNotDone';
import { i18Key, i18n } from '../../../i18n';

type MandateOutcome =
  /** Why the exchange has not taken it, in its words. */
  | { refusal: string }
  /** What there is to say to the client. Without a remark the mandate is taken. */
  | { remark?: string };

const ACCEPTED: MandateOutcome = {};
/** Nobody has said anything: the mandate may be registered. */
export const inDoubt = (): MandateOutcome => ({ remark: i18n.t(i18Key.MANDATE_IN_DOUBT) });

const refused = (reason: unknown): MandateOutcome => ({ refusal: String(reason || i18n.t(i18Key.MANDATE_NOT_TAKEN)) });

/** How an exchange took a mandate. Each one answers in fields of its own. */
export function mandateOutcome(exchange: string, answer?: MandateAnswer | null): MandateOutcome {
  const text = typeof answer === 'string' ? reasonIn(answer) : undefined;
  if (text) return refused(text); // as with orders, a plain text stands where the record would be
  const { respStatus, StatusCode, Msg, Data } = answer ?? {};
  if ((respStatus ?? StatusCode ?? Msg ?? Data ?? null) === null) return inDoubt();
  if (exchange === 'MFU') return String(respStatus) === '0' ? ACCEPTED : refused(respStatus);
  if (exchange === 'BSE' && StatusCode === 1) return refused(Msg);
  if (StatusCode === 2) return ACCEPTED;
  return Data?.Remark && !Data.IsSuccess ? { remark: Data.Remark } : refused(Msg);
}
