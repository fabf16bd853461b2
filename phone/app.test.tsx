import { afterAll, beforeAll, expect, jest, test } from '@jest/globals';
import { act, cleanup, fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native/pure';
import { DeviceEventEmitter, Keyboard, Platform } from 'react-native';
import { AppWrapper } from '../src/app/AppWrapper';
import { STACK_SCREENS } from '../src/app/STACK_SCREENS';
import { Navigation, type RouteName } from '../src/core/navigation/Navigation';
import { INTEREST_PAYOUT_OPTIONS } from '../src/core/utils/finance';

const patience = { timeout: 60_000 };
const button = (name: string | RegExp) => screen.findByRole('button', { name }, patience);
const field = (name: string | RegExp) => screen.findByLabelText(name, {}, patience);
const text = (said: string | RegExp) => screen.findAllByText(said, { exact: false }, patience);
/** Under a loader nothing can be pressed. */
const loaded = () =>
  waitFor(() => screen.queryAllByText('Loading...').length === 0 || Promise.reject(new Error('Still loading')), patience);
const press = async (name: string | RegExp) => {
  const found = await button(name);
  await loaded();
  await userEvent.press(found);
};
const type = async (name: string | RegExp, typed: string) => fireEvent.changeText(await field(name), typed);
/** Also those that no other page opens. */
type Page = keyof typeof STACK_SCREENS;
/** The sample back end gives this the next time that it is asked. */
const next = (fault: object) =>
  fetch(`${process.env.EXPO_PUBLIC_API_URL}switch/next`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(fault),
  });
const open = (page: Page, params = {}) => act(async () => void Navigation.navigate(page as RouteName, params));
/** The client goes back: with Android's button, or on iOS with a swipe, for which the system asks only the page itself. */
const goBack = () =>
  act(async () => {
    if (Platform.OS === 'android') return void DeviceEventEmitter.emit('hardwareBackPress');
    const page = screen.container.queryAll(({ type }) => type === 'RNSScreen').at(-1)!;
    if (page.props.gestureEnabled !== false) Navigation.goBack();
  });

// A machine that does other things besides may be late once; what fails twice is a fault.
if (process.env.CI) jest.retryTimes(1);

beforeAll(async () => {
  await render(<AppWrapper />);
  await type('User Id/Email Id', 'asha');
  await type('Password', 'Tavrio@123');
  await press('Log In');
  await button(/^MF/);
}, 240_000);
afterAll(cleanup);

test('the code of every page loads', () => Promise.all(Object.values(STACK_SCREENS).map(page => 'preload' in page && page.preload())));

test('a client buys more of a fund, and can’t go back before he knows how it ended', async () => {
  await press(/^MF/);
  await press(/Tamarind Flexi Cap Fund \(DG\)/);
  await press('BUY');
  await type(/Investment Amount/, '14500');
  await userEvent.press(await screen.findByRole('radio', { name: 'UPI' }, patience));
  await type('UPI Handle', 'asha@bank');
  await next({ path: 'Api/orders/InsertOrderList', after: 2000 });
  await press('Place Order');
  await goBack();
  await text('Order Successfully placed to BSE Star MF');
  await press('Okay');
});

test('a client fills in a mandate', async () => {
  await open('MandateList');
  await press('Add Mandate');
  await type('Amount', '75000');
  await press('Place Order');
  await text(/^Your Mandate Request Has Been Successfully Submitted/);
  await press('OK');
});

test('no more is typed into a deposit’s form while its bank is looked up', async () => {
  await next({ path: 'Api/Bank/GetBankMasterDetail', after: 8000, times: 2 });
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const earned = { TotalInterest: '5588', MaturityValue: '75000', InterestPerPayout: '466' };
  const DepositSummary = {
    Tenure: 12,
    DepositAmount: 75_000,
    InterestRate: 7.45,
    InterestPayoutOption: INTEREST_PAYOUT_OPTIONS[0],
    ...earned,
  };
  await open('InvestCFD', { DepositSummary, ClientId: 201 });
  await userEvent.press(await screen.findByRole('button', { name: 'Continue', disabled: false }, patience));
  await field('Area');
  expect(dismiss).toHaveBeenCalled();
});

test('what is told of an import while another tab is in view waits there, and holds up no window', async () => {
  await next({ path: 'Api/MFCentral/GetOfflineMFCentralImportStatus', after: 2000, body: { Status: 1 } });
  const tab = (name: string) => userEvent.press(screen.getByRole('tab', { name }));
  await open('Dashboard', { screen: 'Dashboard' });
  await press(/^Import MF Holding/);
  await tab('Profile');
  await new Promise(resolve => setTimeout(resolve, 3500));
  await press('Logout');
  await text('Are you sure');
  await press('Cancel');
  await tab('Home');
  await text('Your data is being processed');
  await press('Okay');
});

/** Each with something that a client reads there. */
const PAGES: [page: Page, said: string, params?: object][] = [
  ['Analysis', 'Sector Allocation'],
  ['Stocks', 'Riverbend Cement Ltd'],
  ['FD', 'Coral Coast Bank Fixed Deposit 7.4%'],
  ['Nominee', 'Do you want to add nominee?'],
  ['BankAccount', 'Link your Bank Account'],
  ['Signature', 'Draw your signature below'],
  ['MyProfile', 'Dark Theme'],
  ['PersonalInformation', 'Personal Information'],
  ['Reports', 'Reports'],
  ['RiskProfiles', 'Risk Profiles'],
  ['Languages', 'मराठी'],
  ['WhyCorporateFD', 'Frequently Asked Questions'],
  ['Search', 'Ind Stocks'],
  ['Calculator', 'Expected', { title: 'Mutual Fund Calculator', type: 'mf' }],
  ['SignUp', 'Preferably entered as per PAN card'],
];

for (const [page, said, params] of PAGES)
  test(`${page} opens`, async () => {
    await open(page, params);
    await text(said);
    await act(async () => void Navigation.pop());
  });
