// @vitest-environment happy-dom
import { beforeEach, expect, test, vi } from 'vitest';
import { Persistor, Store } from '../app/Store';
import { backEnd } from '../core/testing/backEnd';
import { fill, idle, press, until } from '../theme/testing/client';
import { draw } from '../theme/testing/draw';
import { BioMetricFunction } from './BioMetricFunction';
import { Login } from './Login';
import { BACK_AT_LOGIN } from './LoginParams';
import { session } from './slice';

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
  ['a session that waits for its client asks for his finger', {}, 1],
  ['on the way back to the form nobody is asked again', BACK_AT_LOGIN, 0],
])('%s', async (_, params, times) => {
  Store.dispatch(session.loginSuccess({ loginUser: { UserId: 201 } } as never));
  await draw(<Login route={{ params }} />);
  await idle();
  expect(checkSensor).toHaveBeenCalledTimes(times);
});
