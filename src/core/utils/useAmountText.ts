import { useCallback } from 'react';
import { useTranslation } from '../../i18n';
import { CONST } from '../../theme/constants';
import { useSelector } from '../store/hooks';
import { formatAmount, formatValue, roundValue, type Amount } from './numbers';

type Form = {
  /** No rupee sign before a zero. */
  bareZero?: boolean;
  /** An amount in full keeps its paise, whatever the client chose for totals. */
  exact?: boolean;
  /** An amount in full never shows paise. */
  whole?: boolean;
  sign?: string;
};

/** Writes amounts as the client chose to read them: ₹1.50 L, ₹1,50,000 or ₹1,50,000.75. */
export function useAmountText({ bareZero = false, exact = false, whole = false, sign = CONST.RUPEE }: Form = {}) {
  const short = useSelector(({ Auth }) => Auth.isAmtsFormated);
  const withDecimals = useSelector(({ Auth }) => Auth.isDecimalAmountFormated);
  const { i18n } = useTranslation(); // "L" and "Cr" have words of their own in each language
  return useCallback(
    (amount: Amount) => {
      if (bareZero && !Number(amount)) return '0';
      if (short) return sign + formatAmount(amount);
      return sign + (exact ? formatValue(amount) : roundValue(amount, withDecimals && !whole));
    },
    [short, withDecimals, bareZero, exact, whole, sign, i18n.language],
  );
}
