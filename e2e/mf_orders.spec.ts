import type { Page } from '@playwright/test';
import type { BackEnd } from '../backend/server.ts';
import { expect, openAsFamily, test } from './fixtures.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();
const place = (page: Page) => button(page, 'Place Order').click();
const choose = async (page: Page, field: string | RegExp, row: string | RegExp) => {
  await page.getByRole('combobox', { name: field }).last().click();
  await page.getByRole('option', { name: row }).click();
};

/** Opens an order form from a holding of Asha, who trades on BSE alone. */
async function openForm(page: Page, signIn: () => Promise<void>, kind: string) {
  await signIn();
  await button(page, /^MF/).click();
  await button(page, 'Tamarind Flexi Cap Fund (DG)').click();
  await button(page, kind).click();
  await expect(page.getByText('HW0201B')).toBeVisible();
  await expect(page.getByText('Folio : 630201/12')).toBeVisible();
}

const bodies = ({ requests }: BackEnd, path: string) =>
  requests.filter(request => request.path.endsWith(path)).map(({ body }) => body as any);
const isPlaced = (page: Page) => expect(page.getByText('Order Successfully placed to BSE Star MF')).toBeVisible();

test('what the client reads is what he buys, and once only', async ({ page, backEnd, signIn }) => {
  backEnd.next({ path: 'Api/bank/GetMandateList', body: { MandateList: '' } }); // he has none
  await openForm(page, signIn, 'BUY');
  const amount = page.getByLabel('Investment Amount');
  await expect(amount).toHaveValue('100');
  await amount.locator('..').click({ position: { x: 5, y: 20 } }); // the line is wider than what stands on it
  await expect(amount).toBeFocused();
  await amount.fill('12500.75');
  await place(page);
  await expect(page.getByText('Enter valid amount')).toBeVisible();
  await amount.fill('12500.00');
  await button(page, '+₹2000').click();
  await expect(page.getByText('fourteen thousand five hundred')).toBeVisible();
  await page.getByRole('radio', { name: 'UPI' }).click();
  await place(page);
  await expect(page.getByText('Enter UPI details')).toBeVisible();
  await page.getByLabel('UPI Handle').fill('asha@bank');

  await button(page, 'Place Order').dblclick();
  await isPlaced(page);
  await page.mouse.click(195, 5); // one press too many does not take the message away
  await isPlaced(page);
  expect(bodies(backEnd, 'InsertOrderPurchase')).toMatchObject([
    { PaymentModeId: 3, PayemtDetail: 'asha@bank', BankId: 2011, MandateId: null },
  ]);
  expect(bodies(backEnd, 'InsertOrderList').flatMap(({ lstOrderRequest }) => lstOrderRequest)).toMatchObject([
    { OrderType: 'Purchase', ProductID: 1241, Amount: '14500', FolioNo: '630201/12', ClientTradingID: 2011 },
  ]);
  await button(page, 'Okay').click();
  await expect(page.getByText("Asha Rao's Portfolio")).toBeVisible();
  await expect(page.getByText('Purchase', { exact: true })).toHaveCount(0); // the form is not left behind
});

