import type {
  ClientMaster,
  ClientProfile,
  ClientProfileDetail,
  ProfileTradingAccount,
  RiskProfileAnswerRow,
  RiskProfileSummary,
  SavedRiskProfile,
} from '../../src/core/api/families/profileRecords.ts';
import type { Page } from '../../src/core/api/families/reportRecords.ts';
import { family, reply, rowsOf, type Answers, type Ask } from '../ask.ts';
import { addressOf, type Client } from '../data/clients.ts';
import { localTime } from '../data/days.ts';
import { bands, latestProfile, questions, riskName, risks, surveys, type RiskProfile } from '../data/riskProfiles.ts';

const MANAGER = { RMName: 'Nikhil Deshpande', RMMobileNo: '9820055900', RMEmailId: 'nikhil@harbour.example' };

/** Only who belongs to the family that asks. */
const clientOf = (ask: Ask, id: unknown): Client | undefined =>
  ask.data.clients.find(({ ID }) => ID === Number(id) && family(ask).includes(ID));

function profile(ask: Ask): ClientProfile {
  const client = clientOf(ask, ask.query.clientId);
  if (!client) return { message: 'This client is not known.' };
  const risk = latestProfile(ask.data.riskProfiles, client.ID);
  const ClientProfileDetail: ClientProfileDetail = {
    ClientName: client.CLIENTNAME,
    PrimaryEmailId: client.EMAIL,
    PrimaryMobileNo: client.MOBILE,
    PrimaryAddress: addressOf(client),
    PanNo: client.PANNO,
    Dob: `${client.BIRTHDATE}T00:00:00`,
    IsTradeAllow: true,
    IsRedemptionAllow: true,
    UserImage: ask.data.pictures.get(client.ID) ?? null,
    ClientMasterCode: client.CLIENTCODE,
    RiskProfile: riskName(risk?.RiskID),
    ...MANAGER,
  };
  return { ClientProfileDetail };
}

function master(ask: Ask): ClientMaster | undefined {
  const client = clientOf(ask, ask.query.clientId);
  const home = client?.home;
  return (
    client && {
      ID: client.ID,
      ClientId: client.ID,
      CLIENTNAME: client.CLIENTNAME,
      CLIENTCODE: client.CLIENTCODE,
      UserName: ask.account?.userId,
      EMAIL: client.EMAIL,
      MOBILE: client.MOBILE,
      PHONENO: Number(client.MOBILE || clientOf(ask, client.head)?.MOBILE) || null,
      PANNO: client.PANNO,
      BIRTHDATE: client.BIRTHDATE.split('-').reverse().join('-'),
      GENDER: client.GENDER,
      CORRESPONDENCEADDRESS1: [home?.street, home?.area].filter(Boolean).join(', '),
      CORRESPONDENCECITY: home?.city,
      CORRESPONDENCESTATE: home?.state,
      CORRESPONDENCECOUNTRY: 'India',
      CORRESPONDENCEPINCODE: home && Number(home.pin),
      AddUser: client.ID,
      UserImage: ask.data.pictures.get(client.ID) ?? null,
      DefaultBenchMarkId: 2,
      isDefaultCashflowLandingPage: false,
    }
  );
}

const tradingProfile = (ask: Ask): { result: ProfileTradingAccount[] } => ({
  result: rowsOf(ask, ask.data.tradingAccounts, ask.query.clientId).map(account => ({
    Exchange: account.ExchangeId,
    ClientRegType: account.ClientRegistrationCode === 'OB' ? 'Open Broking' : 'Mutual Fund',
    TradeCode: account.TradeCode,
    Holding: account.Holding,
    IsActive: true,
    NomineeDetail: account.NomineeName
      ? [{ NomineeName: account.NomineeName, NomineeRelation: 'Family', Percentage: account.NomineePerc ?? 100 }]
      : [],
  })),
});

function riskProfilePage(ask: Ask): Page<RiskProfileSummary> {
  const found = rowsOf(ask, ask.data.riskProfiles, ask.query.clientId).sort((a, b) => b.CreatedAt.localeCompare(a.CreatedAt));
  const from = Number(ask.query.pageIndex) * Number(ask.query.pageSize);
  return {
    Total: found.length,
    Model: found.slice(from, from + Number(ask.query.pageSize)).map(({ ID, ClientId, RiskID, CreatedAt, ExpiresOn, Status }) => ({
      ID,
      CLIENTNAME: clientOf(ask, ClientId)!.CLIENTNAME,
      RiskName: riskName(RiskID),
      CreatedAt,
      ExpiresOn,
      Status,
    })),
  };
}

