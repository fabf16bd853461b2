// The product icons in fixed colours: 96 units wide, `main` navy or white and `accent` orange.
import { arc, arrowhead, bag, bars, cuff, gear, padlock, palm, ringArrow, rosette, rupee, shield, thumbLine, wholeBag } from './parts.js';
import { box, circle, fill, fitted, line, union } from './Shape.js';

const GAP = 2.2;
/**
 * Left, top, right, bottom: a square of 60 units in the middle of the 96, with 18 left on each
 * side.
 */
const FRAME = [18, 18, 78, 78];
const main = shape => ({ shape });
const accent = shape => ({ shape, accent: true });

const openPalm = palm.without(thumbLine);

function mutualFund() {
  const disc = circle(44, 62, 13);
  const rings = [circle(39, 57.5, 3.6), circle(49, 66.5, 3.6)];
  // Four coins, 6 high at steps of 8, stacked from y 73 up to 43, so 2 units stay free between
  // them. They are cut around the bag before they join it, as the cut would otherwise take the bag
  // away too; the disc then cuts both at once.
  const coins = union([0, 1, 2, 3].map(i => box(18, 67 - i * 8, 42, 73 - i * 8, 3)));
  const money = wholeBag(rupee).at(60, 43, 0.95);
  return [
    main(money.with(coins.behind(money, GAP)).behind(disc, GAP)),
    accent(circle(39, 57.5, 1.5).with(circle(49, 66.5, 1.5))),
    accent(disc.without(...rings, line('M50 55.5L38 68.5', 2.6))),
  ];
}

/**
 * The arrow's line has to end where its head begins. The head is 9 long and turned 34 degrees, so
 * from the tip at (69, 18) its foot lies near (64, 25.5), and the line stops at (64, 25).
 */
const stocks = () => [
  main(box(66, 36, 77, 74, 2)),
  accent(line('M20 48C38 46 54 38 64 25', 4.4).with(arrowhead.at(69, 18, 1, 34))),
  main(
    bars(74, 11, [
      [18, 62],
      [34, 56],
      [50, 48],
    ]).with(box(16, 75.5, 79, 79, 1.6)),
  ),
];

function fixedDeposit() {
  const lock = padlock.at(63, 62, 1.05);
  // Three sizes of one shield around one centre. With a half width of 14, the sides stand 24.5,
  // 21.3 and 19.3 from the middle: a rim about 3 wide, a free ring of 2, then the inner field.
  const outline = shield.at(42, 46, 1.75);
  const inner = shield.at(42, 46, 1.38).without(rupee.at(42, 45, 1.05));
  return [accent(lock), main(outline.without(shield.at(42, 46, 1.52)).behind(lock, GAP)), main(inner.behind(lock, GAP))];
}

function privateEquity() {
  const columns = [
    [38, 44],
    [50, 35],
    [62, 25],
  ].map(([x, top]) => box(x, top, x + 9, 56, 1.6));
  const zigzag = line('M24 40L36 28L44 33L58 17', 3.8).with(arrowhead.at(63, 11.5, 0.85, 42));
  // The palm is placed twice with the same numbers, once to be drawn and once to cut the columns,
  // so move both together. The cuff joins after that cut and loses nothing to it.
  return [
    main(openPalm.at(22, 53, 1.08)),
    accent(zigzag),
    main(
      union(columns)
        .behind(openPalm.at(22, 53, 1.08), 1)
        .with(cuff.at(20, 53, 1.08, 8)),
    ),
  ];
}

/** A banknote that rises to the right, and the hand that holds its lower end. */
function alternativeFund() {
  const note = box(-29, -15, 29, 15, 4).without(box(-25.4, -11.4, 25.4, 11.4, 1.5));
  const palmBelow = fill('M-27 20H-5C1 20 4 22 6 27L12 41H-8C-18 39-26 32-27 20Z').grown(0.6);
  const thumb = line('M-2 25L-12.5 6', 7.5);
  const dots = circle(-18, -5, 2.3).with(circle(16.5, 0, 2.3));
  const coin = circle(3, 0, 8.6).without(rupee.at(3, 0, 0.52));
  // Everything above is drawn level around the note's middle and turned here, 45 degrees with the
  // right end up. A part that skipped this step would lose its place on the note.
  const tilted = shape => shape.at(0, 0, 1, -45);
  return [
    main(tilted(note.behind(thumb, GAP))),
    main(tilted(palmBelow.with(thumb, dots.behind(thumb, GAP)))),
    accent(tilted(coin.behind(thumb, GAP))),
  ];
}