test('a SIP whose first instalment is paid with the order', async ({ page, backEnd, signIn }) => {
  // Numbers come as texts, too.
  const accounts = backEnd.data.tradingAccounts.filter(({ ClientId }) => ClientId === 101);
  const body = accounts.map(account => ({ ...account, ExchangeId: String(account.ExchangeId) }));
  backEnd.next({ path: 'Api/Client/ClientTradingDetailsForMobile', body, times: Infinity });
  const frequencies = { SIP_FREQUENCY: 'DAILY,MONTHLY', SIP_MINIMUM_INSTALLMENT_AMOUNT: '500.00', SIP_MULTIPLIER_AMOUNT: '0.00' };
  backEnd.next({ path: 'Api/Product/SIPAmountDetails', body: [frequencies], times: Infinity });
  await openAsFamily(page, signIn);
  await button(page, /^MF/).click();
  await button(page, 'Meera Kulkarni').click();
  await page.getByRole('tab', { name: 'Invest', exact: true }).click();
  await choose(page, /UCC/, /HW0101N/);
  await choose(page, /Plan/, 'Direct');
  await button(page, 'Select any scheme').click();
  await button(page, 'Marigold Large Cap Fund - Direct Growth').click();
  await button(page, 'SIP').click();

  // The account is the one that was chosen before; a new folio pays at once.
  await expect(page.getByRole('combobox', { name: 'UCC Account Number, HW0101N' }).last()).toBeVisible();
  const paysFirst = page.getByRole('checkbox', { name: 'Pay 1st Installment Now' });
  await expect(paysFirst).toBeChecked();
  await choose(page, /UCC/, /HW0101B/);
  await expect(paysFirst).toBeChecked(); // it stays, as if the client had said so
  await choose(page, /UCC/, /HW0101N/);
  await choose(page, /Frequency/, 'DAILY'); // which needs no day of the month
  await choose(page, /Frequency/, 'MONTHLY');
  await expect(field(page, 'Amount')).toHaveValue('500');
  const start = new Date();
  start.setMonth(start.getMonth() + 2, 10);
  const [year, month] = [start.getFullYear(), String(start.getMonth() + 1).padStart(2, '0')];
  await button(page, /SIP Start Date/).click();
  await page.locator('input[type=date]').fill(`${year}-${month}-10`);
  await button(page, 'Okay').click();
  await choose(page, 'SIP Day', '15');
  await page.getByLabel('No. Installment').fill('12');
  await expect(page.getByText(`10/${month}/${year + 1}`)).toBeVisible();
  await place(page);
  await expect(page.getByText('Start Date should be same')).toBeVisible();
  await choose(page, 'SIP Day', '10');
  await place(page);

  await expect(page.frameLocator('iframe').getByText('Pay your order')).toBeVisible();
  const daysOf = backEnd.requests
    .filter(({ path }) => path.endsWith('GetDateFromSystematicFrequencyMaster'))
    .map(({ query }) => query.Frequency);
  expect(daysOf).toEqual(['MONTHLY']);
  const OrderSetID = backEnd.data.orderSets.at(-1)?.ID;
  const first = `${month}-10-${year}`;
  expect(bodies(backEnd, 'InsertOrderPurchase')).toEqual([
    { OrderSetID, PaymentModeId: 2, BankId: 1011, PayemtDetail: '', AddUser: 101, MandateId: 2 },
  ]);
  expect(bodies(backEnd, 'InsertSystematicOrderList')).toEqual([
    {
      lstOrderRequest: [
        {
          ClientTradingID: 1012,
          OrderSetID,
          ProductID: 1011,
          Amount: '500',
          BankId: '',
          BuySellType: 'Buy',
          DPTxn: null,
          ToDPTxn: null,
          DividentReinvestment: null,
          EndDate: `${month}-10-${year + 1}`,
          FolioNo: '',
          FrequencyType: 'MONTHLY',
          IsFirstInstallmentProcessed: true,
          LastOrderDate: first,
          MandateId: 2,
          NumOfInstallment: 12,
          OrderDate: expect.any(String),
          OrderStatus: 3,
          Orders: [],
          RegDate: '',
          SIPDay: 10,
          StartDate: first,
          Status: 0,
          SystematicType: 1,
          ToFolioNo: null,
          ToGoalAssignID: null,
          ToProductID: null,
          Type: 'SIP',
          Unit: null,
          OrderRemarks: '',
          IsFromApplication: true,
        },
      ],
      IsDIYTrade: true,
      OrderStatus: 3,
    },
  ]);
});

test('without his mandates the client is not sent to register another one', async ({ page, backEnd, signIn }) => {
  backEnd.next({ path: 'Api/bank/GetMandateList', status: 500 });
  await openForm(page, signIn, 'BUY');
  await page.getByRole('radio', { name: 'Mandate' }).click();
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(button(page, 'Add Mandate')).toHaveCount(0);
  await expect(page.getByText('this mandate')).toHaveCount(0);
  await button(page, 'Try again').click();
  await expect(page.getByText('Your order will be processed via this mandate')).toBeVisible();
  backEnd.next({ path: 'Api/orders/InsertOrderList', body: { Status: '0', Type: 'Purchase' } });
  await place(page);
  await isPlaced(page);
  await expect(page.getByText(/^\d\d\/\d\d\/\d{4} \d\d:\d\d [AP]M$/)).toBeVisible(); // the time is that of his press
  expect(bodies(backEnd, 'InsertOrderPurchase')).toMatchObject([{ PaymentModeId: 4, MandateId: 4 }]);
});

