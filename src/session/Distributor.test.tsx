// @vitest-environment happy-dom
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { Persistor, Store } from '../app/Store';
import { Navigation } from '../core/navigation/Navigation';
import { backEnd } from '../core/testing/backEnd';
import { CONST } from '../theme/constants';
import { idle, press } from '../theme/testing/client';
import { draw } from '../theme/testing/draw';
import { toasts } from '../theme/toasts';
import { Distributor } from './Distributor';
import { signIn } from './signIn';

const KIRAN = 'kiran@example.com';
const TROUBLE = 'Something went wrong please try again after sometime';
const build = CONST as { MAIN_SITE_ID: number };
const { MAIN_SITE_ID } = CONST;
const opened = [vi.spyOn(Navigation, 'navigate').mockReturnValue(undefined), vi.spyOn(Navigation, 'reset').mockReturnValue(undefined)];

beforeEach(async () => {
  await Persistor.restored;
  build.MAIN_SITE_ID = 0;
});
afterAll(() => void (build.MAIN_SITE_ID = MAIN_SITE_ID));

test.each(['SwitchUserLogin', 'GetSiteLogoTheme', 'GetClientsByEmail'])(
  'a client whose %s breaks off is told so, and tries the distributor again',
  async step => {
    expect(await signIn(request => Store.dispatch(request), { userId: KIRAN, password: 'Tavrio@123' })).toBe('Distributor');
    await draw(<Distributor route={{ params: { email: KIRAN } }} />);
    await idle();
    const site = backEnd.data.sites.find(({ SiteId }) => SiteId !== MAIN_SITE_ID)!;
    await press(site.CompanyName);
    backEnd.next({ path: `Api/Account/${step}`, status: 500 });
    await press('Continue');
    await idle();
    expect(toasts.current()).toMatchObject({ here: true, toast: { message: TROUBLE } });
    opened.forEach(way => expect(way).not.toHaveBeenCalled());

    await press('Continue');
    await idle();
    expect(opened.filter(way => way.mock.calls.length === 1)).toHaveLength(1);
    expect(Store.getState().Auth.appData).toMatchObject([{ SiteId: site.SiteId }]);
    opened.forEach(way => way.mockClear());
  },
);
