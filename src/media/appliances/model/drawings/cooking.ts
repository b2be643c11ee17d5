/*
 * Draws ovens, fryers, a hob, a hood and a food probe as lists of parts, from the back to the
 * front. Where there is a window, its outline is a path string that is used several times: litPane
 * lights it, the food is painted over it, and in most cases a line traces it. Glow and hot
 * elements appear through atWork, while steam comes from wisps or wispsIn. The helpers for the
 * cavity, the toast, the cooking zones and the fryer basket are shared inside the module, and
 * hoodWith also serves callers that bring their own light.
 */
import { box, oval, ring } from '../../../icons/model/shapes.ts';
import type { Drawing } from '../Drawing.ts';
import { display, feet, gleam, housing, knob, lamp, litPane, shadow, stream, wisps, wispsIn } from '../fittings.ts';
import { glows, spreads, sways } from '../motions.ts';
import {
  blue,
  coral,
  cream,
  crust,
  deepBlue,
  glass,
  green,
  ink,
  mist,
  orange,
  shade,
  steel,
  white,
  yellow,
} from '../palette.ts';
import { atWork, detail, faint, fineLine, flat, line, moving, placed, solid, stroke, tube } from '../pen.ts';

/** The inside of an oven, which glows between its elements. */
const cavity = (outline: string, elements: string) => [
  litPane(outline, orange),
  atWork(moving(glows(), faint(0.8, flat(yellow, outline)))),
  faint(0.5, stroke(mist, 2, elements)),
  atWork(stroke(coral, 2, elements)),
  line(outline),
];

/**
 * The food comes after cavity, so that it lies in front of the glow. The dish ends at y = 91, just
 * above the rack line at 92.5, and both stay inside the cavity, which spans 52 to 98.
 */
export const oven = () => [
  feet(28, 92),
  housing(16, 16, 88, 91, 7),
  line('M16 36h88'),
  knob(30, 26, 5),
  display(47, 21.5, 26, 9),
  knob(89, 26, 5),
  detail(steel, box(27, 41, 66, 5, 2.5)),
  cavity(box(25, 52, 70, 46, 5), 'M38 57.5h44'),
  detail(crust, 'M39 83c1-9 10-12 21-12s20 3 21 12z'),
  stroke(cream, 1.8, 'M51 75.5l-2 3.5M60 74.5v4M69 75.5l2 3.5'),
  detail(white, 'M36 82h48l-4 9H40z'),
  stroke(shade, 1.2, 'M46 85v3M53 85v3M60 85v3M67 85v3M74 85v3'),
  stroke(steel, 1.6, 'M29 92.5h62'),
  wisps(white, 72, 43, 77),
  gleam(29, 56),
];

/**
 * Used twice: litPane lights this shape at the start, and line traces it again after the cup and
 * steam, so that the edge stays on top.
 */
const chamber = box(16, 39, 64, 48, 5);

/**
 * The cup and its handle span x 38 to 61.5, so a sway of 4 keeps them over the plate, which
 * reaches from 26 to 70. The dots of the keypad are 5.5 apart, which puts the middle column at
 * 98.5, right above the knob.
 */
export const microwave = () => [
  feet(22, 98, 95),
  housing(8, 31, 104, 64, 7),
  litPane(chamber, '#FFDF7E'),
  detail(steel, oval(48, 81, 22, 3)),
  moving(
    sways(4, 0, 5),
    tube(coral, 1.4, 'M55 66h2a4.5 4.5 0 0 1 0 9h-2'),
    detail(coral, 'M38 62h18v13a5 5 0 0 1-5 5h-8a5 5 0 0 1-5-5z'),
    stroke(white, 2, 'M42 67v6'),
  ),
  wisps(orange, 57, 39, 48, 57),
  gleam(20, 43),
  line(chamber, 'M86 31v64'),
  display(90, 39, 17),
  stroke(shade, 3, 'M93 54h.1m5.4 0h.1m5.4 0h.1M93 60h.1m5.4 0h.1m5.4 0h.1'),
  knob(98.5, 73, 6),
  stroke(blue, 3, 'M94 86h9'),
];

