/*
 * Maps the route names of the mutual fund screens to loaders, each importing its screen's module
 * only when the loader is called, not at start-up.
 */
import { screen } from '../../core/navigation/screen';

export const mutualFundRoutes = {
  MutualFunds: screen(async () => (await import('./MutualFunds')).MutualFunds),
  MFDetails: screen(async () => (await import('./details/MFDetails')).MFDetails),
  SchemeSearch: screen(async () => (await import('./invest/SchemeSearch')).SchemeSearch),
  MfInvestDetails: screen(async () => (await import('./research/MfInvestDetails')).MfInvestDetails),
  SipDetails: screen(async () => (await import('./sips/SipDetails')).SipDetails),
};
