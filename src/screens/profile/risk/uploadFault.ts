import dayjs from 'dayjs';
import type { PickedFile } from '../../../core/platform/pick';
import { isDay, readDay } from '../../../core/utils/days';
import { i18Key } from '../../../i18n';

/** What the client has filled in; `expiresOn` is "DD/MM/YYYY". */
export type RiskUpload = { score: string; expiresOn: string; risk?: number; file?: PickedFile };

const LARGEST = 10_000_000;

/** A day that the calendar has and that is still to come. */
const isAhead = (text: string) => isDay(text) && dayjs().isBefore(readDay(text));

/** The first thing that is wrong with the form, as the keys of its message. */
export function uploadFault({ score, expiresOn, risk, file }: RiskUpload) {
  if (!score.trim()) return [i18Key.ENTER_SCORE];
  if (!expiresOn.trim()) return [i18Key.ENTER_EXPIRES_ON];
  if (!isAhead(expiresOn)) return [i18Key.ENTER_VALID_EXPIRES_ON];
  if (!risk) return [i18Key.SELECT, i18Key.RISK_PROFILE];
  if (!file) return [i18Key.SELECT_FILE];
  if (file.size !== undefined && file.size > LARGEST) return [i18Key.FILE_SIZE_ERROR];
  return undefined;
}
