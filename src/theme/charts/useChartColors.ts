import { useMemo } from 'react';
import { useSelector } from '../../core/store/hooks';
import { siteRecord } from '../../session/selectors';
import { COLORS } from '../colors';

/** Until the site has named colours of its own, and after the last one that it names. */
const DEFAULTS = [
  COLORS.PRIMARY,
  COLORS.GREEN,
  COLORS.ORANGE,
  COLORS.INVEST_COLOR3,
  COLORS.CONSUMER_DEFENSIVE,
  '#55B45D',
  COLORS.FINANCIAL_SERVICE,
  COLORS.COMMUNICATON,
  COLORS.INVEST_COLOR1,
  COLORS.GRAY_1,
];

/** The site's colours for lines, slices and bars, in their order; ten at least. */
export function useChartColors() {
  const list = useSelector(state => siteRecord(state)?.chartColors);
  return useMemo(() => {
    const own = (list ?? '').split(',').map(color => color.trim());
    return Array.from({ length: Math.max(own.length, DEFAULTS.length) }, (_, index) => own[index] || DEFAULTS[index % DEFAULTS.length]);
  }, [list]);
}
