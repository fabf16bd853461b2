/*
 * Builds the list of sample insurance policies, with dates that are counted from the current day.
 * Each call of the list makes new records, and each record spreads in the shared status and the
 * dates that one helper derives from an age, a term and the days until the next premium. A term
 * above 1 gives a maturity date and no renewal date; a term of 1 gives the reverse.
 */
import type { InsurancePolicy } from '../../src/core/api/families/portfolioRecords.ts';
import { inDays, inMonths } from './days.ts';

/** A policy that has run for some years of its term. The next premium is due in so many days, on the day of the year on which it began. */
function running(age: number, term: number, due: number) {
  // The other dates are derived from this one, so they all move along with the day of the call.
  const NextDueDate = inDays(due);
  // The age runs up to the next premium, not up to today: 6 with 74 days to go puts the start 72
  // months before that premium, so less than six years ago. A term of 30 then matures 360 months
  // after the start. With an age of 1 the start is also the last paid date.
  const DateOfPolicy = inMonths(NextDueDate, -12 * age);
  return {
    DateOfPolicy,
    NextDueDate,
    LastPaidDate: inMonths(NextDueDate, -12),
    PolicyTerm: term,
    PolicyMaturityDate: term > 1 ? inMonths(DateOfPolicy, 12 * term) : null,
    RenewalDate: term > 1 ? null : NextDueDate,
  };
}

const status = { LifeInsuranceStatus: 'In force' };

/** The families' policies, as far as the distributor knows them. */
export const policies = (): (InsurancePolicy & { insured: number })[] => [
  {
    ID: 1,
    ClientId: 101,
    InsuranceTypeId: 1,
    InsuranceCompanyName: 'Harbourlight Life',
    PolicyType: 'Term',
    PolicyName: 'Family Shield',
    PolicyNumber: 'HL-4402177',
    SumInsured: 15000000,
    TotalYearlyPremium: 21400,
    ...status,
    ...running(6, 30, 74),
    insured: 1,
  },
  {
    ID: 2,
    ClientId: 102,
    InsuranceTypeId: 1,
    InsuranceCompanyName: 'Peepal Life',
    PolicyType: 'Endowment',
    PolicyName: 'Steady Savings',
    PolicyNumber: 'PL-118830',
    SumInsured: 2500000,
    TotalYearlyPremium: 96000,
    ...status,
    ...running(9, 20, 31),
    insured: 1,
  },
  {
    ID: 3,
    ClientId: 101,
    InsuranceTypeId: 2,
    InsuranceCompanyName: 'Carewell General',
    PolicyType: 'Family floater',
    PolicyName: 'Carewell Plus',
    PolicyNumber: 'CW-7712-09',
    SumInsured: 2000000,
    TotalYearlyPremium: 38250,
    ...status,
    ...running(1, 1, 153),
    insured: 3,
  },
  {
    ID: 4,
    ClientId: 102,
    InsuranceTypeId: 3,
    InsuranceCompanyName: 'Milestone General',
    PolicyType: null,
    PolicyName: 'Private Car Package',
    PolicyNumber: 'MG-MH12-5531',
    SumInsured: 840000,
    TotalYearlyPremium: 17900,
    ...status,
    ...running(1, 1, 247),
    insured: 1,
  },
  {
    ID: 5,
    ClientId: 201,
    InsuranceTypeId: 2,
    InsuranceCompanyName: 'Carewell General',
    PolicyType: 'Individual',
    PolicyName: 'Carewell Basic',
    PolicyNumber: 'CW-8120-44',
    SumInsured: 500000,
    TotalYearlyPremium: 9200,
    ...status,
    ...running(1, 1, 288),
    insured: 1,
  },
];
