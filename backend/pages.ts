import { reply } from './ask.ts';

const escape = (text: string) => text.replace(/[&<>"]/g, sign => `&#${sign.charCodeAt(0)};`);

/** A small web page, as exchanges and issuers show it inside the app. Its links are drawn as buttons. */
export const page = (title: string, text: string, links: Record<string, string> = {}) =>
  reply(
    200,
    Buffer.from(`<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escape(title)}</title><link rel="icon" href="data:,">
<style>
  body { margin: 0; padding: 32px 24px; font: 16px/1.5 system-ui, sans-serif; color: #1b2733; background: #f4f6f8 }
  main { max-width: 420px; margin: auto; padding: 24px; border-radius: 16px; background: #fff }
  h1 { margin: 0 0 8px; font-size: 20px }
  a { display: block; margin-top: 12px; padding: 14px; border-radius: 10px; color: #fff; background: #1865d9; text-align: center; text-decoration: none }
  a + a { color: #1b2733; background: #e3e8ee }
</style>
<main><h1>${escape(title)}</h1><p>${escape(text)}</p>
${Object.entries(links)
  .map(([label, address]) => `<a href="${escape(address)}">${escape(label)}</a>`)
  .join('')}</main>
<script>
  // A browser keeps this page's address from the app that shows it, so the page tells it.
  if (parent !== window) parent.postMessage({ url: location.href }, '*');
</script></html>`),
    { 'Content-Type': 'text/html; charset=utf-8' },
  );
