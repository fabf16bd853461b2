import type { MasterListQuery, NameRow } from '../../../session/openingRecords';
import { asBody, get, post, type Id } from '../endpoint';

/** Most answers tell their outcome by `Status`, and the reason of a failure in `Message`. */
type Answer<T> = { Status?: boolean; Message?: string; Success?: T };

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

export type PanCheckAnswer = Answer<{ StrErrorCode?: string; StrCustcode?: string; strPanRapidTranid?: string }>;

export type CFDBankRow = {
  BankId: Id;
  BankName: string;
  BranchName?: string;
  IFSCCode: string;
  accno: string;
  /** 1 savings, 2 current. */
  Acctype?: number;
};

export type ClientNomineeRow = Record<string, any>;
/** An option with the issuer's code for it. */
export type CodeRow = { ID?: Id; Code: string; Details: string };
export type NatureOfBusinessRow = { $id: string; ValuesDetails: string };

export type EKYCAddress = {
  /** "Y" when the code was right. */
  Status?: string;
  House?: string;
  Locality?: string;
  Pincode?: string;
  District?: string;
  State?: string;
  Country?: string;
};

/** The application, as the issuer takes it. */
export type InsertInwardDetailsBody = Record<string, Id | null | undefined>;
/** `Success` is the number by which the issuer's payment page knows the application. */
export type InwardAnswer = Answer<Id> & { OrderId?: { Success?: Id } };

/** `Status` is 1 when paid, 2 when failed, 0 while it is open. */
export type FDPaymentAnswer = { response?: { Status?: number } };
export type FDOrder = { ID?: Id; scheme?: string; [field: string]: any };

type Client = { ClientId: Id; SiteId: Id };

/** Corporate fixed deposits. */
export const corporateFD = {
  getFixedDepositInterestRate: get<FixedDepositRateQuery, { Data?: { InterestRate?: number } }>(
    'Api/Dashboard/FixedDepositRateCard',
    { params: true },
  ),
  validatePanDashboard: get<{ MobileNo: string; SiteID: Id; PanNo: string }, PanCheckAnswer>('Api/Dashboard/ValidatePan', {
    params: true,
  }),
  getClientBankDetailsSaga: get<Client, Answer<never> & { Data?: CFDBankRow[] }>('Api/Client/GetClientBankDetails', {
    params: true,
  }),
  getClientNomineeDetails: get<Client, ClientNomineeRow[]>('Api/Dashboard/ClientNomineeDetail', { params: true }),
  getNatureOfBusinessData: get<
    { clientId: Id; siteId: Id },
    { status?: boolean; Message?: string; Success?: NatureOfBusinessRow[] }
  >('Api/Dashboard/GetNatureofBusinessMasterDetails', { params: true }),
  getAnnualIncomeData: post<MasterListQuery, NameRow[]>('Api/Client/AnnualIncome', asBody),
  getClientOccupationData: post<MasterListQuery, CodeRow[]>('Api/Client/GetClientOccMasterStatus', asBody),
  getClientSourceOfWealthData: post<MasterListQuery, CodeRow[]>('Api/Client/GetClientSourceOfWealthMasterStatus', asBody),
  getOTPForEKYC: get<{ SiteID: Id; AadharCardNo: string; PanNo: string }, Answer<{ TxnTime?: string; RefNo?: string }>>(
    'Api/Dashboard/GetEKYCOpt',
    {
      params: true,
    },
  ),
  verifyEKYCOTP: get<
    { SiteID: Id; AadharCardNo: string; TransactionsTime?: string; OTPNO: string; ReferenceNo?: string },
    Answer<EKYCAddress>
  >('Api/Dashboard/GetEKYCOTPVerify', { params: true }),
  insertInwardDetails: post<InsertInwardDetailsBody, InwardAnswer>('Api/Dashboard/InsertInwardDetails', asBody),
  checkFDPaymentStatus: get<{ SiteId: Id; TransactionNO: Id }, FDPaymentAnswer>('Api/Dashboard/CheckStatus', { params: true }),
  getOrderById: get<{ orderId: Id }, FDOrder>(({ orderId }) => `Api/Orders/GetOrder/${encodeURIComponent(orderId)}`),
};
