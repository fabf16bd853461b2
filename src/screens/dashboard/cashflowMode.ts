import type { RootState } from '../../core/store/RootState';
import { CONST } from '../../theme/constants';

/** The site works with cash flows, and the client chose them for his landing page. */
export const cashflowMode = ({ Home }: RootState) => {
  const chosen = Home.clientLandingPageData?.find(option => option.isSelected);
  return Boolean(Home.SiteProperties?.isBRBPExecution) && chosen?.id === CONST.CLIENT_LANDING_PAGE_OPTIONS[1].id;
};
