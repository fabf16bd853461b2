import { Validator } from '../../../core/utils/Validator';
import { i18Key } from '../../../i18n';
import type { ClientMasterDocument, DetailsRow } from '../../../session/openingRecords';
import { addressIn, type Answers } from '../record';
import { isDay, recordDate, typedDay } from '../recordDates';

export type BasicForm = {
  name: string;
  father: string;
  gender: string;
  /** "DD/MM/YYYY" */
  dob: string;
  address: string;
  pincode: string;
  city: string;
  state: number | '';
};

const { VALIDATIONS } = i18Key;

export function basicForm(record: ClientMasterDocument | undefined): BasicForm {
  const client = record?.ClientMasterDto ?? {};
  const { Address, Pincode, City, StateId } = addressIn(record);
  return {
    name: client.CLIENTNAME || '',
    father: client.Father_SpouseName || '',
    gender: client.GENDER || '',
    dob: typedDay(client.BIRTHDATE),
    address: Address || '',
    pincode: Pincode ? String(Pincode) : '',
    city: City || '',
    state: StateId || '',
  };
}

/** What the record already says stays as it is, except what no step would take. */
export function isLocked(record: ClientMasterDocument | undefined, field: keyof BasicForm) {
  const held = basicForm(record);
  if (field === 'father') return false;
  return field === 'pincode' ? Validator.validatePincode(held.pincode) : held[field] !== '';
}

/** The city and the state of a PIN code, where the client has not settled them already. */
export function withPlace(
  form: BasicForm,
  record: ClientMasterDocument | undefined,
  states: DetailsRow[],
  place: { StateName?: string; DistrictName?: string } = {},
): BasicForm {
  const { StateName, DistrictName } = place;
  const state = states.find(({ Details }) => Details.toLowerCase() === StateName?.toLowerCase())?.ID ?? '';
  return {
    ...form,
    ...(StateName && !isLocked(record, 'state') && { state }),
    ...(DistrictName && !isLocked(record, 'city') && { city: DistrictName }),
  };
}

/** The first thing that is wrong with the form. */
export function basicFault({ name, gender, dob, address, city, pincode, state }: BasicForm) {
  if (!name.trim()) return VALIDATIONS.ENTER_NAME;
  if (!gender) return VALIDATIONS.SELECT_GENDER;
  if (!dob) return VALIDATIONS.ENTER_DOB;
  if (!isDay(dob)) return VALIDATIONS.ENTER_VALID_DOB;
  if (Validator.isMinor(dob)) return VALIDATIONS.ENTER_DOB_GREATER_18;
  if (!address.trim()) return VALIDATIONS.ENTER_ADDRESS;
  if (!city.trim()) return VALIDATIONS.ENTER_CITY;
  if (!pincode.trim()) return VALIDATIONS.ENTER_PINCODE;
  if (!Validator.validatePincode(pincode.trim())) return VALIDATIONS.ENTER_VALID_PINCODE;
  if (!state) return VALIDATIONS.ENTER_STATE;
  return undefined;
}

export const basicAnswers = ({ name, father, gender, dob, address, pincode, city, state }: BasicForm): Answers => ({
  client: { CLIENTNAME: name, BIRTHDATE: recordDate(dob), GENDER: gender, Father_SpouseName: father },
  address: { Address: address, StateId: state, City: city, Pincode: pincode },
});
