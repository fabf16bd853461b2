import { DEPOSITOR_WISH_TO_NOMINATE } from '../../../core/utils/finance';
import { i18Key } from '../../../i18n';

// What the client chooses from, as the issuer takes it. The labels are texts' addresses.

export const MARITAL_STATUSES = [
  { value: 'married', label: i18Key.MARRIED },
  { value: 'unmarried', label: i18Key.UNMARRIED },
] as const;

export const NOMINATION = [
  { value: DEPOSITOR_WISH_TO_NOMINATE.YES, label: i18Key.YES },
  { value: DEPOSITOR_WISH_TO_NOMINATE.NO, label: i18Key.NO },
] as const;

/** Whether the client holds a public office, or is related to somebody who does. */
export const POLITICAL_EXPOSURES = [
  { value: 'PEP', label: i18Key.POLITICALLY_EXPOSED },
  { value: 'NA', label: i18Key.NOT_APPLICABLE },
  { value: 'RPEP', label: i18Key.RELATIVE_OF_PEP },
] as const;

/** By the number that a bank row carries. */
export const ACCOUNT_TYPES = [
  { value: 1, label: i18Key.SAVINGS_AC },
  { value: 2, label: i18Key.CURRENT_AC },
] as const;

export const NOMINEE_TITLES = [
  { value: 'Mr.', label: i18Key.MR },
  { value: 'Mrs.', label: i18Key.MRS },
  { value: 'Ms.', label: i18Key.MS },
  { value: 'Master', label: i18Key.MASTER },
  { value: 'Miss', label: i18Key.MISS },
  { value: 'Dr.', label: i18Key.DR },
] as const;

export const GENDERS = new Map<string | undefined, typeof i18Key.FEMALE | typeof i18Key.MALE>([
  ['F', i18Key.FEMALE],
  ['M', i18Key.MALE],
]);

// Choices that ask for more.
export const SELF_EMPLOYED_CODE = 'SE';
export const OTHER_OCCUPATION_CODE = '08';
export const OTHER_SOURCE_OF_FUNDS_CODE = '08';
export const OTHER_NATURE_OF_BUSINESS_ID = '10';
