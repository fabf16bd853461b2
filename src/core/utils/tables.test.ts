import { expect, test } from 'vitest';
import { getIndianIDMaxLength, getNomineeIdentityTypesByExchange, NOMINEE_IDENITITY_TYPES, validateIndianID } from './tables';

test.each([
  ['a PAN', 1, ['ABCDE1234F'], ['ABCDe1234F', 'ABCDE1234']],
  ['an Aadhaar number', 2, ['123412341234', '1234 1234 1234', '1234-1234-1234'], ['1234-1234 1234', '12341234123']],
  ['a driving licence', 3, ['MH1220111234567', 'MH122011123456'], ['MH1218111234567']],
  ['a passport', '4', ['k1234567', 'Y1234567'], ['Q1234567', 'X1234567', 'Z1234567']],
  ['anything else', 5, [], ['ABCDE1234F']],
])('the number of %s', (_name, type, good, bad) => {
  expect(good.filter(number => !validateIndianID(type, number))).toEqual([]);
  expect(bad.filter(number => validateIndianID(type, number))).toEqual([]);
});

test('a number of an unknown kind may have 20 signs', () => expect([2, 9].map(getIndianIDMaxLength)).toEqual([12, 20]));

test('each exchange takes its own identity papers', () => {
  const names = (exchange: number) => getNomineeIdentityTypesByExchange(exchange, NOMINEE_IDENITITY_TYPES).map(({ label }) => label);
  expect(names(1)).toEqual(['PAN', 'Adhaar', 'Driving licence', 'Passport']);
  expect(names(3)).toEqual(['PAN', 'Adhaar', 'Driving licence']);
  expect(names(7)).toEqual([]);
});
