// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { home } from '../../state/home/slice';
import { draw } from '../../theme/testing/draw';
import { backEnd, signInAs } from '../testing/backEnd';
import { useLoad } from './useLoad';

const PATH = 'Api/Reports/TradeOrders';
const ordersOf = (clientId: number) =>
  home.getTradeOrdersRequest({ pageIndex: 0, pageSize: 25, sortCol: '', sortDir: '', clientId, productType: 1 });

test('a question that a later one overtakes ends, and the later one is still waited for', async () => {
  signInAs('meera@example.com');
  const screen = {} as ReturnType<typeof useLoad<'first' | 'later'>>;
  function Orders() {
    Object.assign(screen, useLoad<'first' | 'later'>());
    return null;
  }
  await draw(<Orders />);
  backEnd.next({ path: PATH, after: 1000, times: 2 });
  await act(async () => {
    const first = screen.load('first', ordersOf(101));
    void screen.load('later', ordersOf(102));
    expect(await first).toEqual({ ok: false, reason: 'dropped' });
  });
  expect(screen).toMatchObject({ waitsFor: 'later', trouble: undefined });
  await act(async () => expect(await screen.load('later', ordersOf(103))).toMatchObject({ ok: true }));
  expect(screen).toMatchObject({ waitsFor: undefined, trouble: undefined });
});
