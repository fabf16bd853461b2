/** Does the work when it is first needed, and hands on its result from then on. What fails is begun anew by the next who needs it. */
export function once<A extends unknown[], Result>(work: (...args: A) => Promise<Result>) {
  let done: Promise<Result> | undefined;
  return (...args: A) =>
    (done ??= work(...args).catch(error => {
      done = undefined;
      throw error;
    }));
}
