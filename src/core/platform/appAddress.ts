/** What a page shows itself. Addresses of all other kinds belong to apps. */
const PAGE = /^(https?|about|blob|data):/i;
/** Android's pages may name an app's address together with the app, and a page for clients who haven't got it. */
const INTENT = /^intent:(.*)#Intent;(.*)$/is;

/** Payment pages are careless with their signs. */
function decoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * What the system is to open when a page leads to an address, and the page to go on with when no app takes it. Nothing
 * when the address is a page.
 */
export function appAddress(address: string): { app: string; page?: string } | undefined {
  if (PAGE.test(address)) return undefined;
  const [, target, extras = ''] = INTENT.exec(address) ?? [];
  const read = (name: string) =>
    extras
      .split(';')
      .find(extra => extra.startsWith(`${name}=`))
      ?.slice(name.length + 1);
  const scheme = read('scheme');
  const page = decoded(read('S.browser_fallback_url') ?? '');
  return { app: scheme ? `${scheme}:${target}` : address, ...(/^https?:/i.test(page) && { page }) };
}

/** A page's address as browsers read it: back ends send some with blanks and line ends. */
export const pageAddress = (text: string) =>
  text
    .replace(/[\t\r\n]/g, '')
    .trim()
    .replace(/ /g, '%20');
