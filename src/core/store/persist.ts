import { entries } from '../platform/entries';
import { seal, unseal } from '../platform/secrets';

type Slice = Record<string, unknown>;
type Kept = { Auth: Slice; Home: Slice };

/** Fields that have a safer place than the kept state. */
const NEVER_KEPT = ['userIdPassword'];
const AUTH = 'Auth';
const HOME = 'Home/';
/** Milliseconds that changes are gathered before they are written. */
const DELAY = 400;

/** The session, which holds tokens and personal data, is one sealed entry; each field of `Home` is an entry of its own. */
async function read(): Promise<Partial<Kept>> {
  const found = await entries.readAll();
  if (!found[AUTH]) return {};
  const Auth = JSON.parse(await unseal(found[AUTH])) as Slice;
  const fields = Object.entries(found).filter(([name]) => name.startsWith(HOME));
  const Home = Object.fromEntries(fields.map(([name, text]) => [name.slice(HOME.length), JSON.parse(text)]));
  return { Auth, ...(fields.length > 0 && { Home }) };
}

const isRecord = (value: unknown) => typeof value === 'object' && value !== null && !Array.isArray(value);

/** Brings what the device keeps up to date, late and only where something changed. */
export function keepState(getState: () => Kept) {
  let written: Partial<Kept> = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing: Promise<void> = Promise.resolve();

  const inTurn = (work: () => Promise<void>) => (writing = writing.then(work).catch(() => {})); // the next change tries again

  async function write() {
    const { Auth, Home } = getState();
    if (Auth === written.Auth && Home === written.Home) return;
    const changes: Record<string, string | null> = {};
    if (Auth !== written.Auth) {
      changes[AUTH] = await seal(JSON.stringify(Object.fromEntries(Object.entries(Auth).filter(([name]) => !NEVER_KEPT.includes(name)))));
    }
    const before = written.Home ?? {};
    for (const field of new Set([...Object.keys(before), ...Object.keys(Home)])) {
      if (Home[field] !== before[field]) changes[HOME + field] = JSON.stringify(Home[field]) ?? null;
    }
    await entries.write(changes);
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
    purge: () =>
      inTurn(async () => {
        await entries.clear();
        written = {};
      }),
  };
}
