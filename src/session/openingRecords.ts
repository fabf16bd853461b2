import type { ClientMasterData } from '../core/utils/clientMaster';

/** What account opening sends and gets. An answer carries more than its readers name here. */
export type Answer = {
  IsSuccess?: boolean | null;
  Success?: boolean | null;
  Status?: any;
  StatusCode?: number | string | null;
  message?: string | null;
  Message?: string | null;
  Error?: string | null;
  [member: string]: any;
};

/** The exchange of the site is 1, the other two 0. */
export type MasterListQuery = { BSE: 0 | 1; NSE: 0 | 1; MFU: 0 | 1; ClientRegType: 1 };
export type DetailsRow = { ID: number; Details: string };
export type NameRow = { ID: number; Name: string };
export type CountryRow = { ID: number; Country: string };
/** A choice with its code on each exchange. */
export type ExchangeRow = NameRow & { BSE?: string | null; NSE?: string | null; MFU?: string | null };

export type Prospect = {
  ID?: number | string | null;
  ClientId?: number | string | null;
  FirstName?: string | null;
  MiddleName?: string | null;
  LastName?: string | null;
  Email?: string | null;
  Phone?: string | null;
};
export type ProspectRecord = { prospect?: Prospect | null };
export type InsertProspectBody = {
  FirstName: string;
  MiddleName: string;
  LastName: string;
  AddDate: string;
  Email: string;
  IsActive: unknown;
  IsConverted?: unknown;
  LeadType: unknown;
  Phone: string;
  Panno: string;
  SiteID?: number;
  AddUser: unknown;
  UTMCode: unknown;
  UTMReferralCode: unknown;
  Source: unknown;
};

export type ClientDetailForOnBoardingQuery = {
  firstName: string;
  middleName: string;
  lastName: string;
  email: string;
  phone: string;
  siteId?: number;
};
/** `StatusCode` is 1 when a prospect and a client were found. */
export type ClientDetail = {
  StatusCode?: number | null;
  Message?: string | null;
  ProspectId?: number | string | null;
  ClientMaster?: Record<string, any>[] | null;
  BankDetail?: Record<string, any>[] | null;
  ClientNomineeMapping?: Record<string, any>[] | null;
  NOMINEE_SOA?: string | null;
  NOMINEE_Opt?: string | null;
};
/** The document that account opening sends whole after each of its steps; it starts with the client's PAN alone. */
export type ClientMasterDocument = Some<Omit<ClientMasterData, 'ClientMasterDto' | 'ClientContactDetails' | 'BankDetails'>> & {
  ClientMasterDto?: ClientFields;
  ClientContactDetails?: AddressFields[];
  BankDetails?: BankFields[];
};
/** The compiler knows the fields by the back end's spelling; what they hold comes from there as well. */
type Some<Fields> = { [Name in keyof Fields]?: any };
export type ClientFields = Some<ClientMasterData['ClientMasterDto']>;
export type AddressFields = Some<ClientMasterData['ClientContactDetails'][number]>;
export type BankFields = Some<ClientMasterData['BankDetails'][number]>;

export type PanCheck = {
  IsSuccess?: boolean | null;
  data?: { name_as_per_pan_match?: boolean | null; date_of_birth_match?: boolean | null } | null;
} & Answer;
export type PanClientAnswer = {
  Status?: number | null;
  IsClientExist?: boolean | null;
  Data?: Record<string, any>[] | null;
  message?: string | null;
  Error?: string | null;
};
/** `StatusCode` 2: taken; else `Msg` says why not. */
export type OnlyMFAnswer = {
  StatusCode?: number | null;
  Msg?: string | null;
  ExchangeTradeResponse?: { TradeCode?: string[] | null }[] | null;
} & Answer;
export type BankMaster = { ID?: number | null; Message?: string | null; [member: string]: any };
export type StoredDocument = { ID?: number | null; DocumentPath?: string | null } & Answer;
