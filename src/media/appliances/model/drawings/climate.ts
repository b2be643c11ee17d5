import { arc, box, fan, flake, rays, ring } from '../../../icons/model/shapes.ts';
import type { Drawing } from '../Drawing.ts';
import { display, feet, housing, lamp, shadow, stream } from '../fittings.ts';
import { drifts, spreads, turns } from '../motions.ts';
import {
  blue,
  coral,
  deepBlue,
  glass,
  green,
  ink,
  mist,
  orange,
  shade,
  steel,
  tint,
  white,
  yellow,
} from '../palette.ts';
import { atWork, detail, faint, fineLine, flat, line, moving, placed, solid, stroke, tube, when } from '../pen.ts';

/** Centred on 0, 0: 104 wide and 38 high. */
const wallUnit = [
  faint(0.12, flat(ink, box(-49, -12, 102, 35, 11))),
  housing(-52, -19, 104, 38, 9),
  stroke(shade, 1.6, 'M-42-12h50'),
  display(22, -11, 19),
  lamp(-42, -1),
  line('M-52 6h104'),
  when(['idle', 'offline', 'faulty'], detail(steel, box(-41, 10, 82, 5, 2.5))),
  atWork(flat(ink, box(-42, 9.5, 84, 7, 2.5)), detail(white, 'M-41 15h82l3 6h-88z')),
];

const coolSign = stroke(blue, 2, flake(0, 0, 6.5));
const warmSign = [flat(orange, ring(0, 0, 3.6)), stroke(orange, 1.8, rays(0, 0, 6, 8))];

const breeze = (y: number, color: string, sign: Drawing) =>
  stream(
    drifts(0, 10),
    [stroke(color, 3, `M28 ${y}q0 12-8 20M60 ${y}v14M92 ${y}q0 12 8 20`), placed({ x: 60, y: y + 26 }, sign)],
    stroke(color, 3, `M44 ${y + 2}q0 15-5 26M76 ${y + 2}q0 15 5 26`),
  );

const remote = placed(
  { x: 60, y: 92, degrees: 14 },
  solid(white, box(-8, -16, 16, 32, 4)),
  flat(tint, box(-4.5, -12, 9, 9, 1.5)),
  flat(coral, ring(0, 3, 2.4)),
  stroke(shade, 2.2, 'M-3 10h.1M3 10h.1'),
);

const airConditionerWith = (color: string, sign: Drawing) => [
  placed({ x: 60, y: 41 }, wallUnit),
  when(['idle', 'offline', 'faulty'], remote),
  breeze(72, color, sign),
];
export const airConditioner = () => airConditionerWith(blue, coolSign);
export const heatingAirConditioner = () => airConditionerWith(coral, warmSign);

const groupWith = (color: string) => [
  placed({ x: 70, y: 32, scale: 0.82 }, wallUnit),
  placed({ x: 50, y: 70, scale: 0.82 }, wallUnit),
  stream(
    drifts(0, 9),
    stroke(color, 3, 'M26 95q0 9-6 15M58 95q0 9 2 16M101 57q0 9 6 15'),
    stroke(color, 3, 'M42 95q0 9-2 16M74 95q0 9 6 15'),
  ),
];
export const airConditionerGroup = () => groupWith(blue);
export const heatingAirConditionerGroup = () => groupWith(coral);

const rotor = (x: number, y: number, radius: number, color: string) => [
  solid(glass, ring(x, y, radius)),
  moving(turns(x, y, 1.8), flat(color, fan(x, y, radius - 3))),
  detail(white, ring(x, y, radius / 6)),
];

const leaf = (x: number, y: number, degrees: number) =>
  placed({ x, y, degrees }, detail(green, 'M-5 4c-1-7 4-10 11-9 0 7-4 11-11 9z'), stroke(white, 1, 'M-2 2l4-4'));

export const airPurifier = () => [
  shadow(32),
  housing(36, 32, 48, 77, 13),
  detail(deepBlue, box(44, 29, 32, 6, 3)),
  flat(tint, ring(60, 54, 17)),
  atWork(flat(green, ring(60, 54, 17))),
  rotor(60, 54, 13.5, white),
  line('M36 76h48'),
  [84, 91, 98].map((y) => stroke(mist, 2.4, ...[46, 53, 60, 67, 74].map((x) => `M${x} ${y}h.1`))),
  stream(
    drifts(0, -7),
    [stroke(blue, 2.6, 'M49 23q-1-8-8-13M71 23q1-8 8-13'), leaf(95, 30, 0)],
    [stroke(blue, 2.6, 'M60 22V8'), leaf(25, 34, -80)],
  ),
];

export const airScanner = () => [
  shadow(34, 104),
  solid(deepBlue, 'M46 90h28l5 13H41z'),
  housing(27, 28, 66, 66, 22),
  solid(glass, ring(59, 61, 23)),
  stroke(green, 4, arc(59, 62, 16, -115, -25)),
  stroke(yellow, 4, arc(59, 62, 16, -5, 45)),
  stroke(coral, 4, arc(59, 62, 16, 65, 115)),
  stroke(white, 2.4, 'M59 63l-8-6'),
  flat(white, ring(59, 63, 3.2)),
  lamp(59, 76),
  stream(
    spreads(60, 61),
    stroke(blue, 2.6, arc(60, 61, 50, 68, 112), arc(60, 61, 50, 248, 292)),
    stroke(blue, 2.6, arc(60, 61, 57, 65, 115), arc(60, 61, 57, 245, 295)),
  ),
];

const arrow = (x: number, y: number, way: 1 | -1) =>
  `M${x - 5 * way} ${y}h${10 * way}m${-4 * way}-4l${4 * way} 4 ${-4 * way} 4`;

export const ventilation = () => [
  shadow(38, 102),
  [40, 66].map((y) => [solid(steel, box(15, y, 90, 16, 2)), fineLine(`M20 ${y}v16M100 ${y}v16`)]),
  housing(25, 24, 70, 72, 8),
  rotor(59, 57, 24, tint),
  faint(0.6, stroke(white, 1.2, ring(59, 57, 14))),
  lamp(34, 88),
  stroke(shade, 1.6, 'M70 88h15'),
  atWork(
    moving(drifts(5, 0), stroke(blue, 2.2, arrow(8, 48, 1), arrow(112, 48, 1))),
    moving(drifts(-5, 0), stroke(coral, 2.2, arrow(8, 74, -1), arrow(112, 74, -1))),
  ),
];

const heatPumpWith = (color: string, sign: Drawing) => [
  feet(24, 86, 103),
  tube(coral, 2.5, 'M100 76h6a5 5 0 0 1 5 5v23'),
  tube(blue, 2.5, 'M96 88h4a4 4 0 0 1 4 4v12'),
  housing(9, 36, 89, 67, 7),
  rotor(42, 69.5, 26, tint),
  faint(0.6, stroke(white, 1.2, ring(42, 69.5, 11), ring(42, 69.5, 19))),
  line('M74 36v67'),
  display(78, 44, 16, 7),
  placed({ x: 85.5, y: 65, scale: 0.8 }, sign),
  stroke(shade, 1.6, 'M80 83h11M80 88h11M80 93h11'),
  stream(
    drifts(0, -7),
    stroke(color, 2.6, 'M32 28c-4-4 4-7 0-12M72 28c-4-4 4-7 0-12'),
    stroke(color, 2.6, 'M52 28c-4-4 4-7 0-12'),
  ),
];
export const heatPump = () => heatPumpWith(coral, warmSign);
export const coolingHeatPump = () => heatPumpWith(blue, coolSign);
