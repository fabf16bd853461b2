import { i18Key, i18n } from '../../i18n';
import { numberIn, type Count, type Entry, type Row } from './part';

type Check<E extends Entry> = readonly [isWrong: (row: Row<E>) => unknown, text: string];

/** The first of the checks that one of the chosen rows fails, in words. */
export function firstFault<E extends Entry>(chosen: readonly Row<E>[], checks: readonly Check<E>[]) {
  if (!chosen.length) return i18n.t(i18Key.SELECT_ANY_RECORD);
  const failed = checks.find(([isWrong]) => chosen.some(isWrong));
  return failed && i18n.t(failed[1]);
}

/** Nothing is typed where something has to be. */
export const lacks =
  (count: Count) =>
  ({ entry }: Row) =>
    entry.count === count && numberIn(entry.text) === 0;
