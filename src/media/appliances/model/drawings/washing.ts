/*
 * Builds the pictures of washing machines, dryers, combinations of the two, a dishwasher and a
 * garment cabinet. The order of the shapes is the order of painting, so contents come after their
 * background and before the outline that covers their edges. Round doors are composed from a drum,
 * `porthole` and `frontLoader`; drum and door are drawn around 0, 0 until `placed` moves them,
 * along with the origins of their motions. Parts in `atWork` and `stream` are left out in the
 * other states, while the laundry itself stays visible, without turning.
 */
import { arc, box, rays, ring, sparkle } from '../../../icons/model/shapes.ts';
import type { Drawing } from '../Drawing.ts';
import { bubbles, display, drop, feet, gleam, housing, knob, lamp, stream, wisps } from '../fittings.ts';
import { drifts, rises, rocks, turns } from '../motions.ts';
import {
  blue,
  coral,
  cream,
  deepBlue,
  green,
  ink,
  orange,
  pale,
  shade,
  steel,
  tint,
  water,
  white,
  yellow,
} from '../palette.ts';
import { atWork, detail, faint, fineLine, flat, line, moving, placed, solid, stroke } from '../pen.ts';

const shirt = (color: string) => detail(color, 'M-4-8l-7 3.5 2.5 6 3-1.2V9h11V.3l3 1.2 2.5-6L4-8a4.2 4.2 0 0 1-8 0z');
const sock = (color: string) => [detail(color, 'M-3-9h7v9l-6 7a3.8 3.8 0 0 1-5.5-5L-3-2z'), fineLine('M-3-5.5h7')];

/**
 * The clothes are placed first and then get one shared motion, so the whole load turns as a single
 * layer around the centre of the drum, once in `seconds`.
 */
const load = (shirtColor: string, sockColor: string, seconds: number) =>
  moving(
    turns(0, 0, seconds),
    faint(0.22, stroke(ink, 1.5, rays(0, 0, 17.5, 17.6, 18))),
    placed({ x: 10, y: 3, scale: 0.8, degrees: -20 }, sock(sockColor)),
    placed({ x: -5.5, y: 5, scale: 0.95, degrees: -24 }, shirt(shirtColor)),
  );

const pane = ring(0, 0, 21);
/**
 * Four half waves of 10.5 span the pane from -21 to 21, and the arc of radius 21 closes the shape
 * along the lower rim. It must change with the radius of `pane`.
 */
const suds = 'M-21-1q5.25-4 10.5 0t10.5 0 10.5 0 10.5 0A21 21 0 1 1-21-1z';
const sloshes = rocks(0, 0, 14, 3);

/**
 * The water is painted twice: in full behind the clothes, and at an opacity of 0.25 in front of
 * them, so that they seem to be immersed. Both use `sloshes`, which keeps the two surfaces in
 * step.
 */
const wetDrum = [
  flat(pale, pane),
  atWork(moving(sloshes, flat(water, suds))),
  load(coral, yellow, 3),
  atWork(
    moving(
      sloshes,
      faint(0.25, flat(water, suds)),
      bubbles([-15, -3, 3], [-10, -5, 2], [14, -1, 2.6], [9, -8, 1.6], [2, 14, 1.6], [9, 12, 1.1]),
    ),
  ),
];

const warmDrum = [
  flat(cream, pane),
  atWork(flat('#FFCF8A', pane)),
  load(blue, green, 4),
  atWork(moving(turns(0, 0, 2), stroke(coral, 2, arc(0, 0, 14, -50, 20), arc(0, 0, 9.5, -10, 45)))),
];

/**
 * The drum goes between the frame and the outline of the pane. The reflections come last, so they
 * stay on top of the moving laundry and don't turn with it.
 */
const porthole = (rim: string, drum: Drawing) => [
  solid(rim, ring(0, 0, 27.5)),
  drum,
  line(pane),
  faint(0.8, stroke(white, 2, arc(0, 0, 16.5, -62, -28))),
  stroke(white, 2.2, arc(0, 0, 24.3, 76, 104)),
];

/**
 * The door is drawn around 0, 0 and placed here, but the plinth is painted as it is and needs
 * canvas coordinates. The housing ends at 12 + 95 = 107, which is where `feet` expects the body to
 * end by default.
 */
const frontLoader = (door: Drawing, plinth: Drawing) => [
  feet(33, 87),
  housing(22, 12, 76, 95, 7),
  line('M22 31h76'),
  detail(pale, box(28, 17.5, 18, 8, 2)),
  fineLine('M34 22.5h6'),
  knob(58, 21.5, 5.5),
  display(70, 17.5, 21),
  placed({ x: 60, y: 66 }, door),
  plinth,
];

export const washingMachine = () =>
  frontLoader(porthole(blue, wetDrum), [stroke(shade, 1.4, box(81, 95, 9, 7, 2)), lamp(31, 99)]);

export const dryer = () =>
  frontLoader(porthole(orange, warmDrum), [stroke(shade, 1.6, 'M29 95h10M29 98.5h15M29 102h22'), lamp(87, 99)]);

