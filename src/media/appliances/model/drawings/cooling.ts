/*
 * Draws refrigerators, a freezer and a wine cellar, each as a housing with an open view of its
 * contents. The falling snow and the stocked pane are built once while the module loads and shared
 * by several drawings. The wine cellar has no snow and shows a warm glow instead.
 */
import { box, flake, ring } from '../../../icons/model/shapes.ts';
import { display, drop, feet, gleam, housing, lamp, litPane, stream } from '../fittings.ts';
import { drifts, glows, turns } from '../motions.ts';
import {
  blue,
  coral,
  cream,
  crust,
  deepBlue,
  green,
  orange,
  pale,
  steel,
  tint,
  water,
  white,
  wine,
  yellow,
} from '../palette.ts';
import { atWork, detail, faint, fineLine, flat, line, moving, placed, stroke } from '../pen.ts';

/**
 * The flakes keep to the sides: the left ones reach x = 21.5 and the right ones start at 98. That
 * clears the refrigerator, the widest housing they are used with, which spans 27 to 93.
 */
const snow = stream(
  drifts(0, 14, 4),
  stroke(blue, 1.8, flake(16, 36, 5), flake(104, 70, 4)),
  stroke(blue, 1.8, flake(18, 72, 3.5), flake(103, 30, 5)),
);

/**
 * Starts at 0, 0 so that placed can move and enlarge it with the food: at scale 1.25 the pane
 * becomes 27.5 by 55.
 */
const larder = box(0, 0, 22, 44, 3);
/** A pane of 22 by 44, with food behind it. */
const pantry = [
  flat(tint, larder),
  atWork(flat(cream, larder)),
  detail(white, 'M3.5 21V11l2-3V5h3v3l2 3v10z'),
  flat(blue, box(4.2, 13, 5.6, 4.5, 0)),
  detail(orange, box(13, 13, 6, 8, 1.5)),
  detail(yellow, 'M11 39v-6l8.5-3v9z'),
  detail(coral, ring(7.5, 34.5, 4.5)),
  stroke(green, 1.8, 'M7.5 29.5l2-2.5'),
  fineLine('M0 21h22M0 39h22', larder),
];

const handle = (x: number, y: number, width: number, height: number) => detail(steel, box(x, y, width, height, 2));

export const refrigerator = () => [
  feet(37, 83, 108),
  housing(27, 6, 66, 102, 7),
  line('M58 6v60M27 66h66M27 87h66'),
  display(33, 17, 18, 7),
  detail(pale, box(34, 30, 14, 22, 3)),
  flat(blue, drop(41, 42.5, 3.2)),
  stroke(deepBlue, 2, 'M54 32v22M62 32v22'),
  placed({ x: 66, y: 14 }, pantry),
  handle(44, 71, 32, 4),
  handle(44, 92, 32, 4),
  snow,
];

export const oneDoorRefrigerator = () => [
  feet(44, 76, 108),
  housing(35, 6, 50, 102, 8),
  display(54, 13, 20, 7),
  placed({ x: 50, y: 26, scale: 1.25 }, pantry),
  handle(40.5, 38, 4, 30),
  line('M35 96h50'),
  lamp(43, 102),
  snow,
];

const frost = box(47, 26, 33, 72, 4);

/**
 * The two drawers of 18 fill the pane from y = 62 down to its end at 98. The turning flake is
 * centred at 44, the middle of the free part from 26 to 62. Each of its strokes crosses the
 * centre, so three of them at 0, 60 and 120 degrees make six arms.
 */
export const freezer = () => [
  feet(42, 78, 108),
  housing(33, 8, 54, 100, 7),
  display(53, 14, 20, 7),
  lamp(41, 17.5),
  handle(38, 42, 4, 28),
  flat(water, frost),
  [62, 80].map((y) => [detail(pale, box(47, y, 33, 18, 3)), stroke(deepBlue, 2, `M58 ${y + 5}h11`)]),
  line(frost),
  moving(
    turns(63.5, 44, 12),
    [0, 60, 120].map((degrees) =>
      placed({ x: 63.5, y: 44, degrees }, stroke(white, 2, 'M0-12v24M-3-10l3 3 3-3M-3 10l3-3 3 3')),
    ),
  ),
  snow,
];

const cellar = box(36, 22, 46, 78, 3);
/**
 * y is the top of the shelf, on which the lying bottle ends exactly: it starts at y - 9 and the
 * steps of 2.8, 3.4 and 2.8 lead back to y. The shelves in wineCellar are 18.5 apart.
 */
const bottle = (y: number, color: string, foil: string) => [
  detail(color, `M42 ${y - 9}h19q4 0 6 2.8h10v3.4H67q-2 2.8-6 2.8H42a2 2 0 0 1-2-2v-5a2 2 0 0 1 2-2z`),
  flat(white, box(46, y - 7.5, 10, 6, 1)),
  flat(foil, box(71, y - 5.5, 5.5, 2, 0)),
  detail(crust, box(36, y, 46, 3.5, 0)),
];

export const wineCellar = () => [
  feet(39, 81, 107),
  housing(30, 8, 60, 99, 6),
  display(49, 11.5, 20, 7),
  lamp(39, 15),
  litPane(cellar, '#C98B4B'),
  atWork(moving(glows(5), faint(0.85, flat(cream, cellar)))),
  bottle(37, wine, yellow),
  bottle(55.5, green, white),
  bottle(74, coral, white),
  bottle(92.5, wine, yellow),
  gleam(39, 24),
  line(cellar),
  stroke(deepBlue, 2, 'M86 48v24'),
];
