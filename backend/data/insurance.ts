import type { InsurancePolicy } from '../../src/core/api/families/portfolioRecords.ts';
import { inDays } from './holdings.ts';

const YEAR = 365;
const status = { LifeInsuranceStatus: 'In force' };

/** The families' policies, as far as the distributor knows them. */
export const policies = (): (InsurancePolicy & { insured: number })[] => [
  {
    ID: 1, ClientId: 101, InsuranceTypeId: 1, InsuranceCompanyName: 'Harbourlight Life', PolicyType: 'Term',
    PolicyName: 'Family Shield', PolicyNumber: 'HL-4402177', SumInsured: 15000000, TotalYearlyPremium: 21400, PolicyTerm: 30,
    ...status, DateOfPolicy: inDays(-6 * YEAR), PolicyMaturityDate: inDays(24 * YEAR), NextDueDate: inDays(74),
    LastPaidDate: inDays(-291), RenewalDate: null, insured: 1,
  },
  {
    ID: 2, ClientId: 102, InsuranceTypeId: 1, InsuranceCompanyName: 'Peepal Life', PolicyType: 'Endowment',
    PolicyName: 'Steady Savings', PolicyNumber: 'PL-118830', SumInsured: 2500000, TotalYearlyPremium: 96000, PolicyTerm: 20,
    ...status, DateOfPolicy: inDays(-9 * YEAR), PolicyMaturityDate: inDays(11 * YEAR), NextDueDate: inDays(31),
    LastPaidDate: inDays(-334), RenewalDate: null, insured: 1,
  },
  {
    ID: 3, ClientId: 101, InsuranceTypeId: 2, InsuranceCompanyName: 'Carewell General', PolicyType: 'Family floater',
    PolicyName: 'Carewell Plus', PolicyNumber: 'CW-7712-09', SumInsured: 2000000, TotalYearlyPremium: 38250, PolicyTerm: 1,
    ...status, DateOfPolicy: inDays(-212), PolicyMaturityDate: null, NextDueDate: inDays(153), LastPaidDate: inDays(-212),
    RenewalDate: inDays(153), insured: 3,
  },
  {
    ID: 4, ClientId: 102, InsuranceTypeId: 3, InsuranceCompanyName: 'Milestone General', PolicyType: null,
    PolicyName: 'Private Car Package', PolicyNumber: 'MG-MH12-5531', SumInsured: 840000, TotalYearlyPremium: 17900, PolicyTerm: 1,
    ...status, DateOfPolicy: inDays(-118), PolicyMaturityDate: null, NextDueDate: inDays(247), LastPaidDate: inDays(-118),
    RenewalDate: inDays(247), insured: 1,
  },
  {
    ID: 5, ClientId: 201, InsuranceTypeId: 2, InsuranceCompanyName: 'Carewell General', PolicyType: 'Individual',
    PolicyName: 'Carewell Basic', PolicyNumber: 'CW-8120-44', SumInsured: 500000, TotalYearlyPremium: 9200, PolicyTerm: 1,
    ...status, DateOfPolicy: inDays(-77), PolicyMaturityDate: null, NextDueDate: inDays(288), LastPaidDate: inDays(-77),
    RenewalDate: inDays(288), insured: 1,
  },
];
