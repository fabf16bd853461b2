import { family, type Answers, type Ask } from '../ask.ts';
import { SAMPLE_PASSWORD } from '../data/accounts.ts';
import type { Client } from '../data/clients.ts';
import { accountTypes, bankOf, countries, incomes, occupations, placeOf, relationships, sourcesOfWealth, states } from '../data/places.ts';
import { wealthCreation } from '../data/trading.ts';
import { page } from '../pages.ts';

/** Nobody may open an account with it. */
const DEBARRED_PAN = 'ABCPD0000D';

const same = (one: string, other: string) => one.toUpperCase() === other.toUpperCase();
const clientOf = ({ data, clientId }: Ask) => data.clients.find(({ ID }) => ID === clientId);

/** What the client has filled in so far, over what we know of him. */
function masterRow(client: Client, { ClientMasterDto: master = {}, ClientContactDetails: [contact = {}] = [] }: Record<string, any>) {
  const { ID, CLIENTCODE, CLIENTNAME, EMAIL, MOBILE, PANNO, BIRTHDATE } = client;
  const filledIn = {
    ...master,
    GrossIncomeId: master.GrossIncome,
    CORRESPONDENCEADDRESS1: contact.Address,
    CORRESPONDENCECOUNTRY: contact.CountryId,
    StateCode: contact.StateId,
    CORRESPONDENCECITY: contact.City,
    CORRESPONDENCEPINCODE: contact.Pincode,
  };
  return {
    CLIENTCODE,
    CLIENTNAME,
    EMAIL,
    MOBILE,
    PANNO,
    BIRTHDATE: BIRTHDATE && `${BIRTHDATE.replaceAll('-', '/')} 00:00:00`,
    ...Object.fromEntries(Object.entries(filledIn).filter(([, value]) => value !== null && value !== '')),
    ID,
    ClientId: ID,
  };
}

const EXCHANGES: Record<number, string> = { 1: 'B', 2: 'N', 3: 'U' };

/** The client can trade from now on, pays from the bank that he named, and saves for his wealth. */
function openAccount({ body, clientId = 0, data }: Ask) {
  const { ExchangeId } = body.Exchanges[0];
  settle(
    body,
    data.clients.find(({ ID }) => ID === clientId),
  );
  const TradeCode = body.ClientTradingDto.TradeCode || `HW0${clientId}${EXCHANGES[ExchangeId] ?? ''}`;
  const [nominee] = body.ClientNomineeMappings;
  data.tradingAccounts.push({
    ID: clientId * 10 + ExchangeId,
    ClientId: clientId,
    TradeCode,
    ExchangeId,
    SiteTransactionDetailsId: ExchangeId,
    ClientRegistrationCode: 'MF',
    Holding: 'Single',
    HoldingNature: 'Single',
    ArnNo: 'ARN-388001',
    NomineeName: nominee?.NomineeName ?? null,
    NomineePerc: nominee ? Number(nominee.Percentage) : null,
    GuardianName: nominee?.GuardianName || null,
  });
  if (!data.goals.some(goal => goal.ClientId === clientId)) data.goals.push(wealthCreation(clientId));
  const [{ AccNo, NEFT_IFSCCode, AccountTypeId }] = body.BankDetails;
  const known = data.bankAccounts.find(bank => bank.ClientId === clientId && bank.AccNo === AccNo);
  const bank = bankOf(NEFT_IFSCCode ?? '');
  if (known) known.exchanges.push(ExchangeId);
  else if (AccNo && bank.BankName) {
    const number = data.bankAccounts.filter(({ ClientId }) => ClientId === clientId).length + 1;
    data.bankAccounts.push({
      ID: clientId * 10 + number,
      ClientId: clientId,
      BankName: bank.BankName,
      BranchName: bank.BranchName,
      IFSCCode: bank.IFSCCode,
      AccNo,
      type: Number(AccountTypeId),
      AccTypeCode: Number(AccountTypeId) === 2 ? 'CB' : 'SB',
      IsDefault: number === 1,
      exchanges: [ExchangeId],
    });
  }
  return { StatusCode: 2, Msg: 'Registered', ExchangeTradeResponse: [{ TradeCode: [TradeCode] }] };
}

