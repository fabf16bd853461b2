/*
 * Pins down the rules of a deposit application, from the sums shown to the client to the record
 * made for the issuer. The tables start from complete fixtures and spread a small change over
 * them, so a row fails or passes for what it names. A stub store stands behind the amounts,
 * because the way they are rounded depends on a setting in it. Summaries from the calculator feed
 * the page checks, and the same application then goes through the mapping for the issuer.
 */
import { beforeEach, expect, test } from 'vitest';
import { register } from '../../core/store/current';
import { INTEREST_PAYOUT_OPTIONS } from '../../core/utils/finance';
import { i18Key } from '../../i18n';
import { newApplication, type Application } from './application/application';
import { ifscState, isBankComplete, ownBank, type Bank } from './application/bank';
import { applicationFault, firstPageFault } from './application/faults';
import { inwardDetails } from './application/inwardDetails';
import { nomineeFrom } from './application/nomineeFrom';
import { isAadhaar } from './application/useEKYC';
import { withoutCodes } from './application/withoutCodes';
import { amountFaults, depositSummary, rupees } from './calculator/depositSummary';

const { VALIDATIONS } = i18Key;
/**
 * Picked by position: the first, third and fifth options. A new order in INTEREST_PAYOUT_OPTIONS
 * would change what these names stand for without an error here.
 */
const [monthly, , yearly, , onMaturity] = INTEREST_PAYOUT_OPTIONS;
const choices = { amount: 75_000, tenure: 12, payout: monthly, isSeniorCitizen: false, isWomen: false };

/**
 * The stub state holds nothing but this one flag, and `as never` gets it past the types. A rule
 * that starts to read another slice of the store will meet undefined in these tests.
 */
const showPaise = (isDecimalAmountFormated: boolean) =>
  register({ getState: () => ({ Auth: { isDecimalAmountFormated } }) as never, dispatch: () => {}, purge: async () => {} });
// The registered store outlives a test, so a row that turned paise on would otherwise change the
// rounding in the tests after it.
beforeEach(() => showPaise(false));

// Periodic payouts earn simple interest and leave the maturity value at the deposit: 75,000 at
// 7.45 % gives 5587.50 in a year, and a twelfth of it, 465.625, becomes 465.63, or 466 without
// paise. Interest at the end is compounded: 1,00,000 at 9 % over 18 months grows by 1.09 to the
// power 1.5, to 113799.34. Halves go up, which is why 760.5 has to come out as 761.
test.each([
  [{}, 7.45, false, ['466', '5588', '75000']],
  [{}, 7.45, true, ['465.63', '5587.50', '75000.00']],
  // The computer's own sums are 760.4999… and 86.6249…
  [{ amount: 6000, tenure: 18, payout: yearly }, 8.45, false, ['507', '761', '6000']],
  [{ amount: 11_000 }, 9.45, true, ['86.63', '1039.50', '11000.00']],
  [{ amount: 1_00_000, tenure: 18, payout: onMaturity }, 9, true, ['13799.34', '13799.34', '113799.34']],
])('a deposit of %o at %s %% (with paise: %s) earns %o', (part, rate, withPaise, [perPayout, total, maturity]) => {
  showPaise(withPaise);
  const deposit = { ...choices, ...part };
  // Tenure, amount and rate come back as the numbers that went in, while the three results are
  // strings, already rounded and with their decimals fixed.
  expect(depositSummary(deposit, rate)).toEqual({
    Tenure: deposit.tenure,
    DepositAmount: deposit.amount,
    InterestRate: rate,
    InterestPayoutOption: deposit.payout,
    InterestPerPayout: perPayout,
    TotalInterest: total,
    MaturityValue: maturity,
  });
});

test('without a rate there is nothing to promise', () => {
  // NaN is listed because it fails every comparison: a check for `rate <= 0` alone would let it
  // through.
  for (const rate of [undefined, 0, -1, NaN]) expect(depositSummary(choices, rate)).toBeUndefined();
  // Digits are grouped the Indian way, three and then twos. The decimals of the string stay, even
  // though paise are turned off here.
  expect(rupees('113799.50')).toBe('₹1,13,799.50');
});

// The faults add up instead of stopping at the first. The counts fit a floor of 5000 and steps of
// 1000: 4500 misses both, 4000 only the floor, 7500 and 50,000.5 only the step.
test.each([
  [0, 1],
  [4000, 1],
  [4500, 2],
  [7500, 1],
  [50_000.5, 1],
  [5000, 0],
])('a deposit of %s has %s faults', (amount, faults) => expect(amountFaults(amount)).toHaveLength(faults));

