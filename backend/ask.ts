import { readFile } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import type { Account } from './data/accounts.ts';
import type { Data } from './data/index.ts';

/** One request, as an answer sees it. */
export type Ask = {
  method: string;
  path: string;
  /** What follows the path that the answer stands under, when that ends in "/". */
  rest: string;
  query: Record<string, string>;
  body: any;
  /** A multipart body. */
  form: () => Promise<{ get: (name: string) => unknown }>;
  headers: IncomingMessage['headers'];
  /** Who the bearer token belongs to. */
  account?: Account;
  clientId?: number;
  /** The server's own address, for links in answers. */
  origin: string;
  data: Data;
};

/** A value to answer as JSON, or a function that gives one (or a `reply`). */
export type Answer = ((ask: Ask) => unknown) | object | string | number | null;
/** Under "Api/..." for any method, or "GET Api/...". A path that ends in "/" takes what follows it as `rest`. */
export type Answers = Record<string, Answer>;

export class Reply {
  status: number;
  body: unknown;
  headers: Record<string, string>;
  constructor(status: number, body: unknown, headers: Record<string, string>) {
    this.status = status;
    this.body = body;
    this.headers = headers;
  }
}
/** An answer with a status, bytes or a file type of its own. */
export const reply = (status: number, body?: unknown, headers: Record<string, string> = {}) => new Reply(status, body, headers);

/** Whom a token lets its holder see: the client that it was given for, and the family whose head he is. */
export const family = ({ clientId, data }: Pick<Ask, 'clientId' | 'data'>) =>
  data.clients.filter(({ ID, head }) => ID === clientId || head === clientId).map(({ ID }) => ID);

/** The rows of one client, or of several, as "101,102". Nobody gets another family's. */
export function rowsOf<Row extends { ClientId: number }>(ask: Ask, rows: Row[], clients: unknown = ask.clientId): Row[] {
  const wanted = String(clients).split(',').map(Number);
  const seen = family(ask);
  return rows.filter(({ ClientId }) => wanted.includes(ClientId) && seen.includes(ClientId));
}

/** A picture or video from `backend/pictures`, else the folder's "default.png". */
export function picture(folder: string): Answer {
  return async ({ rest, headers }: Ask) => {
    const name = rest.split('/').at(-1)!;
    const at = (file: string) => readFile(new URL(`./pictures/${folder}/${file}`, import.meta.url));
    const bytes = await at(name).catch(() => at('default.png').catch(() => undefined));
    if (!bytes) return reply(404);
    const about = { 'Content-Type': name.endsWith('.mp4') ? 'video/mp4' : 'image/png', 'Cache-Control': 'max-age=3600' };
    // The iPhone's player takes a video in pieces.
    const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(headers.range ?? '') ?? [];
    if (from === undefined) return reply(200, bytes, about);
    const last = Math.min(Number(to || Infinity), bytes.length - 1);
    return reply(206, bytes.subarray(Number(from), last + 1), { ...about, 'Content-Range': `bytes ${from}-${last}/${bytes.length}` });
  };
}
