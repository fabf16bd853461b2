// @vitest-environment happy-dom
import { act, useEffect } from 'react';
import { afterEach, expect, test } from 'vitest';
import { home } from '../../state/home/slice';
import { Trouble } from '../../theme/controls/Trouble';
import { draw } from '../../theme/testing/draw';
import { toasts } from '../../theme/toasts';
import { backEnd, signInAs } from '../testing/backEnd';
import { useLoad } from './useLoad';

afterEach(toasts.hide);

test.each([
  ['on the page that has room for it', true, undefined],
  ['else by a toast', false, expect.stringMatching(/went wrong/)],
])('a failed load is told once: %s', async (_, hasRoom, toast) => {
  signInAs('asha');
  backEnd.next({ path: 'Api/Reports/TradeOrders', status: 500 });
  let failed = false;
  function Orders() {
    const { load, trouble } = useLoad();
    useEffect(() => {
      void load(
        'orders',
        home.getTradeOrdersRequest({ pageIndex: 0, pageSize: 25, sortCol: '', sortDir: '', clientId: 201, productType: 1 }),
      );
    }, []);
    useEffect(() => void (failed = trouble !== undefined), [trouble]);
    return hasRoom && trouble ? <Trouble text={trouble} /> : null;
  }
  await draw(<Orders />);
  while (!failed) await act(() => new Promise<void>(resolve => setTimeout(resolve, 5)));
  expect(toasts.current().toast?.message).toEqual(toast);
});
