/*
 * Describes the requests for banks, mandates and payments, including what the exchanges report
 * about an order. Mandates for an order are read through a shared filter, while fetchMandatesList
 * pages through the client's mandates with a query of its own. New mandates go as FormData to one
 * of three endpoints, by exchange, which share an answer type. The payment options depend on an
 * optional id: 3, or the text "3", loads list 3071, and anything else, including no argument,
 * loads list 3021.
 */
import { asBody, get, post, type Id } from '../endpoint';

export type ClientTradeBank = {
  ID: Id;
  BankName: string;
  BranchName?: string | null;
  AccNo?: Id | null;
  AccTypeCode?: string | null;
  IFSCCode?: string | null;
  IsDefault?: boolean | null;
};

/** A mandate that can pay an order. */
export type MandateRow = {
  /**
   * This row belongs to the filtered lists and always has an ID, while MandateListRow comes from
   * the paged list and may lack one. The two types are not interchangeable.
   */
  ID: Id;
  BankName: string;
  AccNo?: Id | null;
  MandateAmount?: number | null;
  Status?: string | null;
  EndDate?: string | null;
};
export type MandateListRow = {
  ID?: Id | null;
  /** The UMRN. */
  MandateNumber?: Id | null;
  BankName?: string | null;
  MandateAmount?: number | null;
  Status?: string | null;
  ExchangeName?: string | null;
  CLIENTNAME?: string | null;
};

/** An entry of one of the back end's lists of values. */
export type ListValue = { Name: string; Value: Id };

/** How the exchange took a mandate's registration; each exchange answers in fields of its own. */
export type MandateAnswer = {
  /**
   * StatusCode, respStatus and Data.IsSuccess are separate signs of the outcome, and which of them
   * is filled depends on the exchange. Read the one that belongs to the endpoint called; a missing
   * sign from another exchange does not mean failure.
   */
  StatusCode?: number | null;
  Msg?: string | null;
  respStatus?: string | null;
  Data?: { IsSuccess?: boolean | null; Remark?: string | null } | null;
};

/** The exchange login of the distributor. Never shown, logged or stored. */
export type MemberCredentials = { MemberId?: string | null; UserId?: string | null; Password?: string | null };

/**
 * Literal types pin most of these fields, so the compiler rejects a caller who puts something else
 * in them. Only OrderID and UniqueNo vary, and the pinned ones must still be present in the
 * object.
 */
export type NSEOrderStatusQuery = {
  OrderID: Id;
  UserID: '';
  Password: '';
  OrderNo: '';
  SwitchFlag: 'N';
  OrderType: '';
  OrderDate: '';
  ArnNo: '';
  TradeCode: '';
  UniqueNo?: Id | null;
};
/**
 * The period, the registration number and the order's id are required, while trxnStatus accepts
 * one value only. The report is therefore narrowed by order and dates, not by status.
 */
export type NSETransactionReportQuery = {
  siteId: Id;
  /** "YYYY-MM-DD", as `toDate`. */
  fromDate: string;
  toDate: string;
  tradeCode?: string | null;
  trxnStatus: 'ALL';
  registrationNo: Id;
  siteTransactionId?: Id;
  orderId: Id;
};
/**
 * Tells the back end how a payment ended. The order's id and IsSystematicOrder go together, so the
 * caller has to know which kind of order was paid.
 */
export type NSEUpdatePaymentStatusQuery = {
  SiteId: Id;
  OrderId: Id;
  /** 0 failed, 1 success, 2 pending. */
  PaymentStatus: number;
  IsSystematicOrder: boolean;
};

/**
 * The bank and the exchange are optional. The filter below writes their keys, bankid and exchange,
 * even when the values are undefined, so adding a field here also needs a line there.
 */
type MandateQuery = { siteId: Id; clientId: Id; bankId?: Id | null; exchangeId?: Id | null };
/** Only usable mandates for instalments. */
const usable = ({ siteId, clientId, bankId, exchangeId }: MandateQuery) => ({
  SiteId: siteId,
  ClientId: clientId,
  IsBroker: 0,
  MandateType: 2,
  bankid: bankId,
  IsMandate: '',
  MandateTypeId: 2,
  status: 2,
  exchange: exchangeId,
});

