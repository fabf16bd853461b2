import { isDay, writeDay } from '../../../core/utils/days';
import { Validator } from '../../../core/utils/Validator';
import { i18Key } from '../../../i18n';
import type { ClientMasterDocument, DetailsRow } from '../../../session/openingRecords';
import { addressIn, type Answers } from '../record';
import { recordDate } from '../recordDate';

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
    dob: writeDay(client.BIRTHDATE),
    address: Address || '',
    pincode: Pincode ? String(Pincode) : '',
    city: City || '',
    state: StateId || '',
  };
}

const PLACE: readonly (keyof BasicForm)[] = ['address', 'pincode', 'city', 'state'];

/**
 * What the back end has already stays as it is, except what no step would take. It can get it while the client is correcting the
 * field: then something else stands there, and he goes on. Another street may want another PIN code, too.
 */
export function isLocked(form: BasicForm, taken: ClientMasterDocument | undefined, field: keyof BasicForm) {
  const before = basicForm(taken);
  const held = before[field];
  const isCorrected = (part: keyof BasicForm) => before[part] !== '' && form[part] !== before[part];
  if (field === 'father' || form[field] !== held || (PLACE.includes(field) && PLACE.some(isCorrected))) return false;
  return field === 'pincode' ? Validator.validatePincode(String(held)) : held !== '';
}

type Place = Partial<Pick<BasicForm, 'city' | 'state'>>;

/** What of a place is still open in the form. */
export const openPlace = ({ city, state }: Place, form: BasicForm, taken: ClientMasterDocument | undefined): Place => ({
  ...(city !== undefined && !isLocked(form, taken, 'city') && { city }),
  ...(state !== undefined && !isLocked(form, taken, 'state') && { state }),
});

/** The city and the state that a PIN code tells of, as far as it does. */
export function placeOf({ StateName, DistrictName }: { StateName?: string; DistrictName?: string } = {}, states: DetailsRow[]): Place {
  const state = states.find(({ Details }) => Details?.toLowerCase() === StateName?.toLowerCase())?.ID ?? '';
  return { ...(StateName && { state }), ...(DistrictName && { city: DistrictName }) };
}

/** Another PIN code: the city and the state of the last one go with it, but not what the client has typed himself. */
export const withPinCode = (form: BasicForm, pincode: string, last: Place): BasicForm => ({
  ...form,
  pincode,
  city: form.city === last.city ? '' : form.city,
  state: form.state === last.state ? '' : form.state,
});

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
