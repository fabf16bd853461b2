import { startVitest } from 'vitest/node';

/** How long the store takes for a portfolio, and that the time grows only with its rows. The app's modules load as in the tests. */
export async function benchState() {
  const print = { onUserConsoleLog: ({ content }: { content: string }) => void process.stdout.write(content) };
  const run = await startVitest('test', [], { include: ['bench/state.measure.ts'], watch: false, reporters: [print] });
  await run.close();
}

if (import.meta.main) await benchState();
