import type { CodeRow, NatureOfBusinessRow, PanCheckAnswer } from '../../../core/api/families/corporateFD';
import { DEPOSITOR_WISH_TO_NOMINATE } from '../../../core/utils/finance';
import type { NameRow } from '../../../session/openingRecords';
import type { CFDClientDetails } from '../../../state/blacklist/corporateFD';
import type { Bank } from './bank';
import {
  OTHER_NATURE_OF_BUSINESS_ID,
  SELF_EMPLOYED_CODE,
  type MARITAL_STATUSES,
  type NOMINATION,
  type POLITICAL_EXPOSURES,
} from './options';

export type Nominee = {
  /** The name under which the client's record has him. */
  recordedName?: string;
  title?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  relation?: NameRow;
  birthDate?: Date;
};

/** All that the client tells the issuer, on both pages. */
export type Application = {
  clientId: number;
  /** The investor's record, as he corrected it. */
  client?: CFDClientDetails;
  /** Whether the issuer knows the client by his PAN. One who is refused proves by his Aadhaar number who he is. */
  panCheck: 'none' | 'running' | 'passed' | 'refused';
  panAnswer?: PanCheckAnswer['Success'];
  aadhaar: string;
  isAadhaarVerified: boolean;

  isAddingBank: boolean;
  /** One of the client's bank accounts. */
  ownBank?: Bank;
  newBank: Bank;

  maritalStatus: (typeof MARITAL_STATUSES)[number]['value'];
  nomination: (typeof NOMINATION)[number]['value'];
  isAddingNominee: boolean;
  /** One who is on file. */
  knownNominee?: Nominee;
  newNominee: Nominee;

  occupation?: CodeRow;
  otherOccupation: string;
  annualIncome?: NameRow;
  sourceOfFunds?: CodeRow;
  otherSourceOfFunds: string;
  natureOfBusiness?: NatureOfBusinessRow;
  otherNatureOfBusiness: string;
  politicalExposure: (typeof POLITICAL_EXPOSURES)[number]['value'];

  hasCheckedDeposit: boolean;
  hasAcceptedTerms: boolean;
};

export const newApplication = (clientId: number): Application => ({
  clientId,
  panCheck: 'none',
  aadhaar: '',
  isAadhaarVerified: false,
  isAddingBank: false,
  newBank: {},
  maritalStatus: 'married',
  nomination: DEPOSITOR_WISH_TO_NOMINATE.NO,
  isAddingNominee: false,
  newNominee: {},
  otherOccupation: '',
  otherSourceOfFunds: '',
  otherNatureOfBusiness: '',
  politicalExposure: 'NA',
  hasCheckedDeposit: false,
  hasAcceptedTerms: false,
});

export const bankOf = ({ isAddingBank, newBank, ownBank }: Application): Bank => (isAddingBank ? newBank : (ownBank ?? {}));

/** Nobody when the client names no nominee, whomever he had chosen before. */
export const nomineeOf = ({ nomination, isAddingNominee, newNominee, knownNominee }: Application) =>
  nomination === DEPOSITOR_WISH_TO_NOMINATE.YES ? (isAddingNominee ? newNominee : (knownNominee ?? {})) : undefined;

/** Only who works for himself is asked for his business. */
export function businessOf({ occupation, natureOfBusiness, otherNatureOfBusiness }: Application) {
  if (occupation?.Code !== SELF_EMPLOYED_CODE) return undefined;
  return { nature: natureOfBusiness, other: natureOfBusiness?.$id === OTHER_NATURE_OF_BUSINESS_ID ? otherNatureOfBusiness : undefined };
}
