/*
 * Names two screens whose modules are imported only when their loaders run.
 */
import { screen } from '../../core/navigation/screen';

export const dashboardRoutes = {
  Analysis: screen(async () => (await import('./analysis/Analysis')).Analysis),
  MFCentralVerifyOtp: screen(async () => (await import('./mf_central/MFCentral')).MFCentral),
};
