import { screen } from '../../core/navigation/screen';
import { Logout } from './Logout';

/** The tab of that name. */
export const ProfileTab = screen(async () => (await import('./ProfileTab')).ProfileTab);

export const profileRoutes = {
  MyProfile: screen(async () => (await import('./MyProfile')).MyProfile),
  Languages: screen(async () => (await import('./Languages')).Languages),
  ResetPassword: screen(async () => (await import('./ResetPassword')).ResetPassword),
  Logout, // comes with the first script: signing out needs no network
};
