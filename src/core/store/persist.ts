import { entries } from '../platform/entries';
import { seal, unseal } from '../platform/secrets';

type Slice = Record<string, unknown>;
type Kept = { Auth: Slice; Home: Slice };

/** The password has a safer place, and what DigiLocker knows of a client is for the page that asked. */
const NEVER_KEPT = ['userIdPassword', 'clientForDigiLockerData', 'codeForDigiLockerData'];
const toKeep = (Auth: Slice) => Object.fromEntries(Object.entries(Auth).filter(([name]) => !NEVER_KEPT.includes(name)));
const AUTH = 'Auth';
const HOME = 'Home/';
/** Milliseconds that changes are gathered before they are written. */
const DELAY = 400;

/**
 * The session is one entry, and each field of `Home` another. Both hold what nobody else may read: tokens, PANs, what a
 * family owns.
 */
async function read(): Promise<Partial<Kept>> {
  const found = Object.entries(await entries.readAll());
  const opened = await Promise.all(found.map(async ([name, text]) => [name, JSON.parse(await unseal(text))] as const));
  const Auth = opened.find(([name]) => name === AUTH)?.[1] as Slice | undefined;
  if (!Auth) return {};
  const fields = opened.filter(([name]) => name.startsWith(HOME));
  const Home = Object.fromEntries(fields.map(([name, value]) => [name.slice(HOME.length), value]));
  return { Auth, ...(fields.length > 0 && { Home }) };
}

const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value);

/** Brings what the device keeps up to date, late and only where something changed. */
export function keepState(getState: () => Kept) {
  let written: Partial<Kept> = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing: Promise<void> = Promise.resolve();

  const clear = async () => {
    written = {};
    await entries.clear();
  };
  /** What can't be brought up to date is deleted: it may be another client's by now. The next change writes all of it anew. */
  const inTurn = (work: () => Promise<void>) =>
    (writing = writing
      .then(work)
      .catch(clear)
      .catch(() => {}));

  async function write() {
    const { Auth, Home } = getState();
    if (Auth === written.Auth && Home === written.Home) return;
    const changes: Record<string, unknown> = {};
    if (Auth !== written.Auth) changes[AUTH] = toKeep(Auth);
    const before = written.Home ?? {};
    for (const field of new Set([...Object.keys(before), ...Object.keys(Home)])) {
      if (Home[field] !== before[field]) changes[HOME + field] = Home[field];
    }
    const sealed = Object.entries(changes).map(async ([name, value]) => [
      name,
      value === undefined ? null : await seal(JSON.stringify(value)),
    ]);
    await entries.write(Object.fromEntries(await Promise.all(sealed)));
    written = { Auth, Home };
  }

  const flush = () => {
    clearTimeout(timer);
    timer = undefined;
    return inTurn(write);
  };

  return {
    /** What was kept at the last run. What can't be read counts as nothing, and is deleted. */
    async restore(): Promise<Partial<Kept>> {
      try {
        const kept = await read();
        if (kept.Auth && !isRecord(kept.Auth)) throw new Error('Not a session');
        return kept;
      } catch {
        await entries.clear().catch(() => {});
        return {};
      }
    },
    /** The state as it stands is what the device keeps already. */
    settled: () => void (written = getState()),
    changed: () => void (timer ??= setTimeout(flush, DELAY)),
    flush,
    purge: () => inTurn(clear),
  };
}
