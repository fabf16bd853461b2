import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { i18n } from '../../../i18n';
import { panFaults, registerFaults, type PanFaults } from './panFaults';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 2, 9, 15, 4, 5) }));
afterEach(() => void vi.useRealTimers());

const texts = (faults: PanFaults | undefined) =>
  Object.fromEntries(
    Object.entries(faults ?? {})
      .filter(([, key]) => key)
      .map(([field, key]) => [field, i18n.t(key).trim()]),
  );

test.each([
  ['abcpr2201a', '09/03/2008', {}], // eighteen today
  ['ABCPR2201', '10/03/2008', { pan: 'Enter valid PAN', dob: 'You must be 18 years or older to continue. Please contact the admin.' }],
  ['ABCPR2201A', '31/02/1990', { dob: 'Enter valid Date of Birth' }],
])('the PAN %s of somebody born on %s', (pan, dob, faults) => expect(texts(panFaults({ name: 'Asha Rao', pan, dob }))).toEqual(faults));

test.each([
  [{ IsSuccess: true, data: { name_as_per_pan_match: true, date_of_birth_match: true } }, {}],
  [
    { IsSuccess: true, data: { name_as_per_pan_match: false, date_of_birth_match: true } },
    { name: 'The client name does not match the PAN number.' },
  ],
  [{ IsSuccess: true, data: { name_as_per_pan_match: true } }, { dob: 'The date of birth does not match the PAN number.' }],
  [{ IsSuccess: false }, { pan: 'Invalid PAN number entered.' }],
])('the register answers %o', (answer, faults) => expect(texts(registerFaults(answer))).toEqual(faults));
