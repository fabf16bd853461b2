import { expect, test } from 'vitest';
import { i18Key } from '../../i18n';
import { passwordFault } from './passwordFault';

const OLD = 'Tavrio@123';
const LONG = `Aa1!${'x'.repeat(28)}`;

test.each([
  ['', '', '', i18Key.OLD_PASSWORD_VALIDATION],
  [OLD, ' ', 'Short1!', i18Key.NEW_PASSWORD_VALIDATION],
  [OLD, 'Short1!', '', i18Key.CONFIRM_PASSWORD_VALIDATION],
  [OLD, 'Short1!', 'Other@123', i18Key.INVALID_PASSWORD],
  [OLD, `${LONG}x`, `${LONG}x`, i18Key.INVALID_PASSWORD],
  [OLD, 'पासवर्ड@A1b', 'पासवर्ड@A1b', i18Key.INVALID_PASSWORD],
  [OLD, OLD, 'Other@123', i18Key.OLD_NEW_PASSWORD_MATCHED],
  [OLD, 'Other@123', 'Other@124', i18Key.PASSWORD_NOT_MATCHED],
  [OLD, LONG, LONG, undefined],
])('"%s", then "%s" and "%s": %s', (old, chosen, repeated, fault) => {
  expect(passwordFault({ old, chosen, repeated })).toBe(fault);
});
