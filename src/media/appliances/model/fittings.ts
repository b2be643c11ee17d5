import { box, oval, ring } from '../../icons/model/shapes.ts';
import type { Drawing } from './Drawing.ts';
import { drifts, inTurn, type Motion } from './motions.ts';
import { coral, glass, green, ink, mist, shade, steel, white } from './palette.ts';
import { atWork, detail, faint, fineLine, flat, line, moving, stroke, when } from './pen.ts';

// Parts that many drawings share.

export const shadow = (halfWidth: number, y = 110, x = 60) => faint(0.12, flat(ink, oval(x, y, halfWidth, 3.5)));

/** Two feet under a body that ends at `y`, and their shadow. */
export const feet = (left: number, right: number, y = 107) => [
  shadow((right - left) / 2 + 14, y + 3.5, (left + right) / 2),
  flat(ink, box(left - 4, y - 2, 8, 6, 1.5), box(right - 4, y - 2, 8, 6, 1.5)),
];

/** A body with its right side in the shade. */
export function housing(x: number, y: number, width: number, height: number, radius = 6, color = white) {
  const outline = box(x, y, width, height, radius);
  return [
    flat(color, outline),
    faint(color === white ? 0.1 : 0.2, flat(ink, outline)),
    flat(color, box(x, y, width - 4.5, height, radius)),
    line(outline),
  ];
}

/** A status light: grey when idle, green when working, red with a fault. */
export const lamp = (x: number, y: number, radius = 2) => [
  when(['idle', 'offline'], flat(shade, ring(x, y, radius))),
  atWork(flat(green, ring(x, y, radius))),
  when(['faulty'], flat(coral, ring(x, y, radius))),
];

export function display(x: number, y: number, width: number, height = 8) {
  const [middle, dash] = [y + height / 2, (width - 12) / 2];
  const digits = `M${x + 4} ${middle}h${dash}m4 0h${dash}`;
  return [
    flat(ink, box(x, y, width, height, 2.5)),
    when(['idle', 'offline'], stroke(mist, 2, digits)),
    atWork(stroke('#8DF0C4', 2, digits)),
    when(['faulty'], stroke(coral, 2, digits)),
  ];
}

export const knob = (x: number, y: number, radius = 4.5, color = steel) => [
  detail(color, ring(x, y, radius)),
  fineLine(`M${x} ${y}l${radius * 0.45} ${-radius * 0.45}`),
];

/** The reflection on a pane of glass, at its upper left corner. */
export const gleam = (x: number, y: number) => faint(0.55, stroke(white, 1.8, `M${x} ${y + 7}l7-7M${x} ${y + 13}l4-4`));

/** A dark pane that is lit from within while the appliance works. */
export const litPane = (outline: string, light: string) => [flat(glass, outline), atWork(flat(light, outline))];

/** Two parts that alternate in one animation, only visible while the appliance is working. */
export const stream = (motion: Motion, first: Drawing, second: Drawing) =>
  atWork(moving(motion, first), moving(inTurn(motion), second));

/** Steam or heat that rises from `y`, at each of the places. */
export const wisps = (color: string, y: number, ...places: number[]) => wispsIn(undefined, color, y, places);

/** The same, rising in so many seconds. */
export function wispsIn(seconds: number | undefined, color: string, y: number, places: number[]) {
  const everyOther = (first: number) =>
    stroke(color, 2.4, ...places.filter((_, index) => index % 2 === first).map((x) => `M${x} ${y}c-4-4 4-7 0-11`));
  return stream(drifts(0, -7, seconds), everyOther(0), everyOther(1));
}

export const bubbles = (...rings: [x: number, y: number, radius: number][]) =>
  faint(0.9, flat(white, ...rings.map((place) => ring(...place))));

export const drop = (x: number, y: number, r: number) =>
  `M${x} ${y - 2 * r}q${r} ${1.2 * r} ${r} ${2 * r}a${r} ${r} 0 0 1 ${-2 * r} 0q0 ${-0.8 * r} ${r} ${-2 * r}z`;
