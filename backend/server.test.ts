import { signInAs } from '../src/core/testing/backEnd';
import { beforeEach, expect, test } from 'vitest';
import { ApiService } from '../src/core/api/ApiService';
import type { OrderRequest } from '../src/core/api/families/orderRecords';

const client = { clientId: 101, siteId: 388 };
const open = async (address: string) => (await fetch(address)).text();
/** The address behind a link of a page. */
const link = (page: string, label: string) => new RegExp(`<a href="([^"]+)">${label}</a>`).exec(page)![1].replaceAll('&#38;', '&');

beforeEach(() => void signInAs('meera@example.com'));

test('an order can be placed, paid, and found in the list of orders', async () => {
  const set = await ApiService.addOrderSet({
    ClientTradingID: 1011, Description: 'A house', GoalAssignID: 1011, AddDate: '', AddUser: 101,
  });
  await ApiService.insertOrderPurchase({ OrderSetId: set.ID, PaymentModeId: 2, BankId: 1011, PayemtDetail: '', AddUser: 101 });
  const line = {
    ClientTradingID: 1011, OrderSetID: set.ID, ProductID: 1011, OrderType: 'Purchase', BuySellType: 'Buy', Amount: '7000', FolioNo: '',
  } as OrderRequest;
  const place = (more: object) => ApiService.addInsertOrderList({
    lstOrderRequest: [{ ...line, ...more }], IsDIYTrade: true, OrderStatus: 3,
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
    SiteId: 388, OrderId: (await newest()).OrderID, PaymentStatus: 0, IsSystematicOrder: false,
  });
  expect(await newest()).toMatchObject({ TransactionStatus: 'Failed' });
});

test('a deposit is paid on the page of its issuer', async () => {
  const { Success: number, OrderId } = await ApiService.insertInwardDetails({
    ClientId: 101, DepositAmount: 25000, SelectedScheme: 'On-Maturity',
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
  const comment = await ApiService.postKCComment(
    site, { ContentID, ParentID: null, Content: ' Well said ', Status: 'PUBLISHED', ClientId: 101 },
  );
  await ApiService.postKCComment(site, { ContentID, ParentID: comment.ID, Content: 'Indeed', Status: 'PUBLISHED', ClientId: 101 });
  const item = await ApiService.getKCContent({ ...site, ContentID });
  expect(item.comments?.comments.at(-1)).toMatchObject({
    Name: 'Meera Kulkarni', Content: 'Well said', Replies: [{ Content: 'Indeed' }],
  });

  const cart = async () => (await ApiService.getMFRecommendedAddToCart({ ...client, themeId: '' })).MFRecommendedAddToCart!;
  const add = () => ApiService.insertMFRecommendedAddToCart({ productId: 1011, SiteId: 388, ThemeId: '', ClientId: 101 });
  const { MFRecommendedAddToCart: added } = await add();
  expect(await add()).toMatchObject({ Status: 0 });
  expect(await cart()).toMatchObject([{ MFAddToCartId: added!.ID, ScriptId: 1011 }]);
  await ApiService.deleteSchemeFromCart({ Id: added!.ID! });
  expect(await cart()).toEqual([]);
});

test('nobody sees or changes what belongs to another family', async () => {
  signInAs('ravi@example.com');
  await expect(ApiService.getBanks({ ...client, clientTradeId: 1011, bankStatus: 2 })).rejects.toMatchObject({
    response: { status: 403 },
  });
  expect(await ApiService.addOrderSet({ ClientTradingID: 1011, Description: '', AddDate: '', AddUser: 202 })).not.toHaveProperty('ID');
  expect(await ApiService.getOrderById({ orderId: 5000 })).toBeNull();
});
