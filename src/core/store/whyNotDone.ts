import { CONST } from '../../theme/constants';
import type { Outcome } from './calls';

const NOT_FOUND = 404;

/**
 * Why a request has certainly not been done: the reason with which the back end refused it (HTTP 400 and its kind), or that there
 * is no network. There is none after any other failure: what was sent may have been done all the same.
 */
export function whyNotDone(answer: Outcome<unknown>): string | undefined {
  if (answer.ok) return undefined;
  if (answer.message === CONST.INTERNET_CONNECTION_ERROR) return answer.message;
  const { status = 0, data } = answer.response ?? {};
  if (status < 400 || status >= 500 || status === NOT_FOUND) return undefined;
  return reasonIn(data);
}

type Reasons = Partial<Record<'message' | 'Message' | 'Msg' | 'Remark', unknown>> | string | null | undefined;

/** What an answer says against a request: some are a plain text, others have a field for it. */
export function reasonIn(answer: unknown): string | undefined {
  const data = answer as Reasons;
  const reason = typeof data === 'string' ? data.trim() : (data?.message ?? data?.Message ?? data?.Msg ?? data?.Remark);
  return typeof reason === 'string' && reason && !reason.startsWith('<') ? reason : undefined; // a web page is no reason
}