const row = { BankId: 7, BankName: 'Coral Coast Bank', BranchName: 'Fort', IFSCCode: 'CORL0000101', accno: '501010014471' };
/**
 * A record alone is not enough to be paid to; the account type and the outcome of the IFSC lookup
 * are added to it here.
 */
const bank: Bank = { ...row, accountType: 1, ifsc: 'known' };

// An undefined in a row overwrites the good value, so it tests a missing field. Nine digits pass,
// eight and nineteen don't. '1e10000000' is ten characters long and Number() would accept it, so
// the characters themselves must be digits.
test.each<[Bank, boolean]>([
  [{}, true],
  [{ accno: '123456789' }, true],
  [{ accno: '12345678' }, false],
  [{ accno: '1234567890123456789' }, false],
  [{ accno: '000000000' }, false],
  [{ accno: '1e10000000' }, false],
  [{ IFSCCode: 'CORL000010' }, false],
  [{ ifsc: undefined }, false],
  [{ ifsc: 'unknown' }, false],
  [{ accountType: undefined }, false],
  [{ BankId: undefined }, false],
])('a bank with %o can be paid to: %s', (part, isComplete) => expect(isBankComplete({ ...bank, ...part })).toBe(isComplete));

test('an account on file of another kind is not passed off as savings, and blanks in its record are no fault', () => {
  // Account type and lookup state are overwritten with good values after ownBank has run. If
  // Acctype 3 is still refused, the refusal has to come from something else that ownBank keeps of
  // the record.
  const onFile = (part: object) => isBankComplete({ ...ownBank({ ...row, ...part }), accountType: 1, ifsc: 'known' });
  expect(onFile({ accno: `${row.accno} `, IFSCCode: ` ${row.IFSCCode}`, Acctype: 2 })).toBe(true);
  expect(onFile({ Acctype: 3 })).toBe(false);
});

test('an IFSC is looked up once it is whole; a bank row brings its account type', () => {
  expect(['', 'CORL', 'CORL0000101'].map(IFSCCode => ifscState({ IFSCCode }))).toEqual(['empty', 'unknown', 'running']);
  // The second argument steps in for a type that is absent or 0. A 3 gives undefined and not that
  // fallback, so the client has to choose.
  expect([1, 2, 3, 0, undefined].map(Acctype => ownBank({ ...row, Acctype }, 2).accountType)).toEqual([1, 2, undefined, 2, 2]);
});

/**
 * Runs while the tests are being collected, before any beforeEach, so the function has to register
 * a store for itself. The call may stand above the function because declarations are hoisted.
 */
const deposit = depositSummaryOf();
function depositSummaryOf() {
  showPaise(false);
  // The `!` holds because the rate is positive; without one the summary would be undefined.
  return depositSummary(choices, 7.45)!;
}
/**
 * Passes both page checks as it stands. Spreading is shallow, so a row that changes one field of
 * the client has to spread `whole.client` as well. The blank after the address is there to be
 * trimmed on the way to the issuer.
 */
const whole: Application = {
  ...newApplication(101),
  client: {
    ClientName: 'Meera Kulkarni',
    Email: 'meera@example.com',
    PhoneNo: '9820055101',
    PanNo: 'ABCPK1101M',
    Gender: 'F',
    BirthDate: '12/04/1978',
    AddressLine1: '14 Gulmohar Road ',
    PinCode: '411007',
    Area: 'Aundh',
    City: 'Pune',
    State: 'Maharashtra',
    Country: 'India',
    siteMemberId: null,
  },
  panCheck: 'passed',
  panAnswer: { StrErrorCode: '200', StrCustcode: 'C101', strPanRapidTranid: 'P77' },
  ownBank: bank,
  occupation: { Code: 'SA', Details: 'Salaried' },
  annualIncome: { ID: 9, Name: '10 to 25 lakh' },
  sourceOfFunds: { ID: 2, Code: '02', Details: 'Savings' },
  hasCheckedDeposit: true,
  hasAcceptedTerms: true,
};
/**
 * Months count from 0 in this constructor, so the date is 22 January, in local time.
 */
const nominee = {
  title: 'Miss',
  firstName: ' Anaya',
  lastName: 'Kulkarni',
  relation: { ID: 5, Name: 'Daughter' },
  birthDate: new Date(2011, 0, 22),
};

