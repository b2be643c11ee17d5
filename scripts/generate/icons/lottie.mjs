// Writes a drawing with moving parts as a Lottie animation, which knows cubic curves only.
import { parse } from './path.mjs';

const framesPerSecond = 30;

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

/** How a movement speeds up and slows down: for Lottie, and for browsers. */
const eased = { handles: { i: { x: [0.6], y: [1] }, o: { x: [0.4], y: [0] } }, easing: 'cubic-bezier(0.4, 0, 0.6, 1)' };
const even = { handles: { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } }, easing: 'linear' };

/** A property of a part with the values that it takes, evenly spread over the time, and their unit in a browser. */
const courses = {
  turns: () => [{ of: 'r', values: [0, 360], ease: even }],
  swings: () => [{ of: 'r', values: [-7, 7, -7], ease: eased }],
  glows: () => [{ of: 'o', values: [100, 25, 100], ease: eased }],
  drifts: ({ drifts }) => [
    { of: 'p', values: [drifts.map((way) => -way / 2), drifts.map((way) => way / 2)], ease: even },
    { of: 'o', values: [0, 100, 100, 0], ease: eased },
  ],
  spreads: ({ to }) => [
    { of: 's', values: [100, 100 * to, 100 * to].map((share) => [share, share]), ease: eased },
    { of: 'o', values: [70, 0, 0], ease: eased },
  ],
};
const coursesOf = (movement) =>
  Object.keys(movement ?? {}).flatMap((kind) => (kind in courses ? courses[kind](movement) : []));

const framesOf = (movement) => Math.round((movement?.seconds ?? 2.5) * framesPerSecond);
const centreOf = (movement) => movement?.turns ?? movement?.swings ?? movement?.spreads ?? [0, 0];

function transform(movement) {
  const centre = still(centreOf(movement));
  const result = { a: centre, p: centre, s: still([100, 100]), r: still(0), o: still(100) };
  for (const { of, values, ease } of coursesOf(movement)) {
    const step = framesOf(movement) / (values.length - 1);
    result[of] = { a: 1, k: values.map((value, index) => ({ t: index * step, s: [value].flat(), ...ease.handles })) };
  }
  return result;
}

/**
 * For these two properties browsers can run the animation off the main thread, which isn't possible for `rotate` and
 * the like.
 */
const inBrowser = {
  r: (turned) => ['transform', `rotate(${turned}deg)`],
  o: (share) => ['opacity', share / 100],
  s: ([share]) => ['transform', `scale(${share / 100})`],
  p: ([x, y]) => ['transform', `translate(${x}px, ${y}px)`],
};

/** The same part in the format for browsers, which animate it natively. */
function partInBrowser({ paths, color, isFilled, lineWidth = 1.5, movement }) {
  const frames = coursesOf(movement).map(({ of, values, ease: { easing } }) => {
    const steps = values.map(inBrowser[of]);
    return { [steps[0][0]]: steps.map(([, value]) => value), easing };
  });
  return {
    d: paths.join(''),
    ...(isFilled ? { fill: color } : { stroke: color, strokeWidth: lineWidth }),
    ...(movement && {
      origin: centreOf(movement)
        .map((value) => `${value}px`)
        .join(' '),
      frames,
    }),
  };
}

const numbersOf = (color) =>
  [...color.slice(1).matchAll(/../g)].map(([hex]) => round(Number.parseInt(hex, 16) / 255)).concat(1);

/** The parts come from the front to the back. All that move take equally long. */
export function lottieOf({ size: [width, height], parts }) {
  const frames = framesOf(parts.find(({ movement }) => movement)?.movement);
  const layers = parts.map(({ paths, color, isFilled = false, lineWidth = 1.5, movement }, index) => {
    const paint = { c: still(numbersOf(color)), o: still(100) };
    const coat = isFilled ? { ty: 'fl', ...paint, r: 1 } : { ty: 'st', ...paint, w: still(lineWidth), lc: 2, lj: 2 };
    return {
      ty: 4,
      ind: index + 1,
      ip: 0,
      op: frames,
      st: 0,
      ks: transform(movement),
      shapes: [{ ty: 'gr', it: [...contours(paths.join('')).map(shape), coat, { ty: 'tr', ...transform() }] }],
    };
  });
  // Other players ignore `meta`; the app's own player for browsers needs nothing else.
  const meta = { seconds: frames / framesPerSecond, parts: parts.map(partInBrowser).toReversed() };
  return { v: '5.7.0', fr: framesPerSecond, ip: 0, op: frames, w: width, h: height, meta, layers };
}
