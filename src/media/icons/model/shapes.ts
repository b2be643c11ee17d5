/** Outlines of simple shapes, as SVG path data: what the drawings are put together from. */

const n = (value: number) => Number(value.toFixed(3));
const at = (x: number, y: number) => `${n(x)} ${n(y)}`;

export const oval = (cx: number, cy: number, rx: number, ry: number) =>
  `M${at(cx - rx, cy)}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;

export const ring = (cx: number, cy: number, radius: number) => oval(cx, cy, radius, radius);

/** A box with equally rounded corners. */
export function box(x: number, y: number, width: number, height: number, radius = 0.75) {
  const r = Math.min(radius, width / 2, height / 2);
  const corner = (dx: number, dy: number) => (r ? `a${r} ${r} 0 0 1 ${at(dx, dy)}` : '');
  const [w, h] = [n(width - 2 * r), n(height - 2 * r)];
  return `M${at(x + r, y)}h${w}${corner(r, r)}v${h}${corner(-r, r)}h${-w}${corner(-r, -r)}v${-h}${corner(r, -r)}z`;
}

/** Part of a circle, clockwise; 0 degrees are on top. */
export function arc(cx: number, cy: number, radius: number, from: number, to: number) {
  const point = (degrees: number) => {
    const angle = (degrees * Math.PI) / 180;
    return at(cx + radius * Math.sin(angle), cy - radius * Math.cos(angle));
  };
  return `M${point(from)}A${radius} ${radius} 0 ${to - from > 180 ? 1 : 0} 1 ${point(to)}`;
}

/** Lines through a point at equal angles. With three of them it's a simple snowflake. */
export function flake(cx: number, cy: number, radius: number, lines = 3) {
  return Array.from({ length: lines }, (_, index) => {
    const angle = (index * Math.PI) / lines;
    const [dx, dy] = [radius * Math.sin(angle), radius * Math.cos(angle)];
    return `M${at(cx - dx, cy - dy)}L${at(cx + dx, cy + dy)}`;
  }).join('');
}

/** A star with four hollow sides. */
export const sparkle = (cx: number, cy: number, r: number) =>
  [
    `M${at(cx, cy - r)}`,
    `Q${at(cx + r * 0.2, cy - r * 0.2)} ${at(cx + r, cy)}`,
    `Q${at(cx + r * 0.2, cy + r * 0.2)} ${at(cx, cy + r)}`,
    `Q${at(cx - r * 0.2, cy + r * 0.2)} ${at(cx - r, cy)}`,
    `Q${at(cx - r * 0.2, cy - r * 0.2)} ${at(cx, cy - r)}z`,
  ].join('');

/** A fan with four curved blades. */
export function fan(cx: number, cy: number, r: number) {
  const blade = [0, 0, -0.55, -0.3, -0.6, -1, 0.05, -1, 0.55, -1, 0.4, -0.45, 0, 0].map((value) => value * r);
  const turned = (sin: number, cos: number) => {
    const points = [0, 2, 4, 6, 8, 10, 12].map((i) => {
      const [x, y] = [blade[i]!, blade[i + 1]!];
      return at(cx + x * cos - y * sin, cy + x * sin + y * cos);
    });
    return `M${points[0]}C${points.slice(1, 4).join(' ')}C${points.slice(4).join(' ')}`;
  };
  return turned(0, 1) + turned(1, 0) + turned(0, -1) + turned(-1, 0);
}

/** Short lines that leave a centre on all sides. */
export function rays(cx: number, cy: number, from: number, to: number, count = 8) {
  return Array.from({ length: count }, (_, index) => {
    const angle = (index * 2 * Math.PI) / count;
    const [x, y] = [Math.sin(angle), Math.cos(angle)];
    return `M${at(cx + from * x, cy + from * y)}L${at(cx + to * x, cy + to * y)}`;
  }).join('');
}
