/*
 * Builds pictures of a robot vacuum cleaner for several situations, as lists of shapes painted
 * from back to front. They share one body, drawn in canvas coordinates, and some add a station
 * that is drawn around 0, 0 and moved by `placed`. Motions are attached to the shapes here, but
 * `layersOf` drops them in other states than working.
 */
import { arc, box, oval, rays, ring, sparkle } from '../../../icons/model/shapes.ts';
import { lamp, shadow, stream } from '../fittings.ts';
import { drifts, glows, rocks, spreads, sways } from '../motions.ts';
import { blue, coral, deepBlue, green, ink, pale, shade, steel, water, white, yellow } from '../palette.ts';
import { atWork, flat, line, moving, placed, solid, stroke } from '../pen.ts';
import { crumbs } from './others.ts';

const body = () => [
  shadow(48, 91),
  stroke(ink, 1.6, rays(24, 85, 0, 9, 7), rays(96, 85, 0, 9, 7)),
  solid(deepBlue, 'M15 60v12c0 11 20 19 45 19s45-8 45-19V60z'),
  flat(ink, 'M44 82q16 3 32 0v5q-16 3-32 0z'),
  stroke(water, 2, 'M54 85.8h.1M66 85.8h.1'),
  solid(white, oval(60, 60, 45, 19)),
  stroke(shade, 1.4, 'M24 62c6 7 20 11 36 11s30-4 36-11'),
  solid(blue, 'M47 45v7c0 3.5 6 6 13 6s13-2.5 13-6v-7z'),
  solid(steel, oval(60, 45, 13, 5.5)),
  lamp(60, 65.5, 2.8),
];

export const robotVacuum = () => [
  moving(sways(6, 0, 4), body()),
  stream(drifts(0, -8, 1.6), crumbs([36, 101], [66, 104], [84, 99]), crumbs([48, 103], [76, 102])),
  atWork(flat(yellow, sparkle(100, 32, 7), sparkle(20, 36, 5))),
];

/**
 * The top of the floor plate is y 0 and the column rises to -62. Placed at y 78 with scale 1.05,
 * the column's top comes to 78 - 65.1 = 12.9.
 */
const dock = () => [
  solid(steel, box(-22, -62, 44, 62, 9)),
  solid(pale, box(-14, -53, 28, 28, 6)),
  solid(shade, 'M-30 0h60v5a3 3 0 0 1-3 3h-54a3 3 0 0 1-3-3z'),
];
/**
 * In the station's coordinates: it spans y -50 to -27, within the pale panel from -53 to -25, so
 * it must be placed together with the dock.
 */
const bolt = 'M2-50l-8 13h6l-2 10 8-13h-6z';

/** The robot charging in its station. */
export const dockedRobot = () => [
  placed({ x: 60, y: 78, scale: 1.05 }, dock(), moving(glows(2), flat(green, bolt))),
  placed({ x: 11, y: 30, scale: 0.82 }, body()),
];

/** The robot returning to its station. */
export const homewardRobot = () => [
  placed({ x: 92, y: 92, scale: 0.8 }, dock(), flat(green, bolt)),
  placed({ x: -6, y: 36, scale: 0.7 }, moving(drifts(30, 0, 3.2), body())),
];

/** The robot playing a sound, so that it can be found. */
export const callingRobot = () => [
  body(),
  stream(spreads(60, 44), stroke(coral, 3, arc(60, 44, 18, -50, 50)), stroke(coral, 3, arc(60, 44, 28, -50, 50))),
];

/**
 * The disc and its mark get the same motion object, so they end up in one layer. The mark isn't
 * moved, so its path has to be centred on 96, 26 itself.
 */
const sign = (color: string, mark: string) => moving(glows(2), solid(color, ring(96, 26, 15)), stroke(white, 4, mark));

export const pausedRobot = () => [body(), sign(deepBlue, 'M91.5 20v12M100.5 20v12')];

/** The robot when it's stuck. */
export const stuckRobot = () => [
  moving(rocks(60, 88, 2.5, 1.2), body()),
  line('M28 104h14M78 104h14'),
  sign(coral, 'M96 18v9M96 33.5v.1'),
];
