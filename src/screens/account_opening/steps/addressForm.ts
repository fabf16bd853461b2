import { Validator } from '../../../core/utils/Validator';
import { i18Key } from '../../../i18n';
import type { ClientMasterDocument } from '../../../session/openingRecords';
import { addressIn, type Answers } from '../record';

export type AddressForm = {
  addr1: string;
  addr2: string;
  addr3: string;
  pincode: string;
  city: string;
  state: number | '';
  country: number | '';
};

const { VALIDATIONS } = i18Key;

export function addressForm(record: ClientMasterDocument | undefined): AddressForm {
  const { Address, Pincode, City, StateId } = addressIn(record);
  const [addr1, addr2 = '', ...rest] = String(Address || '').split(',');
  return {
    addr1,
    addr2,
    addr3: rest.join(','),
    pincode: Pincode ? String(Pincode) : '',
    city: City || '',
    state: StateId || '',
    country: record?.ClientMasterDto?.Nationality || '',
  };
}

/** The first thing that is wrong with the form. */
export function addressFault({ addr1, pincode, city, state }: AddressForm) {
  if (!addr1.trim()) return VALIDATIONS.ENTER_ADDRESS;
  if (!pincode.trim()) return VALIDATIONS.ENTER_PINCODE;
  if (!Validator.validatePincode(pincode.trim())) return VALIDATIONS.ENTER_VALID_PINCODE;
  if (!city.trim()) return VALIDATIONS.ENTER_CITY;
  if (!state) return VALIDATIONS.ENTER_STATE;
  return undefined;
}

export const addressAnswers = ({ addr1, addr2, addr3, pincode, city, state, country }: AddressForm): Answers => ({
  client: { Nationality: country },
  address: {
    Address: [addr1, addr2, addr3]
      .map(line => line.trim())
      .filter(Boolean)
      .join(','),
    StateId: state,
    City: city,
    Pincode: pincode,
  },
});
