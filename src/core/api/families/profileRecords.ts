import type { Id } from '../endpoint';

export type ClientProfileDetail = {
  ClientName?: string;
  PrimaryEmailId?: string;
  PrimaryMobileNo?: string;
  PrimaryAddress?: string;
  PanNo?: string;
  Dob?: string;
  /** He may buy. */
  IsTradeAllow?: boolean;
  /** He may sell and switch. */
  IsRedemptionAllow?: boolean;
  /** Base64 of a JPEG, "" without a picture. */
  UserImage?: string | null;
  ClientMasterCode?: string;
  RiskProfile?: string;
  RMName?: string;
  RMMobileNo?: string;
  RMEmailId?: string;
};
export type ClientProfile = { ClientProfileDetail?: ClientProfileDetail; message?: string };

/** The client's master record. Account opening reads most of its other fields. */
export type ClientMaster = {
  CLIENTNAME?: string;
  UserName?: string;
  EMAIL?: string;
  MOBILE?: string;
  UserImage?: string | null;
  DefaultBenchMarkId?: Id | null;
  isDefaultCashflowLandingPage?: boolean;
  [field: string]: any;
};

export type ProfileTradingAccount = {
  Exchange: number;
  ClientRegType: string;
  TradeCode: string;
  Holding: string;
  IsActive: boolean;
  NomineeDetail?: { NomineeName: string; NomineeRelation: string; Percentage: number }[];
};

export type RiskProfileSummary = {
  ID: number;
  CLIENTNAME: string;
  RiskName: string;
  CreatedAt: string;
  ExpiresOn: string;
  /** "0" until the client approves it. */
  Status: string;
};

/** One answered question, with the fields of the profile itself repeated on every row. */
export type RiskProfileAnswerRow = {
  SurveyID: number;
  SurveyName: string;
  QuestionName: string;
  SelectedOption: string;
  RiskID: number;
  RiskType: string;
  RiskScore: number;
};

export type SurveyScoreBand = { FromScore: number; ToScore: number; RiskID: number; RiskName: string; SurveyType: string };
export type SurveyQuestion = { ID: number; Questions: string; SurveyAnswers: { ID: number; Answer: string; Score?: number }[] };
export type RiskSurvey = { ID: number; Name: string; IsDefault?: boolean };

/** An answered questionnaire, or an assessment that was uploaded as a document. */
export type InsertRiskProfileBody = {
  clientId?: Id;
  ClientId?: Id;
  RiskID: Id | null;
  EvaluationDate: string;
  ExpiryDate: string;
  IsUploaded: boolean;
  RiskScore: Id;
  AddDate: string;
  AddUser?: Id;
  RiskProfileDetails: { RiskProfileid: null; QuestionId: number; AnswerId?: number; AddDate: string; AddUser?: Id }[];
  Status?: number;
  FilePath?: Id;
};
/** Without an `ID` nothing was saved. */
export type SavedRiskProfile = { ID?: number; Message?: string; AddDate?: string; ExpiryDate?: string };
