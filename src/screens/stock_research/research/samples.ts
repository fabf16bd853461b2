/** What the sheets show until the back end tells of real companies. */
export const HEADLINE = 'Housing & Urban Development Corporation Ltd. has returned 128% in one year, far above peers: 9 Jan 2024';

export const COMPANY =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad ' +
  'minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat. Duis aute irure dolor in reprehenderit ' +
  'in voluptate velit esse cillum dolore eu fugiat nulla pariatur. Excepteur sint occaecat cupidatat non proident, sunt in culpa qui ' +
  'officia deserunt mollit anim id est laborum. Curabitur pretium tincidunt lacus, nulla gravida orci a odio, nullam varius turpis et ' +
  'commodo pharetra, est eros bibendum elit a.';

export const PERFORMANCE = [
  ['1 Month Return', '4.5%'],
  ['3 Month Return', '12.75%'],
  ['3 Year Return', '48.2%'],
];

const BANKS = [
  { name: 'Coral Coast Bank', figures: ['12.4%', 'Up', '3.2', '3.2'] },
  { name: 'Lakeside Bank', figures: ['9.8%', 'Down', '-1.4', '-1.4'] },
  { name: 'Banyan Bank', figures: ['7.1%', 'Up', '2.6', '2.6'] },
  { name: 'Aravalli Bank', figures: ['5.3%', 'Flat', '0.4', '0.4'] },
];
export const PEERS = [...BANKS, ...BANKS];

export const FUNDS = [
  { name: 'Coral Coast Bank', plan: 'Flexi Cap Fund', held: '4.2%' },
  { name: 'Lakeside Bank', plan: 'Large Cap Fund', held: '3.6%' },
  { name: 'Banyan Bank', plan: 'Infrastructure Fund', held: '2.9%' },
  { name: 'Aravalli Bank', plan: 'Value Fund', held: '1.8%' },
];

/** The values of three months. */
export const SHAREHOLDING = [
  ['Number of holdings', '58', '56', '55'],
  ['Top 5 companies', '32.45', '31.80', '30.95'],
  ['Highest exposure, company', 'Lantern Power (7.2%)', 'Lantern Power (7.0%)', 'Bluepeak Steel (6.8%)'],
  ['Number of sectors', '14', '14', '13'],
  ['Top 5 sectors', '64.10', '63.75', '62.90'],
  ['Highest exposure, sectors', 'Power (18.3%)', 'Power (17.9%)', ''],
];

export const BARS = [50, 80, 35, 70, 40];

const ORDERS = [
  ['125.5', '12.25%'],
  ['98.125', '8.5%'],
  ['240', '21.75%'],
];
/** Bids; the offers are the same. */
export const DEPTH = [...ORDERS, ...ORDERS];
