import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { Validator } from './Validator';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  ['validateEmail', ['a.b+c@mail.co.in', ' Asha@Example.COM '], ['a@b.io', 'a b@c.in', '', undefined]],
  ['validatePan', ['ABCDE1234F', 'abcde1234f'], ['ABCDE1234F ', 'ABCDE1234', 'ABCDE12345F', undefined]],
  ['validatePincode', ['400001'], ['040001', '4000011']],
  ['validateIFSC', ['HDFC0001234', 'hdfc0ab12cd'], ['HDFC1001234', 'HDFC000123']],
  ['validateMobileNumber', [' 9820012345 '], ['5820012345', '+919820012345', undefined]],
  ['validatePassword', ['Passw0rd', 'Aa1!"\\[]~`x'], ['password1', 'Pass w0rd', 'Aa1', `Aa1${'x'.repeat(18)}`]],
  ['isValidUrl', ['https://pay.example/x?y=1'], ['Mail sent to client', 'ftp://a.b', 'https://.a']],
  ['validateReturnRate', ['', '12', '12.', '12.34'], ['12.345', '.5']],
  ['validateTimePeriod', ['3', '3.', '3.5', '3.5.'], ['3.2', '3.25']],
] as const)('%s', (name, good, bad) => {
  for (const text of good) expect(Validator[name](text), text).toBe(true);
  for (const text of bad) expect(Validator[name](text), text).toBe(false);
});

test.each([
  ['2026-02-15', '04-01-2025', '03-31-2026', '04-01-2024'],
  ['2026-03-31', '04-01-2025', '03-31-2026', '04-01-2024'],
  ['2026-04-01', '04-01-2026', '03-31-2027', '04-01-2025'],
])('on %s the financial year is %s to %s', (today, startDate, endDate, previous) => {
  vi.setSystemTime(new Date(`${today}T12:00:00`));
  expect(Validator.getCurrentFinancialYear()).toEqual({ startDate, endDate });
  expect(Validator.getPreviousFinancialYear().startDate).toBe(previous);
});

describe('on 28 February 2025', () => {
  test.each([
    ['28/02/2007', false],
    ['01/03/2007', true],
    ['29/02/2004', false],
    ['1/5/2000', true],
    ['31/02/2000', true],
    ['28/02/2035', true],
    ['', true],
    [undefined, true],
  ])('somebody born on %s is a minor: %s', (birthDate, minor) => {
    vi.setSystemTime(new Date('2025-02-28T09:00:00'));
    expect(Validator.isMinor(birthDate)).toBe(minor);
  });
});

test('a date is shown only when there is one', () => {
  expect(['2025-03-14T00:00:00', null, undefined, '', 'soon'].map(Validator.momentFormat)).toEqual(['14/03/2025', '', '', '', '']);
});