test('nobody sells more than he has; all units go by their number', async ({ page, backEnd, signIn }) => {
  await openForm(page, signIn, 'SELL');
  const [{ row }] = backEnd.data.holdings().filter(holding => holding.row.FolioNo === '630201/12');
  const { CurrentValue = 0, CurrentUnits } = row;
  await field(page, 'Amount').fill(String(Math.ceil(CurrentValue)));
  await place(page);
  await expect(page.getByText(`Value must be less than ${CurrentValue}`)).toBeVisible();

  await page.getByRole('radio', { name: 'Units', exact: true }).click();
  await place(page);
  await expect(page.getByText('Please enter unit')).toBeVisible();
  await page.getByRole('radio', { name: 'All Units' }).click();
  await expect(field(page, 'All Units')).toHaveValue(String(CurrentUnits));
  await place(page);
  await isPlaced(page);
  expect(bodies(backEnd, 'InsertOrderList')[0].lstOrderRequest).toMatchObject([
    { OrderType: 'Redeem', Amount: 0, Unit: CurrentUnits, AllUnits: 1, FolioNo: '630201/12', bankId: 2011 },
  ]);
});

test('a switch goes to a scheme of the chosen option', async ({ page, backEnd, signIn }) => {
  await openForm(page, signIn, 'Switch');
  await field(page, 'Amount').fill('20000');
  await choose(page, /Target/, 'Tamarind Liquid Fund - Regular Growth');
  await page.getByRole('radio', { name: 'Dividend Payout' }).click();
  await place(page);
  await expect(page.getByText('Please select scheme')).toBeVisible();
  await choose(page, /Target/, 'Tamarind Liquid Fund - Regular IDCW Payout');
  await place(page);
  await isPlaced(page);
  const [order] = backEnd.data.orders;
  expect(order).toMatchObject({ Transaction: 'Switch', Amount: 20000, ToDisplayName: 'Tamarind Liquid Fund - Regular IDCW Payout' });
  expect(bodies(backEnd, 'InsertOrderList')[0].lstOrderRequest).toMatchObject([
    { DividentReinvestment: 'N', ToGoalAssignID: 2011, AllUnits: 0 },
  ]);
});

test('when a step fails the client learns whether he has ordered, and the form stays', async ({ page, backEnd, signIn }) => {
  await openForm(page, signIn, 'SELL');
  await field(page, 'Amount').fill('5000');
  const fails = async (fault: { path: string; status: number; body?: object }, message: string) => {
    backEnd.next(fault);
    await place(page);
    await expect(page.getByText(message)).toBeVisible();
  };
  await fails({ path: 'Api/orders/InsertOrderList', status: 400, body: { Message: 'Too late.' } }, 'Your order was not placed. Too late.');
  await fails({ path: 'Api/orders/InsertOrderList', status: 503 }, 'your order may have been placed');
  await button(page, 'Okay').click();
  await expect(field(page, 'Amount')).toHaveValue('5,000');
  await fails({ path: 'Api/orders/InsertOrderSet', status: 500 }, 'Your order was not placed. Please try again.');
  await place(page);
  await isPlaced(page);
  await expect(page.getByText('Your order was not placed.')).toHaveCount(0, { timeout: 1000 });
  expect(backEnd.data.orders.filter(({ Transaction, ClientId }) => Transaction === 'Redeem' && ClientId === 201)).toHaveLength(1);
});

for (const [answer, lose] of [
  [
    'is empty',
    async (page: Page) => {
      await page.route('**/InsertOrderList', async route => {
        await route.fetch();
        await route.fulfill({ status: 200, body: '' });
      });
    },
  ],
  // The browser sends such a request again by itself.
  ['is lost', async (_: Page, backEnd: BackEnd) => backEnd.next({ path: 'Api/orders/InsertOrderList', isLost: true })],
] as const) {
  test(`an order that was taken is no refusal when its answer ${answer}`, async ({ page, backEnd, signIn }) => {
    await openForm(page, signIn, 'BUY');
    await lose(page, backEnd);
    await place(page);
    await expect(page.getByRole('dialog')).toContainText('your order may have been placed. Please look at your orders');
    expect(backEnd.data.orders.filter(({ OrderSetId }) => Number(OrderSetId) > 910)).toHaveLength(1);
  });
}

