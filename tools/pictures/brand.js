import { illustration, svg } from './svg.js';

const SIZE = 1024;
const blue = `<linearGradient id="blue" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#1FA2F4"/><stop offset="1" stop-color="#0069B4"/></linearGradient>`;
const ground = radius => `<defs>${blue}</defs><rect width="${SIZE}" height="${SIZE}" rx="${radius}" fill="url(#blue)"/>`;

const mark = share => {
  const size = SIZE * share;
  const edge = (SIZE - size) / 2;
  return illustration('logo-mark').replace('<svg ', `<svg x="${edge}" y="${edge}" width="${size}" height="${size}" `);
};

/** The mark on a rounded tile. */
export const logo = svg(SIZE, SIZE, ground(230) + mark(0.96));
/** Fills its square: the phone cuts the corners. */
export const appIcon = svg(SIZE, SIZE, ground(0) + mark(0.92));
/** Android lays this over the icon's ground and may show no more than the middle two thirds. */
export const adaptiveIcon = svg(SIZE, SIZE, mark(0.68));
