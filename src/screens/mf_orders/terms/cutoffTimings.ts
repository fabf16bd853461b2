/** A line of a cell; `small` ones add to the one above. */
type Line = string | { small: string };
export type Timings = { title: string; note?: string; columns: string[]; rows: Line[][][] };

const small = (text: string) => ({ small: text });
const NOTE = '*subject to realisation of funds.';

export const CUTOFF_TIMINGS: Timings[] = [
  {
    title: 'Purchase Cut-off Timings (NAV applicability)',
    note: NOTE,
    columns: ['Category', 'AMC Portal', 'Exchange'],
    rows: [
      [['Liquid - Historic NAV'], ['01:30 PM'], ['12:40 PM']],
      [[small('Liquid (Same Day NAV)')], [small('03:00 PM')], [small('02:10 PM')]],
      [['Equity / Debt'], ['03:00 PM'], ['02:10 PM']],
    ],
  },
  {
    title: 'Transaction Cut-off Timings (Redemption / Switch / SWP / STP)',
    note: NOTE,
    columns: ['Transaction Type', 'Exchange'],
    rows: [[['Redemption / Switch / SWP / STP'], ['03:00 PM']]],
  },
  {
    title: 'Payment Modes & Cut-off Timings',
    columns: ['Payment Mode', 'Cut-off / Credit Timeline', 'Important Notes'],
    rows: [
      [
        ['Cheque'],
        ['- HDFC Bank: Same day (T) or T+1', small('(based on deposit time)'), '- Other Banks: T+3 working days'],
        ['- No Exchange amount limit', '- Use system-generated Pay-in slip for proper reconciliation'],
      ],
      [['OTM / ACH'], ['- T+1 to T+2 working days', small('(As per NPCI)')], ['- Amount limit: As per mandate, max ₹1 Cr']],
      [
        ['Online / Net banking'],
        ['- HDFC Bank: Same day (T)', '- Non-HDFC Banks: T+1 working day'],
        ['- Do not refresh/close until transaction is confirmed', '- Broken txns: T+2 or 3 or manual credit'],
      ],
      [
        ['RTGS / NEFT'],
        ['- Same working day (T)', '- RTGS: within 30 mins', '- NEFT: up to 2 hours'],
        ['- No Exchange amount limit', '- Enter UTR number for faster credit'],
      ],
      [
        ['UPI'],
        ['- Same working day (T)'],
        ['- ₹2 Lakhs limit from Exchange', "- Don't refresh/close before confirmation", '- Broken txns may delay'],
      ],
    ],
  },
];
