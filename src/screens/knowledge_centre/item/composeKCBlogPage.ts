import { COLORS } from '../../../theme/colors';
import type { ThemePalette } from '../../../theme/palettes';
import { ROOT, SOURCE, VIDEO } from './articleScript';

/** Editors write for white paper. On black their own colours would hide the text. */
const DARK = `
#${ROOT} * { color: inherit !important; background-color: transparent !important; }
#${ROOT} a, #${ROOT} a * { color: ${COLORS.PRIMARY} !important; }`;

const PLAY = `<svg xmlns="http://www.w3.org/2000/svg" width="56" height="56"><circle cx="28" cy="28" r="28" fill="white"/><path d="M22 17v22l18-11z" fill="${COLORS.PRIMARY}"/></svg>`;

/** Nothing that the text holds ends the element in which it waits. */
const asData = (html: string) => JSON.stringify(html).replaceAll('<', '\\u003c');

/**
 * The page that shows an item's text, which waits in it to be laid out: the page is there at once, however slow a picture.
 * The text may be anything: no script in it runs, and no form is sent.
 */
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
#${ROOT} .${VIDEO} { display: grid; place-items: center; aspect-ratio: 16 / 9; margin: 1em 0; border-radius: 10px; background-size: cover; background-position: center; background-color: #263238 !important; }
.${VIDEO}::before { content: url("data:image/svg+xml,${encodeURIComponent(PLAY)}"); height: 56px; }
</style>
</head>
<body><script type="application/json" id="${SOURCE}">${asData(html)}</script><div id="${ROOT}"></div></body>
</html>`;
