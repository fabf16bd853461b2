import { COLORS } from '../../../theme/colors';
import type { ThemePalette } from '../../../theme/palettes';

/** The block with the text: its height is the page's. */
export const ROOT = 'content-root';

/** Editors write for white paper. On black their own colours would hide the text. */
const DARK = `
#${ROOT} * { color: inherit !important; background-color: transparent !important; }
#${ROOT} a, #${ROOT} a * { color: ${COLORS.PRIMARY} !important; }`;

/** Paragraphs keep their distance without line breaks; an embedded page needs scripts, and opens outside; pictures load when they come near. */
const prepared = (html: string) =>
  html
    .replace(/<br\s*\/?>/gi, ' ')
    .replace(/<iframe[^>]*\ssrc="(https?:[^"]+)".*?<\/iframe>/gis, '<a href="$1">$1</a>')
    .replace(/<img\b/gi, '<img loading="lazy"');

/** The page that shows an item's text. The text may be anything: no script in it runs, and no form is sent. */
export const composeKCBlogPage = (html: string, theme: ThemePalette, dark: boolean, css = '') => `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="default-src * data: 'unsafe-inline'; script-src 'none'; frame-src 'none'; object-src 'none'; base-uri 'none'; form-action 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>
${css}
* { font-family: 'Open Sans', system-ui, sans-serif; box-sizing: border-box; }
html, body { margin: 0; padding: 0; overflow: hidden; color-scheme: ${dark ? 'dark' : 'light'}; }
body { color: ${theme.color}; background: transparent; font-size: 15px; line-height: 1.6; overflow-wrap: break-word; -webkit-text-size-adjust: 100%; -webkit-user-select: none; user-select: none; }
img, table, pre, code, blockquote, video { max-width: 100%; overflow-x: auto; }
img, video { height: auto; }
table { display: block; }
a { color: ${COLORS.PRIMARY}; text-decoration: none !important; }
#${ROOT} { display: flow-root; }${dark ? DARK : ''}
</style>
</head>
<body><div id="${ROOT}">${prepared(html)}</div></body>
</html>`;
