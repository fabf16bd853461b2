/**
 * The data field of a call is null while the call runs, holds the answer after a success and the message after a
 * failure. These read the answer out of it.
 */
export type Field<T> = T | string | null | undefined;

export const recordOf = <T extends object>(field: Field<T>): T | undefined => (typeof field === 'object' && field !== null ? field : undefined);
export const rowsOf = <T>(field: Field<T[]>): T[] => (Array.isArray(field) ? field : []);
