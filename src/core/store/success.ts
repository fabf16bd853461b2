import type { Page } from '../api/families/reportRecords';
import { rowsOf } from './fields';
import { loosely1 } from './loosely';

/** The usual tests that an answer must pass, for the row of its call. */
export const flag = (name: string) => (answer: any) => loosely1(answer?.[name]);
/** Null in the place of a list is a failure, not an empty list. */
export const isList = (answer: unknown) => Array.isArray(answer);
export const rows = (answer: unknown[]) => rowsOf(answer).length > 0;
/** One page of a list. An empty one may come with null in the place of its rows, or with their count alone. */
export const page = (answer?: Page<unknown> | null) => answer?.Model !== undefined || answer?.Total != null;