// Only the first fault is told, which makes the order part of the rule: email before amount,
// amount before bank. While a bank is being added, the new one is judged and the one on file is
// ignored, even if its IFSC is unknown.
test.each<[Partial<Application>, object, string | undefined]>([
  [{}, {}, undefined],
  [{ client: { ...whole.client!, Email: 'meera@example.museum' } }, { DepositAmount: 1 }, VALIDATIONS.ENTER_VALID_EMAIL],
  [{ ownBank: undefined }, { DepositAmount: 4000 }, VALIDATIONS.INVALID_AMOUNT],
  [{}, { DepositAmount: 7500 }, VALIDATIONS.INVALID_AMOUNT],
  [{ isAddingBank: true }, {}, VALIDATIONS.INVALID_BANK_DETAILS],
  [{ isAddingBank: true, newBank: bank, ownBank: { ...bank, ifsc: 'unknown' } }, {}, undefined],
])('the first page with %o and a deposit of %o says %s', (part, change, message) =>
  expect(firstPageFault({ ...whole, ...part }, { ...deposit, ...change })?.message).toBe(message),
);

// A refused PAN is made good by a verified Aadhaar, and its fault comes before the terms; the
// address comes before the nominee. Occupation 'SE' also needs a nature of business, and the
// choices with $id '10' or Code '08' need words of the client's own. A nominee on file doesn't
// count while another is being added.
test.each<[Partial<Application>, string | undefined]>([
  [{}, undefined],
  [{ panCheck: 'refused', hasAcceptedTerms: false }, VALIDATIONS.ENTER_VALID_AADHAR_NUMBER],
  [{ panCheck: 'refused', isAadhaarVerified: true }, undefined],
  [{ hasAcceptedTerms: false }, VALIDATIONS.ACKNOWLEDGE_TERMS_AND_CONDITIONS],
  [{ client: { ...whole.client!, Area: ' ' }, nomination: 'Y' }, VALIDATIONS.ENTER_ADDRESS],
  [{ nomination: 'Y' }, VALIDATIONS.INVALID_NOMINEE_DETAILS],
  [{ nomination: 'Y', knownNominee: nominee }, undefined],
  [{ nomination: 'Y', knownNominee: nominee, isAddingNominee: true }, VALIDATIONS.INVALID_NOMINEE_DETAILS],
  [{ annualIncome: undefined }, VALIDATIONS.PLEASE_FILL_UP_OCCUPATION_DETAILS],
  [{ occupation: { Code: 'SE', Details: 'Self-employed' } }, VALIDATIONS.PLEASE_FILL_UP_OCCUPATION_DETAILS],
  [
    { occupation: { Code: 'SE', Details: 'Self-employed' }, natureOfBusiness: { $id: '10', ValuesDetails: 'Others' } },
    VALIDATIONS.PLEASE_FILL_UP_OCCUPATION_DETAILS,
  ],
  [{ occupation: { Code: 'SE', Details: 'Self-employed' }, natureOfBusiness: { $id: '1', ValuesDetails: 'Trading' } }, undefined],
  [{ occupation: { Code: '08', Details: 'Others' } }, VALIDATIONS.PLEASE_FILL_UP_OCCUPATION_DETAILS],
])('an application with %o says %s', (part, message) => expect(applicationFault({ ...whole, ...part })?.message).toBe(message));

