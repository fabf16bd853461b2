/**
 * The data field of a call is null while the call runs, holds the answer after a success and the message after a
 * failure. These read the answer out of it.
 */
export type Field<T> = T | string | null | undefined;

export const recordOf = <T extends object>(field: Field<T>): T | undefined =>
  typeof field === 'object' && field !== null ? field : undefined;
export const rowsOf = <T>(field: Field<T[]>): T[] => (Array.isArray(field) ? field : []);

/** Sets several fields of a slice's state. Unlike `Object.assign` it takes only those that the state has. */
export const assign = <State extends object>(state: State, fields: Partial<NoInfer<State>>) => void Object.assign(state, fields);
