// @vitest-environment happy-dom
import { expect, test, vi } from 'vitest';
import { Persistor, Store } from '../../../app/Store';
import { backEnd, signInAs } from '../../../core/testing/backEnd';
import { session } from '../../../session/slice';
import { press, until } from '../../../theme/testing/client';
import { draw } from '../../../theme/testing/draw';
import { toasts } from '../../../theme/toasts';
import { useRegistration } from './useRegistration';

const onTaken = vi.fn();
function Page() {
  const { register } = useRegistration(onTaken);
  return <button onClick={() => register(async () => ({}))}>Continue</button>;
}

test('who leaves the page while his registration runs, and comes back, gets one account and learns of it', async () => {
  await Persistor.restored;
  Store.dispatch(session.loginSuccess({ loginUser: signInAs('asha') }));
  backEnd.next({ path: 'Api/OnBoarding/Client/OnlyMF', after: 400, body: { StatusCode: 2 } });
  const redraw = await draw(<Page />);
  await press('Continue');
  await redraw(null);
  await redraw(<Page />);
  await press('Continue');
  expect(toasts.current().toast?.message).toMatch(/still on its way/);
  await until(() => onTaken.mock.calls.length || undefined, 'end');
  expect(onTaken).toHaveBeenCalledOnce();
  expect(backEnd.requests.filter(({ path }) => path.endsWith('OnlyMF'))).toHaveLength(1);
});
