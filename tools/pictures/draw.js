// Draws every picture of the list, the app's own icons, and the table by which the app finds its pictures.
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { animations } from './animations.js';
import { adaptiveIcon, appIcon, logo } from './brand.js';
import { gif, jpg, png } from './render.js';
import { shapes } from './shapes.js';
import { disc, icon, illustration, tile } from './svg.js';

const source = fileURLToPath(new URL('../../src/', import.meta.url));
const images = `${source}Assets/Images/`;

const EMPTY_PAGE = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]>>endobj
trailer<</Root 1 0 R>>
`;

// Widths in pixels: about three times the size at which the app shows the picture, for sharp screens.
const kinds = {
  icon: (name, colour) => png(icon(name, colour), 96),
  disc: (name, colour) => png(disc(name, colour), 216),
  tile: (letters, colour) => png(tile(letters, colour), 216),
  illustration: (name, width = '720') => png(illustration(name), Number(width)),
  shape: name => png(shapes[name]),
  photo: name => jpg(shapes[name], 800),
  animation: name => gif(animations[name], 480),
  logo: () => png(logo, 384),
  document: () => EMPTY_PAGE,
};

const camelCase = key => key.toLowerCase().replace(/_(\w)/g, (_, letter) => letter.toUpperCase());

/** A line reads `KEY [file] = [kind] what it needs`; without a kind it names an icon. */
function drawLine(line) {
  const [name, drawing] = line.split(' = ');
  const [key, file = `${camelCase(key)}.png`] = name.split(' ');
  const words = drawing.split(' ');
  const [kind, ...details] = words[0] in kinds ? words : ['icon', ...words];
  return { key, file, content: kinds[kind](...details) };
}

const list = readFileSync(new URL('pictures.txt', import.meta.url), 'utf8');
const pictures = list
  .split('\n')
  .filter(line => line && !line.startsWith('#'))
  .map(drawLine);

const keyOf = new Map();
for (const { key, file } of pictures) {
  const name = file.toLowerCase(); // some disks tell no difference
  if (keyOf.has(name)) throw new Error(`${key} and ${keyOf.get(name)} share the file ${file}`);
  keyOf.set(name, key);
}

rmSync(images, { recursive: true, force: true });
for (const { file, content } of pictures) {
  mkdirSync(dirname(images + file), { recursive: true });
  writeFileSync(images + file, content);
}

writeFileSync(
  `${source}theme/images.ts`,
  `// Written by tools/pictures: change the list there.
/** Every picture that is packaged with the app. */
export const IMAGES = {
${pictures.map(({ key, file }) => `  ${key}: require('../Assets/Images/${file}'),`).join('\n')}
} as const;

export type ImageKey = keyof typeof IMAGES;
`,
);

const appFiles = {
  'icon.png': png(appIcon, 1024),
  'adaptive-icon.png': png(adaptiveIcon, 1024),
  'splash.png': png(logo, 512),
  'favicon.png': png(logo, 96),
};
for (const [file, content] of Object.entries(appFiles)) writeFileSync(`${source}Assets/${file}`, content);

console.log(`${pictures.length} pictures drawn`);
