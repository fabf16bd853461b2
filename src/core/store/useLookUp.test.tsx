// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { invest } from '../../state/invest/slice';
import { until } from '../../theme/testing/client';
import { draw } from '../../theme/testing/draw';
import { backEnd, signInAs } from '../testing/backEnd';
import { callsUnderWay } from './callWorkflows';
import { useLookUp } from './useLookUp';

/** Of each drawing. */
const handedOut: (() => unknown)[] = [];

/** Shows whose portfolios are on the form. */
function Portfolios({ clientId }: { clientId?: number }) {
  const { answer, loading, askAgain } = useLookUp(clientId ? invest.getGoalDetailOfClientRequest({ clientId, siteId: 388 }) : undefined);
  handedOut.push(askAgain);
  return <p onClick={askAgain}>{loading ? 'waits' : String(answer?.map(({ ID }) => ID))}</p>;
}
const shown = () => document.querySelector('p')!;
const comes = (text: string) => until(() => shown().textContent === text || undefined, text);
const ended = () => until(() => callsUnderWay === 0 || undefined, 'end of the calls');

test('an answer that comes late is nobody else’s', async () => {
  signInAs('meera@example.com');
  backEnd.next({ path: 'Api/Goal', after: 400 });
  const redraw = await draw(<Portfolios clientId={101} />);
  await redraw(<Portfolios clientId={103} />);
  await comes('1031');
  await ended();
  expect(shown().textContent).toBe('1031');
  await redraw(<Portfolios />);
  expect(shown().textContent).toBe('undefined');
  backEnd.next({ path: 'Api/Goal', after: 100 });
  await redraw(<Portfolios clientId={101} />);
  expect(shown().textContent).toBe('waits');
  await comes('1011,1012');
});

test('what is on view stays when asking for it again fails', async () => {
  signInAs('meera@example.com');
  await draw(<Portfolios clientId={103} />);
  await comes('1031');
  backEnd.next({ path: 'Api/Goal', status: 500 });
  await act(async () => shown().click());
  await ended();
  await comes('1031');
});

test('whoever was handed "ask again" asks what is asked by then', async () => {
  signInAs('meera@example.com');
  handedOut.length = 0;
  const redraw = await draw(<Portfolios clientId={101} />);
  await redraw(<Portfolios clientId={103} />);
  await comes('1031');
  await act(async () => handedOut[0]());
  await ended();
  await comes('1031');
});
