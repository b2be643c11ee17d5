/*
 * Pairs, under keys such as "OV", a static outline with a moving part and the movement that
 * belongs to it. Everything is plain data, built once when the module loads; nothing here draws or
 * animates. Both parts use the same coordinates, so a movement that names a point has to agree
 * with the drawing: the fan of "AP" is drawn around 12, 9, and its `turns` repeats 12, 9. Outlines
 * and movements that several entries need are shared constants, so a change to one of them reaches
 * each entry that uses it.
 */
import type { Movement } from './Animation.ts';
import { box, fan, flake, ring } from './shapes.ts';

export interface WorkingAnimation {
  /**
   * One string of path data may hold several separate strokes, each starting with its own `M`.
   */
  still: string[];
  /**
   * Drawn in place on the full grid, not relative to the point in `movement`. Whoever shifts the
   * shape has to shift that point as well.
   */
  moving: string[];
  movement: Movement;
  /** Whether the moving part is an area instead of lines. */
  isFilled?: boolean;
}

/**
 * Centred on the grid: 4.75 + 14.5 = 19.25 leaves 4.75 on the right, and 2.75 + 18.5 = 21.25
 * leaves 2.75 below. The lines `M4.75 17.75h14.5` in "NC" and "WC" span exactly this width and
 * have to follow it.
 */
const front = box(4.75, 2.75, 14.5, 18.5);
/**
 * The circle reaches from 7 to 17 across and from 8.75 to 18.75 down. "TD" and "WM" turn around
 * its centre, 12, 13.75, and share this very array, so it must not be mutated.
 */
const roundDoor = [front, 'M7.5 6h3', ring(12, 13.75, 5)];
/**
 * Gives one wavy line for each x, with `y` as its lower end; the curve is relative and ends 4
 * units higher at the same x. For example, `warmth(15.75, 10, 12, 14)` draws three lines from
 * 15.75 up to 11.75, whose middle is 13.75, the centre of the round door.
 */
const warmth = (y: number, ...places: number[]) => places.map((x) => `M${x} ${y}c-1.25-1.5 1.25-2.5 0-4`);
/**
 * In SVG, y grows downwards, so the negative value points up.
 */
const rises = { drifts: [0, -2] } satisfies Movement;
/**
 * A radius of 5 stays below half the width, 5.75, so `box` doesn't reduce it, and a straight edge
 * of 1.5 units remains at the top and bottom. The feet of "WH" start at its lower edge, 21.25.
 */
const tank = box(6.25, 2.75, 11.5, 18.5, 5);