/** Banks, mandates, and what the exchanges know of an order. */
export const payments = {
  getBanks: get<{ siteId: Id; clientId: Id; clientTradeId?: Id | null; bankStatus: Id }, ClientTradeBank[]>(
    'Api/Bank/GetBankBySiteIdClientIdTradeId',
    {
      // Lists the four keys by hand, so nothing else on the argument object gets into the query.
      // clientTradeId may be null or absent; bankStatus has no default and must be chosen by the
      // caller.
      query: ({ siteId, clientId, clientTradeId, bankStatus }) => ({ siteId, clientId, clientTradeId, bankStatus }),
    },
  ),
  getPaymentOptionsList: get<{ id?: Id } | void, ListValue[]>(args => `/Api/Lov/${Number(args?.id) === 3 ? 3071 : 3021}`),

  getMandatesList: get<MandateQuery & { clientTradingId?: Id | null }, { MandateList?: MandateRow[] | null }>('Api/bank/GetMandateList', {
    // Takes the shared filter and adds the trading account. getSwitchMandates calls the same
    // address with the filter alone, so a change to usable affects both lists.
    query: args => ({ ...usable(args), ClientTradingId: args.clientTradingId }),
  }),
  getSwitchMandates: get<MandateQuery, { MandateList?: MandateRow[] | null }>('Api/bank/GetMandateList', { query: usable }),
  fetchMandatesList: get<
    { siteId: Id; clientId: Id; offset: number; limit: number },
    { Model?: MandateListRow[] | null; Total?: number | null }
  >('Api/bank/MandateList', {
    // The caller's offset is sent as the page index, not as a count of rows: offset 2 with limit
    // 10 gives pageIndex 2 and pageSize 10. The sorting, by bank name in descending order, is
    // fixed, so pages follow one order from call to call.
    query: ({ siteId, clientId, offset, limit }) => ({
      SiteId: siteId,
      ClientId: clientId,
      IsBroker: 0,
      searchTex: '',
      sortDirection: 'desc',
      sortColumn: 'BankName',
      pageIndex: offset,
      pageSize: limit,
    }),
  }),
  getMandateType: get<Record<string, Id> | undefined, ListValue[]>('Api/LOV/7', { params: true }),
  getEmandateChannelTypesNSE: get<{ BankdetailId: Id; SiteId: Id; ExchangeTypeId?: Id }, { Data?: ListValue[] | null }>(
    'Api/NSE/GetEmandateChannelTypeNSE',
    { params: true },
  ),
  getUserCreds: get<{ siteId: Id; siteTransactionDetailId?: Id | null }, MemberCredentials[]>('Api/OnBoarding/UserCredentials', {
    // The argument siteTransactionDetailId goes out under the shorter key SiteTransactionId. The
    // answer is a list, so a caller has to allow for an empty one before taking the first entry.
    query: ({ siteId, siteTransactionDetailId }) => ({ siteId, SiteTransactionId: siteTransactionDetailId }),
  }),
  createMandate: post<FormData, MandateAnswer>('Api/BSE/CreateMandate', asBody),
  createNSEMandate: post<FormData, MandateAnswer>('Api/BSE/NseMandate', asBody),
  createMFUMandate: post<FormData, MandateAnswer>('Api/MFU/CreateMandate', asBody),

  // These carry everything in the address, and no body.
  getOrderStatus: post<NSEOrderStatusQuery, { StatusCode?: number | null; Message?: string | null }>('Api/NSE/OrderStatus', {
    params: true,
  }),
  nseTransactionReport: post<NSETransactionReportQuery, { StatusCode?: number | null; data?: { TRXN_STATUS?: string | null }[] | null }>(
    'Api/NSE/NSETransactionReport',
    {
      params: true,
    },
  ),
  nseSysRegistrationsReport: post<Record<string, Id>, unknown>('Api/NSE/NSESYSREGISTRATIONSReport', { params: true }),
  /** `Message` is a text, or the address of the payment page. */
  retriggerTransactionEmail: post<{ orderId: Id; systematicOrder: boolean }, { IsSuccess?: boolean | null; Message?: string | null }>(
    'Api/NSE/RetriggerTransactionEmail',
    { params: true },
  ),
  updatePaymentStatus: post<NSEUpdatePaymentStatusQuery, unknown>('Api/NSE/NSEUpdatePaymentStatus', { params: true }),
};
