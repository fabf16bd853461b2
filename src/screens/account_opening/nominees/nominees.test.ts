/*
 * Tests the nominee rules without drawing a screen: which message a set of rows gets, and what is
 * written to the record and read back. The cases spread a few changed fields over one complete
 * row, so the expected message comes from those fields. Messages are compared as finished text, so
 * changed wording fails here too. The clock is held still, because the results for birth dates
 * depend on today.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EXCHANGE_IDS } from '../../../core/utils/status';
import { i18n } from '../../../i18n';
import { nomineeFault } from './nomineeFault';
import { newNominee, nomineeMappings, nomineeRows, withMinority, type NomineeRow } from './nomineeRows';
import { numberedText } from './numberedText';

// Months count from zero, so this is 9 March 2026, in the afternoon. Vitest takes a function
// returned from `beforeEach` for a clean-up, and `void` makes sure that nothing is returned.
beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 2, 9, 15, 4, 5) }));
afterEach(() => void vi.useRealTimers());

const { BSE, MFU } = EXCHANGE_IDS;
/**
 * Passes every check at BSE. It has no birth date, since `newNominee` adds one only at MF Utility,
 * where this same row therefore fails.
 */
const anand: NomineeRow = {
  ...newNominee(BSE, 1),
  nominee_name: 'Anand Rao',
  nominee_relationship_id: 4,
  nominee_id_type: 2,
  nominee_id_number: '1234 1234 9876',
  nominee_email: 'anand@example.com',
  nominee_mobile: '9876501234',
  nominee_add_1: '14 Marine Lines',
  nominee_pincode: '400020',
  nominee_city: 'Mumbai',
  nominee_state_id: 1,
  allocation: '100',
};
/**
 * One day short of eighteen on the fixed date.
 */
const minor = { is_minor: true, nominee_dob: '10/03/2008', guardian_name: 'Asha Rao' };
/**
 * What MF Utility asks of a guardian beyond the name.
 */
const guardian = { guardian_relation_id: 1, guardian_pancard: 'ABCPR2201A', guardian_dob: '03/11/1990' };

/**
 * Gives the text that the client would read, or undefined when nothing is wrong.
 */
const messageOf = (rows: NomineeRow[], exchange: number) => {
  const fault = nomineeFault(rows, exchange);
  return fault && numberedText(i18n.t, fault.says, fault.number);
};

// "040" is read as 40, so the second case makes 100; an empty share counts as 0 and leaves 60, and
// the last case makes 110.
test.each([
  [['100'], undefined],
  [['60', '040'], undefined],
  [['60', ''], 'Total of allocation should be 100.'],
  [['60', '50'], 'Total of allocation should not be greater than 100.'],
])('shares of %o: %s', (shares, message) =>
  expect(
    messageOf(
      shares.map(allocation => ({ ...anand, allocation })),
      BSE,
    ),
  ).toBe(message),
);

