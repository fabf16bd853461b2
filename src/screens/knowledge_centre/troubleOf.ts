import type { Outcome } from '../../core/store/calls';
import { CONST } from '../../theme/constants';

/** Why there is nothing to show; absent when there is simply nothing. Lists tell it beside their own fields. */
export function troubleOf(answer: Outcome<unknown>): string | undefined {
  if (answer.ok) return undefined;
  if (answer.reason) return CONST.SERVER_ERROR_MSG;
  return typeof answer.message === 'object' ? answer.message?.errorMessage : answer.message;
}
