/*
 * Describes the requests behind a client's profile: personal and trading details, the profile
 * image and documents, and the risk surveys with their results. Uploads take a FormData object as
 * the body and carry the client or site in the address, while reads turn their arguments into
 * query keys. A risk profile starts from the survey and its questions, is saved with
 * insertRiskProfile, and can then be read by its own id or listed page by page for the client.
 */
import { asBody, get, post, type Id } from '../endpoint';
import type {
  ClientMaster,
  ClientProfile,
  InsertRiskProfileBody,
  ProfileTradingAccount,
  RiskProfileAnswerRow,
  RiskProfileSummary,
  RiskSurvey,
  SavedRiskProfile,
  SurveyQuestion,
  SurveyScoreBand,
} from './profileRecords';
import type { Page } from './reportRecords';

/**
 * Every field may be missing, so a caller has to test ID or DocumentPath before using the stored
 * document.
 */
type StoredDocument = { ID?: number | null; DocumentPath?: string | null; Message?: string | null };
type Client = { clientId?: Id; siteId?: number };
/**
 * Shared by the reads that expect SiteId with a capital S next to a lower-case clientId. A change
 * here alters all the requests that use it.
 */
const bySite = { query: ({ clientId, siteId }: Client) => ({ clientId, SiteId: siteId }) };

/**
 * One definition serves both getRiskProfileId and getRiskProfileById, so an edit reaches the two
 * entries at once. Encoding keeps the id within one path segment: an id of "7/2" would become
 * "7%2F2" instead of adding a segment.
 */
const riskProfile = get<{ riskId: Id }, RiskProfileAnswerRow[]>(
  ({ riskId }) => `Api/Survey/GetRiskProfileById/${encodeURIComponent(riskId)}`,
);

/** The client's profile, documents and risk profiles. */
export const clientProfile = {
  getClientProfileInfo: get<Client, ClientProfile>('Api/Client/GetClientProfileInfo', {
    // Takes the same arguments as bySite but sends siteId in lower case, which is why it has a
    // mapper of its own.
    query: ({ clientId, siteId }) => ({ clientId, siteId }),
  }),
  getClientMasterDetails: get<Client, ClientMaster | undefined>('Api/Client/GetClientMasterDetails', bySite),
  getClientTradingProfileDetails: get<Client, { result?: ProfileTradingAccount[] | null }>(
    'Api/Client/GetClientTradingDetailForProfile',
    bySite,
  ),
  updateProfileImage: post<{ ClientId: Id; formData: FormData }, { Status?: number | null; Message?: string | null }>(
    ({ ClientId }) => `Api/Client/${encodeURIComponent(ClientId)}/SaveProfileImage`,
    { body: ({ formData }) => formData },
  ),
  insertDocument: post<{ SiteId?: Id; formdata: FormData }, StoredDocument>('Api/Document/InsertDocument', {
    // The site goes into the query because the body is the form itself and has no separate place
    // for it.
    query: ({ SiteId }) => ({ SiteId }),
    body: ({ formdata }) => formdata,
  }),

  getRiskProfileInfo: get<{ clientId: Id }, { RiskProfileId?: number | null }>('Api/Dashboard/MaxRiskProfileId', {
    query: ({ clientId }) => ({ clientId }),
  }),
  /** The order screens and the profile pages keep their answers apart. */
  getRiskProfileId: riskProfile,
  getRiskProfileById: riskProfile,
  getRiskProfileByClient: get<
    { clientId: Id; sortDirection: string; sortColumn: string; pageIndex: number; pageSize: number },
    Page<RiskProfileSummary>
  >('Api/Survey/GetRiskProfileByClient', {
    // Sorting and paging come from the caller unchanged, while searchTex is fixed, so this entry
    // offers no search by text.
    query: ({ clientId, sortDirection, sortColumn, pageIndex, pageSize }) => ({
      clientId,
      searchTex: '',
      sortDirection,
      sortColumn,
      pageIndex,
      pageSize,
    }),
  }),
  insertRiskProfile: post<InsertRiskProfileBody, SavedRiskProfile>('Api/Survey/InsertRiskProfile', asBody),
  retriggerRiskMail: post<{ Id: Id; ClientId?: Id }, { IsEmailSent?: boolean | null }>(
    'Api/Survey/InsertRiskProfile?retriggerMail=true',
    asBody,
  ),

  getSurveyList: get<{ SiteID?: number }, RiskSurvey[]>('Api/Survey/List', { params: true }),
  getSurveyQuestionList: get<{ surveyId: Id }, SurveyQuestion[]>('Api/Survey/GetSurveyQuestionList', {
    query: ({ surveyId }) => ({ surveyId }),
  }),
  getSurveyOutputBySurvey: get<{ surveyId: Id }, SurveyScoreBand[]>('Api/Survey/GetSurveyOutputBySurvey', {
    // The key is SurveyId here and surveyId in getSurveyQuestionList, so the two mappers cannot be
    // merged.
    query: ({ surveyId }) => ({ SurveyId: surveyId }),
  }),
  getRiskList: get<void, { ID: number; Name: string }[]>('Api/Survey/GetRiskList'),
};
