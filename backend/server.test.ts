import { backEnd, signInAs } from '../src/core/testing/backEnd';
import { beforeEach, expect, test } from 'vitest';
import { setAccessToken } from '../src/core/api/accessToken';
import { ApiService } from '../src/core/api/ApiService';
import type { OrderRequest } from '../src/core/api/families/orderRecords';

const client = { clientId: 101, siteId: 388 };
const open = async (address: string) => (await fetch(address)).text();
/** The address behind a link of a page. */
const link = (page: string, label: string) => new RegExp(`<a href="([^"]+)">${label}</a>`).exec(page)![1].replaceAll('&#38;', '&');

beforeEach(() => void signInAs('meera@example.com'));

test('an order can be placed, paid, and found in the list of orders', async () => {
  const set = await ApiService.addOrderSet({
    ClientTradingID: 1011,
    Description: 'A house',
    GoalAssignID: 1011,
    AddDate: '',
    AddUser: 101,
  });
  await ApiService.insertOrderPurchase({ OrderSetId: set.ID!, PaymentModeId: 2, BankId: 1011, PayemtDetail: '', AddUser: 101 });
  const line = {
    ClientTradingID: 1011,
    OrderSetID: set.ID,
    ProductID: 1011,
    OrderType: 'Purchase',
    BuySellType: 'Buy',
    Amount: '7000',
    FolioNo: '',
  } as OrderRequest;
  const place = (more: object) =>
    ApiService.addInsertOrderList({
      lstOrderRequest: [{ ...line, ...more }],
      IsDIYTrade: true,
      OrderStatus: 3,
    });
  expect(await place({ Amount: '10' })).toMatchObject({ Status: '1', Remark: expect.stringContaining('500') });

  const placed = await place({});
  expect(placed).toMatchObject({ Status: '0' });
  const page = { pageIndex: 0, pageSize: 5, sortCol: 'TransactionDate', sortDir: 'desc', productType: 1 };
  const newest = async () => (await ApiService.getTradeOrders({ ...client, ...page })).Model![0];
  expect(await newest()).toMatchObject({ OrderSetId: set.ID, Amount: 7000, TransactionStatus: 'Pending' });

  const paid = link(await open(placed.PaymentLink!), 'Pay');
  expect(paid).toContain('/pages/set-payment?PaymentStatus=SUCCESS&');
  expect(await open(paid)).toContain('Thank you');
  await ApiService.updatePaymentStatus({
    SiteId: 388,
    OrderId: (await newest()).OrderID,
    PaymentStatus: 0,
    IsSystematicOrder: false,
  });
  expect(await newest()).toMatchObject({ TransactionStatus: 'Failed' });
});

test('a deposit is paid on the page of its issuer', async () => {
  const { Success: number, OrderId } = await ApiService.insertInwardDetails({
    ClientId: 101,
    DepositAmount: 25000,
    SelectedScheme: 'On-Maturity',
  });
  const state = async () => (await ApiService.checkFDPaymentStatus({ SiteId: 388, TransactionNO: number! })).response?.Status;
  expect(await state()).toBe(0);
  const address = `${process.env.EXPO_PUBLIC_API_URL}/INVAPIPAY/UserDetails1.aspx?Qvalue=${number}&Parameter21=25000`;
  await open(link(await open(address), 'Pay'));
  expect(await state()).toBe(1);
  expect(await ApiService.getOrderById({ orderId: OrderId!.Success! })).toMatchObject({ Amount: 25000, scheme: 'On-Maturity' });
});

test('what a reader writes and puts into the cart is there afterwards', async () => {
  const [site, ContentID] = [{ site_id: 388 }, 4100];
  const comment = await ApiService.postKCComment(site, {
    ContentID,
    ParentID: null,
    Content: ' Well said ',
    Status: 'PUBLISHED',
    ClientId: 101,
  });
  await ApiService.postKCComment(site, { ContentID, ParentID: comment.ID, Content: 'Indeed', Status: 'PUBLISHED', ClientId: 101 });
  const item = await ApiService.getKCContent({ ...site, ContentID });
  expect(item.comments?.comments.at(-1)).toMatchObject({
    Name: 'Meera Kulkarni',
    Content: 'Well said',
    Replies: [{ Content: 'Indeed' }],
  });

  const cart = async () => (await ApiService.getMFRecommendedAddToCart({ ...client, themeId: '' })).MFRecommendedAddToCart!;
  const add = () => ApiService.insertMFRecommendedAddToCart({ productId: 1011, SiteId: 388, ThemeId: '', ClientId: 101 });
  const { MFRecommendedAddToCart: added } = await add();
  expect(await add()).toMatchObject({ Status: 0 });
  expect(await cart()).toMatchObject([{ MFAddToCartId: added!.ID, ScriptId: 1011 }]);
  await ApiService.deleteSchemeFromCart({ Id: added!.ID! });
  expect(await cart()).toEqual([]);
});

