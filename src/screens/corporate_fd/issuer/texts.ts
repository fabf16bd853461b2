/**
 * Holds the words and rates that the issuer's pages show, as plain data without any logic but the
 * small helper that builds the tables. The components take their keys from these texts, so entries
 * within a list must differ from one another. The rates here are only for display; the calculator
 * asks the back end for its own.
 */
export const INTRODUCTION =
  'Shriram Finance Limited is a non-banking financial company, and takes fixed deposits from the public under the regulation of the ' +
  'Reserve Bank of India. Its deposits are rated AA+ (Stable) by ICRA, which stands for a high degree of safety ' +
  'in the timely payment of interest and capital.';

export const CFD_Highlights = [
  'High Interest Rates',
  'Special Rates for Senior Citizens',
  'Flexible Tenure',
  'Financial Stability and Growth',
  'Highest Safety Ratings',
  'Trust and Transparency',
  'Periodic Payouts',
  ' Competitive Interest Rates',
  'Easy Online Booking',
  'Strong Asset Quality',
];

/**
 * The smallest amount and the step repeat what amountFaults in the calculator tells the client,
 * and NOTES below gives them again, along with the extra interest for seniors and women. A change
 * to one of these has to be made in all of them.
 */
export const CFD_FAQ = [
  {
    question: 'Who can open a deposit?',
    answer: 'Every client whose PAN is known to the issuer. Others prove who they are with their Aadhaar number while they apply.',
  },
  {
    question: 'How much can I deposit?',
    answer: '₹5,000 or more, in multiples of ₹1,000.',
  },
  {
    question: 'When is the interest paid?',
    answer: 'Every month, quarter, half-year or year, or all at once at the end. Interest that is paid at the end earns interest itself.',
  },
  {
    question: 'Do senior citizens earn more?',
    answer: 'Yes: 0.50% a year more from the age of 60. Women earn 0.10% a year more.',
  },
  {
    question: 'How do I get my certificate?',
    answer: 'The issuer sends it to your registered e-mail address once your deposit is booked.',
  },
];

/**
 * Four titles, to match the four cells that table makes of each rate: the months and three times
 * the rate.
 */
const COLUMNS = ['Periods (Months)', 'Monthly % p.a.', 'Quarterly % p.a.', 'Yearly % p.a.'];

/** The rate does not depend on how often interest is paid, but interest that stays in the deposit earns more. */
const table = (rates: [months: number, rate: string][]) => [COLUMNS, ...rates.map(([months, rate]) => [String(months), rate, rate, rate])];

/**
 * The keys are the very labels shown to the client, and the first is the one chosen at the start.
 * An entry such as [12, '7.45'] becomes the row ['12', '7.45', '7.45', '7.45'], below the row of
 * titles.
 */
export const RATES = {
  'Non-Cumulative Deposit': table([
    [12, '7.45'],
    [18, '7.60'],
    [24, '7.75'],
    [36, '8.05'],
    [50, '8.40'],
    [60, '8.65'],
  ]),
  'Cumulative Deposit': table([
    [12, '7.65'],
    [18, '7.80'],
    [24, '7.95'],
    [36, '8.25'],
    [50, '8.60'],
    [60, '8.85'],
  ]),
};
/**
 * Derived from the keys, so a new table extends the type as well.
 */
export type DepositKind = keyof typeof RATES;

/** The middle of each note is set in bold. */
export const NOTES = [
  ['Additional interest of 0.50% p.a. will be paid for', ' Senior citizen', '\n(Completed age 60 years on the date of deposit/renewal)'],
  ['Additional interest of 0.25% p.a. will be paid on', ' all Renewals', ',\nwhere the deposit is matured.'],
  ['Additional interest of 0.10% p.a. will be paid to', ' Women Depositors', '.'],
  ['Deposits will be accepted in multiples of Rs.1000/- Minimum\ninvestment amount is Rs.5000/-.'],
  ['Cumulative deposits can be renewed for maturity value'],
  ['All above tenures will be', ' available for both offline and online investments.'],
];
