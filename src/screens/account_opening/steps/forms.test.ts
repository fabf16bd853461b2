import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { i18n } from '../../../i18n';
import { answered } from '../record';
import { addressAnswers, addressForm } from './addressForm';
import { bankFault, bankForm, payingTypes, withBank } from './bankForm';
import { basicAnswers, basicFault, basicForm, isLocked, openPlace, placeOf, withPinCode } from './basicForm';
import { fatcaFault, fatcaForm } from './fatcaForm';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 2, 9, 15, 4, 5) }));
afterEach(() => void vi.useRealTimers());

const asha = {
  name: 'Asha Rao',
  father: '',
  gender: 'F',
  dob: '03/11/1990',
  address: '14 Marine Lines',
  pincode: '400020',
  city: 'Mumbai',
  state: 1,
} as const;

test.each([
  [{}, ''],
  [{ name: '  ' }, 'Enter client name'],
  [{ gender: '' }, 'Enter gender'],
  [{ dob: '' }, 'Enter DOB'],
  [{ dob: '29/02/2001' }, 'Enter valid Date of Birth'],
  [{ dob: '09/03/2008' }, ''], // eighteen today
  [{ dob: '10/03/2008' }, 'You must be 18 years or older to continue. Please contact the admin.'],
  [{ address: ' ', city: '' }, 'Enter address'],
  [{ city: ' ' }, 'Enter city'],
  [{ pincode: '012345' }, 'Enter valid pincode'],
  [{ state: '' as const }, 'Enter state'],
])('basic information with %o: "%s"', (part, message) => expect(i18n.t(basicFault({ ...asha, ...part }))).toBe(message));

test('what the back end has already is locked, unless no step would take it', () => {
  const record = answered(undefined, basicAnswers({ ...asha, city: '', pincode: '0123' }));
  expect(basicForm(record)).toEqual({ ...asha, city: '', pincode: '0123' });
  expect(
    ['name', 'father', 'gender', 'dob', 'address', 'pincode', 'city', 'state'].filter(field =>
      isLocked(basicForm(record), record, field as 'name'),
    ),
  ).toEqual(['name', 'gender', 'dob', 'address', 'state']);
  expect(isLocked(basicForm(undefined), { ClientMasterDto: { BIRTHDATE: '0001-01-01T00:00:00' } }, 'dob')).toBe(false);
});

test('who is correcting his street when the back end gets the old one can give another PIN code, city and state', () => {
  const record = answered(undefined, basicAnswers(asha));
  const isOpen = (field: string) => !isLocked({ ...asha, address: '2 Hill Road' }, record, field as 'name');
  expect(['name', 'address', 'pincode', 'city', 'state'].filter(isOpen)).toEqual(['address', 'pincode', 'city', 'state']);
});

test('a PIN code gives the city and the state, but does not overrule the back end', () => {
  const states = [
    { ID: 7, Details: null as never },
    { ID: 1, Details: 'Maharashtra' },
    { ID: 2, Details: 'Karnataka' },
  ];
  const place = placeOf({ StateName: 'KARNATAKA', DistrictName: 'Bengaluru' }, states);
  expect(openPlace(place, basicForm(undefined), undefined)).toEqual({ state: 2, city: 'Bengaluru' });
  const record = { ClientContactDetails: [{ StateId: 1 }] };
  expect(openPlace(place, basicForm(record), record)).toEqual({ city: 'Bengaluru' });
  expect(placeOf({ StateName: 'Atlantis' }, states)).toEqual({ state: '' });
});

test('another PIN code takes the city and the state of the last one along, and leaves what the client has typed himself', () => {
  expect(withPinCode(asha, '560001', { city: 'Mumbai', state: 1 })).toMatchObject({ pincode: '560001', city: '', state: '' });
  expect(withPinCode(asha, '560001', { city: 'Thane' })).toMatchObject({ city: 'Mumbai', state: 1 });
});

const account = { ...bankForm(undefined), accNo: '123456789', type: 1, ifsc: 'corl0000101', bankName: 'Coral Coast Bank' };

test.each([
  [{}, ''],
  [{ accNo: '' }, 'Enter Account Number'],
  [{ accNo: '12345678' }, 'Enter valid Account Number'],
  [{ accNo: '1234567890123456789' }, 'Enter valid Account Number'],
  [{ type: '' as const }, 'Select bank account type'],
  [{ ifsc: '' }, 'Enter IFSC'],
  [{ ifsc: 'CORL00001012' }, 'Enter valid IFSC'],
  [withBank(account, { Message: 'There is no bank with this IFSC.' }), 'Enter valid IFSC'],
])('a bank account with %o: "%s"', (part, message) => expect(i18n.t(bankFault({ ...account, ...part }))).toBe(message));

test('numbers of a bank are texts in the form', () =>
  expect(withBank(account, { ID: 1, BankName: 'Coral Coast Bank', MicrCode: 400123001 })).toMatchObject({
    bankName: 'Coral Coast Bank',
    branch: '',
    micr: '400123001',
  }));

test('an account number of the record can stand in groups', () =>
  expect(bankForm({ BankDetails: [{ AccNo: '1234 5678 9012' }] })).toMatchObject({ accNo: '123456789012', confirmAccNo: '123456789012' }));

test('investments are paid from savings and current accounts', () =>
  expect(
    payingTypes(['NRE Account', 'Savings Account', 'Current Account', 'Savings'].map((Name, ID) => ({ ID, Name }))).map(({ ID }) => ID),
  ).toEqual([1, 2]));

test('tax: the client says all four things', () => {
  const form = { ...fatcaForm({ ClientMasterDto: { GrossIncome: 2, OccupationId: 1 } }), birthPlace: 'Pune' };
  expect(i18n.t(fatcaFault(form))).toBe('Select Source Of Wealth');
  expect(fatcaFault({ ...form, sourceOfWealth: 3 })).toBeUndefined();
});

test.each(['14 Marine Lines', 'Flat 3,14 Marine Lines,Mumbai', 'Flat 3,Sea View,14 Marine Lines,Near the harbour'])(
  'the address "%s" comes back whole from its three lines',
  Address => expect(addressAnswers(addressForm({ ClientContactDetails: [{ Address }] })).address).toMatchObject({ Address }),
);
