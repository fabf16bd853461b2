import { useSyncExternalStore } from 'react';
import { en } from './catalogs/en';
import type { i18Key } from './i18Key';
import type { StringCatalog } from './StringCatalog';

export { i18Key } from './i18Key';
export type { CatalogAddress, StringCatalog } from './StringCatalog';

/** No language without a name: the profile shows it. */
export type Language = keyof typeof i18Key.LANGUAGE_NAMES;

/** English comes with the app's first script; the others load when they are chosen. "ma" is Marathi and "ka" Kannada. */
export const languagesResources: Record<Language, () => Promise<StringCatalog>> = {
  en: async () => en,
  hi: async () => (await import('./catalogs/hi')).hi,
  gu: async () => (await import('./catalogs/gu')).gu,
  ma: async () => (await import('./catalogs/ma')).ma,
  ta: async () => (await import('./catalogs/ta')).ta,
  te: async () => (await import('./catalogs/te')).te,
  ml: async () => (await import('./catalogs/ml')).ml,
  ka: async () => (await import('./catalogs/ka')).ka,
};

type Texts = Record<string, Record<string, string> | undefined>;

const english: Texts = en;
let chosen: Texts | undefined;
let lastAsked: Language | undefined;
const listeners = new Set<() => void>();

/** The text at an address ("Home:upi"); a plain word comes back unchanged, nothing gives "". */
function t(address: string | null | undefined): string {
  if (!address) return '';
  const colon = address.indexOf(':');
  if (colon < 0) return address;
  const namespace = address.slice(0, colon);
  const key = address.slice(colon + 1);
  return chosen?.[namespace]?.[key] ?? english[namespace]?.[key] ?? key;
}

export const i18n = {
  /** Absent until a language was chosen: every text is English till then. */
  language: undefined as Language | undefined,
  t,
  /** Switches every shown text. A language that can't be loaded leaves the current one in place and rejects. */
  async changeLanguage(code: Language | null | undefined) {
    if (!code) return;
    lastAsked = code;
    // What the device keeps may come from another version.
    const texts = (await (languagesResources[code] ?? languagesResources.en)()) as Texts;
    if (lastAsked !== code) return; // another one was chosen while this one loaded
    chosen = texts;
    i18n.language = code;
    listeners.forEach(listener => listener());
  },
};

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const language = () => i18n.language;

/** `t` for screens: they are drawn again when the language changes. */
export function useTranslation() {
  useSyncExternalStore(subscribe, language, language);
  return { t, i18n };
}
