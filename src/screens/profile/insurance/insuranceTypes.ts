import { i18Key } from '../../../i18n';
import { IMAGES } from '../../../theme';

/** The kinds of insurance, by the back end's number. */
export const INSURANCE = { life: 1, mediclaim: 2, motor: 3, others: 4 };

export const INSURANCE_TYPES = [
  { id: INSURANCE.life, name: i18Key.LIFE, picture: IMAGES.LIFE_INSURANCE },
  { id: INSURANCE.mediclaim, name: i18Key.MEDICLAIM, picture: IMAGES.MEDICAL_INSURANCE },
  { id: INSURANCE.motor, name: i18Key.MOTOR, picture: IMAGES.MOTOR_INSURANCE },
  { id: INSURANCE.others, name: i18Key.OTHERS, picture: IMAGES.OTHER_INSURANCE },
];