/** What the registration says of the client himself becomes his record. */
function settle({ ClientMasterDto: master, ClientContactDetails: [contact] }: any, client?: Client) {
  if (!client) return;
  if (master.BIRTHDATE) client.BIRTHDATE = master.BIRTHDATE.slice(0, 10).replaceAll('/', '-');
  if (master.GENDER) client.GENDER = master.GENDER;
  if (!contact?.Address) return;
  const state = contact.State ?? states.find(({ ID }) => ID === Number(contact.StateId))?.Details ?? '';
  client.home = { street: contact.Address, city: contact.City, state, pin: contact.Pincode };
}

/** Account opening. */
export const accountOpening: Answers = {
  'POST Api/Digio/validatePAN': ({ body, data }: Ask) => {
    const holder = data.clients.find(({ PANNO }) => same(PANNO, body.IdNo));
    return {
      IsSuccess: true,
      data: { name_as_per_pan_match: !holder || same(holder.CLIENTNAME, body.Name.trim()), date_of_birth_match: true },
    };
  },
  'GET Api/Prospect/CheckDebardPAnno': ({ query }: Ask) => ({ Status: same(query.PANno, DEBARRED_PAN) }),
  'GET Api/ImportLegacy/GetClientBySiteIdAndPANNO': ({ query, data }: Ask) => {
    const Data = data.clients.filter(({ PANNO }) => same(PANNO, query.PANNO)).map(({ ID, CLIENTNAME }) => ({ ID, CLIENTNAME }));
    return { Status: 1, IsClientExist: Data.length > 0, Data };
  },
  'GET Api/OnBoarding/GetClientDetailForOnBoarding': (ask: Ask) => {
    const { email, phone, firstName, middleName, lastName } = ask.query;
    const name = [firstName, middleName, lastName].filter(Boolean).join(' ');
    const matches = ask.data.clients.filter(({ EMAIL, MOBILE }) => same(EMAIL, email) || (phone && MOBILE === phone));
    const client =
      matches.find(({ CLIENTNAME }) => same(CLIENTNAME, name)) ??
      matches.find(({ ID }) => ID === ask.clientId) ??
      matches.find(({ MOBILE }) => MOBILE === phone) ??
      matches[0];
    if (!client) return { StatusCode: 2, Message: 'No such client yet.', ProspectId: null, ClientMaster: [] };
    const document = ask.data.openings.get(client.ID) ?? {};
    return {
      StatusCode: 1,
      ProspectId: 5000 + client.ID,
      ClientMaster: [masterRow(client, document)],
      BankDetail: document.BankDetails ?? [],
      ClientNomineeMapping: document.ClientNomineeMappings ?? [],
      NOMINEE_SOA: document.NOMINEE_SOA ?? null,
      NOMINEE_Opt: document.NOMINEE_Opt ?? null,
    };
  },
  'POST Api/Account/InsertProspect': ({ body, account, data }: Ask) => {
    const ID = Math.max(...data.clients.map(client => client.ID)) + 1;
    const CLIENTNAME = [body.FirstName, body.MiddleName, body.LastName].filter(Boolean).join(' ');
    data.clients.push({
      ID,
      CLIENTNAME,
      CLIENTCODE: `HW0${ID}`,
      EMAIL: body.Email,
      MOBILE: body.Phone,
      PANNO: body.Panno,
      BIRTHDATE: '',
      GENDER: 'F',
      head: ID,
    });
    // Who has proved the address may sign in as the client that he has just become, from now on with the sample password.
    const known = data.accounts.find(({ userId }) => same(userId, body.Email));
    for (const one of new Set([account, known])) one?.clients.push(ID);
    if (account && !known) data.accounts.push(Object.assign(account, { userId: body.Email, email: body.Email, password: SAMPLE_PASSWORD }));
    const { FirstName, MiddleName, LastName, Email, Phone } = body;
    return { Success: true, prospect: { ID: 5000 + ID, ClientId: ID, FirstName, MiddleName, LastName, Email, Phone } };
  },
  'POST Api/OnBoarding/InsertMakerClientMaster': (ask: Ask) => {
    const id = Number(ask.body.ClientMasterDto?.ClientId) || ask.clientId || 0;
    const IsSuccess = family(ask).includes(id);
    if (IsSuccess) ask.data.openings.set(id, ask.body);
    return { IsSuccess, message: IsSuccess ? null : 'Whose record is it?' };
  },
  'POST Api/OnBoarding/Client/OnlyMF': (ask: Ask) =>
    ask.body.ClientMasterDto.PANNO ? openAccount(ask) : { StatusCode: 1, Msg: 'The PAN is missing.' },
  'GET Api/OnBoarding/GetTradeCodeForClient': ({ clientId }: Ask) => ({ Success: true, data: `HW${clientId}` }),

  // The tokens of a video KYC are sealed for the provider. Without one, nobody counts as done.
  'GET Api/OnBoarding/CheckVideoKYCAcesstoken': { IsSuccess: false, message: 'Video KYC is not set up.' },
  'GET Api/OnBoarding/CheckVideoKYC': { IsSuccess: false, message: 'Video KYC is not set up.' },
  'POST Api/OnBoarding/ChannelLogin': { IsSuccess: true, Response: { userId: 'channel', id: 'channel-session' } },
  'POST Api/OnBoarding/GetOnBoardingUrl': ({ origin }: Ask) => ({
    IsSuccess: true,
    Response: {
      id: 'onboarding',
      channelId: 'channel',
      createdObj: { id: 'kyc', autoLoginUrL: `${origin}/pages/kyc`, mobileAutoLoginUrl: `${origin}/pages/kyc` },
    },
  }),
  'POST Api/OnBoarding/AddVideoKYC': { IsSuccess: true },
  'POST Api/OnBoarding/PullOnboardings': { IsSuccess: true, Response: { ClientMasterDto: { VideoKYCStatus: 'Pending' } } },
  'POST Api/NSE/NSEKYCRegistration': ({ origin }: Ask) => ({
    StatusCode: 0,
    Message: 'Registered',
    Result: { EKycLink: `${origin}/pages/kyc` },
  }),
  'POST Api/OnBoarding/AddVideoNSEKYC': { IsSuccess: true },
  'GET Api/NSE/NSEKYCStatus': { StatusCode: 1 },
  'POST Api/NSE/NSEFatchIINDetails': { StatusCode: 0, Data: null },

  'GET Api/OnBoarding/GetAuthorizationCodeForDigiLocker': ({ origin }: Ask) => ({
    IsSuccess: true,
    IsDigiLockerExist: false,
    URL: `${origin}/pages/digilocker`,
  }),
  'GET Api/OnBoarding/GetAccessTokenForDigiLocker': ({ query }: Ask) => ({ StatusCode: query.code ? 200 : 400 }),
  'GET Api/Client/GetClientForDigiLocker': (ask: Ask) => ({
    Result: {
      Father_SpouseName: 'Mohan Rao',
      GENDER: clientOf(ask)?.GENDER ?? 'F',
      CORRESPONDENCEADDRESS1: '14 Marine Lines',
      CORRESPONDENCECITY: 'Mumbai',
      CORRESPONDENCEPINCODE: '400020',
      StateCode: 1,
    },
  }),
  'GET pages/digilocker': ({ origin }: Ask) =>
    page('DigiLocker', 'Harbour Wealth asks for your PAN and Aadhaar documents.', {
      Allow: `${origin}/pages/auth/fetch-data-from-digilocker?code=1&state=2&jti=3`,
    }),
  'GET pages/auth/fetch-data-from-digilocker': page('Thank you', 'You can go back to the app.'),
  'GET pages/terms': page(
    'Terms and Conditions',
    'Mutual fund investments are subject to market risks. Read all scheme related documents carefully.',
  ),
  'GET pages/kyc': page('Video KYC', 'The provider would take it from here.'),

  'GET Api/Bank/GetBankMasterDetail/': ({ rest }: Ask) => bankOf(rest),
  'GET Api/Digio/pincode/': ({ rest }: Ask) => placeOf(rest),
  'POST Api/Client/GETStateCode': states,
  'POST Api/Client/GETCountryCode': countries,
  'POST Api/Client/GrossIncome': incomes,
  'POST Api/Client/GetClientOccupationStatus': occupations,
  'POST Api/Client/GetClientSrcOfWealthStatus': sourcesOfWealth,
  'POST Api/Client/RelationshipMaster': relationships,
  'POST Api/Client/AccountTypeMaster': accountTypes,
  // Empty lists make the app use its own.
  'GET Api/OnBoarding/GetNomineeIdentityType': { IsSuccess: true, Data: [] },
  'GET Api/OnBoarding/GetNomineeGuardianRelationMaster': {
    IsSuccess: true,
    Data: [
      { ID: 1, Name: 'Father' },
      { ID: 2, Name: 'Mother' },
      { ID: 3, Name: 'Court appointed' },
    ],
  },
};
