// Lays all pictures on two sheets, on white and on black, to look at them before they are committed.
import { readFileSync, writeFileSync } from 'node:fs';
import { png } from './render.js';
import { svg } from './svg.js';

const COLUMNS = 20;
const CELL = 90;
const theme = new URL('../../src/theme/', import.meta.url);

const table = readFileSync(new URL('images.ts', theme), 'utf8');
/**
 * Finds only entries written on one line as key: require('file') with one of these three endings;
 * others are left off the sheets.
 */
const pictures = [...table.matchAll(/(\w+): require\('(.+\.(?:png|jpg|gif))'\)/g)];

const cells = pictures.map(([, key, file], i) => {
  const [x, y] = [(i % COLUMNS) * CELL, Math.floor(i / COLUMNS) * CELL];
  // The media type is image/jpeg, whatever the file's ending says.
  const type = file.split('.').at(-1).replace('jpg', 'jpeg');
  const data = readFileSync(new URL(file, theme)).toString('base64');
  return `<image x="${x + 10}" y="${y + 6}" width="70" height="66" href="data:image/${type};base64,${data}"/>
    <text x="${x + CELL / 2}" y="${y + 84}" font-size="7" text-anchor="middle" fill="#888">${key.slice(0, 20)}</text>`;
});

/**
 * A last row that is not full still gets its height: 41 pictures make 3 rows, 270 units.
 */
const height = Math.ceil(pictures.length / COLUMNS) * CELL;
for (const [name, ground] of [
  ['white', '#fff'],
  ['black', '#000'],
]) {
  // Both sheets share the same cells, and png() without a width keeps the size given here.
  const sheet = svg(COLUMNS * CELL, height, `<rect width="100%" height="100%" fill="${ground}"/>${cells.join('')}`);
  writeFileSync(new URL(`sheet-${name}.png`, import.meta.url), png(sheet));
}
