const SEPARATOR = ' - ';

/** A scheme's name with its option as initials: "Alpha Bluechip Fund - Direct Plan - Growth" is "Alpha Bluechip Fund - Direct Plan (G)". */
export function shortSchemeName(name: string | null | undefined) {
  const parts = (name ?? '').split(SEPARATOR);
  if (parts.length < 2) return parts[0];
  const option = parts[parts.length - 1];
  const initials = option
    .split(' ')
    .slice(0, 2)
    .map(word => word.charAt(0))
    .join('');
  return `${parts.filter(part => part !== option).join(SEPARATOR)} (${initials})`;
}
