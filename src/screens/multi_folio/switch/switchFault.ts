import type { SwitchFolioRow } from '../../../core/api/families/orders';
import type { ProductAmountLimits } from '../../../core/api/families/products';
import { roundTo } from '../../../core/utils/numbers';
import { i18Key, i18n } from '../../../i18n';
import { numberIn, type Part } from '../part';
import { stepFault } from '../stepFault';

const { t } = i18n;

/**
 * What keeps so much of a folio from being switched: the folio's own limits, and those of a purchase of the target scheme.
 * Limits that are missing forbid nothing. Who wants to switch everything chooses "All".
 */
export function switchFault(folio: SwitchFolioRow, { count, text }: Part, target: ProductAmountLimits = {}) {
  const Free = folio.Free ?? 0;
  const NAV = folio.NAV ?? 0;
  const { Maximum_Purchase_Amount: mostBought, Purchase_Amount_Multiplier: boughtStep } = target;
  const leastBought = target.Minimum_Purchase_Amount ?? 0;
  const value = numberIn(text);

  if (count === 'Amount') {
    const { Redemption_Amount_Maximum: most, Redemption_Amount_Multiple: step } = folio;
    const least = folio.Redemption_Amount_Minimum ?? 0;
    const fault = soldFault(value, roundTo(Free * NAV, 3), least, most);
    if (fault) return fault;
    if (!isWithin(value, leastBought, mostBought)) {
      return mostBought && least >= leastBought ? between(leastBought, mostBought) : t(i18Key.SELECT_ALL_OPTIONS);
    }
    // Where the folio knows no steps, those of the target don't count either.
    return step ? [step, boughtStep].map(each => stepFault(value, each, i18Key.AMOUNT_MULTIPLIER_TEXT)).find(Boolean) : undefined;
  }
  if (count === 'Unit') {
    const { Maximum_Redemption_Qty: most, Redemption_Qty_Multiplier: step } = folio;
    const fault = soldFault(value, Free, folio.Minimum_Redemption_Qty ?? 0, most);
    if (fault) return fault;
    if (NAV && !isWithin(value * NAV, leastBought, mostBought)) return t(i18Key.TENTATIVE_AMOUNT_TEXT);
    return stepFault(value, step, i18Key.UNIT_MULTIPLIER_TEXT);
  }
  return Free > 0 ? undefined : t(i18Key.ENTER_VALID_UNIT);
}

/** Without a greatest value there is no upper limit. */
const isWithin = (value: number, least: number, most?: number | null) => value >= least && (!most || value <= most);
const between = (least: number, most: number) => `Value should be between  ${least} to ${most}`;

function soldFault(value: number, held: number, least: number, most?: number | null) {
  if (!held) return t(i18Key.SELECT_ALL_OPTIONS);
  if (!(value < held)) return `${t(i18Key.LESS_THAN_TEXT)} ${held}`;
  if (isWithin(value, least, most)) return undefined;
  if (least > held) return t(i18Key.SELECT_ALL_OPTIONS);
  return most ? between(least, most) : `${t(i18Key.GREATER_THAN_TEXT)} ${least}`;
}
