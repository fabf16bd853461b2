/*
 * Builds simple SVG pictures as strings while the module loads and offers them in one table by
 * name. Small templates make the ones that come in variants, differing in colour, ground or path;
 * the rest are written out in the table. Each passes through svg(), which sets its size, and
 * nothing is saved here.
 */
import { PRIMARY, svg } from './svg.js';

const waves = (colour, opacity, ground = 'none') =>
  svg(
    400,
    800,
    `<rect width="400" height="800" fill="${ground}"/>
    <g fill="${colour}" opacity="${opacity}">
      <path d="M0 120C120 40 260 200 400 90V0H0Z"/><path d="M0 700C140 620 260 780 400 680V800H0Z"/>
    </g>`,
  );

function confetti(ground) {
  const colours = [PRIMARY, '#F47B20', '#38C1A0', '#FFB803', '#AA60C6'];
  let seed = 7; // the same pieces at every run
  // Each step multiplies the last seed. The product stays below 2 ** 53, so it is exact, and the
  // seed never becomes 0, where it would stick.
  const random = () => (seed = (seed * 16807) % 2147483647) / 2147483647;
  // A piece takes four numbers in a fixed order: one for x, two for y, one for the turn. One more
  // or one fewer would move all the pieces after it.
  const pieces = Array.from({ length: 70 }, (_, i) => {
    const x = random() * 400;
    // The product of two numbers is small more often than large, so the pieces crowd towards the
    // top.
    const y = random() * random() * 700;
    const turn = `rotate(${random() * 180} ${x} ${y})`;
    return `<rect x="${x}" y="${y}" width="8" height="14" rx="2" opacity=".75" fill="${colours[i % colours.length]}" transform="${turn}"/>`;
  });
  return svg(400, 800, `<rect width="400" height="800" fill="${ground}"/>${pieces.join('')}`);
}

const card = path => svg(320, 100, `<path d="${path}" fill="${PRIMARY}" opacity=".2"/>`);

/** Grounds, lines and plain forms, by the names that the list uses. */
export const shapes = {
  waves: waves(PRIMARY, 0.07),
  wavesOnBlack: waves('#fff', 0.05, '#000'),
  confettiOnWhite: confetti('#FFFFFF'),
  confettiOnBlack: confetti('#141414'),
  cardPointingLeft: card('M20 2H300a18 18 0 0 1 18 18V80a18 18 0 0 1-18 18H20L2 50Z'),
  cardPointingRight: card('M300 2H20A18 18 0 0 0 2 20V80a18 18 0 0 0 18 18H300l18-48Z'),
  dot: svg(64, 64, `<circle cx="32" cy="32" r="30" fill="${PRIMARY}"/>`),
  ring: svg(
    96,
    96,
    `<g fill="none" stroke="${PRIMARY}" stroke-width="10">
      <circle cx="48" cy="48" r="40" opacity=".3"/><path d="M48 8a40 40 0 0 1 40 40" stroke-linecap="round"/>
    </g>`,
  ),
  greenDisc: svg(96, 96, '<circle cx="48" cy="48" r="47" fill="#39C86A" opacity=".25"/>'),
  blueSquare: svg(96, 96, `<rect width="96" height="96" rx="18" fill="${PRIMARY}"/>`),
  handle: svg(120, 12, '<rect width="120" height="12" rx="6" fill="#C0C0C0"/>'),
  dottedLine: svg(600, 6, '<path d="M3 3H597" stroke="#C0C0C0" stroke-width="4" stroke-dasharray="1 12" stroke-linecap="round"/>'),
  dashedBox: svg(
    640,
    160,
    `<rect x="3" y="3" width="634" height="154" rx="20" fill="none" stroke="${PRIMARY}" stroke-width="3" stroke-dasharray="10 9"/>`,
  ),
};
