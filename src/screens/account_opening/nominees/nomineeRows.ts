import { writeDay } from '../../../core/utils/days';
import { EXCHANGE_IDS } from '../../../core/utils/status';
import { textOf } from '../../../core/utils/texts';
import type { ClientMasterDocument } from '../../../session/openingRecords';
import { recordDate } from '../recordDate';

type Id = number | string;

/** A nominee as the form holds him. Who is of age on BSE or NSE has no birth date, and only minors have a guardian. */
export type NomineeRow = {
  nominee_name: string;
  is_minor: boolean;
  nominee_relationship_id: Id;
  /** Dates are "DD/MM/YYYY". */
  nominee_dob?: string;
  nominee_id_type: Id;
  nominee_id_number: string;
  nominee_email: string;
  nominee_mobile: string;
  nominee_add_1: string;
  nominee_add_2: string;
  nominee_add_3: string;
  nominee_pincode: string;
  nominee_city: string;
  nominee_state_id: Id;
  nominee_country_id?: Id;
  /** His share in whole per cent, as typed. */
  allocation: string;
  guardian_name?: string;
  guardian_relation_id?: Id;
  guardian_pancard?: string;
  guardian_dob?: string;
};

/** MF Utility wants to know more of nominees than the exchanges do. */
export const isMFU = (exchange: number | null | undefined) => exchange === EXCHANGE_IDS.MFU;

const AADHAAR = '2';

export const newNominee = (exchange: number | null | undefined, country: Id | undefined): NomineeRow => ({
  nominee_name: '',
  is_minor: false,
  nominee_relationship_id: '',
  ...(isMFU(exchange) && { nominee_dob: '' }),
  nominee_id_type: '',
  nominee_id_number: '',
  nominee_email: '',
  nominee_mobile: '',
  nominee_add_1: '',
  nominee_add_2: '',
  nominee_add_3: '',
  nominee_pincode: '',
  nominee_city: '',
  nominee_state_id: '',
  nominee_country_id: country,
  allocation: '',
});

/** The nominees that the client's record names, or one to begin with. */
export function nomineeRows(
  record: ClientMasterDocument | undefined,
  exchange: number | null | undefined,
  country: Id | undefined,
): NomineeRow[] {
  const stored: Record<string, any>[] = record?.ClientNomineeMappings ?? [];
  if (!stored.length) return [newNominee(exchange, country)];
  return stored.map(entry => ({
    nominee_name: textOf(entry.NomineeName),
    is_minor: Boolean(entry.IsMinor),
    nominee_relationship_id: entry.NomineeRelationId ?? '',
    ...((entry.IsMinor || isMFU(exchange)) && { nominee_dob: writeDay(entry.DOB) }),
    nominee_id_type: entry.NomineeIdType ?? '',
    nominee_id_number: textOf(entry.NomineeIdNo),
    nominee_email: textOf(entry.NomineeEmail),
    nominee_mobile: textOf(entry.NomineeMobile),
    nominee_add_1: textOf(entry.NomineeAddress1),
    nominee_add_2: textOf(entry.NomineeAddress2),
    nominee_add_3: textOf(entry.NomineeAddress3),
    nominee_pincode: textOf(entry.NomineePincode),
    nominee_city: textOf(entry.NomineeCity),
    nominee_state_id: entry.NomineeStateId ?? '',
    nominee_country_id: entry.NomineeCountryId ?? country,
    allocation: String(entry.Percentage ?? 0),
    ...(entry.IsMinor && { guardian_name: textOf(entry.GuardianName) }),
    ...(entry.IsMinor &&
      isMFU(exchange) && {
        guardian_relation_id: entry.GuardianRelationId ?? '',
        guardian_pancard: textOf(entry.GuardianPan),
        guardian_dob: writeDay(entry.Guardian_DOB),
      }),
  }));
}

/** A minor's birth date and guardian are asked for anew each time; who is of age has no guardian. */
export function withMinority(row: NomineeRow, is_minor: boolean, exchange: number | null | undefined): NomineeRow {
  const asked = is_minor ? '' : undefined;
  return {
    ...row,
    is_minor,
    nominee_dob: !is_minor && isMFU(exchange) ? row.nominee_dob : asked,
    guardian_name: asked,
    guardian_relation_id: asked,
    guardian_pancard: asked,
    guardian_dob: asked,
  };
}

export const shareOf = ({ allocation }: NomineeRow) => parseInt(allocation, 10) || 0;
export const totalShare = (rows: NomineeRow[]) => rows.reduce((total, row) => total + shareOf(row), 0);

/** A nominee as the client's record and the registration have him. Of an Aadhaar number only the end leaves the form. */
const mapping = (row: NomineeRow) => ({
  ID: null,
  NomineeName: row.nominee_name,
  Percentage: row.allocation,
  ClientTradeId: null,
  IsMinor: row.is_minor,
  NominOptflag: null,
  NomineeRelationId: row.nominee_relationship_id,
  NomineeIdType: row.nominee_id_type,
  NomineeIdNo: String(row.nominee_id_type) === AADHAAR ? row.nominee_id_number.slice(-4) : row.nominee_id_number,
  NomineeEmail: row.nominee_email,
  NomineeMobile: row.nominee_mobile,
  NomineeAddress1: row.nominee_add_1,
  NomineeAddress2: row.nominee_add_2,
  NomineeAddress3: row.nominee_add_3,
  NomineeCity: row.nominee_city,
  NomineePincode: row.nominee_pincode,
  NomineeStateId: row.nominee_state_id,
  NomineeCountryId: row.nominee_country_id,
  DOB: row.nominee_dob ? recordDate(row.nominee_dob) : '',
  GuardianName: row.guardian_name ?? '',
  GuardianRelationId: row.guardian_relation_id ?? '',
  GuardianPan: row.guardian_pancard ?? '',
  Guardian_DOB: row.guardian_dob ? recordDate(row.guardian_dob) : '',
});

/** Who has no share is no nominee. */
export const nomineeMappings = (rows: NomineeRow[]) => rows.filter(shareOf).map(mapping);
