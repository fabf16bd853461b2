import { isDay } from '../../../core/utils/days';
import { Validator } from '../../../core/utils/Validator';
import { i18Key } from '../../../i18n';
import type { PanCheck } from '../../../session/openingRecords';

export type PanForm = {
  name: string;
  pan: string;
  /** "DD/MM/YYYY" */
  dob: string;
};
/** Keys of texts. */
export type PanFaults = Partial<PanForm>;

const { VALIDATIONS } = i18Key;

export const isFilled = (form: PanForm) => Object.values(form).every(text => text.trim() !== '');

/** What the client can see for himself. */
export function panFaults({ pan, dob }: PanForm): PanFaults | undefined {
  const faults = {
    pan: Validator.validatePan(pan.trim()) ? undefined : VALIDATIONS.ENTER_VALID_PAN,
    dob: !isDay(dob) ? VALIDATIONS.ENTER_VALID_DOB : Validator.isMinor(dob) ? VALIDATIONS.ENTER_DOB_GREATER_18 : undefined,
  };
  return faults.pan || faults.dob ? faults : undefined;
}

/** What the register of PANs says against the form. */
export function registerFaults({ IsSuccess, data }: PanCheck): PanFaults | undefined {
  if (IsSuccess !== true) return { pan: i18Key.PAN_INVALID };
  const faults = {
    name: data?.name_as_per_pan_match === true ? undefined : i18Key.NAME_MATCH_ERROR,
    dob: data?.date_of_birth_match === true ? undefined : i18Key.DOB_MATCH_ERROR,
  };
  return faults.name || faults.dob ? faults : undefined;
}