// The share stays "100", so the total passes and the table of checks decides. Several cases sit on
// a limit: who was born on 09/03/2008 is eighteen that very day, so he is refused as a minor and
// accepted as an adult.
test.each<[number, Partial<NomineeRow>, string | undefined]>([
  [BSE, {}, undefined],
  [BSE, { nominee_name: ' ' }, 'Enter Nominee 1 Name'],
  [BSE, { nominee_relationship_id: '' }, 'Enter Nominee 1 Relationship'],
  [BSE, minor, undefined],
  [BSE, { ...minor, nominee_dob: '' }, 'Enter Nominee 1 Date of Birth'],
  [BSE, { ...minor, nominee_dob: '10/03/2026' }, 'Enter Nominee 1 valid Date of Birth'], // tomorrow
  [BSE, { ...minor, nominee_dob: '09/03/2026' }, undefined], // today
  [BSE, { ...minor, nominee_dob: '09/03/2008' }, 'Nominee 1 must be under 18 years of age.'], // eighteen today
  [BSE, { ...minor, guardian_name: '' }, 'Enter Guardian 1 Name'],
  [MFU, {}, 'Enter Nominee 1 Date of Birth'],
  [MFU, { nominee_dob: '10/03/2008' }, 'Nominee 1 must be 18 years of age or above.'],
  [MFU, { nominee_dob: '09/03/2008' }, undefined],
  [MFU, minor, 'Select Guardian 1 Relationship'],
  [MFU, { ...minor, ...guardian }, undefined],
  [MFU, { ...minor, ...guardian, guardian_pancard: 'abcpr2201a' }, 'Guardian Enter valid 1 PAN'],
  [MFU, { ...minor, ...guardian, guardian_dob: '10/03/2008' }, 'Guardian 1 must be 18 years of age or above.'],
  [BSE, { nominee_id_type: '' }, 'Select Nominee 1 ID Type'],
  [BSE, { nominee_id_number: '9876' }, 'Enter valid 1 ID Number'], // what the record keeps of an Aadhaar number
  [BSE, { nominee_email: 'anand' }, 'Enter valid 1 Email'],
  [BSE, { nominee_mobile: '1234567890' }, 'Enter valid 1 Mobile Number'],
  [BSE, { nominee_add_1: '' }, 'Enter Nominee 1 Address Line1'],
  [BSE, { nominee_add_3: 'x'.repeat(40) }, undefined],
  [BSE, { nominee_add_3: 'x'.repeat(41) }, 'Nominee 1 Address Line3 must be less than 40 characters.'],
  [BSE, { nominee_pincode: '012345' }, 'Enter Nominee 1 PIN Code'],
  [BSE, { nominee_state_id: '' }, 'Select Nominee 1 State'],
])('on exchange %i, %o: %s', (exchange, part, message) => expect(messageOf([{ ...anand, ...part }], exchange)).toBe(message));

test('who has no share is neither checked nor named; of an Aadhaar number only the end is', () => {
  // The first and last rows are nearly empty and would fail at the name if they were not skipped
  // for want of a share.
  const rows = [{ ...newNominee(BSE, 1), allocation: '0' }, anand, newNominee(BSE, 1)];
  expect(messageOf(rows, BSE)).toBeUndefined();
  // The row without a share still counts, hence nominee 2.
  expect(messageOf([rows[0], { ...anand, nominee_city: '' }], BSE)).toBe('Enter Nominee 2 City');
  const named = nomineeMappings(rows);
  expect(named).toMatchObject([{ NomineeName: 'Anand Rao', Percentage: '100', NomineeIdNo: '9876', IsMinor: false, DOB: '' }]);
  // Searches the whole output, so the start of the number may not turn up in any field.
  expect(JSON.stringify(named)).not.toContain('1234 1234');
});

test('a minor comes back from the record as he was typed, whether it holds texts or numbers, and loses his guardian when he is none', () => {
  // ID type 1 is used because the number of type 2 is cut to its last four characters and could
  // not come back as typed.
  const typed = { ...anand, ...minor, ...guardian, nominee_id_type: 1, nominee_id_number: 'ABCPR1234K' };
  const [stored] = nomineeMappings([typed]);
  // The same entry with numbers in place of texts; `nomineeRows` has to turn them back into
  // strings for `toEqual` to hold.
  const asNumbers = { ...stored, Percentage: 100, NomineeMobile: 9876501234, NomineePincode: 400020 };
  // Read back at MF Utility, because only there are the guardian's relation, PAN and birth date
  // taken from the record.
  for (const entry of [stored, asNumbers]) expect(nomineeRows({ ClientNomineeMappings: [entry] }, MFU, 1)).toEqual([typed]);
  // At BSE an adult loses his birth date too, and the cleared fields are written as empty text.
  expect(nomineeMappings([withMinority(typed, false, BSE)])).toMatchObject([
    { DOB: '', GuardianName: '', GuardianPan: '', Guardian_DOB: '' },
  ]);
});
