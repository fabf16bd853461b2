import { floatSafeModulus } from '../../core/utils/numbers';
import { i18n } from '../../i18n';

/** Amounts and units go in steps. `text` says so, and ends in the step. */
export const stepFault = (value: number, step: number | null | undefined, text: string) =>
  step && floatSafeModulus(value, step) !== 0 ? `${i18n.t(text)} ${step}` : undefined;
