/*
 * Describes the requests for applying for a corporate fixed deposit: the rate, the PAN check,
 * banks and nominees, the lists of values, identity by one-time code, the application and its
 * payment. Identity takes two calls in order, since verifyEKYCOTP asks for a transaction time and
 * a reference number, which the answer of getOTPForEKYC carries as TxnTime and RefNo. Reads by GET
 * mostly pass their arguments on under the declared names, so the spelling of a key in an argument
 * type matters.
 */
import type { MasterListQuery, NameRow } from '../../../session/openingRecords';
import { asBody, get, post, type Id } from '../endpoint';

/** Most answers tell their outcome by `Status`, and the reason of a failure in `Message`. */
type Answer<T> = { Status?: boolean | null; Message?: string | null; Success?: T | null };

/**
 * These names are not mapped on the way out, so renaming a field here renames it in the request.
 * The two flags may be given as an id or as a boolean.
 */
export type FixedDepositRateQuery = {
  siteId: Id;
  clientId: Id;
  investmentAmount: Id;
  womenFlg: Id | boolean;
  seniorCitizenFlg: Id | boolean;
  /** In months. */
  tenure: Id;
  interestPayout: Id;
};

/**
 * The wanted values sit under Success, which may be null, so look at Status first. The prefix of
 * strPanRapidTranid is lower case, unlike that of its two neighbours.
 */
export type PanCheckAnswer = Answer<{ StrErrorCode?: string | null; StrCustcode?: string | null; strPanRapidTranid?: string | null }>;

export type CFDBankRow = {
  BankId: Id;
  BankName: string;
  BranchName?: string | null;
  IFSCCode: string;
  accno: Id;
  /** 1 savings, 2 current. */
  Acctype?: number | null;
};

/**
 * Values are any, so a misspelt field compiles and simply reads as undefined at run time.
 */
export type ClientNomineeRow = Record<string, any>;
/** An option with the issuer's code for it. */
export type CodeRow = { ID?: Id | null; Code: string; Details: string };
export type NatureOfBusinessRow = { $id: string; ValuesDetails: string };

/**
 * This record arrives inside Success of an Answer, so there are two fields called Status: a
 * boolean on the outside and a text in here. Both have to be looked at before the address is used.
 */
export type EKYCAddress = {
  /** "Y" when the code was right. */
  Status?: string | null;
  House?: Id | null;
  Locality?: string | null;
  Pincode?: Id | null;
  District?: string | null;
  State?: string | null;
  Country?: string | null;
};

/** The application, as the issuer takes it. */
export type InsertInwardDetailsBody = Record<string, Id | null | undefined>;
/** `Success` is the number by which the issuer's payment page knows the application. */
export type InwardAnswer = Answer<Id> & { OrderId?: { Success?: Id | null } | null };

/** `Status` is 1 when paid, 2 when failed, 0 while it is open. */
export type FDPaymentAnswer = { response?: { Status?: number | null } | null };
/**
 * Only ID and scheme are declared. Other fields can be read through the index signature, but
 * without any check by the compiler.
 */
export type FDOrder = { ID?: Id | null; scheme?: string | null; [field: string]: any };

/**
 * The capitals count, as these keys are handed over unmapped. getNatureOfBusinessData declares
 * clientId and siteId instead and so cannot use this type.
 */
type Client = { ClientId: Id; SiteId: Id };

/** Corporate fixed deposits. */
export const corporateFD = {
  getFixedDepositInterestRate: get<FixedDepositRateQuery, { Data?: { InterestRate?: number | null } | null }>(
    'Api/Dashboard/FixedDepositRateCard',
    { params: true },
  ),
  validatePanDashboard: get<{ MobileNo: string; SiteID: Id; PanNo: string }, PanCheckAnswer>('Api/Dashboard/ValidatePan', {
    params: true,
  }),
  getClientBankDetailsSaga: get<Client, Answer<never> & { Data?: CFDBankRow[] | null }>('Api/Client/GetClientBankDetails', {
    params: true,
  }),
  getClientNomineeDetails: get<Client, ClientNomineeRow[]>('Api/Dashboard/ClientNomineeDetail', { params: true }),
  getNatureOfBusinessData: get<
    { clientId: Id; siteId: Id },
    { status?: boolean | null; Message?: string | null; Success?: NatureOfBusinessRow[] | null }
  >('Api/Dashboard/GetNatureofBusinessMasterDetails', { params: true }),
  getAnnualIncomeData: post<MasterListQuery, NameRow[]>('Api/Client/AnnualIncome', asBody),
  getClientOccupationData: post<MasterListQuery, CodeRow[]>('Api/Client/GetClientOccMasterStatus', asBody),
  getClientSourceOfWealthData: post<MasterListQuery, CodeRow[]>('Api/Client/GetClientSourceOfWealthMasterStatus', asBody),
  getOTPForEKYC: get<{ SiteID: Id; AadharCardNo: string; PanNo: string }, Answer<{ TxnTime?: string | null; RefNo?: string | null }>>(
    'Api/Dashboard/GetEKYCOpt',
    {
      params: true,
    },
  ),
  verifyEKYCOTP: get<
    { SiteID: Id; AadharCardNo: string; TransactionsTime?: string | null; OTPNO: string; ReferenceNo?: string | null },
    Answer<EKYCAddress>
  >('Api/Dashboard/GetEKYCOTPVerify', { params: true }),
  insertInwardDetails: post<InsertInwardDetailsBody, InwardAnswer>('Api/Dashboard/InsertInwardDetails', asBody),
  checkFDPaymentStatus: get<{ SiteId: Id; TransactionNO: Id }, FDPaymentAnswer>('Api/Dashboard/CheckStatus', { params: true }),
  getOrderById: get<{ orderId: Id }, FDOrder>(({ orderId }) => `Api/Orders/GetOrder/${encodeURIComponent(orderId)}`),
};
