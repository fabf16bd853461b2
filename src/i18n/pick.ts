/** The named texts alone. */
export function pick<Texts extends object, Key extends keyof Texts>(texts: Texts, ...keys: Key[]) {
  return Object.fromEntries(keys.map(key => [key, texts[key]])) as Pick<Texts, Key>;
}
