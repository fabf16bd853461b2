import { numberText } from '../../../core/utils/typedNumbers';
import { i18Key, i18n } from '../../../i18n';
import type { BuyMFInfo } from '../openOrder';
import type { Sale } from '../orderLines';

const { AMOUNT, UNIT, ALL_UNITS } = i18Key;
/** What a part of a holding is counted in, by the keys of the names. */
export const COUNTS = [AMOUNT, UNIT, ALL_UNITS] as const;
export type Count = (typeof COUNTS)[number];

/** How much of a holding is to go; `text` stands in the field. */
export type Quantity = { count: Count; text: string };

type Holding = Pick<BuyMFInfo, 'CurrentUnits' | 'CurrentValue'>;

const { t } = i18n;

/** What keeps a part of a holding from being sold: nobody sells nothing, or more than he has. */
export function quantityFault({ count, text }: Quantity, { CurrentUnits, CurrentValue }: Holding) {
  const value = Number(numberText(text));
  const held = (count === AMOUNT ? CurrentValue : CurrentUnits) ?? Infinity;
  if (!value) {
    if (count === AMOUNT) return t(i18Key.ENTER_AMT);
    return t(text ? i18Key.ENTER_VALID_UNIT : i18Key.ENTER_UNIT);
  }
  if (count === AMOUNT && !Number.isInteger(value)) return t(i18Key.ENTER_VALID_AMT);
  return value > held ? `${t(i18Key.LESS_THAN_TEXT)} ${held}` : undefined;
}

/** The same for the order's line. All units go by the number that the holding has. */
export function soldQuantity({ count, text }: Quantity, { CurrentUnits }: Holding): Pick<Sale, 'amount' | 'units' | 'isAll'> {
  if (count === AMOUNT) return { amount: numberText(text), units: 0, isAll: false };
  return { amount: 0, units: count === ALL_UNITS ? (CurrentUnits ?? 0) : numberText(text), isAll: count === ALL_UNITS };
}
