import { CONST } from '../../theme/constants';

/** A value of the axis in whole crores, lakhs or thousands. */
export function chartLabel(value: number) {
  const short = (unit: number, word = '') => `${CONST.RUPEE}${(value / unit).toFixed(0)}${word}`;
  if (value >= 1_00_00_000) return short(1_00_00_000, ' Cr');
  if (value >= 1_00_000) return short(1_00_000, ' L');
  return value >= 1000 ? short(1000, ' K') : short(1);
}
