// The product icons in a site's colours: 77 units wide, `main` in its first colour and `accent` in its second.
import {
  arc,
  arrowhead,
  bag,
  bars,
  cuff,
  dollar,
  gear,
  padlock,
  palm,
  ringArrow,
  rosette,
  rupee,
  shield,
  thumbLine,
  tick,
  wholeBag,
} from './parts.js';
import { box, circle, fill, fitted, line, union } from './Shape.js';

const GAP = 1.9;
/** Where a drawing without a frame of its own may stand. */
const FRAME = [12, 12, 65, 65];
const main = shape => ({ shape });
const accent = shape => ({ shape, accent: true });

const hand = cuff.with(palm.without(thumbLine));

function mutualFund() {
  const arrow = line('M55 56V32', 4, true).with(arrowhead.at(55, 21.5, 1.05));
  // The letters M and F as open strokes, then three bars 7 wide at steps of 10, each 5 higher than
  // the one to its left. The base starts 2 units below their floor at 54.
  return [
    main(line('M15 32V17L21.5 26L28 17V32', 4.4)),
    main(line('M45 17H36V32M36 24.5H43', 4.4)),
    accent(box(36, 37, 43, 54, 2)),
    main(box(26, 42, 33, 54, 2)),
    accent(box(16, 47, 23, 54, 2)),
    main(box(12, 56, 48, 60, 2)),
    main(arrow),
  ];
}

const stocks = () => [
  accent(line('M14 42L28 27L38 35L56 17', 4.4).with(arrowhead.at(61, 12, 1.1, 45))),
  main(
    bars(64, 10, [
      [15, 49],
      [33, 43],
      [51, 31],
    ]),
  ),
];

function fixedDeposit() {
  const lock = padlock.at(52, 50, 1);
  return [main(wholeBag(dollar, 0.85).at(33, 34, 0.98).behind(lock, GAP)), accent(lock)];
}

function portfolioService() {
  const wheel = gear(10.5, 8, 6);
  const seam = line('M0 37H26M38 37H70', 2, true);
  // The order matters around the lock plate: a hole from 28 to 44 is cut first, then a plate from
  // 30 to 42 is put back, which leaves a free edge of 2 units. The seam, cut before the plate,
  // leaves no mark on it.
  const briefcase = box(12, 22, 60, 56, 5)
    .with(line('M28 22V18.5A3 3 0 0 1 31 15.5H41A3 3 0 0 1 44 18.5V22', 4, true))
    .without(seam, box(28, 32, 44, 42, 2))
    .with(box(30, 34, 42, 40, 1.5));
  return [main(briefcase.behind(wheel.at(54, 54), GAP).with(circle(54, 54, 3.2))), accent(wheel.at(54, 54))];
}

function privateEquity() {
  const money = wholeBag(dollar, 0.85).at(49, 47, 0.66);
  // Four rows of two, each window 5 by 4 units at steps of 9 and 7; the last runs from (29, 49) to
  // (34, 53). The door is cut down to 68, past the tower's foot at 65, so it stays open at the
  // ground.
  const windows = [0, 1, 2, 3].flatMap(row => [0, 1].map(column => box(20 + column * 9, 28 + row * 7, 25 + column * 9, 32 + row * 7, 0.6)));
  const tower = fill('M14 24L39 13V65H14Z')
    .grown(0.8)
    .without(...windows, box(22, 57, 30, 68, 0.6));
  return [accent(money), main(tower.behind(money, GAP))];
}

function marketLinked() {
  // The free ring of 2 units needs this order: first the hole of 6.2, then the dot of 4.2 put
  // back. Swapped, the hole would swallow the dot.
  const seal = rosette(10.5)
    .without(circle(0, 0, 6.2))
    .with(circle(0, 0, 4.2))
    .at(38.5, 46);
  const tails = fill('M32 53L28 67L33.5 65L36.5 69L38.5 62L40.5 69L43.5 65L49 67L45 53Z').behind(seal, 0.1);
  const badge = seal.with(tails);
  const certificate = box(12, 14, 65, 50, 4).without(dollar.at(24, 29, 0.85), line('M36 25H57M36 33H50', 3.2));
  return [main(certificate.behind(badge, GAP)), accent(badge)];
}

