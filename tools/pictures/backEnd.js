// Draws what the sample back end shows of fund houses, issuers, themes and the knowledge centre.
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { png } from './render.js';
import { glyph, svg, tile } from './svg.js';

const BLUE = '#1865D9';
const GREEN = '#1F9D6B';
const ORANGE = '#D9731B';
const PURPLE = '#7A4FB5';
const COLOURS = [BLUE, GREEN, ORANGE, PURPLE, '#2B7A8C', '#B8465A'];

/** Their codes, as the back end writes them. */
const ISSUERS = [
  'MARIGOLD',
  'GULMOHAR',
  'TAMARIND',
  'PEEPAL',
  'CARDAMOM',
  'SAFFRON',
  'BLUEPEAK',
  'MONSOON',
  'HARVEST',
  'LANTERN',
  'RIVERBEND',
  'HARBOUR',
  'BANYAN',
  'LAKESIDE',
  'KESTREL',
  'KAVERI',
  'NORTHWIND',
  'GOVERNMENT',
  'CORAL',
  'ARAVALLI',
  'SANGAM',
];

const bubbles = (width, height) =>
  `<g fill="#fff" opacity=".1"><circle cx="${width * 0.12}" cy="${height * 0.95}" r="${height * 0.42}"/><circle cx="${width * 0.9}" cy="${height * 0.1}" r="${height * 0.34}"/></g>`;

const cover = (icon, colour) =>
  svg(800, 450, `<rect width="800" height="450" fill="${colour}"/>${bubbles(800, 450)}${glyph(`${icon}-duotone`, '#fff', 220, 290, 115)}`);

const words = (text, x, y, size, more = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="700" fill="#fff" ${more}>${text}</text>`;

const banner = (height, icon, colour, ...lines) =>
  svg(
    1000,
    height,
    `<rect width="1000" height="${height}" fill="${colour}"/>${bubbles(1000, height)}
    ${lines.map((line, i) => words(line, 70, height / 2 + 18 + (i - (lines.length - 1) / 2) * 66, 50)).join('')}
    ${glyph(`${icon}-duotone`, '#fff', height * 0.6, 960 - height * 0.6, height * 0.2)}`,
  );

/** Nearly square, for the pop-up. */
const greeting = (icon, colour, ...lines) =>
  svg(
    900,
    800,
    `<rect width="900" height="800" fill="${colour}"/>${bubbles(900, 800)}${glyph(`${icon}-duotone`, '#fff', 300, 300, 130)}
    ${lines.map((line, i) => words(line, 450, 560 + i * 72, 56, 'text-anchor="middle"')).join('')}`,
  );

const poster = (colour, title, rows) =>
  svg(
    800,
    200 + rows.length * 130,
    `<rect width="800" height="${200 + rows.length * 130}" fill="${colour}"/>${words(title, 60, 110, 46)}
    ${rows
      .map(
        (row, i) =>
          `<rect x="60" y="${160 + i * 130}" width="680" height="106" rx="24" fill="#fff" opacity=".16"/>
          ${words(i + 1, 100, 228 + i * 130, 44)}${words(row, 170, 225 + i * 130, 32)}`,
      )
      .join('')}`,
  );

const FOLDERS = {
  AMC: {
    ...Object.fromEntries(ISSUERS.map((code, i) => [code, [tile(code[0], COLOURS[i % COLOURS.length]), 128]])),
    SHRIRAM: [tile('S', '#FFB803'), 128], // as the app draws it
    default: [
      svg(256, 256, `<rect x="4" y="4" width="248" height="248" rx="56" fill="#8592A0"/>${glyph('bank-duotone', '#fff', 150, 53, 53)}`),
      128,
    ],
  },
  MFThemeFundLogo: {
    growth: [svg(256, 256, glyph('trend-up-duotone', GREEN)), 256],
    steady: [svg(256, 256, glyph('waves-duotone', BLUE)), 256],
    default: [svg(256, 256, glyph('chart-pie-slice-duotone', BLUE)), 256],
  },
  static: {
    sprout: [cover('plant', GREEN)],
    chart: [cover('chart-line-down', BLUE)],
    umbrella: [cover('umbrella', PURPLE)],
    target: [cover('target', ORANGE)],
    calendar: [cover('calendar-check', BLUE)],
    family: [cover('users-three', GREEN)],
    coins: [cover('coins', ORANGE)],
    receipt: [cover('receipt', PURPLE)],
    scales: [cover('scales', '#2B7A8C')],
    compounding: [cover('stack', GREEN)],
    sip: [cover('repeat', BLUE)],
    'sip-or-lump-sum': [
      poster(BLUE, 'A SIP or a lump sum?', ['A SIP: for monthly income', 'A lump sum: for idle money', 'Unsure: spread it over months']),
    ],
    'six-checks': [poster(GREEN, 'Six checks before you invest', ['Goal', 'Year', 'Emergency fund', 'Risk level', 'Costs', 'Nominee'])],
    'banner-funds': [banner(500, 'star', BLUE, 'Funds that our', 'advisers like')],
    'banner-themes': [banner(500, 'squares-four', PURPLE, 'One theme,', 'a handful of funds')],
    'banner-deposit': [banner(500, 'vault', GREEN, 'Up to 9.45 % a year', 'with a fixed deposit')],
    'banner-risk': [banner(230, 'gauge', ORANGE, 'How much risk suits you?')],
    'banner-import': [banner(500, 'tray-arrow-down', '#2B7A8C', 'All your funds', 'in one place')],
    'banner-fund': [banner(500, 'plant', GREEN, 'Fund of the month', 'for patient money')],
    'banner-gold': [banner(500, 'coins', ORANGE, 'A little gold', 'calms a portfolio')],
    'banner-visit': [banner(500, 'storefront', BLUE, 'Visit us,', 'the tea is ready')],
    'banner-reports': [banner(230, 'file-text', PURPLE, 'Your reports are ready')],
    'banner-welcome': [greeting('hand-waving', BLUE, 'Good to see you!', 'Look what is new')],
    default: [cover('book-open', '#8592A0')],
  },
};

for (const [folder, pictures] of Object.entries(FOLDERS)) {
  const path = fileURLToPath(new URL(`../../backend/pictures/${folder}/`, import.meta.url));
  mkdirSync(path, { recursive: true });
  for (const [name, [drawing, width]] of Object.entries(pictures)) writeFileSync(`${path}${name}.png`, png(drawing, width));
}
