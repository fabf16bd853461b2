import dayjs from 'dayjs';
import type { Id } from '../../../core/api/endpoint';
import type { InsertRiskProfileBody, SurveyQuestion, SurveyScoreBand } from '../../../core/api/families/profileRecords';
import { bandOf, scoreOf, type Answers } from './score';

type Answered = { clientId: Id; userId?: Id; questions: readonly SurveyQuestion[]; answers: Answers; bands: readonly SurveyScoreBand[] };

/** A risk profile from an answered questionnaire. It counts for a year. */
export function answeredProfile({ clientId, userId: AddUser, questions, answers, bands }: Answered): InsertRiskProfileBody {
  const RiskScore = scoreOf(questions, answers);
  const now = dayjs();
  const AddDate = now.toISOString();
  return {
    clientId,
    RiskID: bandOf(bands, RiskScore)?.RiskID ?? null,
    EvaluationDate: AddDate,
    ExpiryDate: now.add(1, 'year').toISOString(),
    IsUploaded: false,
    RiskScore,
    AddDate,
    AddUser,
    RiskProfileDetails: questions.map(({ ID }) => ({ RiskProfileid: null, QuestionId: ID, AnswerId: answers[ID], AddDate, AddUser })),
    Status: 1,
  };
}

type Uploaded = {
  clientId: Id;
  risk: Id;
  score: string;
  /** "DD/MM/YYYY" */
  expiresOn: string;
  documentId: Id;
};

/** A risk profile from an assessment that was made elsewhere. */
export function uploadedProfile({ clientId, risk, score, expiresOn, documentId }: Uploaded): InsertRiskProfileBody {
  const AddDate = new Date().toISOString();
  const [day, month, year] = expiresOn.split('/');
  return {
    ClientId: clientId,
    RiskID: risk,
    EvaluationDate: AddDate,
    ExpiryDate: `${month}-${day}-${year}`,
    IsUploaded: true,
    RiskScore: score,
    AddDate,
    AddUser: clientId,
    RiskProfileDetails: [],
    FilePath: documentId,
  };
}
