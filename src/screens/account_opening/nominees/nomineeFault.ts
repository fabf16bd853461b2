/*
 * Finds the first reason why the nominees cannot be saved. The shares are added up first; only
 * when they make exactly 100 are the rows gone through, each against the ordered table `CHECKS`,
 * and the first failing entry ends the search. The result holds text keys and a number instead of
 * a finished message, which `useNominees` builds with `numberedText`. The order of the table
 * matters: a missing value is reported before a malformed one.
 */
import dayjs from 'dayjs';
import { isDay, readDay } from '../../../core/utils/days';
import { validateIndianID } from '../../../core/utils/tables';
import { Validator } from '../../../core/utils/Validator';
import { i18Key } from '../../../i18n';
import { isMFU, shareOf, totalShare, type NomineeRow } from './nomineeRows';
import type { NumberedText } from './numberedText';

const { VALIDATIONS } = i18Key;
const { ENTER_NOMINEE, SELECT_NOMINEE, ENTER_GUARDIAN, SELECT_GUARDIAN, ENTER_VALID } = VALIDATIONS;

type Check = {
  /**
   * True means that the row breaks the rule. It is called only for rows that `of` and `atMFU` let
   * through.
   */
  fails: (row: NomineeRow) => boolean;
  /** Where "#" stands, the nominee's number comes. */
  says: NumberedText;
  /** Whom it is for, else everybody. */
  of?: 'minor' | 'adult';
  /** Only MF Utility wants to know. */
  atMFU?: true;
};

/**
 * Null, undefined and mere spaces are blank, but the number 0 is not, as it becomes "0". The
 * conversion is needed because IDs may be numbers or strings.
 */
const isBlank = (value: unknown) => String(value ?? '').trim() === '';
/**
 * Takes the field first and the row later, so that an entry of `CHECKS` can simply name its field.
 */
const isMissing = (field: keyof NomineeRow) => (row: NomineeRow) => isBlank(row[field]);
/**
 * True for text that is no day as well as for a day to come. Today passes: on 9 March 2026 in the
 * afternoon "09/03/2026" is accepted and "10/03/2026" is not.
 */
const isNoPast = (date = '') => !isDay(date) || !dayjs().isAfter(readDay(date));

const LONGEST_LINE = 40;
const longLine = (line: 1 | 2 | 3): Check => ({
  // Spaces at either end do not count; 40 characters pass and 41 fail.
  fails: row => row[`nominee_add_${line}`].trim().length > LONGEST_LINE,
  says: [i18Key.NOMINEE, '#', [i18Key.ADDRESS_LINE, line], VALIDATIONS.CAN_NOT_40_CHAR_ADDRESS],
});