/**
 * The origin is the middle of the slice's bottom edge. With y fixed at 81, the toast stands on the
 * rack line that toasterOven draws at 82, and the lower element at 86 remains visible below.
 */
const toast = (x: number) =>
  placed(
    { x, y: 81 },
    solid(crust, 'M-8 0v-11a4.5 4.5 0 0 1 2-8.5h12a4.5 4.5 0 0 1 2 8.5V0z'),
    flat(cream, 'M-5-2.5v-10a2.2 2.2 0 0 1 0-4.3H5a2.2 2.2 0 0 1 0 4.3v10z'),
  );

export const toasterOven = () => [
  feet(24, 96, 98),
  housing(11, 36, 98, 62, 12, coral),
  cavity(box(19, 50, 63, 40, 5), 'M30 55.5h41M27 86h47'),
  toast(39),
  toast(62),
  stroke(steel, 1.6, 'M23 82h55'),
  detail(white, box(27, 41.5, 47, 4.5, 2.2)),
  gleam(22, 54),
  [51, 67, 83].map((y) => knob(94, y, 5, white)),
  wisps(mist, 28, 42, 58, 74),
];

/**
 * The path after the ring is a small cross: h5 ends right of the centre, the move of -2.5, -2.5
 * goes back above it, and v5 crosses the first line at x, y.
 */
const zone = (x: number, y: number, radius: number) =>
  stroke(mist, 1.6, ring(x, y, radius), `M${x - 2.5} ${y}h5m-2.5-2.5v5`);

/**
 * The pan of radius 17.5 is painted after the heat, so of the ring of radius 21 beneath it just a
 * glowing rim shows. The zone at 82, 71 carries no pan and shows its rings in full. The slider's
 * coral part covers 21 of its 32 while at work.
 */
export const hob = () => [
  shadow(46, 109),
  housing(10, 14, 100, 92, 8, glass),
  gleam(15, 19),
  [zone(84, 35, 12), zone(34, 76, 10), zone(82, 71, 15)],
  atWork(
    moving(
      glows(),
      stroke(coral, 3, ring(82, 71, 15), ring(41, 41, 21)),
      stroke(orange, 2.5, ring(82, 71, 9.5)),
      flat(yellow, ring(82, 71, 4.5)),
    ),
  ),
  tube(crust, 3.5, 'M53 53l8 8'),
  solid(shade, ring(41, 41, 17.5)),
  flat(ink, ring(41, 41, 14)),
  flat(white, 'M33 35c3-5 9-4 12-2s7 4 6 9-5 5-8 7-9 2-11-3-1-7 1-11z'),
  flat(yellow, ring(41, 41, 4.5)),
  stroke(mist, 2, 'M44 97h32M35 97h.1M85 97h.1'),
  atWork(stroke(coral, 2.4, 'M44 97h21')),
  lamp(22, 97),
];

/**
 * hoodWith is declared further down, which works because this body runs when hood is called, not
 * while the module loads. The light starts at y = 56, the lower edge of the hood, and seconds is
 * left undefined.
 */
export const hood = () => hoodWith(atWork(faint(0.8, flat(cream, 'M26 56h68l14 52q-48 8-96 0z'))));

/** A hood with the given light, and steam that rises in so many seconds. */
export const hoodWith = (light: Drawing, seconds?: number) => [
  light,
  shadow(28, 109),
  housing(46, 6, 28, 26, 2),
  stroke(shade, 1.6, 'M53 13h12M53 17.5h12'),
  flat(white, 'M46 30h28l32 17H14z'),
  flat(steel, 'M69 30h5l32 17H94z'),
  line('M46 30h28l32 17H14z'),
  solid(deepBlue, box(12, 47, 96, 9, 2.5)),
  stroke(white, 2.2, 'M53 51.5h.1M60 51.5h.1M67 51.5h.1'),
  lamp(98, 51.5, 1.8),
  wispsIn(seconds, mist, 76, [48, 60, 72]),
  line('M40 95h-5M80 95h5'),
  solid(coral, 'M40 90h40v13a7 7 0 0 1-7 7H47a7 7 0 0 1-7-7z'),
  solid(white, box(56, 81, 8, 5, 2), 'M38 90q4-5 22-5t22 5z'),
  faint(0.7, stroke(white, 2, 'M45 96v6')),
];

