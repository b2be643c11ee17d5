/*
 * Holds the drawings of the crockery as lists of shapes, in which later shapes lie over earlier
 * ones. Small helpers build the forms that several items share. CrockeryDrawing shows a drawing by
 * itself, and basketDrawing moves, turns and scales it into a basket, which works because all are
 * centred at the origin.
 */
import { box, oval, ring } from '@/media/icons/model/shapes';
import type { Drawing } from '@/media/appliances/model/Drawing';
import {
  coral,
  crust,
  deepBlue,
  green,
  pale,
  shade,
  steel,
  water,
  white,
  yellow,
} from '@/media/appliances/model/palette';
import { detail, fineLine, solid, stroke, tube } from '@/media/appliances/model/pen';

const rim = (halfWidth: number, y: number) => `M${-halfWidth} ${y}h${2 * halfWidth}`;
/**
 * The upper edge lies half the depth above the centre, and a half ellipse closes the shape below.
 * For a width of 22 and a depth of 20 the edge runs from -22 to 22 at y -10, the lowest point is
 * at y 10, and the foot covers 9.5 to 13.5.
 */
const bowl = (color: string, band: string, halfWidth: number, depth: number) => [
  solid(color, `M${-halfWidth} ${-depth / 2}h${2 * halfWidth}a${halfWidth} ${depth} 0 0 1 ${-2 * halfWidth} 0z`),
  fineLine(`M${-halfWidth * 0.86} ${-depth / 2 + 5}h${halfWidth * 1.72}`),
  detail(band, box(-halfWidth * 0.36, depth / 2 - 0.5, halfWidth * 0.72, 4, 1.5)),
];
const plate = (color: string, radius: number) => [
  solid(white, ring(0, 0, radius)),
  detail(color, ring(0, 0, radius * 0.68)),
];
/**
 * Listed before the body of an item, so that the body covers the end of the handle.
 */
const handle = (color: string, d: string) => tube(color, 3, d);

/** Drawings of crockery, centred at (0, 0) and at most 60 units wide. */
export const crockery = {
  SAUCEPAN: [handle(deepBlue, 'M16-6h15'), solid(steel, box(-22, -12, 38, 25, 5)), fineLine(rim(19, -6))],
  FRYING_PAN: [handle(coral, 'M12-2l18-7'), solid(deepBlue, 'M-26-5h40l-6 12h-28z')],
  OVEN_DISH: [solid(white, box(-30, -9, 60, 6, 3)), solid(coral, 'M-25-4h50l-4 16h-42z')],

  SOUP_BOWL: bowl(white, coral, 22, 20),
  SALAD_BOWL: bowl(green, white, 28, 26),

  DINNER_PLATE: plate(pale, 27),
  DESSERT_PLATE: plate(yellow, 20),

  WINE_GLASS: [
    fineLine('M0 4v19'),
    solid(water, 'M-10-25h20c3 18-1 29-10 29s-13-11-10-29z'),
    stroke(white, 2, 'M-6-19q-1 10 2 15'),
    solid(white, box(-11, 21, 22, 4, 2)),
  ],
  TUMBLER: [solid(water, 'M-13-19h26l-4 38h-18z'), stroke(white, 2, 'M-8-13l2 22')],
  MUG: [handle(white, 'M12-8h4a6 6 0 0 1 6 6v2a6 6 0 0 1-6 6h-4'), solid(yellow, box(-15, -16, 28, 32, 4))],

  CUTLERY: [
    handle(steel, 'M-12-2v24M12-4v26'),
    solid(steel, 'M-18-24v14a6 6 0 0 0 12 0v-14l-3 12v-12h-6v12z', oval(12, -14, 6, 10)),
  ],
  LADLE: [handle(shade, 'M14-24l-14 32'), solid(steel, 'M-18 6h28a14 13 0 0 1-28 0z')],

  MIXING_BOWL: bowl(steel, shade, 29, 28),
  FOOD_BOX: [solid(pale, 'M-24-8h48l-3 22h-42z'), solid(green, box(-27, -14, 54, 7, 2.5))],
  WOODEN_BOARD: [solid(crust, box(-19, -26, 38, 52, 6)), detail(white, ring(0, -18, 3)), fineLine('M-9-4v20M3-8v26')],
} satisfies Record<string, Drawing>;

/**
 * Taken from the keys, so a new drawing is also a new name that isCrockery accepts.
 */
export type CrockeryName = keyof typeof crockery;
