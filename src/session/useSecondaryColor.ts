import { useSelector } from '../core/store/hooks';
import { COLORS } from '../theme/colors';
import { siteRecord } from './selectors';

/** The site's second colour, for what stands beside the main thing. */
export const useSecondaryColor = () => useSelector(state => siteRecord(state)?.secondaryColor) ?? COLORS.SECONDARY;
