import type { RootState } from '../../core/store/RootState';
import { CONST } from '../../theme/constants';

/** The site works with cash flows. What its properties said last holds until they say something else. */
export const hasCashflows = ({ Home }: RootState) => Boolean(Home.SiteProperties?.isBRBPExecution);

/** The client chose them for his landing page, too. */
export const cashflowMode = (state: RootState) => {
  const chosen = state.Home.clientLandingPageData?.find(option => option.isSelected);
  return hasCashflows(state) && chosen?.id === CONST.CLIENT_LANDING_PAGE_OPTIONS[1].id;
};