function pension() {
  const face = circle(38.5, 43, 9.5).without(
    circle(35, 41, 1.5),
    circle(42, 41, 1.5),
    line('M34.5 45.5C36.5 48.5 40.5 48.5 42.5 45.5', 1.8),
  );
  const needle = face.with(fill('M42 33L59 20.5L48 38.5Z').grown(0.8));
  // Six pieces of 36 degrees at steps of 40, so 4 stay free between them. The first runs from -118
  // to -82 and the last from 82 to 118, even on both sides of the top.
  const gauge = union([0, 1, 2, 3, 4, 5].map(i => arc(22, 9, -118 + i * 40, -82 + i * 40))).at(38.5, 43);
  return [main(gauge.behind(needle, GAP)), accent(needle)];
}

function lending() {
  const person = circle(0, -7, 5).with(fill('M-8.5 8C-8.5 2-5 0 0 0C5 0 8.5 2 8.5 8Z').grown(0.6));
  const place = shape => shape.at(38.5, 38.5);
  // From 106 to 52 an arrow runs anticlockwise. Its head covers 8 * 0.85 * 180 / (23 * pi), about
  // 17 degrees, so the band lies between 69 and 106, and the tip stops 10 degrees short of the arc
  // that ends at 42. The other arc and arrow repeat this half a turn on.
  return [
    main(person.at(20, 21).with(person.at(57, 57), place(arc(23, 4.2, -14, 42)), place(arc(23, 4.2, 166, 222)))),
    accent(
      place(
        ringArrow(23, 4.2, 106, 52, 0.85).with(ringArrow(23, 4.2, 286, 232, 0.85), shield.without(tick.at(0, 0, 0.9)).at(0, -0.5, 0.66)),
      ),
    ),
  ];
}

function corporateBonds() {
  const disc = circle(0, 0, 9.5);
  const badge = disc
    .without(tick.at(0, 0, 0.8))
    .with(fill('M-6 8.5V22L0 17.5L6 22V8.5Z').behind(disc, 0))
    .at(52, 46);
  const sheet = box(17, 14, 50, 60, 5).without(line('M25 25H42M25 34H42M25 43H33', 3.4));
  return [main(sheet.behind(badge, GAP)), accent(badge)];
}

function governmentBonds() {
  const building = fill('M37 12L59 21.5H15Z')
    .grown(0.8)
    .with(box(17, 24, 57, 26, 0.5), box(17, 28, 23, 41, 1), box(51, 28, 57, 41, 1), box(14, 43, 60, 46.5, 1));
  const coin = circle(37, 34.5, 5.4).without(dollar.at(37, 34.5, 0.31));
  return [
    main(building.with(hand.at(12, 45.5, 0.92))),
    accent(
      box(28, 28, 46, 41, 1)
        .without(circle(37, 34.5, 6.2))
        .with(coin),
    ),
  ];
}

function alternativeFund() {
  // The quarter cut out reaches to 14, past the rim at 13, so no sliver stays there. The loose
  // piece has a smaller radius, 11.5, and its corner at (2, -2), so it stands off from the rest.
  const pie = circle(0, 0, 13).without(fill('M0 0V-14H14V0Z').grown(0.9)).with(fill('M2 -2V-13.5A11.5 11.5 0 0 1 13.5-2Z')).at(50, 51);
  const chart = bars(57, 6.5, [
    [16, 42],
    [26, 34],
    [36, 38],
    [46, 27],
  ]).with(box(14, 59, 62, 62, 1.5), line('M16 33L27 23L37 29L52 18', 3.4), arrowhead.at(57.5, 14.5, 0.8, 55));
  return [main(chart.behind(pie, GAP)), accent(pie)];
}

function debentures() {
  const coins = box(33, 54.5, 47, 59.8, 2).with(box(49, 54.5, 65, 59.8, 2), box(49, 47.3, 65, 52.6, 2));
  return [accent(coins), main(wholeBag(rupee, 0.95).at(38, 34, 0.86).behind(coins, GAP))];
}

function insurance() {
  // Each step undoes part of the one before: the full shield, a hole of 0.84, a field of 0.72
  // inside it, then the tick as a hole in that field. In another order the rim or the field would
  // be lost.
  const cover = shield
    .without(shield.at(0, 0, 0.84))
    .with(shield.at(0, 0, 0.72))
    .without(tick.at(0, 0, 0.85))
    .at(45, 30, 0.9);
  return [main(cuff.with(palm).at(14, 37, 0.98).behind(cover, GAP)), accent(cover)];
}