/**
 * The stick is drawn upright around the point where it enters the roast, then tilted by 22
 * degrees. This takes its lamp from 0, -43 to about 83, 36, close to the 84, 33 from which the
 * waves spread, so another tilt needs new waves.
 */
export const probe = () => [
  shadow(46, 108),
  solid(white, 'M10 96h100q-4 11-16 11H26q-12 0-16-11z'),
  solid('#C9764A', 'M24 96c-4-16 6-30 30-30s42 8 42 30z'),
  solid('#F5A79B', 'M24 96c-4-14 1-26 12-26s16 12 14 26z'),
  stroke(cream, 1.6, 'M32 90c-2-8 1-13 5-12s5 6 4 11M60 72q6 9 5 20M78 76q5 7 5 16'),
  detail(green, 'M88 96c0-7 6-11 13-10 0 7-6 11-13 10z'),
  placed(
    { x: 67, y: 76, degrees: 22 },
    detail(steel, 'M-2 0v-26h4V0z'),
    solid(deepBlue, box(-5.5, -50, 11, 26, 5)),
    stroke(white, 1.6, 'M-2-30h4'),
    lamp(0, -43, 2.4),
  ),
  stream(spreads(84, 33), stroke(blue, 2.4, 'M80 21a12 12 0 0 1 16 7'), stroke(blue, 2.4, 'M79 13a20 20 0 0 1 25 11')),
  wisps(mist, 60, 36, 49),
];

/**
 * Spreading the part replaces its line width with 0.9, which needs detail to return a single path
 * object here and not a list. The fry grows upwards from 0, 0, so a tilt swings its top.
 */
const fry = (length: number) => ({ ...detail(yellow, box(-2, -length, 4, length, 1)), strokeWidth: 0.9 });

/**
 * Everything follows from x and width: basket(34, 52) has its pane from 39 to 81 and its middle at
 * 60. The fries fan out from there, with dx = -9 giving one 10 long at -13.5 degrees and dx = 0,
 * painted last and thus in front, one 14 long and upright. The handle comes at the end and covers
 * their feet.
 */
const basket = (x: number, width: number) => {
  const pane = box(x + 5, 62, width - 10, 19, 4);
  const middle = x + width / 2;
  return [
    solid(deepBlue, box(x, 56, width, 45, 7)),
    litPane(pane, orange),
    moving(
      sways(0, 0.8, 0.7),
      [-9, 9, -4.5, 4.5, 0].map((dx, index) => placed({ x: middle + dx, y: 80, degrees: dx * 1.5 }, fry(10 + index))),
    ),
    fineLine(pane),
    solid(steel, box(middle - 4.5, 80, 9, 24, 4)),
  ];
};

export const airFryer = () => [
  feet(43, 77),
  housing(27, 24, 66, 83, 18),
  display(41, 36, 22, 10),
  knob(74, 41, 5.5),
  basket(34, 52),
  wisps(mist, 18, 48, 60, 72),
];

/**
 * Sits where airFryer has its display and ends at x = 69. A knob of radius 5.5 at 74 would start
 * at 68.5 and touch it, hence the knob at 79 in this model.
 */
const windowAbove = box(38, 31, 31, 19, 4);

export const airFryerWithWindow = () => [
  feet(43, 77),
  housing(27, 24, 66, 83, 18),
  litPane(windowAbove, yellow),
  fineLine(windowAbove),
  knob(79, 41, 5.5),
  basket(34, 52),
  wisps(mist, 18, 48, 60, 72),
];

/**
 * The baskets cover 19 to 58 and 62 to 101, so they leave a gap of 4 around the middle at 60.
 */
export const multiAirFryer = () => [
  feet(28, 92),
  housing(12, 30, 96, 77, 14),
  display(23, 38.5, 24, 9),
  knob(60, 43, 6),
  display(73, 38.5, 24, 9),
  basket(19, 39),
  basket(62, 39),
  wisps(mist, 23, 34, 46, 74, 86),
];
