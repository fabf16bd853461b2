/*
 * Tests a part of a folio against what is held, then against the range, then against the steps,
 * and returns the first fault as text or undefined.
 */
import type { SwitchFolioRow } from '../../../core/api/families/orders';
import { i18Key, i18n } from '../../../i18n';
import { numberIn, type Part } from '../part';
import { stepFault } from '../stepFault';

const { t } = i18n;

/** What keeps so much of a folio from being redeemed. Limits that are missing forbid nothing. */
export function redeemFault(folio: SwitchFolioRow, { count, text }: Part) {
  const Free = folio.Free ?? 0;
  const CurrentValue = folio.CurrentValue ?? 0;
  const value = numberIn(text);

  if (count === 'Amount') {
    // The comparison below is negated on purpose: NaN fails `<=`, so text that is no number is
    // refused here, whereas `value > CurrentValue` would let it through.
    const least = folio.Redemption_Amount_Minimum ?? 0;
    if (!(value <= CurrentValue)) return `${t(i18Key.LESS_THAN_TEXT)} ${CurrentValue}`;
    if (CurrentValue < least) return t(i18Key.SELECT_ALL_OPTIONS);
    return (
      rangeFault(value, least, folio.Redemption_Amount_Maximum, `Minimum value should be ${least} or greater than`) ??
      stepFault(value, folio.Redemption_Amount_Multiple, i18Key.AMOUNT_MULTIPLIER_TEXT)
    );
  }
  if (count === 'Unit') {
    // Unlike amounts, units demand the whole folio even when the free units just equal the
    // minimum.
    const least = folio.Minimum_Redemption_Qty ?? 0;
    if (!(value <= Free)) return `${t(i18Key.LESS_THAN_TEXT)} ${Free}`;
    if (Free <= least) return t(i18Key.SELECT_ALL_UNITS);
    return (
      rangeFault(value, least, folio.Maximum_Redemption_Qty, `${t(i18Key.GREATER_THAN_TEXT)} ${least}`) ??
      stepFault(value, folio.Redemption_Qty_Multiplier, i18Key.UNIT_MULTIPLIER_TEXT)
    );
  }
  // Reached for "All" and while no count is chosen; the text plays no part.
  return Free > 0 ? undefined : t(i18Key.ENTER_VALID_UNIT);
}

/**
 * Both ends are allowed. A most of 0, null or undefined means no upper limit, and then `tooLittle`
 * is the only possible fault.
 */
function rangeFault(value: number, least: number, most: number | null | undefined, tooLittle: string) {
  if (most) return value >= least && value <= most ? undefined : `Value should be between ${least} to ${most}`;
  return value >= least ? undefined : tooLittle;
}
