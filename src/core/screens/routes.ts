import { screen } from '../navigation/screen';

export const coreRoutes = {
  AppUpdate: screen(async () => (await import('./AppUpdate')).AppUpdate),
  WebView: screen(async () => (await import('./WebViewScreen')).WebViewScreen),
};
