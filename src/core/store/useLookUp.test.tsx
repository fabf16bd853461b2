// @vitest-environment happy-dom
import { act } from 'react';
import { expect, test } from 'vitest';
import { backEnd, signInAs } from '../testing/backEnd';
import { invest } from '../../state/invest/slice';
import { draw } from '../../theme/testing/draw';
import { useLookUp } from './useLookUp';

/** Shows whose portfolios are on the form. */
function Portfolios({ clientId }: { clientId?: number }) {
  const { answer, loading } = useLookUp(clientId ? invest.getGoalDetailOfClientRequest({ clientId, siteId: 388 }) : undefined);
  return <p>{loading ? 'waits' : String(answer?.map(({ ID }) => ID))}</p>;
}
/** What stands there some milliseconds later. */
async function shownAfter(time: number) {
  await act(() => new Promise<void>(resolve => setTimeout(resolve, time)));
  return document.querySelector('p')?.textContent;
}

test('an answer that comes late is nobody else’s', async () => {
  signInAs('meera@example.com');
  backEnd.next({ path: 'Api/Goal', after: 400 });
  const redraw = await draw(<Portfolios clientId={101} />);
  await redraw(<Portfolios clientId={103} />);
  expect(await shownAfter(200)).toBe('1031');
  expect(await shownAfter(400)).toBe('1031');
  await redraw(<Portfolios />);
  expect(await shownAfter(0)).toBe('undefined');
  backEnd.next({ path: 'Api/Goal', after: 100 });
  await redraw(<Portfolios clientId={101} />);
  expect(await shownAfter(0)).toBe('waits');
  expect(await shownAfter(300)).toBe('1011,1012');
});