/** Icons of working appliances on a grid of 24 units: the static part, and the animated one. */
export const workingAnimations: Record<string, WorkingAnimation> = {
  AC: {
    still: [box(2.75, 4.75, 18.5, 7.5), 'M6.5 9h11'],
    moving: ['M7 15.5v3.5M12 15.5v3.5M17 15.5v3.5'],
    movement: { drifts: [0, 2.5] },
  },
  AP: {
    still: [box(5.25, 2.75, 13.5, 18.5, 2), 'M8.5 16h7M8.5 18.5h7'],
    moving: [fan(12, 9, 5)],
    movement: { turns: [12, 9] },
    isFilled: true,
  },
  AS: {
    still: [box(5.25, 5.25, 13.5, 13.5, 2)],
    moving: ['M8.5 10.5c1.2-1 2.3-1 3.5 0s2.3 1 3.5 0M8.5 14c1.2-1 2.3-1 3.5 0s2.3 1 3.5 0'],
    movement: { glows: true },
  },
  ATW: {
    still: [box(2.75, 2.75, 18.5, 18.5), ring(12, 12, 6.5)],
    moving: [fan(12, 12, 5)],
    movement: { turns: [12, 12] },
    isFilled: true,
  },
  BL: {
    still: ['M7 3.25h10l-1 10.5H8zM8 13.75l-1.25 7.5h10.5L16 13.75M16.75 5.5h2.5a1 1 0 0 1 1 1V9a1 1 0 0 1-1 1h-2.9'],
    moving: ['M10 10.75l4-2.5M10 8.25l4 2.5'],
    movement: { turns: [12, 9.5], seconds: 1 },
  },
  DW: {
    still: [box(3.25, 3.25, 17.5, 17.5), 'M3.25 7.75h17.5M6.5 5.5h2'],
    moving: ['M8.5 11v2.5M12 11v2.5M15.5 11v2.5'],
    movement: { drifts: [0, 3] },
  },
  ERV: {
    still: [box(2.75, 4.25, 18.5, 15.5), 'M6.5 15.75h11'],
    moving: ['M7.5 10.25h8M13 7.75l2.5 2.5-2.5 2.5'],
    movement: { drifts: [3, 0] },
  },
  FRE: {
    still: [box(5.75, 2.75, 12.5, 18.5)],
    moving: [flake(12, 12, 3.5)],
    movement: { turns: [12, 12], seconds: 8 },
  },
  HO: {
    still: ['M9.25 2.75h5.5v5.5l5.5 4.5H3.75l5.5-4.5z'],
    moving: warmth(21, 8, 12, 16),
    movement: rises,
  },
  HW: { still: [tank], moving: warmth(15.5, 10, 14), movement: rises },
  IH: {
    still: [box(2.75, 2.75, 18.5, 18.5), ring(12, 12, 5.5)],
    moving: [ring(12, 12, 2.5)],
    movement: { glows: true },
  },
  IN: {
    still: [box(4.75, 2.75, 14.5, 15.5), 'M8.5 18.25v3M15.5 18.25v3'],
    moving: ['M12.75 6l-3 4.5h4.5l-3 4.5'],
    movement: { glows: true },
  },
  KT: {
    still: ['M6.25 9.25h9l1 12h-11zM6 12L3.25 9.25h3M15.5 11.25h3.25a1 1 0 0 1 1 1v4.5a1 1 0 0 1-1 1h-2.75'],
    moving: warmth(7, 8.75, 12.75),
    movement: rises,
  },
  MW: {
    still: [box(2.75, 5.25, 18.5, 13.5), 'M16.75 5.25v13.5M19 9v.01M19 12v.01'],
    moving: ['M6 10.5c1.25-1 2.5-1 3.75 0s2.5 1 3.75 0M6 14c1.25-1 2.5-1 3.75 0s2.5 1 3.75 0'],
    movement: { glows: true },
  },
  NC: {
    still: [front, 'M4.75 17.75h14.5M12 2.75V6'],
    moving: ['M12 6v3.25M12 9.25l-4 3.5c-.5.45-.2 1 .4 1h7.2c.6 0 .9-.55.4-1z'],
    movement: { swings: [12, 5] },
  },
  OV: {
    still: [box(3.25, 3.25, 17.5, 17.5), 'M3.25 8h17.5M7 5.6v.01M17 5.6v.01M7 18h10'],
    moving: warmth(15.5, 9, 12, 15),
    movement: rises,
  },
  REF: {
    still: [box(5.75, 2.75, 12.5, 18.5), 'M5.75 14.5h12.5M9 17.25v1.25'],
    moving: [flake(12, 8.5, 2.75)],
    movement: { turns: [12, 8.5], seconds: 8 },
  },
  TD: { still: roundDoor, moving: warmth(15.75, 10, 12, 14), movement: { turns: [12, 13.75], seconds: 5 } },
  TO: {
    still: [box(2.75, 9.25, 18.5, 10, 1.5), 'M6 19.25v1.5M18 19.25v1.5'],
    moving: warmth(7, 8, 12, 16),
    movement: rises,
  },
  TV: {
    still: [box(2.75, 4.25, 18.5, 12.5), 'M8.75 20h6.5'],
    moving: ['M10.25 7.75l5 2.75-5 2.75z'],
    movement: { glows: true },
  },
  WC: {
    still: [front, 'M4.75 17.75h14.5'],
    moving: ['M9.25 6.25h5.5v1.5a2.75 2.75 0 0 1-5.5 0zM12 10.5v3.25M10.25 14h3.5'],
    movement: { swings: [12, 14] },
  },
  WH: { still: [tank, 'M10 21.25v1M14 21.25v1'], moving: warmth(15.5, 10, 14), movement: rises },
  WM: {
    still: roundDoor,
    moving: ['M8.75 14c1.1-.9 2.15-.9 3.25 0s2.15.9 3.25 0M12 10.75v.01'],
    movement: { turns: [12, 13.75], seconds: 4 },
  },
};