const washesAndDries = [
  flat(blue, drop(32, 99, 3)),
  flat(orange, ring(86, 98, 2.4)),
  stroke(orange, 1.2, rays(86, 98, 4, 5)),
];
export const washerDryer = () => frontLoader(porthole(deepBlue, wetDrum), washesAndDries);
export const dryingWasherDryer = () => frontLoader(porthole(deepBlue, warmDrum), washesAndDries);

/**
 * With both drums at work this gives eight layers, the most that `layersOf.test.ts` accepts: three
 * static ones, two for the upper drum and three for the lower one. One more separate motion would
 * exceed that.
 */
export const laundryCentre = () => [
  feet(42, 78, 109),
  housing(32, 4, 56, 105),
  placed({ x: 60, y: 27.5, scale: 0.68 }, porthole(orange, warmDrum)),
  line('M32 50h56M32 63h56'),
  display(51, 53, 18, 7),
  knob(41, 56.5, 3.2),
  lamp(78, 56.5),
  placed({ x: 60, y: 86, scale: 0.68 }, porthole(blue, wetDrum)),
];

const tub = box(28, 39, 64, 57, 5);
const plate = (x: number, color: string) => [
  detail(color, ring(x, 80, 9.5)),
  faint(0.35, stroke(ink, 1, ring(x, 80, 5.5))),
];
/**
 * `x` is the left edge of a cup that is 10 wide, so the handle starts at x + 10. The bottom is at
 * 61, just above the upper rack at 62.
 */
const cup = (x: number, color: string) => [
  fineLine(`M${x + 10} 52h1a3 3 0 0 1 0 6h-1`),
  detail(color, `M${x} 61v-8a4 4 0 0 1 4-4h2a4 4 0 0 1 4 4v8z`),
];
const rack = (y: number) =>
  stroke(deepBlue, 1.6, `M32 ${y - 4}v4h56v-4`, ...[40, 48, 56, 64, 72, 80].map((x) => `M${x} ${y}v-3`));

/**
 * The plates are listed from right to left, since they are 19 wide but only 11 apart and each one
 * overlaps the one before. The water has its bottom at 95, the fixed edge of `rises`: its height
 * shrinks from 15 to 6, so the surface sinks from 80 to 89 and comes back.
 */
export const dishwasher = () => [
  feet(32, 88),
  housing(20, 14, 80, 93, 7),
  line('M20 32h80'),
  lamp(30, 23),
  detail(steel, 'M40 20h26v3a4 4 0 0 1-4 4H44a4 4 0 0 1-4-4z'),
  display(73, 19, 19),
  flat(tint, tub),
  cup(35, coral),
  cup(53, yellow),
  detail(white, 'M73 61v-5a5 5 0 0 1 10 0v5z'),
  fineLine('M78 51v-6m-3 0h6'),
  rack(62),
  [plate(76, white), plate(65, yellow), plate(54, white), plate(43, white)],
  rack(90),
  atWork(moving(rises(95), faint(0.5, flat(blue, 'M29 80q5-4 10.3 0t10.3 0 10.4 0 10.4 0 10.3 0 10.3 0v15H29z')))),
  stream(
    drifts(0, -10, 1.6),
    [stroke(blue, 2, 'M36 70l-1.5-3M60 69v-3.5M84 70l1.5-3'), bubbles([49, 47, 2], [70, 68, 2.2])],
    [stroke(blue, 2, 'M48 69l-.7-3.5M72 49l.7-3'), bubbles([34, 48, 1.6], [86, 50, 2.4], [67, 50, 1.4])],
  ),
  line(tub),
  stroke(shade, 1.6, 'M48 101.5h24'),
];

const wardrobe = box(39, 22, 42, 68, 4);

/**
 * The garment swings around 60, 29, a point on the rail, so the hook stays in place while the hem
 * moves. The wardrobe's outline is drawn last, over the fill and the steam.
 */
export const garmentCabinet = () => [
  feet(43, 77, 108),
  housing(33, 6, 54, 102),
  display(51, 10.5, 18, 7),
  lamp(42, 14),
  flat(tint, wardrobe),
  atWork(flat(water, wardrobe)),
  stroke(deepBlue, 2, 'M39 29h42'),
  moving(
    rocks(60, 29, 5, 3),
    fineLine('M60 38v-6a2.8 2.8 0 1 0-2.8-2.8'),
    detail(coral, 'M55 37l-8 3.5-3.5 22 5 1 2.5-14V72h18V49.5l2.5 14 5-1-3.5-22-8-3.5z'),
    detail(white, 'M55 36.5l5 4.5 5-4.5 1.5 5-4 2.5-2.5-3-2.5 3-4-2.5z'),
    stroke(white, 1.8, 'M60 50v.1M60 57v.1M60 64v.1'),
  ),
  wisps(white, 85, 47, 56, 65, 74),
  atWork(flat(yellow, sparkle(75.5, 35, 3.5))),
  gleam(42, 31),
  line(wardrobe),
  stroke(shade, 1.6, 'M46 97h28M46 101h28'),
];
