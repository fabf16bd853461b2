const running = new Set<string>();

/**
 * Does what must not happen twice, however often it is asked for: by another press, or by the same screen opened anew while
 * the first one still waits for its answer. While it runs, another call gives nothing.
 */
export async function oneRun<Result>(name: string, work: () => Promise<Result>): Promise<Result | undefined> {
  if (running.has(name)) return undefined;
  running.add(name);
  try {
    return await work();
  } finally {
    running.delete(name);
  }
}
