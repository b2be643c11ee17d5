/*
 * Draws kettles, blenders, a chopper and a coffee maker. Vessels are built in layers: a pale
 * filling, then the contents and whatever moves in them, and the outline at the end, so that it
 * stays sharp over moving food. For this reason their shapes are constants that are used at least
 * twice. Contents often repeat the lower corners of their vessel by hand, so both have to be
 * changed together.
 */
import { box, oval, ring } from '../../../icons/model/shapes.ts';
import { bubbles, display, feet, housing, knob, lamp, shadow, stream, wisps } from '../fittings.ts';
import { drifts, rocks, sways } from '../motions.ts';
import {
  blue,
  coral,
  cream,
  crust,
  deepBlue,
  green,
  ink,
  mist,
  orange,
  pale,
  shade,
  steel,
  water,
  white,
  yellow,
} from '../palette.ts';
import { atWork, detail, faint, fineLine, flat, line, moving, solid, stroke, tube } from '../pen.ts';

/**
 * Filled first and traced only after the steel shading on the right, which follows the same curve
 * and would otherwise cover the edge.
 */
const kettleBody = 'M41 40h34c5 17 9 38 9 54a6 6 0 0 1-6 6H38a6 6 0 0 1-6-6c0-16 4-37 9-54z';
/**
 * A radius of half the width gives round ends. The water in kettle copies the lower one: its arc
 * of radius 7 starts at y = 83 and ends at 90, where the gauge ends too.
 */
const gauge = box(51, 53, 14, 37, 7);

/**
 * The handle and the spout come before the body, which covers their inner ends. The two groups of
 * bubbles are given as x, y and radius and stay within the gauge.
 */
export const kettle = () => [
  shadow(38, 110, 58),
  tube(deepBlue, 4.5, 'M76 47h10c14 0 14 34-3 39'),
  solid(white, 'M40 45H22q2 12 14 21z'),
  solid(deepBlue, ring(58, 28, 4)),
  solid(steel, 'M42 40q3-9 16-9t16 9z'),
  flat(white, kettleBody),
  flat(steel, 'M70 40h5c5 17 9 38 9 54a6 6 0 0 1-6 6c0-20-3-42-8-60z'),
  line(kettleBody),
  flat(pale, gauge),
  flat(water, 'M51 65h14v18a7 7 0 0 1-14 0z'),
  stream(drifts(0, -9, 1.2), bubbles([55.5, 79, 1.8], [60.5, 73, 1.4]), bubbles([60, 82, 1.6], [56, 72, 1.2])),
  fineLine(gauge, 'M69 62h3M69 71h3M69 80h3'),
  solid(deepBlue, box(28, 100, 60, 9, 4)),
  lamp(58, 104.5),
  wisps(mist, 36, 19, 28),
];

/** The moving content of a blender's jug, around a point. */
const whirl = (x: number, y: number) =>
  stream(
    drifts(5, 0, 0.7),
    stroke(white, 2, `M${x - 10} ${y - 8}q9 4 18 0M${x - 4} ${y + 7}q4 2 8 0`),
    stroke(white, 2, `M${x - 7} ${y}q7 3 14 0`),
  );

const jug = 'M36 20h46l-7 52H45l-5-43z';

/**
 * The drink and the fruit share one moving group and rock together around 60, 60. whirl brings its
 * own motion and therefore stays outside that group. The jug's line follows afterwards and covers
 * the edge where the drink tilts against it.
 */
export const blender = () => [
  feet(45, 75),
  tube(deepBlue, 3.5, 'M80 29h7a5 5 0 0 1 5 6l-3 17a7 7 0 0 1-7 6h-5'),
  flat(pale, jug),
  moving(
    rocks(60, 60, 1.5, 0.4),
    flat('#FA8A9B', 'M42 40q9-4 18 0t18.5 0l-4 31h-29z'),
    flat(yellow, ring(53, 62, 2.6), ring(68, 47, 2.2)),
    flat(coral, ring(65, 64, 3), ring(51, 47, 2.4)),
  ),
  whirl(60, 54),
  line(jug),
  fineLine('M71 27h5M72 33h3'),
  solid(deepBlue, box(53, 9, 14, 7, 2.5), box(38, 14, 46, 6, 3)),
  solid(deepBlue, box(43, 72, 34, 6, 2)),
  solid(white, 'M44 78h32a4 4 0 0 1 4 3l5 21a4 4 0 0 1-4 5H39a4 4 0 0 1-4-5l5-21a4 4 0 0 1 4-3z'),
  knob(60, 92, 7),
  lamp(75, 99),
];

const pot = 'M32 34h56l-4 36a7 7 0 0 1-7 6H43a7 7 0 0 1-7-6z';

/**
 * The pot's side runs from x = 32 at y = 34 to 36 at y = 70, so at y = 47 it stands at about 33.4.
 * That is where the surface of the food begins, and another filling height needs a new start.
 */
