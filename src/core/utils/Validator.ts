import dayjs, { type ConfigType } from 'dayjs';
import { CONST } from '../../theme/constants';
import { isTablet } from '../platform/isTablet';
import { dayText, isDay, readDay, writeDay } from './days';
import { filterBy } from './finance';
import { formatAmount, formatValue, roundValue, type Amount } from './numbers';
import { checkProfitLossForDay } from './texts';

type Input = string | null | undefined;

const rule = (pattern: RegExp) => (text: Input) => text != null && pattern.test(text);
/** A rule for what a client types with blanks around it. */
const trimmed = (pattern: RegExp) => (text: Input) => text != null && pattern.test(text.trim());

/** Whether somebody born on a day ("DD/MM/YYYY") is under 18. Without a readable date he counts as a minor. */
export function isMinor(birthDate: Input) {
  return !isDay(birthDate ?? '') || dayjs().diff(readDay(birthDate), 'year') < 18;
}

/** India's financial year runs from April to March. `yearsAgo` 0 is the current one. */
function financialYear(yearsAgo: number) {
  const today = dayjs();
  const year = today.year() - (today.month() < 3 ? 1 : 0) - yearsAgo;
  return { startDate: `04-01-${year}`, endDate: `03-31-${year + 1}` };
}

/** The rules for what a client types, and the app's texts for numbers and dates. */
export const Validator = {
  validateEmail: trimmed(/^[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\.(com|org|net|info|biz|email|in|us|uk|ca|au|tech|store|online|xyz|ai)$/i),
  isValidEmailAddress: trimmed(/^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/i),
  validatePan: rule(/^[a-zA-Z]{5}[0-9]{4}[a-zA-Z]$/),
  validatePincode: rule(/^[1-9][0-9]{5}$/),
  validateIFSC: rule(/^[A-Za-z]{4}0[A-Z0-9a-z]{6}$/),
  validateBankAccNo: rule(/^\d{9,18}$/),
  validateMobileNumber: trimmed(/^[6-9]\d{9}$/),
  validatePassword: rule(/^(?=.*[0-9])(?=.*[a-z])(?=.*[A-Z])[a-zA-Z0-9_`!@#$%^&*()_+\-=[\]{};':"\\|,.<>/?~]{8,20}$/),
  isValidUrl: rule(/^(https?:\/\/)[^\s/$.?#].[^\s]*$/i),
  /** While typing: "12." is on its way to "12.5". */
  validateReturnRate: rule(/^(\d+(\.\d{0,2})?)?$/),
  /** While typing: whole and half years. */
  validateTimePeriod: rule(/^(\d+(\.5)?(\.)?)?$/),
  validateUsername: rule(/^[A-Za-z0-9_-]{3,15}$/),
  validateSpecialCharacter: rule(/[ `!@#$%^&*()_+\-=[\]{};':"\\|,.<>/?~]/),
  validateNumber: rule(/^\d+(\.\d{1,2})?$/),
  validateName: rule(/^[a-zA-Z ]{2,30}$/),
  validateFirstNameLastName: rule(/^[a-zA-Z]+ [a-zA-Z]+$/),
  validateDigit: rule(/^\d+$/),
  validateRegex: (pattern: string, text: string) => new RegExp(pattern).test(text),

  formatValue,
  roundValue,
  formatAmount,
  /** -1 for a loss, 1 for a gain, else 0. */
  checkValueSign: (amount: Amount) => Math.sign(Number(amount ?? 0)),
  checkProfitLossForDay,

  /** "DD/MM/YYYY", or nothing without a readable date. */
  momentFormat: (date: ConfigType) => writeDay(date),
  /** Now, with the zone: 2025-03-14T09:05:30+05:30. */
  currentDateTime: () => dayjs().format(),
  getPreviousFinancialYear: () => financialYear(1),
  getCurrentFinancialYear: () => financialYear(0),
  getOneYearAgoDate: () => dayText(dayjs().subtract(1, 'year')),
  get30YearsNextDate: () => dayjs().add(30, 'year').format('DD/MM/YYYY'),
  filterBy,
  isMinor,

  isIPad: isTablet,
  getLanguageName: (code: string) => (Object.values(CONST.LANGUAGES).find(({ CODE }) => CODE === code) ?? CONST.LANGUAGES.GUJARATI).LABEL,
};
