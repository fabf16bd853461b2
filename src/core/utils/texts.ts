import type { TextOf } from './numbers';

/** Hides the middle of a phone number: 98******10. Only a text of five digits or more is changed. */
export const maskPhoneNumber = <T extends string | null | undefined>(phone: T) =>
  (phone && /^\d{5,}$/.test(phone)
    ? phone.slice(0, 2) + '*'.repeat(phone.length - 4) + phone.slice(-2)
    : (phone ?? undefined)) as TextOf<T>;

/** The parts that there are, in one text: what is missing takes its separator with it. */
export const joined = (parts: readonly (string | number | false | null | undefined)[], separator = ' ') =>
  parts.filter(part => part === 0 || part).join(separator);

/** Phone numbers, PIN codes and account numbers come as texts and as numbers. */
export const textOf = (value: unknown) => String(value ?? '');

/** For comparing words that differ only in case and blanks. */
export const removeWhiteSpaces = <T extends string | null | undefined>(text: T) => text?.replace(/\s/g, '').toLowerCase() as TextOf<T>;

/** Whether two texts are the same but for case and blanks. */
export const isSameText = (one: unknown, other: unknown) => removeWhiteSpaces(textOf(one)) === removeWhiteSpaces(textOf(other));

/** A number as it is sent, of one that was copied from a card: "1234 1234 9876" is "123412349876". */
export const compactNumber = (text: string, length?: number) => text.replace(/[\s-]/g, '').slice(0, length);

/** "-" for a loss, else the value's first digit. */
export const checkProfitLossForDay = (value: unknown): string | undefined => (value == null ? undefined : String(value)[0]);

/** The initials of the first two names. */
export const getMemberName = (name: string | null | undefined) =>
  (name ?? '')
    .split(' ')
    .slice(0, 2)
    .map(part => part.charAt(0))
    .join('');
