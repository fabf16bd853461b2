import { Validator } from '../../core/utils/Validator';
import { i18Key } from '../../i18n';

export type InputName = 'amount' | 'withdrawal' | 'rate' | 'liquid' | 'equity' | 'period';

export type Input<Name = InputName> = {
  name: Name;
  title: string;
  /** Follows the title in brackets. */
  note?: string;
  unit?: string;
  min: number;
  max: number;
  step: number;
  /** Whether a text may stand in the box, also on its way to a longer one. */
  accepts?: (text: string) => boolean;
};

export const MOST = 10_00_00_000;

type Limits = Pick<Input, 'min' | 'max' | 'step'>;
export const rupees = (name: InputName, title: string, limits: Limits): Input => ({ name, title, unit: i18Key.RS, ...limits });

export const percent = <Name>(name: Name, title: string): Input<Name> => ({
  name,
  title,
  unit: '%',
  min: 1,
  max: 70,
  step: 0.5,
  accepts: Validator.validateReturnRate,
});

const period = { name: 'period', min: 1, step: 1, accepts: Validator.validateTimePeriod } as const;
export const years = (title: string = i18Key.TIME_PERIOD): Input => ({ ...period, title, unit: i18Key.YR, max: 50 });
export const months = (): Input => ({ ...period, title: i18Key.TIME_PERIOD, note: i18Key.MONTHS, max: 240 });

/** The number that a box holds: "7." is on its way to "7.5", an empty box holds 0, and letters are no number. */
export const numberIn = (text: string) => Number(text.replace(/\.$/, ''));

/** What a box holds after an edit: never more than the most, and its `before` when the new text is refused. */
export function edited({ accepts, max }: Pick<Input, 'accepts' | 'max'>, text: string, before: string) {
  if (accepts && !accepts(text)) return before;
  return numberIn(text) > max ? String(max) : text;
}