function unlistedEquity() {
  // A hollow bar with walls 2 thick: for left 37 it spans 37 to 44 and its hole 39 to 42. They all
  // stand on y 42.
  const frame = (left, top) => box(left, top, left + 7, 42, 1).without(box(left + 2, top + 2, left + 5, 40, 0.4));
  const chart = frame(37, 34).with(
    frame(46, 29),
    frame(55, 23),
    box(35, 43.5, 63, 45.5, 1),
    line('M36 26C44 25 50 21 54 15.5', 2.6),
    arrowhead.at(57, 11, 0.6, 32),
  );
  const sack = wholeBag(dollar, 0.85).at(43, 53, 0.42);
  const man = circle(25, 18, 5.2).with(
    fill('M18 26H32L33 45H17Z').grown(1).without(fill('M25 26L27 28L25.8 30L27 37L25 40L23 37L24.2 30L23 28Z')),
    line('M21 46V63M29 46V63', 5.4),
    line('M17.5 28L11 36L17 42', 4),
    line('M32.5 28L37 37L42 41', 4),
  );
  return [accent(chart.behind(sack.with(man), GAP)), main(man.with(sack))];
}

function goldBonds() {
  const points = [
    [26, 31],
    [35, 26],
    [44, 29],
    [54, 22.5],
  ];
  // The path repeats the points above, so change both together or the dots leave the line. The
  // bars follow them too: their centres are 26, 35, 44 and 54, and each top lies 5.5 below its
  // point.
  const graph = line('M26 31L35 26L44 29L54 22.5', 1.8).with(...points.map(([x, y]) => circle(x, y, 2.6)));
  return [
    main(hand.at(16, 40, 0.86)),
    accent(
      graph.with(
        bars(42.5, 6, [
          [23, 36.5],
          [32, 31.5],
          [41, 34.5],
          [51, 28],
        ]),
      ),
    ),
  ];
}

function internationalEquity() {
  const { knot, body } = bag(dollar, 0.95);
  const fist = box(16, 26, 22, 40, 1.5)
    .with(
      fill('M24 28H34C34 25.5 37 24.5 45 25A3 3 0 0 1 46 30.5A3 3 0 0 1 46 35.5A3 3 0 0 1 44 40H30C27.5 40 26 38.5 24 38.5Z').grown(0.5),
    )
    .without(line('M38 30.5H45M38 35.5H45', 1));
  // Knot and body need the same place and size to meet. The fist cuts the body alone.
  return [main(knot.at(41, 43, 0.95)), main(body.at(41, 43, 0.95).behind(fist, GAP)), accent(fist)];
}

function other() {
  // Each piece spans 78 of its 90 degrees, so neighbours stand 12 apart. The wedge fills the upper
  // left quarter, its corner 3 units up and left of this centre.
  const quarter = (from, to) => arc(14, 11, from, to).at(38, 38);
  return [accent(fill('M0 0V-20A20 20 0 0 0-20 0Z').at(35, 35)), main(quarter(186, 264)), main(quarter(6, 84)), main(quarter(96, 174))];
}

export const themedIcons = {
  MF_1: fitted(FRAME, mutualFund()),
  STOCKS_2: fitted(FRAME, stocks()),
  FD_5: fitted(FRAME, fixedDeposit()),
  PMS_4: fitted(FRAME, portfolioService()),
  PRIVATE_EQUITY_9: fitted(FRAME, privateEquity()),
  MARKET_LINK_DEB_35: fitted(FRAME, marketLinked()),
  NPS_8: fitted(FRAME, pension()),
  P2P_38: fitted(FRAME, lending()),
  CORPORATE_BONDS_34: fitted([16, 18, 64, 66], corporateBonds()),
  GOVERNMENT_BONDS_33: fitted([16, 12, 58, 56], governmentBonds()),
  AIF_7: fitted([14, 16, 62, 62], alternativeFund()),
  NCD_21: fitted([19, 16, 63, 60], debentures()),
  INSURANCE: fitted([17, 19, 63, 57], insurance()),
  UNLISTED_EQUITY_14: fitted([15, 13, 62, 64], unlistedEquity()),
  SGB_45: fitted([17, 20, 61, 58], goldBonds()),
  IE_44: fitted([21, 18, 56, 59], internationalEquity()),
  OTHER: fitted([18, 19, 56, 57], other()),
};
