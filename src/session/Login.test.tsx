// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { Persistor, Store } from '../app/Store';
import { backEnd } from '../core/testing/backEnd';
import { CONST } from '../theme/constants';
import { fill, idle, press, until } from '../theme/testing/client';
import { draw } from '../theme/testing/draw';
import { toasts } from '../theme/toasts';
import { BioMetricFunction } from './BioMetricFunction';
import { Login } from './Login';
import { BACK_AT_LOGIN } from './LoginParams';
import { session } from './slice';

vi.mock('@react-navigation/native', async original => ({ ...(await original<object>()), useIsFocused: () => true }));

const checkSensor = vi.spyOn(BioMetricFunction, 'checkSensor').mockResolvedValue(undefined);
const asked = () => backEnd.requests.filter(({ path }) => path.endsWith('GetSiteLogoTheme')).length;

beforeEach(async () => {
  await Persistor.restored;
  Store.dispatch(session.clearLoginDataRequest());
  checkSensor.mockClear();
  backEnd.requests.length = 0;
});

test.each([
  ['a sign-in asks for the site once more than the form', 'Tavrio@123', 2],
  ['after a refusal the form gets the look of the site back', 'wrong', 2],
])('%s', async (_, Password, times) => {
  await draw(<Login route={{}} />);
  await until(() => asked() || undefined, 'site');
  await fill({ 'User Id/Email Id': 'asha', Password });
  await press('Log In');
  await idle();
  await until(() => asked() >= times || undefined, 'site');
  await idle();
  expect(asked()).toBe(times);
  expect(Store.getState().Auth.appData).toMatchObject([{ SiteId: 388 }]);
});

test.each([
  ['fails', { status: 500 }],
  ['brings no site', { body: null }],
])('the site as the device knows it from the last run holds while the form asks for it anew, and when that %s', async (_, answer) => {
  await Store.dispatch(session.getAppDataRequest({ siteId: 388 }));
  backEnd.next({ path: 'Api/Account/GetSiteLogoTheme', after: 500, ...answer });
  await draw(<Login route={{}} />);
  expect(Store.getState().Auth).toMatchObject({ isDataFetch: null, appData: [{ SiteId: 388 }] });
  await until(() => Store.getState().Auth.isDataFetch === false || undefined, 'failure');
  expect(Store.getState().Auth.appData).toMatchObject([{ SiteId: 388 }]);
});

test.each([
  ['a session that waits for its client asks for his finger', {}, 1],
  ['on the way back to the form nobody is asked again', BACK_AT_LOGIN, 0],
])('%s', async (_, params, times) => {
  Store.dispatch(session.loginSuccess({ loginUser: { UserId: 201 } } as never));
  await draw(<Login route={{ params }} />);
  await idle();
  expect(checkSensor).toHaveBeenCalledTimes(times);
});

test.each([
  ['who has a password is told how to come in without it', { userId: 'asha', password: 'Tavrio@123' }, 'Please set biometric'],
  ['who signed up with a code is told how to come in again', undefined, 'Session expired. Please login again. If you have no password yet'],
])('on a device without a sensor, %s', async (_, credentials, message) => {
  checkSensor.mockResolvedValueOnce(CONST.BIOMETRIC.NONE);
  Store.dispatch(session.loginSuccess({ loginUser: { UserId: 201 } } as never));
  if (credentials) Store.dispatch(session.storeUserPassword(credentials));
  await draw(<Login route={{}} />);
  await idle();
  expect(toasts.current().toast?.message).toContain(message);
  expect(Store.getState().Auth.loginData).toBeNull();
});
