import initialise from 'canvaskit-wasm';

const skia = await initialise();
const { Path, PathBuilder, PathOp, StrokeCap, StrokeJoin } = skia;

const combine = (a, b, operation) => Path.MakeFromOp(a, b, operation);
const nothing = () => new PathBuilder().detachAndDelete();
/** Without outlines that cross each other. */
const simplified = path => combine(nothing(), path, PathOp.Union);

/** An area that can be joined with others, cut and moved. It never changes: every method gives a new one. */
export class Shape {
  constructor(path) {
    this.path = path;
  }

  with(...others) {
    return new Shape(others.reduce((path, other) => combine(path, other.path, PathOp.Union), this.path));
  }

  without(...others) {
    return new Shape(others.reduce((path, other) => combine(path, other.path, PathOp.Difference), this.path));
  }

  /** Cut back around what stands in front of it, with a gap between the two. */
  behind(front, gap) {
    return this.without(front.solid().grown(gap));
  }

  grown(by) {
    return this.with(new Shape(this.path.makeStroked({ width: 2 * by, join: StrokeJoin.Round, cap: StrokeCap.Round })));
  }

  /** The same without its holes. */
  solid() {
    const outlines = [];
    for (const command of commandsOf(this.path)) {
      if (command[0] === skia.MOVE_VERB) outlines.push([]);
      outlines.at(-1).push(...command);
    }
    return union(outlines.map(outline => new Shape(Path.MakeFromCmds(outline))));
  }

  /** Turned about its origin in degrees, then scaled, then moved. */
  at(x, y, scale = 1, turn = 0) {
    const [sin, cos] = [Math.sin((turn * Math.PI) / 180) * scale, Math.cos((turn * Math.PI) / 180) * scale];
    const builder = new PathBuilder().addPath(this.path, cos, -sin, x, sin, cos, y, 0, 0, 1, false);
    builder.setFillType(skia.FillType.EvenOdd); // as the path had it: joined and cut outlines need this rule
    return new Shape(builder.detachAndDelete());
  }

  get bounds() {
    return this.path.computeTightBounds();
  }

  /** The outline as path data, for the even-odd rule. */
  get d() {
    let d = '';
    let [x, y] = [0, 0];
    for (const [verb, ...values] of commandsOf(this.path)) {
      if (verb === skia.CONIC_VERB) {
        // An arc: a cubic curve with the same ends and directions comes closer than the eye can see.
        const [cornerX, cornerY, endX, endY, weight] = values;
        const pull = (4 * weight) / (3 * (1 + weight));
        const handle = (endpointX, endpointY) => [endpointX + (cornerX - endpointX) * pull, endpointY + (cornerY - endpointY) * pull];
        d += `C${write(...handle(x, y), ...handle(endX, endY), endX, endY)}`;
        [x, y] = [endX, endY];
      } else {
        d += 'MLQ CZ'[verb] + write(...values);
        if (values.length) [x, y] = values.slice(-2);
      }
    }
    return d;
  }
}

/** Move, line, quadratic, conic and cubic curve, close: the verb and its numbers. */
function* commandsOf(path) {
  const numbers = path.toCmds();
  for (let i = 0; i < numbers.length;) {
    const end = i + 1 + [2, 2, 4, 5, 6, 0][numbers[i]];
    yield numbers.slice(i, end);
    i = end;
  }
}

const write = (...values) =>
  values
    .map(value => String(Math.round(value * 10) / 10).replace(/^(-?)0\./, '$1.'))
    .reduce((text, value) => text + (text && !value.startsWith('-') ? ' ' : '') + value, '');

export const fill = d => new Shape(simplified(Path.MakeFromSVGString(d)));

/** A line of some width, its ends round or, with `flat`, cut off. */
export const line = (d, width, flat = false) =>
  new Shape(
    simplified(
      Path.MakeFromSVGString(d).makeStroked({
        width,
        cap: flat ? StrokeCap.Butt : StrokeCap.Round,
        join: flat ? StrokeJoin.Miter : StrokeJoin.Round,
      }),
    ),
  );

export const union = shapes => shapes.reduce((all, shape) => all.with(shape), new Shape(nothing()));
export const circle = (x, y, radius) => new Shape(new PathBuilder().addCircle(x, y, radius).detachAndDelete());
export const box = (left, top, right, bottom, radius = 0) =>
  new Shape(new PathBuilder().addRRect(skia.RRectXY([left, top, right, bottom], radius, radius)).detachAndDelete());

/** Moves and scales the layers of a drawing together so that they fill the given frame. */
export function fitted([left, top, right, bottom], layers) {
  const [x0, y0, x1, y1] = union(layers.map(layer => layer.shape)).bounds;
  const scale = Math.min((right - left) / (x1 - x0), (bottom - top) / (y1 - y0));
  const x = (left + right - (x0 + x1) * scale) / 2;
  const y = (top + bottom - (y0 + y1) * scale) / 2;
  return layers.map(layer => ({ ...layer, shape: layer.shape.at(x, y, scale) }));
}
