/*
 * Supplies what a redemption adds to the shared folio order: a blank entry, the rules that the
 * chosen rows have to pass, and the order line of a row, which carries the bank account besides
 * the common fields.
 */
import type { Id } from '../../../core/api/endpoint';
import { i18Key } from '../../../i18n';
import { firstFault, lacks } from '../firstFault';
import { folioLine, type LineOf } from '../orderLine';
import type { Entry, Row } from '../part';
import { redeemFault } from './redeemFault';

export type Redemption = Entry & {
  /** Where the money goes. */
  bankId?: Id;
};
export const NO_REDEMPTION: Redemption = { text: '' };

/**
 * Asks whether redeemFault names a fault and drops its text, since the rules below pair the row
 * with a text of their own.
 */
const isWrong = ({ folio, entry }: Row) => redeemFault(folio, entry) !== undefined;

/** What keeps the chosen folios from being redeemed. */
export const redemptionFault = (chosen: readonly Row<Redemption>[]) =>
  firstFault(chosen, [
    [({ entry }) => !entry.count, i18Key.PLEASE_FILL_ALL_FIELD],
    [lacks('Amount'), i18Key.ENTER_AMOUNT],
    [row => row.entry.count === 'Amount' && isWrong(row), i18Key.ENTER_VALID_AMT],
    [lacks('Unit'), i18Key.ENTER_UNIT],
    [isWrong, i18Key.ENTER_VALID_UNIT],
    [({ entry }) => !entry.bankId, i18Key.PLEASE_FILL_ALL_FIELD],
  ]);

export const redemptionLine: LineOf<Redemption> = ({ folio, entry }, set, seller) => ({
  ...folioLine(folio, entry, 0, set, seller),
  BankId: entry.bankId,
});
