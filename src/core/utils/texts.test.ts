import { expect, test } from 'vitest';
import { buildUrl } from './buildUrl';
import { overlayWhite } from './colours';
import { getMemberName, joined, maskPhoneNumber } from './texts';

test.each([
  ['9820012345', '98******45'],
  ['12345', '12*45'],
  ['1234', '1234'],
  ['+919820012345', '+919820012345'],
  [undefined, undefined],
])('the phone number %s is shown as %s', (phone, masked) => expect(maskPhoneNumber(phone)).toBe(masked));

test.each([
  ['Asha Mira Rao', 'AM'],
  ['Asha', 'A'],
  [undefined, ''],
])('%s has the initials %s', (name, initials) => expect(getMemberName(name)).toBe(initials));

test.each<[Parameters<typeof joined>[0], string]>([
  [['HW0101B', 'Single', 'ARN-1'], 'HW0101B - Single - ARN-1'],
  [['HW0101B', null, undefined, ''], 'HW0101B'],
  [[null, 0, false], '0'],
])('%j is one text, without the separators of what is missing', (parts, text) => expect(joined(parts, ' - ')).toBe(text));

test.each([
  ['#1E88E5', 0.92, true, '#edf5fd'],
  ['#1E88E5', 0.5, false, '#0f4473'],
  ['#000000', 0.5, true, '#808080'],
  ['#1E88E5', 0, true, '#1e88e5'],
  ['#fff', 0.5, false, '#ffffff'],
  [null, 0.5, false, '#ffffff'],
])('%s mixed by %s (towards white: %s) is %s', (colour, ratio, white, mixed) => expect(overlayWhite(colour, ratio, white)).toBe(mixed));

test('an address leaves out what is absent', () => {
  expect(buildUrl('https://pay.example/base/x', '/page.aspx', { a: 1, b: null, c: 'x y&z' })).toBe(
    'https://pay.example/page.aspx?a=1&c=x+y%26z',
  );
});