function portfolioService() {
  const wheel = gear(12.5, 8, 8.2).at(66, 62);
  const clasp = circle(41, 46.2, 3.8);
  const lid = fill('M18 45V33A5 5 0 0 1 23 28H65A5 5 0 0 1 70 33V45Z').behind(clasp, GAP);
  const base = fill('M18 47.5H70V67A5 5 0 0 1 65 72H23A5 5 0 0 1 18 67Z').behind(clasp, GAP);
  const handle = line('M35 26V22.5A3.5 3.5 0 0 1 38.5 19H49.5A3.5 3.5 0 0 1 53 22.5V26', 4, true);
  // The rupee sign joins the lid after the wheel has cut it. It stands in the wheel's hole, at the
  // same centre (66, 62), so a later cut would take it away.
  return [
    main(lid.behind(wheel, GAP).with(rupee.at(66, 62, 0.48))),
    main(base.behind(wheel, GAP)),
    accent(wheel),
    main(handle.with(clasp)),
  ];
}

function bonds() {
  const seal = rosette(9.5).at(58, 66);
  const tails = fill('M52 72L49 84L54.5 82L58 86L61.5 82L67 84L64 72Z').behind(seal, 0.8);
  const certificate = box(38, 42, 80, 70, 3.5);
  const columns = union([22, 32, 42, 52].map(x => box(x, 36, x + 6, 60, 0.8)));
  const building = fill('M40 14L64 27V31H16V27Z')
    .grown(0.8)
    .without(fill('M36 24A4 2.6 0 1 0 44 24A4 2.6 0 1 0 36 24Z'))
    .with(box(18, 32.8, 62, 34.6, 0.4), columns, box(16, 61.5, 62, 66, 1));
  return [
    main(building.behind(certificate, GAP)),
    accent(seal.without(circle(58, 66, 5.6))),
    accent(tails),
    main(circle(58, 66, 3.6)),
    main(certificate.without(rupee.at(47, 52, 0.55), line('M56 49H73M56 55.5H73', 2.8)).behind(seal.with(tails), GAP)),
  ];
}

function debentures() {
  const plates = box(11, 43, 37, 47.5, 1.4).with(box(11, 76.5, 37, 81, 1.4));
  const glass = line('M15 47V53C15 58 21.5 59 21.5 62C21.5 65 15 66 15 71V77M33 47V53C33 58 26.5 59 26.5 62C26.5 65 33 66 33 71V77', 2.4);
  const sand = fill('M19 53H29C28 56 25 57 24 59C23 57 20 56 19 53Z').with(
    fill('M18.5 75C18.5 70 22 68.5 24 66.5C26 68.5 29.5 70 29.5 75Z'),
  );
  // For the first arrow the head covers 8 * 0.9 * 180 / (30 * pi), about 14 degrees, so the band
  // runs from -84 to -50 and the tip lies at -36. No piece covers 190 to 276 degrees, the lower
  // left, where the hourglass stands.
  const ring = ringArrow(30, 4.2, -84, -36, 0.9)
    .with(ringArrow(30, 4.2, -16, 118, 1), arc(30, 4.2, 140, 190))
    .at(51, 49);
  const { knot, body } = bag(rupee);
  // The hourglass cuts the ring with its whole block, not its outline, so that no ring shows
  // through the glass.
  return [
    main(ring.behind(box(11, 43, 37, 81), GAP)),
    accent(plates.with(glass)),
    accent(sand),
    main(openPalm.at(37, 56, 0.6).with(knot.at(55, 42, 0.56))),
    main(body.at(55, 42, 0.56).behind(openPalm.at(37, 56, 0.6), 1.2)),
  ];
}

function goldBonds() {
  const bar = fill('M-9-7H9L14 7H-14Z').grown(1.6);
  return [main(bar.at(31, 68).with(bar.at(65, 68), bar.at(48, 47))), accent(line('M48 22V31M33 26L38 33M63 26L58 33', 4))];
}

