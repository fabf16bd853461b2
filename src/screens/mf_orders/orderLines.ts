import dayjs from 'dayjs';
import type { Id } from '../../core/api/endpoint';
import type { OrderRequest, OrderSet, SystematicOrderRequest } from '../../core/api/families/orderRecords';
import { NEW_FOLIO } from '../../state/invest/calls/folios';

/** What the back end calls an order that goes out at once. */
const PLACED = 3;

/** One line of an order, as a client chose it. */
export type Purchase = {
  accountId: Id;
  productId: Id;
  /** Rupees, as digits. */
  amount: string;
  /** Its number, or "New folio". */
  folio: string;
};

const commonOf = ({ accountId, productId, amount, folio }: Purchase, set: OrderSet & { ID: Id }) => ({
  ClientTradingID: accountId,
  OrderSetID: set.ID,
  ToProductID: null,
  ProductID: productId,
  Amount: amount,
  Unit: 0,
  OrderStatus: PLACED,
  OrderDate: dayjs().format('MM/DD/YYYY hh:mm a'),
  FolioNo: folio === NEW_FOLIO.FolioNo ? '' : folio,
  ToFolioNo: null,
  ToGoalAssignID: null,
  BuySellType: 'Buy',
  DividentReinvestment: null,
  DPTxn: null,
  ToDPTxn: null,
  IsFromApplication: true,
  OrderRemarks: '',
});

/** Whether a scheme asks for no more courage than the client has. An unknown risk suits nobody. */
const isSuitable = (clientRisk?: Id, productRisk?: Id | null) => Number(productRisk) > 0 && Number(clientRisk) >= Number(productRisk);

type Risks = { clientRisk?: Id; productRisk?: Id | null };

/** A purchase for a lump sum. */
export const purchaseLine = (purchase: Purchase, set: OrderSet & { ID: Id }, { clientRisk, productRisk }: Risks): OrderRequest => ({
  ...commonOf(purchase, set),
  OrderType: 'Purchase',
  IsFee: 0,
  Price: null,
  securityId: null,
  ClientRiskId: clientRisk,
  ProductRiskId: productRisk,
  TradeFlag: '',
  Suitability: isSuitable(clientRisk, productRisk),
  ExchangeScheme_Code: '',
});

type Plan = Pick<
  SystematicOrderRequest,
  'BankId' | 'MandateId' | 'FrequencyType' | 'NumOfInstallment' | 'SIPDay' | 'StartDate' | 'EndDate' | 'IsFirstInstallmentProcessed'
>;

/** A purchase that repeats. Dates are "MM-DD-YYYY". */
export const sipLine = (purchase: Purchase, set: OrderSet & { ID: Id }, plan: Plan): SystematicOrderRequest => ({
  ...commonOf(purchase, set),
  ...plan,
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
