import { test as base, type Locator, type Page } from '@playwright/test';
import { createBackEnd, type BackEnd } from '../backend/server.ts';

export { expect } from '@playwright/test';

/** Each test has a back end of its own, which also serves the app's browser build. */
export const test = base.extend<{ backEnd: BackEnd; signIn: (userId?: string, password?: string) => Promise<void> }>({
  backEnd: async ({}, use) => {
    const backEnd = createBackEnd({ app: process.env.TAVRIO_APP ?? 'dist/web' });
    await use(backEnd);
    await backEnd.stop();
  },
  baseURL: async ({ backEnd }, use) => use(await backEnd.start()),
  signIn: async ({ page }, use) => use((userId, password) => signIn(page, userId, password)),
});

/** Where it is open, it may be on its way through the browser's history in this very moment, and that comes first. */
export const openApp = (page: Page) => page.goto('/').catch(() => page.goto('/'));

export async function signIn(page: Page, userId = 'asha', password = 'Tavrio@123') {
  await openApp(page);
  await page.getByLabel('User Id/Email Id').fill(userId);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Log In' }).click();
}

/** The device has a sensor. Gives what decides whether the next finger is its owner's. */
export async function withBiometrics(page: Page) {
  const browser = await page.context().newCDPSession(page);
  await browser.send('WebAuthn.enable');
  const { authenticatorId } = await browser.send('WebAuthn.addVirtualAuthenticator', {
    options: {
      protocol: 'ctap2',
      transport: 'internal',
      hasResidentKey: true,
      hasUserVerification: true,
      isUserVerified: true,
      automaticPresenceSimulation: true,
    },
  });
  return (isUserVerified: boolean) => browser.send('WebAuthn.setUserVerified', { authenticatorId, isUserVerified });
}

/** All that the browser keeps for the app, as text. */
export const stored = (page: Page) =>
  page.evaluate(async () => {
    const done = <T>(request: IDBRequest<T>) => new Promise<T>(resolve => (request.onsuccess = () => resolve(request.result)));
    const found: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
    for (const { name } of await indexedDB.databases()) {
      const database = await done(indexedDB.open(name!));
      for (const store of database.objectStoreNames) found.push(await done(database.transaction(store).objectStore(store).getAll()));
      database.close();
    }
    return JSON.stringify(found);
  });

/** Signs in as the head of a family, whose members are then all on view. */
export async function openAsFamily(page: Page, signIn: (userId: string) => Promise<void>) {
  await signIn('meera@example.com');
  await page.getByRole('combobox').click();
  await page.getByText('HW0101_Meera Kulkarni').click();
  await page.getByRole('button', { name: 'Continue' }).click();
}

/** The rupees that each of the texts tells. */
export const amounts = async (texts: Locator) =>
  (await texts.allInnerTexts()).map(text => Number(/₹(-?[\d,]+)/.exec(text)?.[1].replaceAll(',', '') ?? 0));
export const sum = (values: number[]) => values.reduce((all, value) => all + value, 0);

/** The browser's own button: unlike a script's way back, it skips entries that were added while nobody touched the page. */
export async function pressBack(page: Page, times = 1) {
  const browser = await page.context().newCDPSession(page);
  for (let press = 0; press < times; press++) {
    await browser.send('Input.dispatchMouseEvent', { type: 'mouseReleased', button: 'back', x: 195, y: 400 });
    await page.waitForTimeout(200);
  }
}

/** Pulls a page or a list down by its top, as a finger does; up when `way` is negative. */
export async function pull(page: Page, from = 120, way = 200) {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 195, y }] });
  await touch('touchStart', from);
  for (let step = 1; step <= 10; step++) await touch('touchMove', from + (way * step) / 10);
  await touch('touchEnd');
}
