// Writes the outlines of the product icons: path data for the even-odd rule.
import { writeFileSync } from 'node:fs';
import { staticIcons } from './static.js';
import { themedIcons } from './themed.js';

/**
 * Main layers get no accent field at all, since Layer makes it optional. The path stands unescaped
 * between single quotes, so it must contain none.
 */
const layer = ({ shape, accent }) => `    { d: '${shape.d}'${accent ? ', accent: true' : ''} },`;
const icon = ([name, layers]) => `  ${name}: [\n${layers.map(layer).join('\n')}\n  ],`;
const table = (name, icons) =>
  `export const ${name} = {\n${Object.entries(icons).map(icon).join('\n')}\n} satisfies Record<string, Layer[]>;\n`;

// Resolved against this module, so the working directory plays no part; an outlines.ts that is
// already there is overwritten whole.
writeFileSync(
  new URL('../../../src/icons/outlines.ts', import.meta.url),
  `// Written by tools/pictures: change the drawings there.
/** One filled shape, its holes cut out by the even-odd rule, in the icon's main or accent colour. */
export type Layer = { d: string; accent?: boolean };

/** 77 units wide and high. */
${table('themedOutlines', themedIcons)}
/** 96 units wide and high. */
${table('staticOutlines', staticIcons)}`,
);