function marketLinked() {
  // Both cuts reach past the pencil's sides, at least 5 against 4, so they go right through even
  // after it has grown by 0.6. Turning comes last, which lets the cuts be written level.
  const pencil = fill('M-4-22H4V12L0 20L-4 12Z')
    .grown(0.6)
    .without(box(-6, -16, 6, -14.2), line('M-5 12H5', 1.4))
    .at(66, 58, 1, 38);
  const sheet = fill('M24.5 18H64A5 5 0 0 1 69 23V68H76V71A7 7 0 0 1 69 78H31A7 7 0 0 1 24 71V34H18V24.5A6.5 6.5 0 0 1 24.5 18Z').without(
    fill('M31 22.5H64.5V68H37V71.5A3.5 3.5 0 0 1 28.5 71.5V25A4 4 0 0 1 31 22.5Z'),
    box(21.5, 23, 25, 30, 1.7),
  );
  return [
    main(sheet.behind(pencil, GAP).with(pencil)),
    accent(
      bars(50, 4.6, [
        [32, 44],
        [39, 41],
        [46, 37],
        [53, 33],
      ]).with(line('M32 38C40 36 46 32 50 27.5', 2.2), arrowhead.at(53, 24, 0.5, 42)),
    ),
    main(line('M33 56H54M33 61.5H50M33 67H44', 2.6).behind(pencil, GAP)),
  ];
}

function insurance() {
  const canopy = fill('M14 42C16 26 30 17 46 17C62 17 76 26 78 42C74 38 68 38 64 42C60 38 51 38 46 42C41 38 32 38 28 42C24 38 18 38 14 42Z')
    .grown(0.6)
    .with(line('M46 17V14', 3.4))
    .at(0, -4);
  const man = fill('M57 54H71L73 79H55Z')
    .grown(1.4)
    .without(fill('M64 54L66.5 57L65 59L66.5 68L64 71L61.5 68L63 59L61.5 57Z'))
    .with(line('M57 56L49 62L46.5 56', 4.4), line('M71 56L78 64L72 70', 4.4));
  const other = circle(29, 52, 5.6).with(fill('M20 79V68C20 62 24 60 29 60C34 60 38 62 38 68V79Z').grown(0.8));
  // The stick starts at y 38 because the canopy's middle point, drawn at 42, was moved up by 4.
  return [main(canopy.with(line('M46 38V62', 3), man)), accent(other), main(circle(64, 47, 5.6))];
}

function unlistedEquity() {
  const money = wholeBag(rupee).at(37, 66, 0.46);
  const ring = arc(25, 3.6, -52, 212).at(53, 45);
  const body = fill('M20 36H40L41 56H36V78H24V56H19Z').grown(1.4).without(line('M30 60V80', 1.8));
  const person = circle(30, 25, 6.4);
  // Body and head cut the ring together; the head joins the ring's layer after that.
  const standing = body.with(person);
  return [
    main(body.behind(money, GAP)),
    main(person.with(ring.behind(standing, GAP).behind(money, GAP))),
    main(circle(34.5, 57, 1.2).with(circle(39.5, 57, 1.2))),
    accent(
      bars(58, 5, [
        [46, 51],
        [53, 46.5],
        [60, 42],
        [67, 36],
      ]).with(box(45, 59.5, 73, 61.5, 0.8)),
    ),
    accent(line('M46 44C54 42 60 38 64 32', 2.6).with(arrowhead.at(67, 27.5, 0.6, 32))),
    main(money),
  ];
}

/**
 * Drawn in its final coordinates: the one icon here that does not pass through fitted(). Its
 * columns run from 25 to 71, even around the middle at 48.
 */
const bank = () => [
  accent(
    fill('M48 18L74 33H22Z')
      .grown(1)
      .with(box(20, 35.5, 76, 40, 1)),
  ),
  main(union([25, 38, 51, 64].map(x => box(x, 42.5, x + 7, 62, 1)))),
  accent(box(22, 64.5, 74, 70, 1)),
];

/**
 * The keys land in outlines.ts without quotes, so they must be valid property names as they stand.
 * The order of a list is the order of its layers there.
 */
export const staticIcons = {
  MF: fitted([18, 18, 78, 75], mutualFund()),
  Stock: fitted(FRAME, stocks()),
  FD: fitted([21, 18, 75, 78], fixedDeposit()),
  PrivateEquity: fitted([21, 18, 77, 78], privateEquity()),
  AIF: fitted([21, 18, 77, 78], alternativeFund()),
  PMS: fitted([18, 18, 78, 75], portfolioService()),
  GovBonds: fitted(FRAME, bonds()),
  NCD: fitted([15, 18, 79, 78], debentures()),
  SGB: fitted(FRAME, goldBonds()),
  MLD: fitted(FRAME, marketLinked()),
  Insurance: fitted(FRAME, insurance()),
  UE: fitted(FRAME, unlistedEquity()),
  Bank: bank(),
};
