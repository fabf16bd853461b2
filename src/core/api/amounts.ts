import { removeCommas } from '../utils/numbers';

/** What is added, compared and drawn. An answer has nothing else under these names, so each is a number in the types. */
const AMOUNTS = new Set(
  [
    // What is owned, and what it has brought
    'InvestedCapital CurrentValue MarketValue BenchmarkValue PresentValue MaturityValue NetPL NetPl TodayPL TodayPLPer XIRR ABS Abs',
    'RGST RGLT URGST URGLT DividiendPayout Allocation Weight SIP CurrentUnits CurrentRate AvgRate AvgNav Avgdays',
    'TotalInflow TotalOutFlow NetCashFlow DivPayout NETGain Return1Yr Return3Yr Return5Yr SumInsured TotalYearlyPremium',
    // Orders and transactions
    'Amount Units Unit Quantity Price UnitPricePerUnit MandateAmount NomineePerc Nominee2Perc Nominee3Perc Percentage',
    'Free NAV LTUnits STUnits ExitLoad GainST GainLT LossST TaxST TaxLT InterestRate Low High PreClose Close',
    // The limits of orders
    'Minimum_Purchase_Amount Minimum_Additional_Purchase_Amount Maximum_Purchase_Amount Purchase_Amount_Multiplier',
    'Redemption_Amount_Minimum Redemption_Amount_Maximum Redemption_Amount_Multiple',
    'Minimum_Redemption_Qty Maximum_Redemption_Qty Redemption_Qty_Multiplier',
    'SIP_MINIMUM_INSTALLMENT_AMOUNT SIP_MULTIPLIER_AMOUNT SIP_MINIMUM_INSTALLMENT_NUMBERS SIP_MAXIMUM_INSTALLMENT_NUMBERS',
    // Of what kind something is, and how it went
    'ProductTypeId PaymentModeId PaymentStatus SysOrderStatus StatusCode ReportStatus ISPDFExists',
  ].flatMap(names => names.split(' ')),
);

/** What is no number stays as it is: a return that can't be worked out is "NaN". */
function amountOf(text: string) {
  if (!text.trim()) return null;
  const amount = Number(removeCommas(text));
  return Number.isFinite(amount) ? amount : text;
}

/** A back end may write its amounts as texts. Every page would have to think of it: a "+" glues texts together. */
export function withAmounts<Answer>(answer: Answer): Answer {
  if (Array.isArray(answer)) answer.forEach(withAmounts);
  else if (typeof answer === 'object' && answer !== null) {
    const record = answer as Record<string, unknown>;
    for (const name in record) {
      const value = record[name];
      if (typeof value === 'object') withAmounts(value);
      else if (typeof value === 'string' && AMOUNTS.has(name)) record[name] = amountOf(value);
    }
  }
  return answer;
}
