import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import { createBackEnd } from '../backend/server.ts';

const SAMPLE_PORT = 4388;

/** False when the port is taken. */
async function startBackEnd() {
  try {
    const address = await createBackEnd({ log: line => console.log(`[back end] ${line}`) }).start(SAMPLE_PORT);
    console.log(`The sample back end listens on ${address}. Sign in as "meera@example.com" with the password "Tavrio@123".`);
    return true;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    return false;
  }
}

const at = (path: string) => fileURLToPath(new URL(`../${path}`, import.meta.url));
const cli = at('node_modules/expo/bin/cli');
/** As the app will get them: what Expo reads from `.env.local`, under what the terminal says. */
const settings = { ...createRequire(cli)('@expo/env').parseProjectEnv(at(''), { mode: 'development' }).env, ...process.env };

// With a back end of your own in EXPO_PUBLIC_API_URL the sample one stays out of the way.
if (!settings.EXPO_PUBLIC_API_URL && !(await startBackEnd())) {
  console.log(`Port ${SAMPLE_PORT} is taken: the back end that runs there is used, until it ends.`);
  const tries = setInterval(async () => (await startBackEnd()) && clearInterval(tries), 1000);
}

const app = spawn(process.execPath, [cli, 'start', '--web', ...process.argv.slice(2)], { stdio: 'inherit' });
app.on('exit', code => process.exit(code ?? 0));
