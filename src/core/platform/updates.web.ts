/**
 * In the browser an update is a newer page on the server: its main script has another name than the one that runs. It is
 * the page's last script, and names all others; the one before it rarely changes.
 */
const mainScript = (page: Document) => [...page.querySelectorAll('script[src*="/_expo/static/"]')].at(-1)?.getAttribute('src');

let newer: string | null | undefined;

export const updates = {
  label: undefined as string | undefined,
  async isAvailable() {
    const running = mainScript(document);
    if (!running) return false; // the development server replaces code by itself
    const page = await fetch(`${location.origin}/`, { cache: 'no-store' });
    if (!page.ok) return false;
    newer = mainScript(new DOMParser().parseFromString(await page.text(), 'text/html'));
    return Boolean(newer) && newer !== running;
  },
  /** Brings the script into the browser's cache. `onProgress` gets the share that has arrived. */
  async download(onProgress: (share: number) => void) {
    const answer = await fetch(newer!);
    if (!answer.ok || !answer.body) throw new Error(`The update answered ${answer.status}`);
    const total = Number(answer.headers.get('content-length'));
    let received = 0;
    for await (const part of answer.body as unknown as AsyncIterable<Uint8Array>) {
      received += part.length;
      if (total) onProgress(Math.min(1, received / total));
    }
  },
  restart: async () => location.reload(),
};
