import { PRIMARY, svg } from './svg.js';

const SIZE = 240;
const TURN = 2 * Math.PI;
const GREEN = '#38C1A0';

/** Runs from 0 to 1 while `time` runs from `from` to `to`, and slows down towards the end. */
const eased = (time, from, to) => 1 - (1 - Math.min(1, Math.max(0, (time - from) / (to - from)))) ** 3;

/** A statement whose lines and bars fill up, with coins on their way around it. */
function progress(time) {
  const wave = shift => 0.5 - 0.5 * Math.cos((time - shift) * TURN);
  const bars = [22, 34, 28, 46].map((height, i) => {
    const top = height * (0.35 + 0.65 * wave(i * 0.12));
    return `<rect x="${90 + i * 16}" y="${160 - top}" width="10" height="${top}" rx="3" fill="${i === 3 ? GREEN : '#7CC8FF'}"/>`;
  });
  const coins = [0, 1, 2].map(i => {
    const angle = (time + i / 3) * TURN;
    const [x, y] = [120 + 92 * Math.cos(angle), 120 + 92 * Math.sin(angle)];
    return `<circle cx="${x}" cy="${y}" r="13" fill="#FFB803"/><circle cx="${x}" cy="${y}" r="8" fill="#FFD05A"/>`;
  });
  return `<circle cx="120" cy="120" r="92" fill="none" stroke="#A9D2F6" stroke-width="4"/>
    <rect x="74" y="60" width="92" height="120" rx="12" fill="${PRIMARY}"/><rect x="81" y="67" width="78" height="106" rx="7" fill="#fff"/>
    <path d="M92 84h${20 + 34 * wave(0)}M92 98h${12 + 28 * wave(0.2)}" stroke="#A9D2F6" stroke-width="7" stroke-linecap="round"/>
    ${bars.join('')}${coins.join('')}`;
}

/** A green disc grows, its tick is drawn, and confetti flies out. Plays once and rests on its last frame. */
function success(time) {
  const radius = 66 * eased(time, 0, 0.35) + 6 * Math.sin(eased(time, 0.2, 0.6) * Math.PI);
  const flight = eased(time, 0.25, 1);
  const confetti = [PRIMARY, '#F47B20', '#FFB803', GREEN, '#7CC8FF'].flatMap((colour, i) =>
    [0, 1].map(half => {
      const angle = ((i + half * 5 + 0.5) / 10) * TURN;
      const distance = 50 + (half ? 56 : 48) * flight;
      const [x, y] = [120 + distance * Math.cos(angle), 120 + distance * Math.sin(angle)];
      return `<rect x="${x - 5}" y="${y - 5}" width="10" height="10" rx="${half ? 5 : 2}" fill="${colour}" transform="rotate(${flight * 200} ${x} ${y})"/>`;
    }),
  );
  const drawn = 96 * eased(time, 0.35, 0.65);
  return `${flight > 0 ? confetti.join('') : ''}<circle cx="120" cy="120" r="${radius}" fill="${GREEN}"/>
    ${drawn > 0 ? `<path d="M90 122l21 21 40-44" fill="none" stroke="#fff" stroke-width="13" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="${drawn} 200"/>` : ''}`;
}

const frames = (count, drawing) => Array.from({ length: count }, (_, i) => svg(SIZE, SIZE, drawing(i / count)));

export const animations = {
  progress: { frames: frames(48, progress), loops: true },
  success: { frames: [...frames(36, success), svg(SIZE, SIZE, success(1))], loops: false },
};
