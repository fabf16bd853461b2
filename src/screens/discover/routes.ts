import { screen } from '../../core/navigation/screen';

/** The tab of that name. */
export const DiscoverTab = screen(async () => (await import('./Discover')).Discover);

export const discoverRoutes = {
  Purchase: screen(async () => (await import('./checkout/Purchase')).Purchase),
  ThemeDetail: screen(async () => (await import('./ThemeDetail')).ThemeDetail),
};
