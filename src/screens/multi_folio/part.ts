import type { SwitchFolioRow } from '../../core/api/families/orders';
import { numberText } from '../../core/utils/typedNumbers';

/** What a part of a folio is counted in. These names are the same in every language. */
export const COUNTS = (['All', 'Amount', 'Unit'] as const).map(value => ({ label: value, value }));
export type Count = (typeof COUNTS)[number]['value'];

/** How much of a folio is to go. */
export type Part = {
  /** Absent until the client has chosen. */
  count?: Count;
  /** What stands in the field of that count. */
  text: string;
  /** What stood there when the client last left the field: only then is he told what is wrong with it. */
  left?: string;
};

/** What the client has filled in for a folio of the list. */
export type Entry = Part & {
  /** An order is to be placed. */
  isChosen?: boolean;
  /** The details are shown. */
  isOpen?: boolean;
};
export type Row<E extends Entry = Entry> = { folio: SwitchFolioRow; entry: E };

/** What was typed, as a number. An empty field counts as 0; what is no number passes no check. */
export function numberIn(text: string) {
  if (!text.trim()) return 0;
  return Number(numberText(text) || NaN);
}

/**
 * The units that the back end is asked about: all that are free until the client chooses, then those that he typed, once he has
 * left the field and they pass the check. Absent while nobody can tell.
 */
export function unitsAsked({ Free, NAV }: SwitchFolioRow, { count, text, left }: Part, fault: string | undefined) {
  if (!count || count === 'All') return Free ?? 0;
  if (text !== left || fault) return undefined;
  if (count === 'Unit') return numberIn(text) || undefined;
  return NAV && numberIn(text) ? (numberIn(text) / NAV).toFixed(3) : undefined;
}

/** The same part in an order. `none` is the amount of an order for all units. */
export function partOf({ Free }: SwitchFolioRow, { count, text }: Part, none: 0 | '') {
  if (count === 'All') return { Amount: none, Unit: String(Free ?? 0), AllUnits: 1 };
  return count === 'Unit' ? { Amount: '0', Unit: numberText(text), AllUnits: 0 } : { Amount: numberText(text), Unit: 0, AllUnits: 0 };
}
