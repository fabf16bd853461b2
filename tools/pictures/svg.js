import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const iconSet = createRequire(import.meta.url)('@iconify-json/ph/icons.json');
const ICON_SIZE = 256;

export const PRIMARY = '#0089E3';

export const svg = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** An icon of the set as a group, `size` units wide, its top left corner at (x, y). */
export function glyph(name, colour, size = ICON_SIZE, x = 0, y = 0) {
  const icon = iconSet.icons[name] ?? iconSet.icons[iconSet.aliases?.[name]?.parent];
  if (!icon) throw new Error(`The icon set has no "${name}"`);
  return `<g color="${colour}" transform="translate(${x} ${y}) scale(${size / ICON_SIZE})">${icon.body}</g>`;
}

/** One colour on transparent: the app may tint it. */
export const icon = (name, colour = PRIMARY) => svg(ICON_SIZE, ICON_SIZE, glyph(name, colour));

export const disc = (name, colour) =>
  svg(256, 256, `<circle cx="128" cy="128" r="126" fill="${colour}"/>${glyph(name, '#fff', 144, 56, 56)}`);

/** Letters on a tile, for funds, exchanges and issuers: their real logos come from the back end. */
export function tile(letters, colour) {
  const size = letters.length > 1 ? 92 : 150;
  return svg(
    256,
    256,
    `<rect x="4" y="4" width="248" height="248" rx="56" fill="${colour}"/>
    <text x="128" y="${128 + size * 0.36}" font-size="${size}" font-weight="700" fill="#fff" text-anchor="middle">${letters}</text>`,
  );
}

const illustrations = new URL('illustrations/', import.meta.url);
export const illustration = name => readFileSync(new URL(`${name}.svg`, illustrations), 'utf8');
