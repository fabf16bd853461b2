/*
 * Ties the route names of the deposit flow to screens, each fetched by a dynamic import when its
 * loader is called.
 */
import { screen } from '../../core/navigation/screen';

export const corporateFDRoutes = {
  InvestCFD: screen(async () => (await import('./application/InvestCFDScreen')).InvestCFDScreen),
  CFDPaymentScreen: screen(async () => (await import('./payment/CFDPaymentScreen')).CFDPaymentScreen),
  OTP: screen(async () => (await import('./parts/OTP')).OTP),
  WhyCorporateFD: screen(async () => (await import('./issuer/WhyCorporateFD')).WhyCorporateFD),
};
