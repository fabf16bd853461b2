/** All texts but the named ones. */
export function omit<Texts extends object, Key extends keyof Texts>(texts: Texts, ...keys: Key[]) {
  const unwanted = new Set<string>(keys.map(String));
  return Object.fromEntries(Object.entries(texts).filter(([key]) => !unwanted.has(key))) as Omit<Texts, Key>;
}
