import { i18Key } from '../../../i18n';
import type { ClientMasterDocument } from '../../../session/openingRecords';
import type { Answers } from '../record';

export type FatcaForm = {
  birthPlace: string;
  grossIncome: number | '';
  occupation: number | '';
  sourceOfWealth: number | '';
  isPoliticallyExposed: boolean;
  isRelatedPoliticallyExposed: boolean;
  taxStatus: number;
  /** Where the client is resident. Null when he says that it is not India; absent until he has said something. */
  country?: number | null;
};

const INDIVIDUAL = 1;
const { VALIDATIONS } = i18Key;

/** `before`: the form as he last left it. */
export function fatcaForm({ ClientMasterDto: client = {} }: ClientMasterDocument = {}, before?: Pick<FatcaForm, 'country'>): FatcaForm {
  return {
    birthPlace: client.PlaceOfBirth || '',
    grossIncome: client.GrossIncome || '',
    occupation: client.OccupationId || '',
    sourceOfWealth: client.SourceOfWealthId || '',
    isPoliticallyExposed: Boolean(client.PoliticallyExposed),
    isRelatedPoliticallyExposed: Boolean(client.RelatedToPoliticallyExposed),
    taxStatus: client.TaxStatusId || INDIVIDUAL,
    country: before?.country === null ? null : client.Nationality || undefined,
  };
}

/** The first thing that is wrong with the form. */
export function fatcaFault({ birthPlace, grossIncome, occupation, sourceOfWealth }: FatcaForm) {
  if (!birthPlace) return VALIDATIONS.ENTER_BIRTHPLACE;
  if (!grossIncome) return VALIDATIONS.SELECT_GROSSINCOME;
  if (!occupation) return VALIDATIONS.SELECT_OCCUPATION;
  if (!sourceOfWealth) return VALIDATIONS.SELECT_SOURCE_OF_WEALTH;
  return undefined;
}

export const fatcaAnswers = (form: FatcaForm): Answers => ({
  client: {
    PlaceOfBirth: form.birthPlace,
    GrossIncome: form.grossIncome,
    PoliticallyExposed: form.isPoliticallyExposed,
    OccupationId: form.occupation,
    SourceOfWealthId: form.sourceOfWealth,
    TaxStatusId: form.taxStatus,
    Nationality: form.country ?? null,
  },
  address: { CountryId: form.country ?? null },
});
