/*
 * Flattens the application and the deposit into the one body that is sent to the issuer, and makes
 * a string by which two such bodies can be compared. The bank, nominee and business are taken
 * through bankOf, nomineeOf and businessOf, so what the client entered and then turned away from
 * stays out. The comparison leaves out the fields that depend on the check of the client.
 */
import type { Id } from '../../../core/api/endpoint';
import type { InsertInwardDetailsBody } from '../../../core/api/families/corporateFD';
import { writeDay } from '../../../core/utils/days';
import { maskPhoneNumber } from '../../../core/utils/texts';
import type { CFDDepositSummary } from '../calculator/depositSummary';
import { bankOf, businessOf, nomineeOf, type Application } from './application';
import { OTHER_OCCUPATION_CODE, OTHER_SOURCE_OF_FUNDS_CODE } from './options';

/** The option that pays everything at the end. */
const ON_MATURITY = 5;

/** "DD-MM-YYYY", or nothing without a readable date. */
const day = (date: Date | string | null | undefined) => writeDay(date, 'DD-MM-YYYY');

/**
 * Null, undefined and blanks all end as ''.
 */
const trimmed = (text: string | null | undefined) => text?.trim() ?? '';

/** The application as the issuer takes it. */
export function inwardDetails(application: Application, deposit: CFDDepositSummary, siteId: Id): InsertInwardDetailsBody {
  // Without a client's record this small one takes its place, so the fields below can be read
  // without failing.
  const { client = { BirthDate: null, Area: null }, occupation, sourceOfFunds, panAnswer } = application;
  const bank = bankOf(application);
  const nominee = nomineeOf(application);
  const business = businessOf(application);
  // A refused client is sent without a PAN transaction, even if an answer is held, and with his
  // phone number unmasked.
  const isRefused = application.panCheck === 'refused';
  // Exactly one of the two payout fields is filled: option 5 puts its value into SelectedScheme
  // and leaves SelectedInterestFrequency '', and any other option does the reverse.
  const isPaidAtEnd = deposit.InterestPayoutOption.id === ON_MATURITY;
  // Both parts are needed for PANRapidTranId: 'T1' and 'C2' give 'T1-C2', and one alone gives ''.
  const { strPanRapidTranid, StrCustcode } = panAnswer ?? {};

  // JSON drops a field that is undefined but keeps one that is '', so the two are not
  // interchangeable here. SitememberId also tells null, which becomes 0, from undefined, which
  // becomes ''. The string of appliedFor follows the order of these fields, so moving one makes
  // equal applications look different from those written before.
  return {
    SiteId: siteId,
    ClientId: application.clientId,
    MaritalStatus: application.maritalStatus,
    SelectedScheme: isPaidAtEnd ? deposit.InterestPayoutOption.value : '',
    SelectedInterestFrequency: isPaidAtEnd ? '' : deposit.InterestPayoutOption.value,
    RateOfInterest: deposit.InterestRate,
    DepositAmount: deposit.DepositAmount,
    Occupation: occupation?.Details ?? '',
    AnnualIncome: application.annualIncome?.Name ?? '',
    SourceofFund: sourceOfFunds?.Details ?? '',
    SchemePeriod: deposit.Tenure,
    PEP: application.politicalExposure,
    NomineeTitle: nominee?.title ?? '',
    NomineeFirstName: trimmed(nominee?.firstName),
    // Somebody without a middle name has no such field.
    NomineeMiddleName: nominee ? nominee.middleName?.trim() : '',
    NomineeLastName: trimmed(nominee?.lastName),
    Relation: nominee?.relation?.Name ?? '',
    NomineeDOB: day(nominee?.birthDate),
    NatureOfBusiness: business?.nature?.ValuesDetails ?? '',
    PANRapidTranId: !isRefused && strPanRapidTranid && StrCustcode ? `${strPanRapidTranid}-${StrCustcode}` : '',
    CustomerState: trimmed(client.State),
    CustomerAddress1: trimmed(client.AddressLine1),
    CustomerArea: trimmed(client.Area),
    CustomerCity: trimmed(client.City),
    CustomerPincode: trimmed(client.PinCode),
    // The issuer has the number of those whom it knows.
    CustomerMobileNumber: isRefused ? client.PhoneNo : (maskPhoneNumber(client.PhoneNo) ?? ''),
    CustomerCountry: trimmed(client.Country),
    AadharId: application.isAadhaarVerified ? application.aadhaar : '',
    OccupationOthers: occupation?.Code === OTHER_OCCUPATION_CODE ? application.otherOccupation : '',
    SourceofFundOthers: sourceOfFunds?.Code === OTHER_SOURCE_OF_FUNDS_CODE ? application.otherSourceOfFunds : '',
    NatureOfBusinessOthers: business?.other ?? '',
    Depositorsiwishtonominate: application.nomination,
    CustomerDOB: day(client.BirthDate),
    PANNumber: client.PanNo ?? '',
    CustomerEmail: trimmed(client.Email),
    AccountType: bank.accountType ?? '',
    IFSCCode: bank.IFSCCode,
    NameOfTheBank: bank.BankName,
    AccNumber: bank.accno,
    NameOftheBranch: bank.BranchName,
    SitememberId: client.siteMemberId === null ? 0 : (client.siteMemberId ?? ''),
    BankId: bank.BankId,
    InvestorNameAsPerPAN: client.ClientName,
    NomineeRelationId: nominee?.relation?.ID ?? '',
  };
}

/** What the issuer is told of the check of the client, which is another one each time that he applies. */
const CHECK = ['PANRapidTranId', 'AadharId', 'CustomerMobileNumber'];

/** By which two applications for the same deposit are known. */
export const appliedFor = (details: InsertInwardDetailsBody) =>
  JSON.stringify(details, (name, value: unknown) => (CHECK.includes(name) ? undefined : value));
