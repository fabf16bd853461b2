import type { Id } from '../../../core/api/endpoint';
import type { ProductAmountLimits } from '../../../core/api/families/products';
import { i18Key } from '../../../i18n';
import { SCHEME_OPTIONS, type SchemeOption } from '../../mf_orders/schemeOptions';
import { firstFault, lacks } from '../firstFault';
import { folioLine, riskOf, type LineOf } from '../orderLine';
import type { Entry, Row } from '../part';
import { switchFault } from './switchFault';

/** Where the units of a folio go. */
type Goal = {
  targetId?: Id;
  /** What a purchase of the target has to keep to. */
  limits?: ProductAmountLimits;
  /** Only into another fund house: which one, a folio there, and the bank account and the mandate between the two. */
  houseId?: Id;
  targetFolio?: string;
  bankId?: Id;
  mandateId?: Id;
};
export const NO_TARGET = { targetId: undefined, limits: undefined };
export const NO_GOAL = { ...NO_TARGET, houseId: undefined, targetFolio: undefined, bankId: undefined, mandateId: undefined };

export type Switching = Entry & Goal & { option: SchemeOption };
export const NO_SWITCH: Switching = { text: '', option: SCHEME_OPTIONS[0] };

const isWrong = ({ folio, entry }: Row<Switching>) => switchFault(folio, entry, entry.limits) !== undefined;

/** What keeps the chosen folios from being switched. */
export const switchingFault = (chosen: readonly Row<Switching>[], leavesHouse: boolean) =>
  firstFault(chosen, [
    [({ entry }) => !entry.count, i18Key.PLEASE_FILL_ALL_FIELD],
    [lacks('Amount'), i18Key.ENTER_AMOUNT],
    [lacks('Unit'), i18Key.ENTER_UNIT],
    [row => row.entry.count === 'Amount' && isWrong(row), i18Key.ENTER_VALID_AMT],
    [isWrong, i18Key.ENTER_VALID_UNIT],
    [({ entry }) => !entry.targetId, i18Key.SELECT_SCHEME],
    [({ entry }) => leavesHouse && !(entry.bankId && entry.mandateId && entry.targetFolio), i18Key.PLEASE_FILL_ALL_FIELD],
  ]);

export const switchingLine: LineOf<Switching> = ({ folio, entry }, set, seller) => ({
  ...folioLine(folio, entry, '', set, seller),
  ToProductID: entry.targetId!,
  ToGoalAssignID: set.GoalAssignID ?? null,
  BankId: entry.bankId ?? '',
  MandateId: entry.mandateId ?? '',
  ClientRiskId: seller.clientRisk ?? '',
  ProductRiskId: riskOf(folio, seller.params),
});
