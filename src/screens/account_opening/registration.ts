import { recordOf } from '../../core/store/fields';
import type { RootState } from '../../core/store/RootState';
import { EXCHANGE_IDS } from '../../core/utils/status';
import type { AddressFields, BankFields, ClientFields, StoredDocument } from '../../session/openingRecords';
import { loginUser, siteRecord } from '../../session/selectors';
import { recordDate } from './recordDate';
import type { StepForms } from './StepForms';

/** The back end wants every field, in this order. */
const nothing = <const Names extends string[]>(...names: Names) =>
  Object.fromEntries(names.map(name => [name, null])) as Record<Names[number], null>;

export type Uploads = { Cheque?: StoredDocument; Sign1?: StoredDocument };
const DOCUMENTS = ['Cheque', 'Sign1', 'Sign2', 'Sign3', 'Aadhar', 'AadharBack', 'Pan', 'User', 'AlgoPDF'];

/** The client's documents, as far as they are uploaded. */
export const documentDto = (uploads: Uploads = {}) =>
  Object.fromEntries(
    DOCUMENTS.flatMap(name => {
      const { ID, DocumentPath } = uploads[name as keyof Uploads] ?? {};
      return [
        [`${name}Id`, ID || null],
        [`${name}Path`, DocumentPath || null],
      ];
    }),
  );

type Sources = ReturnType<typeof sources>;

function sources(state: RootState) {
  const { onboardingData, prospectData, clientMasterData } = state.Auth;
  const site = siteRecord(state);
  return {
    forms: (onboardingData ?? {}) as Partial<StepForms>,
    prospect: recordOf(prospectData)?.prospect,
    /** What the dashboard knows of the client. */
    known: recordOf(state.Home.clientMasterData),
    record: clientMasterData,
    user: loginUser(state),
    site,
    isBSE: site?.ExchangeId === EXCHANGE_IDS.BSE,
  };
}

const bankDetails = ({ forms: { bank } }: Sources): BankFields => ({
  ID: null,
  AccNo: bank?.accNo,
  BankId: bank?.bankId,
  ...nothing('BeneficiaryName', 'DocumentId', 'Status', 'Remarks', 'IsActive'),
  AccountTypeId: bank?.type,
  Proof: null,
  NEFT_IFSCCode: bank?.ifsc,
  IsDefault: true,
});

const contactRest = () =>
  nothing('ResidenceFax', 'ResidencePhoneNo', 'OfficeFax', 'OfficePhoneNo', 'TaxRes', 'TPin', 'IDType', 'KraAddressTypeId');

const contactDetails = ({ forms: { basicInfo, fatca } }: Sources): AddressFields => ({
  ID: null,
  AddressType: 'Permanent Address',
  Address: basicInfo?.address,
  State: null,
  StateId: basicInfo?.state,
  City: basicInfo?.city,
  CountryId: fatca?.country ?? null,
  Pincode: basicInfo?.pincode,
  ...contactRest(),
});

function clientMaster({ forms, prospect, known, user, isBSE }: Sources): ClientFields {
  const { basicInfo, fatca } = forms;
  const mobile = prospect?.Phone || known?.MOBILE || null;
  return {
    ID: null,
    BIRTHDATE: basicInfo && recordDate(basicInfo.dob),
    ClientId: user?.UserId,
    CLIENTCODE: isBSE ? forms.tradeCode : null,
    CLIENTNAME: basicInfo?.name,
    EMAIL: prospect?.Email || known?.EMAIL || null,
    GENDER: basicInfo?.gender,
    EUIN: null,
    MOBILE: mobile,
    PHONENO: mobile,
    PANNO: forms.panCard,
    ...nothing('Password', 'BrokerID', 'IsActive', 'UserName', 'IdentityId', 'Nationality'),
    PlaceOfBirth: fatca?.birthPlace,
    GrossIncome: fatca?.grossIncome,
    NetWorth: null,
    Father_SpouseName: basicInfo?.father,
    AadharCardNo: null,
    TaxStatusId: fatca?.taxStatus,
    OccupationId: fatca?.occupation,
    SourceOfWealthId: fatca?.sourceOfWealth,
    TaxIdentityTypeId: null,
    PoliticallyExposed: fatca?.isPoliticallyExposed,
    RelatedToPoliticallyExposed: fatca?.isRelatedPoliticallyExposed,
  };
}

