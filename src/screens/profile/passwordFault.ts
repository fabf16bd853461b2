import { i18Key } from '../../i18n';

export type PasswordChange = { old: string; chosen: string; repeated: string };

/** 8 to 32 letters, digits and signs of a plain keyboard. */
const isSafe = (password: string) => /^(?=.*\d)(?=.*[a-z])(?=.*[A-Z])[!-~]{8,32}$/.test(password);

/** The first thing that is wrong with a change of password, as the key of its message. */
export function passwordFault({ old, chosen, repeated }: PasswordChange) {
  if (!old.trim()) return i18Key.OLD_PASSWORD_VALIDATION;
  if (!chosen.trim()) return i18Key.NEW_PASSWORD_VALIDATION;
  if (!repeated.trim()) return i18Key.CONFIRM_PASSWORD_VALIDATION;
  if (!isSafe(chosen) || !isSafe(repeated)) return i18Key.INVALID_PASSWORD;
  if (chosen.trim() === old.trim()) return i18Key.OLD_NEW_PASSWORD_MATCHED;
  if (chosen !== repeated) return i18Key.PASSWORD_NOT_MATCHED;
  return undefined;
}
