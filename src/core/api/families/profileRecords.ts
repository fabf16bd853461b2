import type { Id } from '../endpoint';

export type ClientProfileDetail = {
  ClientName?: string | null;
  PrimaryEmailId?: string | null;
  PrimaryMobileNo?: Id | null;
  PrimaryAddress?: string | null;
  PanNo?: string | null;
  Dob?: string | null;
  /** He may buy. */
  IsTradeAllow?: boolean | null;
  /** He may sell and switch. */
  IsRedemptionAllow?: boolean | null;
  /** Base64 of a JPEG, "" without a picture. */
  UserImage?: string | null;
  ClientMasterCode?: string | null;
  RiskProfile?: string | null;
  RMName?: string | null;
  RMMobileNo?: Id | null;
  RMEmailId?: string | null;
};
export type ClientProfile = { ClientProfileDetail?: ClientProfileDetail | null; message?: string | null };

/** The client's master record. Account opening reads most of its other fields. */
export type ClientMaster = {
  CLIENTNAME?: string | null;
  UserName?: string | null;
  EMAIL?: string | null;
  MOBILE?: Id | null;
  UserImage?: string | null;
  DefaultBenchMarkId?: Id | null;
  isDefaultCashflowLandingPage?: boolean | null;
  [field: string]: any;
};

export type ProfileTradingAccount = {
  Exchange: number;
  ClientRegType: string;
  TradeCode: string;
  Holding: string;
  IsActive: boolean;
  NomineeDetail?: { NomineeName: string; NomineeRelation: string; Percentage: number }[] | null;
};

export type RiskProfileSummary = {
  ID: number;
  CLIENTNAME: string;
  RiskName: string;
  CreatedAt: string;
  ExpiresOn: string;
  /** "0" until the client approves it, as a text or a number. */
  Status?: Id | null;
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

/** The first band may have no lowest score, and the last one no highest. */
export type SurveyScoreBand = { FromScore: number | null; ToScore: number | null; RiskID: number; RiskName: string; SurveyType: string };
export type SurveyQuestion = {
  ID: number;
  Questions: string;
  SurveyAnswers: { ID: number; Answer: string; Score?: number | null }[] | null;
};
export type RiskSurvey = { ID: number; Name: string; IsDefault?: boolean | null };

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
export type SavedRiskProfile = { ID?: number | null; Message?: string | null; AddDate?: string | null; ExpiryDate?: string | null };
