import dayjs from 'dayjs';
import type { Id } from '../../core/api/endpoint';
import type { OrderRequest, SystematicOrderRequest } from '../../core/api/families/orderRecords';
import { NEW_FOLIO } from '../../state/invest/calls/folios';
import type { OpenSet } from './placeOrders';

/** What the back end calls an order that goes out at once. */
const PLACED = 3;

/** What an order is about, as a client chose it. */
type Choice = {
  accountId: Id;
  productId: Id;
  /** Its number, or "New folio". */
  folio: string;
  /** "Y" or "N" when the scheme pays dividends. */
  dividend?: string | null;
};

export type Purchase = Choice & {
  /** Rupees, as digits. */
  amount: string;
};

/** Part of a holding: some rupees' worth, a number of units, or all units. What it is not counted in is 0. */
export type Sale = Choice & { amount: string | 0; units: Id; isAll: boolean };

/** How an order names a folio; a new one gets its number from the fund house. */
export const folioNumberOf = (folio: string) => (folio === NEW_FOLIO.FolioNo ? '' : folio);

const headOf = ({ accountId, productId }: Choice, set: OpenSet) => ({
  ClientTradingID: accountId,
  OrderSetID: set.ID,
  ToProductID: null,
  ProductID: productId,
});

const commonOf = (choice: Choice, set: OpenSet) => ({
  ...headOf(choice, set),
  Unit: 0,
  OrderStatus: PLACED,
  OrderDate: dayjs().format('MM/DD/YYYY hh:mm a'),
  FolioNo: folioNumberOf(choice.folio),
  ToFolioNo: null,
  ToGoalAssignID: null,
  BuySellType: 'Buy',
  DividentReinvestment: choice.dividend ?? null,
  DPTxn: null,
  ToDPTxn: null,
});

/** What a line says besides when it goes with others in one list. */
const IN_LIST = { IsFromApplication: true, OrderRemarks: '' };

/** Whether a scheme asks for no more courage than the client has. An unknown risk suits nobody. */
export const isSuitable = (clientRisk?: Id, productRisk?: Id | null) =>
  Number(productRisk) > 0 && Number(clientRisk) >= Number(productRisk);

export type Risks = { clientRisk?: Id; productRisk?: Id | null };

const NO_PRICE = { IsFee: 0, Price: null, securityId: null };
const tradeOf = ({ clientRisk, productRisk }: Risks) => ({ TradeFlag: '', Suitability: isSuitable(clientRisk, productRisk) });

/** An order that goes out once. */
export const onceOf = (choice: Choice, set: OpenSet, risks: Risks) => ({ ...commonOf(choice, set), ...NO_PRICE, ...tradeOf(risks) });

const onceInList = (choice: Choice, set: OpenSet, risks: Risks) => ({
  ...commonOf(choice, set),
  ...NO_PRICE,
  ClientRiskId: risks.clientRisk,
  ProductRiskId: risks.productRisk,
  ...tradeOf(risks),
  ...IN_LIST,
  ExchangeScheme_Code: '',
});

/** A purchase for a lump sum. Its keys travel in the order in which they are first named. */
export const purchaseLine = (purchase: Purchase, set: OpenSet, risks: Risks): OrderRequest => ({
  ...headOf(purchase, set),
  OrderType: 'Purchase',
  Amount: purchase.amount,
  ...onceInList(purchase, set, risks),
});

const quantityOf = ({ amount, units, isAll }: Sale) => ({ Amount: amount, Unit: units, AllUnits: isAll ? 1 : 0 });

/** Units for money, which goes to a bank account. */
export const saleLine = (sale: Sale, bankId: Id, set: OpenSet, risks: Risks): OrderRequest => ({
  ...onceInList(sale, set, risks),
  ...quantityOf(sale),
  OrderType: 'Redeem',
  BuySellType: 'Sell',
  bankId,
});

/** Units for those of another scheme, in the portfolio of the order's set. */
export const switchLine = (sale: Sale, targetId: Id, set: OpenSet, risks: Risks): OrderRequest => ({
  ...onceInList(sale, set, risks),
  ...quantityOf(sale),
  OrderType: 'Switch',
  BuySellType: 'Fresh',
  ToProductID: targetId,
  ToGoalAssignID: set.GoalAssignID ?? null,
  IsFirstInstallmentProcessed: '',
  MandateId: '',
});

type Plan = Pick<
  SystematicOrderRequest,
  'BankId' | 'MandateId' | 'FrequencyType' | 'NumOfInstallment' | 'SIPDay' | 'StartDate' | 'EndDate' | 'IsFirstInstallmentProcessed'
>;

/** A purchase that repeats. Dates are "MM-DD-YYYY". */
export const sipLine = (purchase: Purchase, set: OpenSet, plan: Plan): SystematicOrderRequest => ({
  ...commonOf(purchase, set),
  ...IN_LIST,
  ...plan,
  Amount: purchase.amount,
  LastOrderDate: plan.StartDate,
  ToGoalAssignID: null,
  Orders: [],
  RegDate: '',
  Status: 0,
  SystematicType: 1,
  Type: 'SIP',
});

/** The envelope of an order's lines. */
export const orderList = <Line extends OrderRequest | SystematicOrderRequest>(lines: Line[]) => ({
  lstOrderRequest: lines,
  IsDIYTrade: true,
  OrderStatus: PLACED,
});
