import { useState } from 'react';
import { groupIndian } from '../../core/utils/numbers';

/** The digits of an amount, as they travel. */
export const digitsOf = (amount: string) => amount.replace(/\D/g, '');

/**
 * What stands in the field for what was typed: whole rupees, in groups ("1,00,500"). A point ends them and stays: without it
 * the paise of 100.50 would become rupees, a hundred times the amount.
 */
export function rupeeText(typed: string) {
  const [whole, paise] = typed.split('.');
  const digits = digitsOf(whole).replace(/^0+(?=\d)/, '');
  return digits && groupIndian(digits) + (paise === undefined ? '' : '.');
}

/** An amount that the client types. Till then the least one stands there. */
export function useRupees(least = 0) {
  const [typed, setTyped] = useState<string>();
  const preset = least > 0 ? rupeeText(String(Math.ceil(least))) : '';
  return [typed ?? preset, (text: string) => setTyped(rupeeText(text))] as const;
}
