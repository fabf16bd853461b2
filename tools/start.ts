import { spawn } from 'node:child_process';
import { createBackEnd } from '../backend/server.ts';

const SAMPLE_PORT = 4388;

// With a back end of your own in EXPO_PUBLIC_API_URL the sample one stays out of the way.
if (!process.env.EXPO_PUBLIC_API_URL) {
  try {
    const address = await createBackEnd({ log: line => console.log(`[back end] ${line}`) }).start(SAMPLE_PORT);
    console.log(`The sample back end listens on ${address}. Sign in as "meera@example.com" with the password "Tavrio@123".`);
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
    console.log(`Port ${SAMPLE_PORT} is taken: the back end that runs there is used.`);
  }
}

const cli = new URL('../node_modules/expo/bin/cli', import.meta.url).pathname;
const app = spawn(process.execPath, [cli, 'start', '--web', ...process.argv.slice(2)], { stdio: 'inherit' });
app.on('exit', code => process.exit(code ?? 0));
