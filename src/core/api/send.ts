import { i18Key, i18n } from '../../i18n';
import { fetchOptions } from '../platform/fetchOptions';
import { withAmounts } from './amounts';

export type Query = Record<string, string | number | boolean | null | undefined>;

export type RequestConfig = {
  method: 'GET' | 'POST' | 'DELETE';
  url: string;
  headers?: Record<string, string>;
  /** Appended to the address; keys without a value are left out. */
  params?: Query;
  /** A record or list travels as JSON, a text and a form as they are. */
  body?: unknown;
  signal?: AbortSignal;
  /** What the answer is read as. A text may come as JSON too. */
  responseType?: 'json' | 'text' | 'bytes';
};

export type HttpResponse<T = unknown> = { status: number; headers: Record<string, string>; data: T };

/** The statuses with which the back end says no. With any other it was not asked, or could not answer. */
const REFUSALS = [400, 401, 403];
export const isRefusal = (answer?: HttpResponse) => REFUSALS.includes(answer?.status ?? 0);

export class HttpError extends Error {
  /** Hidden from logs and JSON: it can hold a password, a PAN or a token. */
  readonly #request: RequestConfig;
  /** Absent when no answer came. */
  readonly response?: HttpResponse;

  constructor(message: string, request: RequestConfig, response?: HttpResponse) {
    super(message);
    this.name = 'HttpError';
    this.#request = request;
    this.response = response;
  }

  get request() {
    return this.#request;
  }
}

/** Screens show the message to the client as it is; the status stands in the response. */
const trouble = (signal?: AbortSignal) => (signal?.aborted ? 'canceled' : i18n.t(i18Key.ERROR_MSG));

const withParams = (url: string, params: Query = {}) => {
  const query = Object.entries(params)
    .filter(([, value]) => value != null)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
    .join('&');
  return query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
};

const isForm = (body: unknown) => typeof FormData !== 'undefined' && body instanceof FormData;

/** Null in a list, and not in a record's field: few answers have it, and only in those are all lists made anew. */
const GAP = /[[,]\s*null\b/;

/** A list of records may hold null where a record should be. It tells nothing, and every reader would stumble over it. */
function withoutGaps(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const rows = value.every(row => typeof row === 'object') ? value.filter(row => row !== null) : value;
    return rows.map(withoutGaps);
  }
  const record = value as Record<string, unknown>;
  for (const name in record) record[name] = withoutGaps(record[name]);
  return record;
}

async function read(answer: Response, { responseType }: RequestConfig) {
  if (responseType === 'bytes' && answer.ok) return answer.arrayBuffer();
  const text = await answer.text();
  if (!text) return undefined;
  try {
    const data: unknown = JSON.parse(text);
    return withAmounts(GAP.test(text) ? withoutGaps(data) : data);
  } catch (error) {
    // Some answers are a plain text; a web page or half an answer where data is expected is a fault.
    if (!answer.ok || responseType === 'text' || answer.headers.get('content-type')?.startsWith('text/plain')) return text;
    throw error;
  }
}

/** Milliseconds, more than any answer takes. Some phones would wait for one for ever, and a loader with them. */
const PATIENCE = 90_000;
/** A form may bring a document along (`attachFile`), perhaps over a slow line. */
const PATIENCE_FOR_FILES = 300_000;
const hasFile = (body: unknown) => isForm(body) && (body as FormData).has('File');

/** A signal that also ends a request that takes too long. `done` when its answer is there. */
function inTime({ signal, body }: RequestConfig) {
  const controller = new AbortController();
  const stop = () => controller.abort();
  if (signal?.aborted) stop();
  signal?.addEventListener('abort', stop);
  const timer = setTimeout(stop, hasFile(body) ? PATIENCE_FOR_FILES : PATIENCE);
  const done = () => {
    clearTimeout(timer);
    signal?.removeEventListener('abort', stop);
  };
  return { signal: controller.signal, done };
}

/** One request over the network, without the session's headers and without a second try. */
export async function send<T>(request: RequestConfig): Promise<HttpResponse<T>> {
  const { method, url, params, body } = request;
  const headers = { ...request.headers };
  if (isForm(body)) delete headers['Content-Type']; // the platform writes it, with the boundary

  const { signal, done } = inTime(request);
  let response: HttpResponse | undefined;
  let answer: Response;
  try {
    answer = await fetch(withParams(url, params), {
      method,
      headers,
      signal,
      ...fetchOptions,
      body: body === undefined || typeof body === 'string' || isForm(body) ? (body as BodyInit | undefined) : JSON.stringify(body),
    });
    response = { status: answer.status, headers: Object.fromEntries(answer.headers.entries()), data: undefined };
    response.data = await read(answer, request);
  } catch {
    throw new HttpError(trouble(request.signal), request, response);
  } finally {
    done();
  }
  if (!answer.ok) throw new HttpError(trouble(), request, response);
  return response as HttpResponse<T>;
}
