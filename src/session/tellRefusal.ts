import type { Outcome } from '../core/store/calls';
import { tellTrouble } from '../core/store/trouble';

/** `text` says why the back end refused a step of a sign-in, unless it gives a reason itself. Anything else that kept it from answering is told as what it is. */
export const tellRefusal = (outcome: Outcome<unknown>, text: string) =>
  tellTrouble(outcome, !outcome.ok && outcome.refused ? text : undefined);
