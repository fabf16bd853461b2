import type { Id } from '../../core/api/endpoint';
import { IMAGES_PATH } from '../../core/api/addresses';
import type { ThemeRow } from '../../core/api/families/research';
import { IMAGES } from '../../theme/images';

const BY_NAME = new Map<string | undefined, number>([
  ['Trending Funds', IMAGES.TRENDING_FUNDS],
  ['Index Funds', IMAGES.INDEX_FUNDS],
  ['Tax Saver', IMAGES.TAX_SAVER],
  ['Gold Funds', IMAGES.GOLD_FUND],
  ['Wealth Creation', IMAGES.WEALTH_CREATION],
  ['Beat FD', IMAGES.BEAT_FD],
]);

/** The distributor's own picture of a theme, else one of the app's. */
export const themePicture = (theme: Partial<ThemeRow> | undefined, siteId: Id) =>
  theme?.Logo ? { uri: `${IMAGES_PATH.FUND_LOGO}${siteId}/${theme.Logo}` } : (BY_NAME.get(theme?.Name) ?? IMAGES.INDEX_FUNDS);