test('an order is for the member whose pages are open, and for the client once he has left them', async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  await button(page, /^MF/).click();
  await button(page, 'Rohan Kulkarni').click();
  await button(page, /Fund \(/).click();
  await button(page, 'SELL').click();
  await expect(page.getByText('Investor : Rohan Kulkarni')).toBeVisible();
  for (let step = 0; step < 4; step++) await page.goBack();

  await page.getByRole('tab', { name: 'Discover' }).click();
  await page
    .getByRole('button', { name: /Fund \(DG\)/ })
    .first()
    .click();
  backEnd.next({ path: 'Api/Model/GetFolio', body: [{ FolioNo: '' }] }); // a first purchase that the fund house has not numbered yet
  await button(page, 'BUY').click();
  await expect(page.getByText('Investor : Meera Kulkarni')).toBeVisible();
  await choose(page, /UCC/, /HW0101B/);
  await place(page);
  await isPlaced(page);
  expect(backEnd.data.orders[0]).toMatchObject({ ClientId: 101, TradeCode: 'HW0101B' });
});

test('an order for a holding goes into its portfolio, whatever the client looked at before', async ({ page, backEnd, signIn }) => {
  await openAsFamily(page, signIn);
  await button(page, /^MF/).click();
  await button(page, 'Meera Kulkarni').click();
  await button(page, /^Tamarind Flexi Cap Fund/).click();
  await page.getByRole('tab', { name: 'Transactions' }).last().click();
  await button(page, 'Filter').click();
  await page.getByRole('radio', { name: 'Current Month' }).click();
  await button(page, 'APPLY').click();
  await expect(page.getByText("You don't have any transactions.").last()).toBeVisible();
  await expect(async () => {
    await page.mouse.click(195, 60); // beside the sheet, which may still be rising
    await button(page, 'BUY').click({ timeout: 1000 });
  }).toPass();

  await expect(page.getByText("Portfolio : Anaya's Education")).toBeVisible();
  await choose(page, /UCC/, /HW0101B/);
  await place(page);
  await isPlaced(page);
  expect(bodies(backEnd, 'InsertOrderSet')).toMatchObject([{ GoalAssignID: 1012 }]);
  // Nothing is left to be ordered again.
  await page.goBack();
  await expect(button(page, 'BUY')).toBeVisible();
  await expect(button(page, 'Place Order')).toHaveCount(0);
});

test('the head of a family orders for a member, who pays from his second bank account', async ({ page, backEnd, signIn }) => {
  backEnd.data.clients.find(({ ID }) => ID === 102)!.EMAIL = 'rohan@example.com';
  await openAsFamily(page, signIn);
  for (const row of [/^Rohan Kulkarni, /, /^Mutual Funds, /, /^Tamarind Short Duration Fund/]) await button(page, row).click();
  await button(page, 'BUY').click();
  await expect(page.getByText('Investor : Rohan Kulkarni')).toBeVisible();
  await choose(page, /UCC/, /HW0102B/);
  const amount = page.getByLabel('Investment Amount');
  await expect(amount).toHaveValue('1,000');
  await amount.fill('6000');
  await page.getByLabel('Rationale').fill('For a new roof');
  await page.getByRole('radio', { name: /501020024472/ }).click();
  await place(page);
  await isPlaced(page);
  await expect(page.getByText('rohan@example.com')).toBeVisible(); // it is he who has to confirm

  const [set] = backEnd.data.orderSets.slice(-1);
  const [account, time] = [{ ClientTradingID: 1021 }, expect.any(String)];
  expect(bodies(backEnd, 'InsertOrderSet')).toEqual([
    { ...account, Description: 'For a new roof', GoalAssignID: 1021, AddDate: time, AddUser: 101 },
  ]);
  expect(bodies(backEnd, 'InsertOrderPurchase')).toEqual([
    { OrderSetId: set.ID, PaymentModeId: 2, BankId: 1022, PayemtDetail: '', AddUser: 101, MandateId: null },
  ]);
  expect(bodies(backEnd, 'InsertOrderList')).toEqual([
    {
      lstOrderRequest: [
        {
          ...account,
          OrderSetID: set.ID,
          ToProductID: null,
          ProductID: 1311,
          OrderType: 'Purchase',
          Amount: '6000',
          Unit: 0,
          OrderStatus: 3,
          OrderDate: time,
          FolioNo: '640131/09',
          ToFolioNo: null,
          ToGoalAssignID: null,
          BuySellType: 'Buy',
          DividentReinvestment: null,
          DPTxn: null,
          ToDPTxn: null,
          IsFee: 0,
          Price: null,
          securityId: null,
          ClientRiskId: 5,
          ProductRiskId: 2,
          TradeFlag: '',
          Suitability: true,
          IsFromApplication: true,
          OrderRemarks: '',
          ExchangeScheme_Code: '',
        },
      ],
      IsDIYTrade: true,
      OrderStatus: 3,
    },
  ]);
});
