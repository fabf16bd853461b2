import { BASE_URL } from '../api/addresses';

type Query = Record<string, string | number | boolean | null | undefined>;

/** A whole address. A path that begins with "/" takes the place of the base's own; values that are absent are left out. */
export function buildUrl(base = BASE_URL, path = '/', query: Query = {}) {
  const url = new URL(path, base);
  for (const [key, value] of Object.entries(query)) if (value != null) url.searchParams.append(key, String(value));
  return url.toString();
}