test('a token is good for the client whom it was given for, and for the family whose head he is', async () => {
  const trades = async (clientId: number) =>
    (await ApiService.getClientTradingDetails({ ...client, clientId })).map(({ TradeCode }) => TradeCode);
  expect(await trades(102)).toEqual(['HW0102B', 'HW0102N', 'HW0102S']);
  signInAs('meera@example.com', 102);
  expect(await trades(102)).toHaveLength(3);
  const refused = { response: { status: 403 } };
  await expect(trades(101)).rejects.toMatchObject(refused);
  await expect(ApiService.getClientPortFolio({ ...client, clientId: '102,103', productType: '', transDate: '' })).rejects.toMatchObject(
    refused,
  );

  signInAs('ravi@example.com');
  await expect(trades(101)).rejects.toMatchObject(refused);
  expect(await ApiService.addOrderSet({ ClientTradingID: 1011, Description: '', AddDate: '', AddUser: 202 })).not.toHaveProperty('ID');
  expect(await ApiService.getOrderById({ orderId: 5000 })).toBeNull();
});

test('an order takes only the portfolio, the bank account and the mandate of the account that trades', async () => {
  const set = { ClientTradingID: 1022, Description: '', GoalAssignID: 1021, AddDate: '', AddUser: 101 };
  expect(await ApiService.addOrderSet({ ...set, GoalAssignID: 1011 })).not.toHaveProperty('ID');
  expect(await ApiService.addOrderSet({ ...set, AddUser: 102 })).not.toHaveProperty('ID');
  const { ID: OrderSetId } = await ApiService.addOrderSet(set);

  const pay = (part: object) =>
    ApiService.insertOrderPurchase({ OrderSetId: OrderSetId!, PaymentModeId: 2, PayemtDetail: '', AddUser: 101, ...part });
  const banks = await ApiService.getBanks({ ...client, clientId: 102, clientTradeId: 1022, bankStatus: 2 });
  expect(banks.map(({ ID }) => ID)).toEqual([1022, 1023]);
  for (const strange of [{ BankId: 1011 }, { BankId: 1021 }, { BankId: 1022, MandateId: 3 }]) {
    await expect(pay(strange)).rejects.toMatchObject({ response: { status: 400 } });
  }
  expect(await pay({ BankId: 1023 })).toHaveProperty('ID');
  expect(backEnd.data.orderSets.at(-1)).toMatchObject({ ClientId: 102, BankId: 1023 });
});

test('a new client finds his address, his bank and a portfolio, and can sign in again and change his password', async () => {
  const asked = { phoneNumber: '9876543210', email: 'nila@example.com', siteId: 388 };
  await ApiService.sendOTP(asked);
  const { AccessToken } = await ApiService.verifyOTP({ ...asked, otp: '123456' });
  setAccessToken(AccessToken);
  const { prospect } = await ApiService.insertProspect({
    FirstName: 'Nila',
    LastName: 'Iyer',
    Email: asked.email,
    Phone: asked.phoneNumber,
    Panno: 'ABCPI1234N',
  } as never);
  const clientId = prospect!.ClientId!;
  const signIn = async (password: string) => {
    const answer = await ApiService.Login({ username: asked.email, password } as never);
    setAccessToken(answer.AuthTokenDetails?.access_token);
    return answer.isSuccess;
  };
  expect(await signIn('Tavrio@123')).toBe(true);
  await ApiService.onlyMF({
    Exchanges: [{ ExchangeId: 1 }],
    ClientTradingDto: {},
    ClientNomineeMappings: [],
    ClientMasterDto: { PANNO: 'ABCPI1234N' },
    BankDetails: [{ AccNo: '123456789012', NEFT_IFSCCode: 'LAKE0000207', AccountTypeId: 1 }],
    ClientContactDetails: [{ Address: '14 Marine Lines', City: 'Mumbai', StateId: 1, Pincode: '400020' }],
  });

  const [account] = await ApiService.getClientTradingDetails({ clientId, siteId: 388 });
  expect(await ApiService.getBanks({ clientId, siteId: 388, clientTradeId: account.ID, bankStatus: 2 })).toMatchObject([
    { BankName: 'Lakeside Bank', AccNo: '123456789012', IsDefault: true },
  ]);
  expect(await ApiService.getClientGoalInfo({ clientId, siteId: 388 })).toMatchObject([{ GoalName: 'Wealth Creation' }]);
  const { ClientProfileDetail } = await ApiService.getClientProfileInfo({ clientId, siteId: 388 });
  expect(ClientProfileDetail?.PrimaryAddress).toBe('14 Marine Lines, Mumbai 400020');

  await ApiService.resetPassword({ oldpassword: 'Tavrio@123', password: 'Nila@1234' } as never);
  expect([await signIn('Tavrio@123'), await signIn('Nila@1234')]).toEqual([false, true]);
});