export const multiBlender = () => [
  feet(38, 82),
  tube(deepBlue, 3.5, 'M87 42h7a5 5 0 0 1 5 5v11a6 6 0 0 1-6 6h-8'),
  flat(pale, pot),
  flat(orange, 'M33.5 47q13-4 26.5 0t26.5 0L84 70a7 7 0 0 1-7 6H43a7 7 0 0 1-7-6z'),
  flat(green, oval(44, 56, 2.5, 1.5), oval(75, 64, 2.5, 1.5), oval(47, 68, 2, 1.3)),
  whirl(60, 62),
  line(pot),
  solid(steel, box(53, 22, 14, 8, 2.5)),
  solid(deepBlue, box(29, 28, 62, 6, 3)),
  housing(27, 76, 66, 31, 9),
  display(35, 86, 26, 11),
  knob(76, 91.5, 7),
  wisps(mist, 20, 44, 76),
];

const bowl = 'M28 60h64v28a18 18 0 0 1-18 18H46a18 18 0 0 1-18-18z';

/**
 * Blades and food are separate groups: the blades sway sideways by 1.5 and the food up and down by
 * 2, at a different pace. The lid from y = 53 to 60 is painted late and closes the seam between
 * the bowl, which starts at 60, and the motor, which ends at 54.
 */
export const chopper = () => [
  shadow(36),
  flat(pale, bowl),
  detail(white, box(57, 60, 6, 42, 2)),
  moving(sways(1.5, 0, 0.25), detail(steel, 'M57 88H38q6 7 19 6zM63 78h19q-6 7-19 6z')),
  moving(
    sways(0, 2, 0.5),
    detail(orange, ring(39, 78, 4), ring(73, 97, 4)),
    detail(green, 'M44 99q1-7 9-6-1 7-9 6zM72 73q2-7 10-5-2 7-10 5z'),
    detail(coral, box(45, 68, 6, 6, 1.5), box(79, 86, 6, 6, 1.5)),
  ),
  line(bowl),
  solid(deepBlue, box(38, 104, 44, 5, 2.5)),
  solid(green, box(50, 14, 20, 10, 4)),
  solid(white, 'M39 54l3-23a11 11 0 0 1 11-10h14a11 11 0 0 1 11 10l3 23z'),
  stroke(shade, 1.6, 'M53 45h14'),
  lamp(60, 35, 2.6),
  solid(deepBlue, box(25, 53, 70, 7, 3.5)),
  stream(drifts(0, -3, 0.6), stroke(mist, 2, 'M19 72q-3 8 0 16'), stroke(mist, 2, 'M101 72q3 8 0 16')),
];

const beaker = 'M35 66h50l-4 38a6 6 0 0 1-6 5H45a6 6 0 0 1-6-5z';

/**
 * The whole blender is one moving group, so shaft, bell and grip keep together. Its bell ends at y
 * = 101, which leaves room for a sway of 2 above the beaker's floor at 109. The beaker's line
 * stands still and comes later, so the blender seems to be behind the glass.
 */
export const handBlender = () => [
  shadow(32),
  flat(pale, beaker),
  flat('#9AD37F', 'M36.5 80q12-4 23.5 0t23.5 0L81 104a6 6 0 0 1-6 5H45a6 6 0 0 1-6-5z'),
  moving(
    sways(0, 2, 1.6),
    detail(steel, box(57, 52, 6, 42, 0)),
    solid(steel, 'M49 101a11 10 0 0 1 22 0z'),
    solid(deepBlue, 'M52 45h16l-3 11H55z'),
    solid(white, 'M50 16a10 10 0 0 1 20 0c0 10-3 16-2 29H52c1-13-2-19-2-29z'),
    detail(coral, box(57, 14, 6, 11, 3)),
    lamp(60, 32),
  ),
  stream(
    drifts(0, -4, 0.7),
    stroke(white, 2, 'M43 88q3 3 8 3M70 97l5-2'),
    stroke(white, 2, 'M77 88q-3 3-8 3M45 96l4 2'),
  ),
  line(beaker),
  fineLine('M74 72h5'),
];

/**
 * The dark band from y = 40 to 52 is partly hidden by the housing that ends at 46, and what
 * remains looks like its shadow. The coffee runs from the filter's outlet at 62 to 80; the cup,
 * whose rim is at 79, is painted after it and takes in the end.
 */
export const coffeeMaker = () => [
  feet(36, 84),
  solid(deepBlue, box(32, 38, 56, 64, 2)),
  faint(0.35, flat(ink, box(32, 40, 56, 12, 0))),
  detail(white, 'M36 18l-1.5-8h12L45 18z'),
  detail(yellow, 'M51 18l-1.5-8h12L60 18z'),
  housing(24, 18, 72, 28, 8, coral),
  knob(36, 32, 5, white),
  display(49, 27.5, 22, 9),
  knob(83, 32, 5, white),
  tube(steel, 1.4, 'M84 49v5l13 22'),
  tube(crust, 2.5, 'M50 53H27'),
  atWork(stroke(crust, 2.6, 'M60 62v18')),
  stream(drifts(0, 9, 0.7), stroke(cream, 1.4, 'M60 68v2'), stroke(cream, 1.4, 'M60 70v2')),
  solid(steel, 'M48 46h24v8a4 4 0 0 1-4 4h-5v4h-6v-4h-5a4 4 0 0 1-4-4z'),
  tube(white, 1.2, 'M71 83h2a4 4 0 0 1 0 8h-4'),
  solid(white, 'M48 79h24v7a11 11 0 0 1-11 11h-2a11 11 0 0 1-11-11z'),
  stroke(blue, 2, 'M51 84h18'),
  wisps(white, 76, 49, 71),
  housing(24, 97, 72, 10, 4, coral),
];
