/*
 * Decides whether the client may leave the first page, and whether the application may be sent
 * from the second. Both checks build a list of conditions with a message and a section, from which
 * firstOf takes the first that holds. They look at the bank, nominee and business through bankOf,
 * nomineeOf and businessOf, so a draft that is not in use can't block the client. Without a fault
 * the result is undefined.
 */
import { DEPOSIT_SUMMARY_VALIDATIONS } from '../../../core/utils/finance';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, type CatalogAddress } from '../../../i18n';
import type { CFDDepositSummary } from '../calculator/depositSummary';
import { bankOf, businessOf, nomineeOf, type Application } from './application';
import { isBankComplete } from './bank';
import { OTHER_NATURE_OF_BUSINESS_ID, OTHER_OCCUPATION_CODE, OTHER_SOURCE_OF_FUNDS_CODE } from './options';

const { VALIDATIONS } = i18Key;

/** What is wrong, and the section of the page where it can be put right. */
type Check<Section> = readonly [isWrong: boolean, message: CatalogAddress, section: Section];
/**
 * The order of the list is the order of precedence: a refused client without a verified Aadhaar
 * number and without an address is told of the number first. All conditions are worked out before
 * the search, so each must bear a half-filled application.
 */
const firstOf = <Section>(checks: readonly Check<Section>[]) => {
  const failed = checks.find(([isWrong]) => isWrong);
  return failed && { message: failed[1], section: failed[2] };
};

/**
 * A tenure or a rate of 0 counts as missing.
 */
const isDepositWrong = ({ Tenure, DepositAmount, InterestPayoutOption, InterestRate }: CFDDepositSummary) =>
  !Tenure ||
  !InterestRate ||
  !DEPOSIT_SUMMARY_VALIDATIONS.minimumAmount(DepositAmount) ||
  !DEPOSIT_SUMMARY_VALIDATIONS.isAmountValid(DepositAmount) ||
  !DEPOSIT_SUMMARY_VALIDATIONS.validInterestPayoutOption(InterestPayoutOption);

/** What keeps the client on the first page. */
export const firstPageFault = (application: Application, deposit: CFDDepositSummary) =>
  firstOf([
    [!Validator.validateEmail(application.client?.Email), VALIDATIONS.ENTER_VALID_EMAIL, 'email'],
    [isDepositWrong(deposit), VALIDATIONS.INVALID_AMOUNT, 'deposit'],
    [!isBankComplete(bankOf(application)), VALIDATIONS.INVALID_BANK_DETAILS, 'bank'],
  ] as const);

/**
 * Blanks count as nothing: '  ' is as empty as null.
 */
const isEmpty = (text: string | null | undefined) => !text?.trim();

function isAddressMissing({ client }: Application) {
  // Without a client's record all six are undefined, so the address counts as missing.
  return [client?.AddressLine1, client?.Country, client?.City, client?.State, client?.PinCode, client?.Area].some(isEmpty);
}

function isNomineeIncomplete(application: Application) {
  const nominee = nomineeOf(application);
  // Undefined means that nobody is nominated, which is no fault, while the {} of somebody not yet
  // chosen is one. The middle name may be left out.
  return (
    nominee !== undefined &&
    (isEmpty(nominee.firstName) || isEmpty(nominee.lastName) || !nominee.title || !nominee.relation || !nominee.birthDate)
  );
}

function isOccupationIncomplete(application: Application) {
  const { occupation, annualIncome, sourceOfFunds, otherOccupation, otherSourceOfFunds } = application;
  const business = businessOf(application);
  // The first condition must stay first: past it, occupation and sourceOfFunds are known to be
  // there, and their codes can be read without a check. An occupation of '08' with otherOccupation
  // still '' is incomplete, as is a self-employed client without a nature of business.
  return (
    !(occupation?.Details && annualIncome?.Name && sourceOfFunds?.Details) ||
    (business && (!business.nature || (business.nature.$id === OTHER_NATURE_OF_BUSINESS_ID && !business.other))) ||
    (occupation.Code === OTHER_OCCUPATION_CODE && !otherOccupation) ||
    (sourceOfFunds.Code === OTHER_SOURCE_OF_FUNDS_CODE && !otherSourceOfFunds)
  );
}

/** What keeps the application from being sent. */
export const applicationFault = (application: Application) =>
  firstOf([
    [application.panCheck === 'refused' && !application.isAadhaarVerified, VALIDATIONS.ENTER_VALID_AADHAR_NUMBER, 'kyc'],
    [!application.hasCheckedDeposit || !application.hasAcceptedTerms, VALIDATIONS.ACKNOWLEDGE_TERMS_AND_CONDITIONS, 'terms'],
    [isAddressMissing(application), VALIDATIONS.ENTER_ADDRESS, 'address'],
    [isNomineeIncomplete(application), VALIDATIONS.INVALID_NOMINEE_DETAILS, 'nominee'],
    [isOccupationIncomplete(application) ?? false, VALIDATIONS.PLEASE_FILL_UP_OCCUPATION_DETAILS, 'occupation'],
  ] as const);