test('the issuer gets what the client saw and typed', () => {
  const details = inwardDetails({ ...whole, nomination: 'Y', knownNominee: nominee }, deposit, 388);
  // Going through JSON leaves what a request body can carry: keys that are undefined drop out, as
  // the middle name this nominee lacks. The phone number is masked to its first and last two
  // digits, and the PAN reference joins two fields of the answer, P77 and C101.
  expect(JSON.parse(JSON.stringify(details))).toEqual({
    SiteId: 388,
    ClientId: 101,
    MaritalStatus: 'married',
    SelectedScheme: '',
    SelectedInterestFrequency: 'Monthly',
    RateOfInterest: 7.45,
    DepositAmount: 75_000,
    Occupation: 'Salaried',
    AnnualIncome: '10 to 25 lakh',
    SourceofFund: 'Savings',
    SchemePeriod: 12,
    PEP: 'NA',
    NomineeTitle: 'Miss',
    NomineeFirstName: 'Anaya',
    NomineeLastName: 'Kulkarni',
    Relation: 'Daughter',
    NomineeDOB: '22-01-2011',
    NatureOfBusiness: '',
    PANRapidTranId: 'P77-C101',
    CustomerState: 'Maharashtra',
    CustomerAddress1: '14 Gulmohar Road',
    CustomerArea: 'Aundh',
    CustomerCity: 'Pune',
    CustomerPincode: '411007',
    CustomerMobileNumber: '98******01',
    CustomerCountry: 'India',
    AadharId: '',
    OccupationOthers: '',
    SourceofFundOthers: '',
    NatureOfBusinessOthers: '',
    Depositorsiwishtonominate: 'Y',
    CustomerDOB: '12-04-1978',
    PANNumber: 'ABCPK1101M',
    CustomerEmail: 'meera@example.com',
    AccountType: 1,
    IFSCCode: 'CORL0000101',
    NameOfTheBank: 'Coral Coast Bank',
    AccNumber: '501010014471',
    NameOftheBranch: 'Fort',
    SitememberId: 0,
    BankId: 7,
    InvestorNameAsPerPAN: 'Meera Kulkarni',
    NomineeRelationId: 5,
  });
});

// Days come first in the first two forms: 05-04-2011 must stay the fifth of April. An ISO
// timestamp is turned round, and a missing date becomes an empty string.
test.each([
  ['05-04-2011', '05-04-2011'],
  ['22/01/2011', '22-01-2011'],
  ['2011-01-22T00:00:00', '22-01-2011'],
  [null, ''],
])('a nominee on file who was born on %s: the issuer reads "%s"', (DOB, NomineeDOB) => {
  const knownNominee = nomineeFrom({ NomineeName: 'Anaya', Gender: 'F', NomineeRelationId: 5, DOB } as never);
  expect(inwardDetails({ ...whole, nomination: 'Y', knownNominee }, deposit, 388)).toMatchObject({ NomineeDOB });
});

// Here toMatchObject wants the named keys to be present, so '' means sent and empty, not left out.
// A siteMemberId of null is sent as 0, as the full record above shows, but undefined as ''.
test.each<[Partial<Application>, object]>([
  // Somebody whom the issuer doesn't know tells his number in full.
  [
    { panCheck: 'refused', isAadhaarVerified: true, aadhaar: '123412341234' },
    { AadharId: '123412341234', CustomerMobileNumber: '9820055101', PANRapidTranId: '' },
  ],
  [{ aadhaar: '123412341234' }, { AadharId: '' }],
  // What was chosen before and is no longer asked for.
  [{ knownNominee: nominee }, { NomineeFirstName: '', NomineeMiddleName: '', NomineeDOB: '', NomineeRelationId: '' }],
  [
    { natureOfBusiness: { $id: '10', ValuesDetails: 'Others' }, otherNatureOfBusiness: 'Kites' },
    { NatureOfBusiness: '', NatureOfBusinessOthers: '' },
  ],
  [{ otherOccupation: 'Poet' }, { OccupationOthers: '' }],
  [{ client: { ...whole.client!, BirthDate: null, siteMemberId: undefined } }, { CustomerDOB: '', SitememberId: '' }],
])('an application with %o tells %o', (part, told) => expect(inwardDetails({ ...whole, ...part }, deposit, 388)).toMatchObject(told));

// Just one of the two fields is filled; the monthly deposit above has it the other way round.
test('interest at the end is a scheme, not a frequency', () =>
  expect(inwardDetails(whole, { ...deposit, InterestPayoutOption: onMaturity }, 388)).toMatchObject({
    SelectedScheme: 'On-Maturity',
    SelectedInterestFrequency: '',
  }));

test('an Aadhaar number has twelve digits', () =>
  expect(['123412341234', '12341234123', '000000000000', '12341234123a'].map(isAadhaar)).toEqual([true, false, false, false]));

// Only a leading FD- and a trailing number go. Splitting at hyphens would cut 'Non-residents' in
// two. Codes with nothing between them give an empty reason, which stays distinct from undefined
// for no message.
test.each([
  ['FD-Too little-102', 'Too little'],
  ['FD-Too little', 'Too little'],
  ['FD-Non-residents can not apply-102', 'Non-residents can not apply'],
  ['Non-residents can not apply', 'Non-residents can not apply'],
  ['FD--102', ''],
  [undefined, undefined],
])('a refusal with %o gives the reason %o', (message, reason) => expect(withoutCodes(message)).toBe(reason));
