import { screen } from '../core/navigation/screen';
import { Login } from './Login';
import { Splash } from './Splash';

export const sessionRoutes = {
  // Every start goes through these two: they come with the first script.
  Splash,
  Login,
  SignUp: screen(async () => (await import('./SignUp')).SignUp),
  ForgotPassword: screen(async () => (await import('./ForgotPassword')).ForgotPassword),
  Distributor: screen(async () => (await import('./Distributor')).Distributor),
  MembersList: screen(async () => (await import('./MembersList')).MembersList),
  PhoneNo: screen(async () => (await import('./PhoneNo')).PhoneNo),
  VerificationCode: screen(async () => (await import('./VerificationCode')).VerificationCode),
};
