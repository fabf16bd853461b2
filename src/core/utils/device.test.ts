/*
 * Runs the device helpers without a device: links and the clipboard are replaced by functions that
 * note their arguments in arrays, and the popups are spied on. The list of opened addresses and
 * the spies' calls are cleared before each test. The copied texts are not, so a second test that
 * copies would see those of the first.
 */
import { beforeEach, expect, it, test, vi } from 'vitest';
import { Popup } from '../../theme/Popup';
import { copyText, getFileDownloadPermissionAndStartDownLoad, GlobalFunctions, openDialer, openEmail } from './device';

const opened: string[] = [];
// The rest of the module stays real, so the address for a call is still built by its own code.
vi.mock('../platform/links', async original => ({
  ...(await original<object>()),
  // Gives undefined, which openEmail takes as no trouble.
  openMail: async (address: string) => void opened.push(address),
  openLink: async (address: string) => void opened.push(address),
}));
const copied = vi.hoisted(() => [] as string[]);
// push returns the new length, so this reports success each time.
vi.mock('expo-clipboard', () => ({ setStringAsync: async (text: string) => copied.push(text) > 0 }));

const error = vi.spyOn(Popup, 'error');
const success = vi.spyOn(Popup, 'success');
beforeEach(() => {
  opened.length = 0;
  vi.clearAllMocks();
});

it('writes a mail, subject and all', async () => {
  await openEmail('help@example.com', 'Fees & charges?', 'Dear team,\nhow');
  // The "&" has to be encoded, or it would end the subject early.
  expect(opened).toEqual(['mailto:help@example.com?subject=Fees%20%26%20charges%3F&body=Dear%20team%2C%0Ahow']);
  expect(error).not.toHaveBeenCalled();
});

it('says when there is nobody to write to or to call', async () => {
  await openEmail('   ');
  await openEmail(undefined);
  await openDialer('');
  expect(error.mock.calls.flat()).toEqual([
    'Email address is not available.',
    'Email address is not available.',
    'Phone number is not available',
  ]);
  expect(opened).toEqual([]);
});

it('calls a number that is written with blanks', async () => {
  await openDialer('+91 98200 55900');
  expect(opened).toEqual(['tel:+919820055900']);
});

it('copies a text and nothing else', async () => {
  for (const text of ['', undefined, 7, 'INF123A01234']) await copyText(text);
  expect(copied).toEqual(['INF123A01234']);
  expect(success).toHaveBeenCalledTimes(1);
});

it('has no file when the back end has none', async () => {
  // fetch resolves on a 404 too, so an error page with a body must not pass for a file.
  vi.stubGlobal('fetch', async () => new Response('<h1>Not found</h1>', { status: 404 }));
  expect(await getFileDownloadPermissionAndStartDownLoad('https://x.example/static/a.png', 'a.png')).toBeUndefined();
  vi.unstubAllGlobals();
});

// The text begins with a blank, hence none before the second placeholder in the title.
test.each([
  [59, ' 59 minutes'],
  [61, ' 1 hours 1 minutes'],
  [120, ' 2 hours 0 minutes'],
])('%s minutes are%s', (minutes, text) => expect(GlobalFunctions.getHours(minutes)).toBe(text));
