import type { InsurancePolicy } from '../../../core/api/families/portfolioRecords';
import { Validator } from '../../../core/utils/Validator';
import { i18Key } from '../../../i18n';
import { INSURANCE } from './insuranceTypes';
import type { PolicyFact } from './PolicyFacts';

const { momentFormat } = Validator;

/** What a policy says, row by row. A kind of insurance that the app does not know says nothing. */
export function policyRows(policy: InsurancePolicy, amountText: (amount: number) => string, insured?: number): PolicyFact[][] {
  const start = { label: i18Key.DATE_OF_POLICY, value: momentFormat(policy.DateOfPolicy) };
  const sum = { label: i18Key.SUM_ASSURED, value: amountText(policy.SumInsured) };
  const premium = { label: i18Key.YEARLY_PREM, value: amountText(policy.TotalYearlyPremium) };

  switch (policy.InsuranceTypeId) {
    case INSURANCE.life:
      return [
        [start, { label: i18Key.INSURANCE_MATURITY_DATE, value: momentFormat(policy.PolicyMaturityDate) }],
        [sum, premium, { label: i18Key.INSURANCE_TENURE, value: policy.PolicyTerm }],
        [
          { label: i18Key.NEXT_DUE, value: momentFormat(policy.NextDueDate) },
          { label: i18Key.LAST_PAID, value: momentFormat(policy.LastPaidDate) },
        ],
      ];
    case INSURANCE.mediclaim:
    case INSURANCE.motor:
    case INSURANCE.others:
      return [
        [start, { label: i18Key.INSURANCE_EXPIRY_DATE, value: momentFormat(policy.RenewalDate) }, sum],
        policy.InsuranceTypeId === INSURANCE.mediclaim
          ? [premium, { label: i18Key.INSURED_FAMILY_MEMBERS, value: insured ?? '-' }]
          : [premium],
      ];
    default:
      return [];
  }
}
