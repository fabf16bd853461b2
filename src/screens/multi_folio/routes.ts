/*
 * Names the two screens for several folios and imports their modules inside callbacks.
 */
import { screen } from '../../core/navigation/screen';

export const multiFolioRoutes = {
  RedeemDetails: screen(async () => (await import('./redeem/RedeemDetails')).RedeemDetails),
  SwitchDetails: screen(async () => (await import('./switch/SwitchDetails')).SwitchDetails),
};
