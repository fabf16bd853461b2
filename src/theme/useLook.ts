import { use } from 'react';
import { useSelector } from '../core/store/hooks';
import type { RootState } from '../core/store/RootState';
import { COLORS } from './colors';
import { ThemeContext } from './ThemeContext';

// After a failed request `appData` holds a message in place of the site's record.
const siteColor = ({ Auth }: RootState) => (typeof Auth.appData === 'object' && Auth.appData?.[0]?.primaryColor) || undefined;

/**
 * What a control needs to paint itself: the palette, the site's own colour (absent when the site has none),
 * `brand` (that colour or the app's), `accent`, the brand colour that turns white in the dark look, and the grey of a field's `caption`.
 */
export function useLook() {
  const { theme, dark } = use(ThemeContext);
  const site = useSelector(siteColor);
  const brand = site ?? COLORS.PRIMARY;
  return { theme, dark, site, brand, accent: dark ? COLORS.WHITE : brand, caption: dark ? COLORS.LIGHT_GRAY : COLORS.LABEL_4 };
}
