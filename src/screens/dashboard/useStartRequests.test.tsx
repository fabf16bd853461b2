// @vitest-environment happy-dom
import { act } from 'react';
import { Platform } from 'react-native';
import { expect, test, vi } from 'vitest';
import { navigate } from '../../core/navigation/Navigation';
import { callsUnderWay } from '../../core/store/callWorkflows';
import { backEnd, signInAs } from '../../core/testing/backEnd';
import { draw } from '../../theme/testing/draw';
import { useStartRequests } from './useStartRequests';

let isInView = false;
vi.mock('@react-navigation/native', async original => ({ ...(await original<object>()), useIsFocused: () => isInView }));
vi.mock('../../core/navigation/Navigation', async original => ({ ...(await original<object>()), navigate: vi.fn() }));

function Start() {
  useStartRequests();
  return null;
}

test.each([
  ['an update is offered once, and only when the client looks at the dashboard', 'android', [['AppUpdate']]],
  ['a browser has nothing to update', 'web', []],
] as const)('%s', async (_, system, opened) => {
  vi.spyOn(Platform, 'select').mockImplementation(of => (of as Partial<Record<string, never>>)[system]);
  isInView = false;
  vi.mocked(navigate).mockClear();
  signInAs('asha'); // a refused request would end the session, and the calls that run with it
  backEnd.next({ path: 'Api/Account/GetAppVersion', body: { AndroidAppVersion: '9.9' } });
  const redraw = await draw(<Start />);
  do await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  while (callsUnderWay > 0);
  expect(navigate).not.toHaveBeenCalled();
  for (isInView of [true, false, true]) await redraw(<Start />);
  expect(vi.mocked(navigate).mock.calls).toEqual(opened);
});
