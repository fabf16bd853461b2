const running = new Map<string, Promise<void>>();

/**
 * Does what must not happen twice, however often it is asked for: by another press, or by the same screen opened anew while
 * the first one still waits for its answer. While it runs, another call gives nothing.
 */
export async function oneRun<Result>(name: string, work: () => Promise<Result>): Promise<Result | undefined> {
  if (running.has(name)) return undefined;
  let end = () => {};
  running.set(name, new Promise<void>(resolve => (end = resolve)));
  try {
    return await work();
  } finally {
    running.delete(name);
    end();
  }
}

/** Settles when such work has ended, well or badly. Nothing when none is on its way. */
export const endOfRun = (name: string) => running.get(name);
