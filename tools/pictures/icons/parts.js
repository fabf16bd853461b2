// What several product icons are made of, each around its own origin.
import { box, circle, fill, line, union } from './Shape.js';

export const rupee = line('M-7-10H7M-7-4H7M-7-10H-2C5.5-10 5.5 2-2 2H-7L4 11', 3.4);
export const dollar = line('M6.5-5C6.5-10.5-6-10.5-6-5C-6 .5 6.5-.5 6.5 5C6.5 10.5-6 10.5-6 5M0-13.5V13.5', 3.4);
export const tick = line('M-7 .5L-2 6L7.5-5.5', 4.4);

const bagKnot = fill('M-6.5-14L-11.5-22.5C-8-27-5-22-3.5-24.5C-2-27.5 2-27.5 3.5-24.5C5-22 8-27 11.5-22.5L6.5-14Z').grown(0.6);
const bagBody = fill('M-8-8.5H8C16-2 22 8 22 17C22 26 17 30 9 30H-9C-17 30-22 26-22 17C-22 8-16-2-8-8.5Z');

/** A money bag tied at the neck; the sign is a hole in its body. */
export const bag = (sign, signSize = 1) => ({ knot: bagKnot, body: bagBody.without(sign.at(0, 11, signSize)) });
export const wholeBag = (sign, signSize) => {
  const { knot, body } = bag(sign, signSize);
  return knot.with(body);
};

export const padlock = box(-11, -4, 11, 14, 3)
  .with(line('M-6.5-3V-8.5A6.5 6.5 0 0 1 6.5-8.5V-3', 4, true))
  .without(circle(0, 3.5, 2.4), line('M0 4V8', 2.2));

export function gear(radius, teeth, hole) {
  const tooth = box(-0.2 * radius, -1.28 * radius, 0.2 * radius, 0, 0.08 * radius);
  const ring = Array.from({ length: teeth }, (_, i) => tooth.at(0, 0, 1, (i * 360) / teeth));
  return circle(0, 0, radius)
    .with(...ring)
    .without(circle(0, 0, hole));
}

/** A seal with a wavy edge. */
export function rosette(radius, waves = 10) {
  const bumps = Array.from({ length: waves }, (_, i) => {
    const angle = (i * 2 * Math.PI) / waves;
    return circle(radius * 0.82 * Math.cos(angle), radius * 0.82 * Math.sin(angle), radius * 0.27);
  });
  return circle(0, 0, radius * 0.86).with(...bumps);
}

/** An open hand, palm up, its cuff at the left and its fingers at the right. */
export const cuff = box(0, 1, 8, 22, 2);
export const palm = fill(
  'M10.5 4C17 0 22 1 27 5C29 6.5 31 7 34 7H39A3.6 3.6 0 0 1 39 14.2H34L45.5 8.5C51 5.5 54.5 10 51 13.2C45 18.5 40 22.5 35 23.5C27 25 20 20 10.5 20.5Z',
);
export const thumbLine = line('M27 14.9H39C41 14.9 42 13.5 42.4 12.3', 1.5);

export const shield = fill('M0-16C4-12.5 9-11 14-11V1C14 10 8 15 0 18C-8 15-14 10-14 1V-11C-9-11-4-12.5 0-16Z');

/** The triangle at the end of an arrow: its tip at the origin, pointing up. */
export const arrowhead = fill('M0 0L6.5 9H-6.5Z').grown(0.8);

export const bars = (floor, width, tops) => union(tops.map(([x, top]) => box(x, top, x + width, floor, width * 0.2)));

/** Part of a ring between two directions, in degrees clockwise from the top, cut off straight. */
export function arc(radius, width, from, to) {
  const point = degrees => {
    const angle = ((degrees - 90) * Math.PI) / 180;
    return `${radius * Math.cos(angle)} ${radius * Math.sin(angle)}`;
  };
  return line(`M${point(from)}A${radius} ${radius} 0 ${to - from > 180 ? 1 : 0} 1 ${point(to)}`, width, true);
}

/** An arrow along a ring, from one direction to another, either way round. */
export function ringArrow(radius, width, from, to, headSize = 1) {
  const onwards = to > from ? 1 : -1;
  const head = (onwards * 8 * headSize * 180) / (radius * Math.PI);
  const angle = (to * Math.PI) / 180;
  const tip = arrowhead.at(radius * Math.sin(angle), -radius * Math.cos(angle), headSize, to + onwards * 90 - head / 3);
  return arc(radius, width, Math.min(from, to - head), Math.max(from, to - head)).with(tip);
}
