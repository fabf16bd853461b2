/*
 * Builds the starting document for opening an investment account by merging typed values, the back
 * end's record and fixed defaults. The first client row and the first bank row are unpacked, then
 * one object literal picks each field, and every nominee row goes through its own mapping. The
 * function changes none of its inputs and keeps no state. Its return type is exported as the
 * document's type, so a field added or renamed in the literal changes that type as well.
 */
import { CONST } from '../../theme/constants';
import { ADD_NOMINEE_OPTION } from './tables';

/**
 * Columns are unchecked: a misspelt name compiles and reads as undefined.
 */
type Row = Record<string, any>;

/** What the back end knows of a client who opens an investment account. */
export type OnboardingRecord = {
  ClientMaster?: Row[] | null;
  BankDetail?: Row[] | null;
  /**
   * Unlike the two lists above, of which only the first row is read, this one is carried over row
   * by row.
   */
  ClientNomineeMapping?: Row[] | null;
  NOMINEE_SOA?: string | null;
  NOMINEE_Opt?: string | null;
};

type Optional<T> = T | null | undefined;

/** Copied from a nominee as they are. */
const NOMINEE_FIELDS = [
  'GuardianRelationId',
  'NomineeRelationId',
  'GuardianPan',
  'Guardian_DOB',
  'NomineeIdType',
  'NomineeIdNo',
  'NomineeEmail',
  'NomineeMobile',
  'NomineeAddress1',
  'NomineeAddress2',
  'NomineeAddress3',
  'NomineeCity',
  'NomineePincode',
  'NomineeStateId',
  'NomineeCountryId',
];

/**
 * The nominee's stored ID is not carried over. A listed field that the row lacks stays in the
 * result as undefined, not null. Spreading a false IsMinor adds nothing, so GuardianName and DOB
 * appear for minors only, while the other guardian fields are copied for adults too.
 */
const nominee = (row: Row) => ({
  ID: null,
  NomineeName: row.NomineeName,
  Percentage: row.Percentage,
  ClientTradeId: null,
  IsMinor: row.IsMinor,
  NominOptflag: null,
  ...Object.fromEntries(NOMINEE_FIELDS.map(field => [field, row[field]])),
  ...(row.IsMinor && { GuardianName: row.GuardianName, DOB: row.DOB }),
});

/**
 * The first version of the document that account opening sends whole after each of its steps. What the client has
 * just typed goes before what the back end knows. The back end wants every field, in this order; "||" is meant:
 * false, 0 and "" count as not given.
 */
export function getClientMasterData(
  record: Optional<OnboardingRecord>,
  clientId?: Optional<number>,
  name?: Optional<string>,
  mobile?: Optional<string>,
  email?: Optional<string>,
  pan?: Optional<string>,
  birthDate?: Optional<string>,
) {
  // An absent record, a null list and an empty list all end in an empty object, so the reads below
  // give undefined instead of throwing.
  const client = record?.ClientMaster?.[0] ?? {};
  const bank = record?.BankDetail?.[0] ?? {};
  // Taken by position: reordering that table would change the default of both nominee flags, which
  // the tests expect to be "N".
  const notChosen = ADD_NOMINEE_OPTION[1].value;

  // With no clientId and a stored ClientId of 42, UserId is 42. A stored GrossIncomeId of 5 stays
  // 5, while 0 or none becomes 2. Name, email and mobile have no last default and stay undefined
  // when neither source has them.
  return {
    UserId: clientId || client.ClientId,
    MakerId: client.ID || 0,
    SiteId: CONST.MAIN_SITE_ID,
    NOMINEE_SOA: record?.NOMINEE_SOA || notChosen,
    NOMINEE_Opt: record?.NOMINEE_Opt || notChosen,
    ClientMasterDto: {
      ID: null,
      BIRTHDATE: birthDate || client.BIRTHDATE || null,
      ClientId: clientId || client.ClientId,
      CLIENTCODE: client.CLIENTCODE || null,
      CLIENTNAME: name || client.CLIENTNAME,
      EMAIL: email || client.EMAIL,
      GENDER: client.GENDER || null,
      EUIN: null,
      MOBILE: mobile || client.MOBILE,
      PHONENO: mobile || client.MOBILE,
      PANNO: pan || client.PANNO || null,
      Password: null,
      BrokerID: null,
      IsActive: client.IsActive || null,
      UserName: null,
      IdentityId: null,
      Nationality: client.Nationality || null,
      PlaceOfBirth: client.PlaceOfBirth || null,
      GrossIncome: client.GrossIncomeId || 2,
      NetWorth: null,
      Father_SpouseName: client.Father_SpouseName || null,
      AadharCardNo: null,
      TaxStatusId: client.TaxStatusId || null,
      OccupationId: client.OccupationId || 1,
      SourceOfWealthId: client.SourceOfWealthId || null,
      TaxIdentityTypeId: null,
      PoliticallyExposed: client.PoliticallyExposed || false,
      RelatedToPoliticallyExposed: client.RelatedToPoliticallyExposed || false,
    },
    ClientContactDetails: [
      {
        ID: null,
        AddressType: 'Permanent Address',
        Address: client.CORRESPONDENCEADDRESS1 || null,
        CountryId: client.CORRESPONDENCECOUNTRY || null,
        State: null,
        StateId: client.StateCode || null,
        City: client.CORRESPONDENCECITY || null,
        Pincode: client.CORRESPONDENCEPINCODE || null,
        ResidenceFax: null,
        ResidencePhoneNo: null,
        OfficeFax: null,
        OfficePhoneNo: null,
        TaxRes: null,
        TPin: null,
        IDType: null,
        KraAddressTypeId: null,
      },
    ],
    ClientNomineeMappings: (record?.ClientNomineeMapping ?? []).map(nominee),
    BankDetails: [
      {
        ID: bank.ID || null,
        ClientTradeId: null,
        AccNo: bank.AccNo || null,
        BankId: bank.BankId || null,
        BeneficiaryName: null,
        AccountTypeId: bank.AccountTypeId || null,
        Proof: null,
        NEFT_IFSCCode: bank.NEFT_IFSCCode || null,
        IsDefault: bank.IsDefault || true,
        DocumentId: null,
        Status: null,
        Remarks: null,
        IsActive: null,
      },
    ],
  };
}

/** Later steps replace and add fields of the same document. */
export type ClientMasterData = ReturnType<typeof getClientMasterData>;
