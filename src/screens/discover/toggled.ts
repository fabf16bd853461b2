/** The list without an entry that is in it, or with a new one at its end. */
export const toggled = <T>(list: readonly T[], entry: T) =>
  list.includes(entry) ? list.filter(other => other !== entry) : [...list, entry];