const trading = ({ forms, isBSE }: Sources, exchange: number | '' | null | undefined) => ({
  ID: null,
  Exchange: exchange,
  TradeCode: isBSE ? forms.tradeCode : null,
  ...nothing(
    'AppName2',
    'AppName3',
    'Pan2',
    'Pan3',
    'Guardian',
    'GuardianPan',
    'Guardian_DOB',
    'SiteTransactionDetailsId',
    'Holder1_DOB',
    'Holder2_DOB',
  ),
  IsActive: true,
  PoliticallyExposed: false,
  RelatedToPoliticallyExposed: false,
  ClientRegType: 1,
  ...nothing(
    'IsAlgoUpload',
    'ChequeDocumentId',
    'SignatureDocumentId',
    'SignatureDocumentId2',
    'SignatureDocumentId3',
    'PanDocumentID',
    'AadharNumber',
  ),
  HoldingId: 1,
  ...nothing(
    'COMMMode',
    'DivPayMode',
    'CKYC',
    'EmailDeclarationFlag',
    'MobileDeclarationFlag',
    'SecondHolderEmail',
    'SecondHolderEmailDeclaration',
    'SecondHolderMobileNo',
    'SecondHolderMobileNoDeclaration',
    'ThirdHolderEmail',
    'ThirdHolderEmailDeclaration',
    'ThirdHolderMobileNo',
    'ThirdHolderMobileNoDeclaration',
  ),
});

/** What BSE wants to know beside the nominees themselves. */
const nomination = () => ({
  clientCode: null,
  nominationOpt: 'Y', // whatever the client chose: his choice is `NOMINEE_Opt`
  nominationAuthMode: 'O',
  ...nothing(
    'nomineePAN1',
    'nomineeGuardianPAN1',
    'nomineePAN2',
    'nomineeGuardianPAN2',
    'nomineePAN3',
    'nomineeGuardianPAN3',
    'secondHolderEmail',
    'secondHolderEmailDeclaration',
    'secondHolderMobileNo',
    'secondHolderMobileNoDeclaration',
    'thirdHolderEmail',
    'thirdHolderEmailDeclaration',
    'thirdHolderMobileNo',
    'thirdHolderMobileNoDeclaration',
  ),
});

/** What both registrations have in common. */
function common(from: Sources, exchange: number | '' | null | undefined) {
  const { prospect, user, site } = from;
  return {
    IsEdit: false,
    ProspectId: prospect?.ID,
    UserId: user?.UserId,
    MakerId: null,
    CheckerId: null,
    SiteId: site?.SiteId,
    ClientId: user?.UserId,
    BankDetails: [bankDetails(from)],
    ClientContactDetails: [contactDetails(from)],
    ClientDepositoryDetailDto: {
      ID: null,
      DepositoryType: 'Physical',
      ...nothing('DepositoryName', 'NSDLDPId', 'CDSLDPId', 'DepositoryClientId'),
    },
    ClientMasterDto: clientMaster(from),
    ClientTradingDto: trading(from, exchange),
    DocumentDto: documentDto(),
    Exchanges: [{ ExchangeId: exchange, SiteTransactionIds: [site?.SiteTransactionId] }],
    ClientNomineeMappings: [] as object[],
  };
}

/** Asks the exchange for the client's account: his answers to all steps, and the nominees of his record. */
export function registration(state: RootState) {
  const from = sources(state);
  const { record } = from;
  return {
    ...common(from, from.site?.ExchangeId ?? ''),
    ClientNomineeMappings: (record?.ClientNomineeMappings ?? []) as object[],
    GuardianRelationship: null,
    nomineeDetails: from.isBSE ? nomination() : null,
    NOMINEE_SOA: record?.NOMINEE_SOA,
    NOMINEE_Opt: record?.NOMINEE_Opt,
  };
}

export type Registration = ReturnType<typeof registration>;

/** The same from the document step, which knows an address in lines and no nominees. */
export function documentRegistration(state: RootState, uploads: Uploads) {
  const from = sources(state);
  const { address } = from.forms;
  const { Email, Phone } = from.prospect ?? {};
  const body = common(from, from.site?.ExchangeId);
  const contact: AddressFields = {
    ID: null,
    AddressType: 'Permanent Address',
    Address: address && [address.addr1, address.addr2, address.addr3].join(' '),
    State: address?.state,
    City: address?.city,
    CountryId: address?.country,
    Pincode: address?.pincode,
    ...contactRest(),
  };
  return {
    ...body,
    ClientContactDetails: [contact],
    ClientMasterDto: { ...body.ClientMasterDto, SourceOfWealthId: undefined, EMAIL: Email, MOBILE: Phone, PHONENO: Phone },
    DocumentDto: documentDto(uploads),
  };
}