function riskProfile(ask: Ask): RiskProfileAnswerRow[] {
  const found = rowsOf(ask, ask.data.riskProfiles, family(ask)).find(({ ID }) => ID === Number(ask.rest));
  if (!found) return [];
  const { RiskID, RiskScore } = found;
  return found.answers.map(({ QuestionId, AnswerId }) => {
    const question = questions.find(({ ID }) => ID === QuestionId);
    return {
      SurveyID: surveys[0].ID,
      SurveyName: surveys[0].Name,
      QuestionName: question?.Questions ?? '',
      SelectedOption: question?.SurveyAnswers?.find(({ ID }) => ID === AnswerId)?.Answer ?? '',
      RiskID,
      RiskType: riskName(RiskID),
      RiskScore,
    };
  });
}

/** The same address sends the approval mail of a profile again. */
function saveRiskProfile(ask: Ask): SavedRiskProfile | { IsEmailSent: boolean } {
  const { body, data, query } = ask;
  if (query.retriggerMail) return { IsEmailSent: rowsOf(ask, data.riskProfiles, family(ask)).some(({ ID }) => ID === Number(body.Id)) };
  const client = clientOf(ask, body.clientId ?? body.ClientId);
  if (!client || !body.RiskID) return { Message: 'These answers give no risk profile.' };
  const [CreatedAt, ExpiresOn] = [localTime(), localTime(Date.now() + 365 * 86_400_000)];
  const saved: RiskProfile = {
    ID: Math.max(...data.riskProfiles.map(({ ID }) => ID)) + 1,
    ClientId: client.ID,
    RiskID: Number(body.RiskID),
    RiskScore: Number(body.RiskScore),
    CreatedAt,
    ExpiresOn,
    Status: '0',
    answers: body.RiskProfileDetails ?? [],
  };
  data.riskProfiles.unshift(saved);
  return { ID: saved.ID, Message: 'Saved', AddDate: CreatedAt, ExpiryDate: ExpiresOn };
}

/** The client's profile, documents and risk profiles. */
export const clientProfile: Answers = {
  'GET Api/Client/GetClientProfileInfo': profile,
  'GET Api/Client/GetClientMasterDetails': master,
  'GET Api/Client/GetClientTradingDetailForProfile': tradingProfile,
  /** ".../101/SaveProfileImage" */
  'POST Api/Client/': async (ask: Ask) => {
    const [id, action] = ask.rest.split('/');
    const client = clientOf(ask, id);
    if (action !== 'SaveProfileImage') return reply(501, { message: 'The sample back end has no answer for this.' });
    const picture = client && ((await ask.form()).get('File') as Blob | null);
    if (!client || !picture) return { Status: 0, Message: 'There is no picture.' };
    ask.data.pictures.set(client.ID, Buffer.from(await picture.arrayBuffer()).toString('base64'));
    return { Status: 1, Message: 'Your picture was saved.' };
  },
  'POST Api/Document/InsertDocument': async (ask: Ask) => {
    const form = await ask.form();
    const ID = ask.data.documents.length + 1;
    const DocumentName = String(form.get('DocumentName'));
    ask.data.documents.push({ ID, ClientId: Number(form.get('ClientID')), DocumentName });
    return { ID, DocumentPath: `documents/${ID}` };
  },

  'Api/Dashboard/MaxRiskProfileId': (ask: Ask) => {
    const client = clientOf(ask, ask.query.clientId);
    return { RiskProfileId: (client && latestProfile(ask.data.riskProfiles, client.ID)?.ID) ?? null };
  },
  'Api/Survey/GetRiskProfileById/': riskProfile,
  'Api/Survey/GetRiskProfileByClient': riskProfilePage,
  'POST Api/Survey/InsertRiskProfile': saveRiskProfile,
  'Api/Survey/List': surveys,
  'Api/Survey/GetSurveyQuestionList': questions,
  'Api/Survey/GetSurveyOutputBySurvey': bands,
  'Api/Survey/GetRiskList': risks,
};
