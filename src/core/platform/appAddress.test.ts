import { expect, test } from 'vitest';
import { appAddress, pageAddress } from './appAddress';

const PAY = '//pay?pa=shop@bank&am=500.00&tn=Order%207';
const HELP = 'https://pay.example/no-app?order=7&lang=en';

test.each([
  'https://pay.example/page',
  'HTTP://pay.example',
  'about:blank',
  'about:srcdoc',
  'blob:https://pay.example/1',
  'data:text/html,x',
])('%s stays in the page', address => expect(appAddress(address)).toBeUndefined());

test.each([
  ['an app that the client chooses', `upi:${PAY}`, { app: `upi:${PAY}` }],
  ['one app', `phonepe:${PAY}`, { app: `phonepe:${PAY}` }],
  ['a call', 'tel:18001234', { app: 'tel:18001234' }],
  ['an intent', `intent:${PAY}#Intent;scheme=upi;package=com.bank.app;end`, { app: `upi:${PAY}` }],
  [
    'an intent with a page for clients without the app',
    `intent:${PAY}#Intent;scheme=upi;S.browser_fallback_url=${encodeURIComponent(HELP)};end;`,
    { app: `upi:${PAY}`, page: HELP },
  ],
  [
    'such a page that nobody encoded',
    `intent:${PAY}#Intent;S.browser_fallback_url=${HELP}&off=50%;scheme=upi;end`,
    { app: `upi:${PAY}`, page: `${HELP}&off=50%` },
  ],
  [
    'a script in the place of such a page',
    `intent:${PAY}#Intent;scheme=upi;S.browser_fallback_url=javascript:alert(1);end`,
    { app: `upi:${PAY}` },
  ],
  ['an intent that names no address', 'intent:#Intent;package=com.bank.app;end', { app: 'intent:#Intent;package=com.bank.app;end' }],
])('the system opens %s', (_, address, expected) => expect(appAddress(address)).toEqual(expected));

test('blanks and line ends do no harm to the address of a page', () => {
  expect(pageAddress(' https://pay.example/set 7?name=Asha%20Rao&of=\r\nMeera Rao\n')).toBe(
    'https://pay.example/set%207?name=Asha%20Rao&of=Meera%20Rao',
  );
});