/** In the order in which the client is told. */
const CHECKS: Check[] = [
  { fails: isMissing('nominee_name'), says: [ENTER_NOMINEE, '#', i18Key.NAME] },
  { fails: isMissing('nominee_relationship_id'), says: [ENTER_NOMINEE, '#', i18Key.RELATIONSHIP] },

  { of: 'minor', fails: isMissing('nominee_dob'), says: [ENTER_NOMINEE, '#', i18Key.DOB] },
  { of: 'minor', fails: row => isNoPast(row.nominee_dob), says: [ENTER_NOMINEE, '#', VALIDATIONS.VALID_DOB] },
  { of: 'minor', fails: row => !Validator.isMinor(row.nominee_dob), says: [i18Key.NOMINEE, '#', VALIDATIONS.AGE_MINOR] },
  { of: 'adult', atMFU: true, fails: isMissing('nominee_dob'), says: [ENTER_NOMINEE, '#', i18Key.DOB] },
  { of: 'adult', atMFU: true, fails: row => isNoPast(row.nominee_dob), says: [ENTER_NOMINEE, '#', VALIDATIONS.VALID_DOB] },
  { of: 'adult', atMFU: true, fails: row => Validator.isMinor(row.nominee_dob), says: [i18Key.NOMINEE, '#', VALIDATIONS.AGE_NOT_MINOR] },

  { of: 'minor', fails: isMissing('guardian_name'), says: [ENTER_GUARDIAN, '#', i18Key.NAME] },
  { of: 'minor', atMFU: true, fails: isMissing('guardian_relation_id'), says: [SELECT_GUARDIAN, '#', i18Key.RELATIONSHIP] },
  { of: 'minor', atMFU: true, fails: isMissing('guardian_pancard'), says: [ENTER_GUARDIAN, '#', i18Key.PAN] },
  {
    of: 'minor',
    atMFU: true,
    // Small letters are refused here, so the capitals that `Guardian` makes of the typed text are
    // needed for a PAN to pass.
    fails: row => !validateIndianID(1, row.guardian_pancard ?? ''),
    says: [i18Key.GUARDIAN, ENTER_VALID, '#', i18Key.PAN],
  },
  { of: 'minor', atMFU: true, fails: isMissing('guardian_dob'), says: [ENTER_GUARDIAN, '#', i18Key.DOB] },
  { of: 'minor', atMFU: true, fails: row => isNoPast(row.guardian_dob), says: [ENTER_GUARDIAN, '#', VALIDATIONS.VALID_DOB] },
  { of: 'minor', atMFU: true, fails: row => Validator.isMinor(row.guardian_dob), says: [i18Key.GUARDIAN, '#', VALIDATIONS.AGE_NOT_MINOR] },

  { fails: isMissing('nominee_id_type'), says: [SELECT_NOMINEE, '#', i18Key.ID_TYPE] },
  { fails: isMissing('nominee_id_number'), says: [ENTER_NOMINEE, '#', i18Key.ID_NUMBER] },
  { fails: row => !validateIndianID(row.nominee_id_type, row.nominee_id_number), says: [ENTER_VALID, '#', i18Key.ID_NUMBER] },
  { fails: isMissing('nominee_email'), says: [ENTER_NOMINEE, '#', i18Key.EMAIL] },
  { fails: row => !Validator.isValidEmailAddress(row.nominee_email), says: [ENTER_VALID, '#', i18Key.EMAIL] },
  { fails: isMissing('nominee_mobile'), says: [ENTER_NOMINEE, '#', i18Key.MOBILE_NUMBER] },
  { fails: row => !Validator.validateMobileNumber(row.nominee_mobile), says: [ENTER_VALID, '#', i18Key.MOBILE_NUMBER] },

  { fails: isMissing('nominee_add_1'), says: [ENTER_NOMINEE, '#', [i18Key.ADDRESS_LINE, 1]] },
  longLine(1),
  longLine(2),
  longLine(3),
  { fails: row => !Validator.validatePincode(row.nominee_pincode), says: [ENTER_NOMINEE, '#', i18Key.PINCODE] },
  { fails: isMissing('nominee_city'), says: [ENTER_NOMINEE, '#', i18Key.CITY] },
  { fails: isMissing('nominee_state_id'), says: [SELECT_NOMINEE, '#', i18Key.STATE] },
  { fails: isMissing('nominee_country_id'), says: [SELECT_NOMINEE, '#', i18Key.COUNTRY] },
];

/** The first thing that is wrong with the nominees, and the number of the one whom it is about. */
export function nomineeFault(rows: NomineeRow[], exchange: number | null | undefined): { says: NumberedText; number: number } | undefined {
  // Shares are read as whole numbers: "60" and "040" make 100, while "60" and an empty share make
  // 60.
  const total = totalShare(rows);
  // The total concerns no single nominee, and these messages have no "#", so the number 0 is not
  // shown.
  if (total !== 100) return { says: [total < 100 ? VALIDATIONS.ALLOCATION_LESS : VALIDATIONS.ALLOCATION_MORE], number: 0 };
  for (const [index, row] of rows.entries()) {
    // A skipped row still counts in the index, so the number agrees with the card on the screen:
    // with shares of "0" and "100", a fault in the second row is about nominee 2.
    if (!shareOf(row)) continue; // he is no nominee
    const age = row.is_minor ? 'minor' : 'adult';
    // The default `of = age` lets a check without `of` apply to both ages. `fails` comes last, so
    // that it is not run for a row or exchange that the check is not meant for.
    const failed = CHECKS.find(({ of = age, atMFU, fails }) => of === age && (!atMFU || isMFU(exchange)) && fails(row));
    if (failed) return { says: failed.says, number: index + 1 };
  }
  return undefined;
}
