import { processColor } from 'react-native';
import type { SiteRecord } from './records';

/** Distributors type their colours by hand: with a blank behind them, or without the "#". What can't be drawn is none. */
function colourIn(text: unknown) {
  const colour = typeof text === 'string' ? text.trim() : '';
  return processColor(colour) == null ? undefined : colour;
}

/** A site's record as the app reads it: with colours that can be drawn, and an exchange that is a number. */
export const readSite = (site: SiteRecord): SiteRecord => ({
  ...site,
  ...(site.ExchangeId != null && { ExchangeId: Number(site.ExchangeId) }),
  primaryColor: colourIn(site.primaryColor),
  secondaryColor: colourIn(site.secondaryColor),
  chartColors: site.chartColors
    ?.split(',')
    .map(colour => colourIn(colour) ?? '')
    .join(),
});
