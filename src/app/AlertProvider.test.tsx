// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { setAlert } from '../session/actions';
import { draw } from '../theme/testing/draw';
import { toasts } from '../theme/toasts';
import { AlertProvider } from './AlertProvider';
import { Store } from './Store';

const raise = () => act(async () => void Store.dispatch(setAlert({ isShow: true, msg: 'Back soon', type: 'error' })));

test('maintenance is told once however many requests it ends, and again to whoever tries anew at once', async () => {
  await draw(<AlertProvider>{null}</AlertProvider>);
  await raise();
  const { toast } = toasts.current();
  expect(toast?.message).toBe('Back soon');
  await raise();
  expect(toasts.current().toast).toBe(toast);

  for (let times = 0; times < 2; times++) {
    toasts.hide(); // so does a press on the toast, and the next try
    await raise();
    expect(toasts.current()).toMatchObject({ here: true, toast: { message: 'Back soon' } });
  }
});
