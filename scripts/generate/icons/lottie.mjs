// Writes an icon with one moving part as a Lottie animation, which knows cubic curves only.
import { parse } from './path.mjs';

const framesPerSecond = 30;
const grid = 24;

/** The curves of an elliptic arc, each at most a quarter turn. */
function arcCurves([x1, y1], [rx, ry, , isLarge, isClockwise, x2, y2]) {
  const [dx, dy] = [(x1 - x2) / 2 / rx, (y1 - y2) / 2 / ry];
  const half = Math.min(1, Math.hypot(dx, dy));
  const stretch = Math.max(1, Math.hypot(dx, dy));
  const side = (isLarge === isClockwise ? -1 : 1) * (half ? Math.sqrt(1 - half * half) / half : 0);
  const centre = [(x1 + x2) / 2 / rx + side * dy, (y1 + y2) / 2 / ry - side * dx];
  const angleTo = (x, y) => Math.atan2(y / ry - centre[1], x / rx - centre[0]);
  const start = angleTo(x1, y1);
  let turn = angleTo(x2, y2) - start;
  if (isClockwise && turn < 0) turn += 2 * Math.PI;
  if (!isClockwise && turn > 0) turn -= 2 * Math.PI;

  const count = Math.ceil(Math.abs(turn) / (Math.PI / 2) - 1e-6) || 1;
  const step = turn / count;
  const pull = (4 / 3) * Math.tan(step / 4);
  const place = (x, y) => [(centre[0] + x * stretch) * rx, (centre[1] + y * stretch) * ry];
  return Array.from({ length: count }, (_, index) => {
    const [a, b] = [start + index * step, start + (index + 1) * step];
    return [
      place(Math.cos(a) - pull * Math.sin(a), Math.sin(a) + pull * Math.cos(a)),
      place(Math.cos(b) + pull * Math.sin(b), Math.sin(b) - pull * Math.cos(b)),
      place(Math.cos(b), Math.sin(b)),
    ];
  });
}

/** The parts of a path, each a list of points with the handles before and after them. */
function contours(data) {
  const parts = [];
  let pen = [0, 0];
  for (const [letter, values] of parse(data)) {
    const kind = letter.toUpperCase();
    const from = kind === letter ? [0, 0] : pen;
    const at = (index) => [from[0] + values[index], from[1] + values[index + 1]];
    const part = parts.at(-1);
    const curve = (before, after, point) => {
      part.points.at(-1).out = before;
      part.points.push({ in: after, point, out: point });
    };
    if (kind === 'Z') {
      part.isClosed = true;
      pen = part.points[0].point;
      continue;
    }
    let end =
      kind === 'H'
        ? [from[0] + values[0], pen[1]]
        : kind === 'V'
          ? [pen[0], from[1] + values[0]]
          : at(values.length - 2);
    if (kind === 'M') parts.push({ points: [{ in: end, point: end, out: end }], isClosed: false });
    else if (kind === 'C') curve(at(0), at(2), end);
    else if (kind === 'A') for (const piece of arcCurves(pen, [...values.slice(0, 5), ...end])) curve(...piece);
    else if (kind === 'S') {
      const last = part.points.at(-1);
      curve([2 * pen[0] - last.in[0], 2 * pen[1] - last.in[1]], at(0), end);
    } else if ('LHV'.includes(kind)) curve(pen, end, end);
    else throw new Error(`Animations can't draw "${letter}" yet`);
    pen = end;
  }
  return parts;
}

const round = (value) => Math.round(value * 1000) / 1000;
const shape = ({ points, isClosed }) => {
  const handles = (name) => points.map((at) => [round(at[name][0] - at.point[0]), round(at[name][1] - at.point[1])]);
  const v = points.map(({ point }) => point.map(round));
  return { ty: 'sh', ks: { a: 0, k: { i: handles('in'), o: handles('out'), v, c: isClosed } } };
};

const still = (value) => ({ a: 0, k: value });
const eased = { i: { x: [0.6], y: [1] }, o: { x: [0.4], y: [0] } };
const even = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
const moving = (frames, values, ease = eased) => ({
  a: 1,
  k: values.map((value, index) => ({ t: (index * frames) / (values.length - 1), s: [value].flat(), ...ease })),
});

/** How a part moves, and after how many frames it begins anew. */
function transform(movement) {
  const frames = (movement?.seconds ?? 2.5) * framesPerSecond;
  const [x, y] = movement?.turns ?? movement?.swings ?? [0, 0];
  const rest = { a: still([x, y]), p: still([x, y]), s: still([100, 100]), r: still(0), o: still(100) };
  if (movement?.turns) rest.r = moving(frames, [0, 360], even);
  if (movement?.swings) rest.r = moving(frames, [-7, 7, -7]);
  if (movement?.glows) rest.o = moving(frames, [100, 25, 100]);
  if (movement?.drifts) {
    rest.p = moving(frames, [movement.drifts.map((way) => -way / 2), movement.drifts.map((way) => way / 2)], even);
    rest.o = moving(frames, [0, 100, 100, 0]);
  }
  return { frames, rest };
}

export function lottieOf({ still: base, moving: part, movement, isFilled = false }, color) {
  const { frames, rest } = transform(movement);
  const paint = [...color.slice(1).matchAll(/../g)].map(([hex]) => round(Number.parseInt(hex, 16) / 255));
  const stroke = { ty: 'st', c: still([...paint, 1]), o: still(100), w: still(1.5), lc: 2, lj: 2 };
  const fill = { ty: 'fl', c: still([...paint, 1]), o: still(100), r: 1 };
  const layer = (index, paths, ks, coat) => ({
    ty: 4,
    ind: index,
    ip: 0,
    op: frames,
    st: 0,
    ks,
    shapes: [{ ty: 'gr', it: [...contours(paths.join('')).map(shape), coat, { ty: 'tr', ...transform().rest }] }],
  });
  return {
    v: '5.7.0',
    fr: framesPerSecond,
    ip: 0,
    op: frames,
    w: grid,
    h: grid,
    layers: [layer(1, part, rest, isFilled ? fill : stroke), layer(2, base, transform().rest, stroke)],
  };
}
