/*
 * Draws a television, a cordless vacuum and a general appliance with a signal symbol. What the
 * appliance does at work is added through atWork and stream on top of parts that are shown
 * regardless of state. crumbs is exported, so its dots can be used by other drawings too.
 */
import { arc, box, ring, sparkle } from '../../../icons/model/shapes.ts';
import { display, feet, gleam, housing, knob, lamp, litPane, shadow, stream } from '../fittings.ts';
import { drifts, spreads, sways } from '../motions.ts';
import {
  blue,
  coral,
  crust,
  deepBlue,
  green,
  ink,
  mist,
  pale,
  shade,
  steel,
  water,
  white,
  yellow,
} from '../palette.ts';
import { atWork, detail, flat, line, moving, placed, solid, stroke, tube } from '../pen.ts';

/**
 * Nothing clips the picture in television, so its shapes have to end on this frame by themselves:
 * the hills and the meadow both stop at x = 109 and y = 84, the right and lower edges.
 */
const screen = box(11, 27, 98, 57, 2);

export const television = () => [
  shadow(40, 102),
  solid(steel, 'M54 88h12l2 9H52z'),
  solid(steel, box(38, 96, 44, 5, 2.5)),
  solid(ink, box(8, 24, 104, 65, 4)),
  litPane(screen, water),
  atWork(
    moving(sways(0, 4, 8), flat(yellow, ring(84, 47, 9))),
    moving(sways(7, 0, 10), flat(white, 'M30 47a4 4 0 0 1 0-8a6.5 6.5 0 0 1 12.5-1a4.5 4.5 0 1 1 1.5 9z')),
    flat(deepBlue, 'M40 84l28-33 16 18 8-8 17 17v6z'),
    flat(white, 'M68 51l7 8-5-1-3 4-2-4-4 1z'),
    flat(green, 'M11 70q22-14 48 2t50 3v9H11z'),
  ),
  gleam(16, 32),
  lamp(60, 86.8, 1.3),
];

/**
 * The places become dots of one flat part, so the crumbs of one call move together.
 */
export const crumbs = (...places: [x: number, y: number][]) => flat(crust, ...places.map(([x, y]) => ring(x, y, 1.6)));

/**
 * The stick is drawn upright from its joint at 0, 0 and tilted by 20 degrees, inside the same
 * swaying group as the floor head, so they stay connected. The crumbs are outside it: they drift 8
 * to the right, which takes the one at x = 14 to 22, where the head begins.
 */
export const cordlessVacuum = () => [
  shadow(34, 110, 46),
  moving(
    sways(4, 0, 2.4),
    placed(
      { x: 48, y: 102, degrees: 20 },
      tube(coral, 2.5, 'M0 0v-52'),
      tube(deepBlue, 3, 'M6-88h10a5 5 0 0 1 5 5v12a5 5 0 0 1-5 5H6'),
      solid(pale, 'M-9-76H9v18l-5 7h-8l-5-7z'),
      stroke(mist, 1.6, 'M-4-70q4 3 8 0M-3-64q3 2 6 0'),
      solid(white, box(-10, -96, 20, 21, 6)),
      lamp(0, -88),
      stroke(shade, 1.4, 'M-4-81h8'),
    ),
    solid(steel, ring(49, 99, 5)),
    solid(deepBlue, 'M22 109v-3a7 7 0 0 1 7-7h31a5 5 0 0 1 5 5v5z'),
    stroke(yellow, 2.4, 'M29 104.5h29'),
  ),
  stream(drifts(8, 0, 1.2), crumbs([9, 107], [14, 101]), crumbs([12, 108], [7, 102])),
  atWork(flat(yellow, sparkle(84, 96, 7), sparkle(97, 82, 4.5))),
];

/**
 * The symbol in the window is part of the body, whereas the waves above belong to a stream and
 * spread from 60, 30, the middle of the housing's upper edge.
 */
export const unknownAppliance = () => [
  feet(38, 82),
  housing(27, 30, 66, 77, 9),
  line('M27 48h66'),
  display(34, 35.5, 20),
  lamp(68, 39.5),
  knob(80, 39.5),
  detail(pale, box(37, 57, 46, 41, 7)),
  stroke(deepBlue, 3, arc(60, 88, 10, -45, 45), arc(60, 88, 19, -45, 45)),
  flat(deepBlue, ring(60, 87, 3)),
  stream(spreads(60, 30), stroke(blue, 2.5, arc(60, 32, 13, -40, 40)), stroke(blue, 2.5, arc(60, 32, 22, -40, 40))),
];
