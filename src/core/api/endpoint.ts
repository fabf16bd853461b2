import { BASE_URL } from './addresses';
import { HttpClient } from './HttpClient';
import type { HttpResponse, Query, RequestConfig } from './send';

/**
 * An endpoint function is one line in the table of its family. `A` is what it takes, `R` what it answers:
 *
 *     getFamilyList: get<{ clientId: number; siteId: number }, FamilyMember[]>('Api/ClientFamilyMapping/GetFamily',
 *       { query: ({ clientId, siteId }) => ({ clientId, siteId }) }),
 */
type Spec<A> = {
  /** The written query: these keys, in this order. A missing value travels as "null", one that may be missing as `?? ''`. */
  query?: (args: A) => Query;
  /** The caller's record, or what is made of it, is the query; keys without a value are left out. */
  params?: true | ((args: A) => Query);
  body?: (args: A) => unknown;
  base?: () => string;
  responseType?: RequestConfig['responseType'];
};

/** Ids travel as numbers or as their text. */
export type Id = number | string;

type Path<A> = string | ((args: A) => string);

export const written = (query: Query) =>
  Object.entries(query)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value ?? null))}`)
    .join('&');

const build = <A>(method: RequestConfig['method'], path: Path<A>, spec: Spec<A>, args: A, signal?: AbortSignal): RequestConfig => {
  const address = (spec.base ?? (() => BASE_URL))() + (typeof path === 'string' ? path : path(args));
  return {
    method,
    url: spec.query ? `${address}?${written(spec.query(args))}` : address,
    params: typeof spec.params === 'function' ? spec.params(args) : spec.params && (args as Query),
    body: spec.body?.(args),
    responseType: spec.responseType,
    signal,
  };
};

const endpoint =
  (method: RequestConfig['method']) =>
  <A = void, R = unknown>(path: Path<A>, spec: Spec<A> = {}) =>
  async (args: A, signal?: AbortSignal): Promise<R> =>
    (await HttpClient.request<R>(build(method, path, spec, args, signal))).data;

export const get = endpoint('GET');
export const post = endpoint('POST');
export const del = endpoint('DELETE');

/** For the few calls whose caller needs the HTTP status too. */
export const whole =
  <A = void, R = unknown>(method: RequestConfig['method'], path: Path<A>, spec: Spec<A> = {}) =>
  (args: A): Promise<HttpResponse<R>> =>
    HttpClient.request<R>(build(method, path, spec, args));

/** The whole argument travels as the JSON body. */
export const asBody = { body: (args: unknown) => args };
