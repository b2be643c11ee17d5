import type { Drawing } from '@/media/appliances/model/Drawing';
import { blue, deepBlue, mist, steel } from '@/media/appliances/model/palette';
import { faint, flat, placed, solid, stroke } from '@/media/appliances/model/pen';
import { box, ring } from '@/media/icons/model/shapes';
import { BasketPositions, type BasketPosition } from '../model/dishPlacer';
import { crockery, type CrockeryName } from './crockery';

interface Pose {
  degrees?: number;
  scale?: number;
  /** How far its lower part is hidden behind the basket's front. */
  sinks?: number;
  /** It takes the whole width of the basket. */
  isAlone?: boolean;
}

const upsideDown = { degrees: 180, scale: 0.95 };
const largeBowl = { degrees: 165, scale: 1.2, sinks: 4, isAlone: true };

/**
 * How each item is placed in the basket: the open side faces down, so that no water collects in it. Plates aren't
 * rotated.
 */
const poses: { readonly [Name in CrockeryName]?: Pose } = {
  SAUCEPAN: { degrees: 180, scale: 1.2, sinks: 4, isAlone: true },
  FRYING_PAN: { degrees: 282, scale: 0.95, sinks: 2 },
  OVEN_DISH: { degrees: 100, scale: 0.9 },
  SOUP_BOWL: { degrees: 160, scale: 0.8, sinks: 3 },
  SALAD_BOWL: largeBowl,
  DINNER_PLATE: { scale: 0.95 },
  WINE_GLASS: upsideDown,
  TUMBLER: upsideDown,
  MUG: { degrees: 180, scale: 0.8, sinks: 4 },
  CUTLERY: { degrees: 90, scale: 0.7, sinks: 7 },
  LADLE: { degrees: 66, scale: 1.1, sinks: 12, isAlone: true },
  MIXING_BOWL: largeBowl,
  FOOD_BOX: { degrees: 180, scale: 0.9, sinks: 2, isAlone: true },
};

interface Basket {
  /** The height of the line on which the items stand. */
  floor: number;
  /** The upper edge of the basket's front, which covers the items' lower part. */
  rim: number;
  color: string;
  hasWheels?: boolean;
}

const baskets: Record<BasketPosition, Basket> = {
  [BasketPositions.UP]: { floor: 92, rim: 72, color: mist },
  [BasketPositions.DOWN]: { floor: 96, rim: 78, color: blue, hasWheels: true },
  [BasketPositions.THIRD]: { floor: 94, rim: 84, color: mist },
};

const wires = (top: number, bottom: number) =>
  Array.from({ length: 9 }, (_, index) => `M${12 + index * 12} ${top}V${bottom}`);

/** A basket seen from the front, with the item at its position and similar ones beside it. */
export function basketDrawing(position: BasketPosition, name: CrockeryName): Drawing {
  const { floor, rim, color, hasWheels } = baskets[position];
  const { isAlone, sinks = 0, ...pose } = poses[name] ?? {};
  const standing = (x: number) => placed({ x, y: floor - 30 + sinks, ...pose }, crockery[name]);
  return [
    stroke(steel, 2, ...wires(rim - 34, floor), `M10 ${rim - 34}h100`),
    isAlone ? [] : faint(0.3, standing(29), standing(91)),
    standing(60),
    stroke(color, 2.6, ...wires(rim, floor)),
    solid(color, box(7, rim - 2.5, 106, 5, 2.5), box(9, floor, 102, 5, 2.5)),
    hasWheels
      ? [
          solid(deepBlue, ring(26, floor + 9, 6), ring(94, floor + 9, 6)),
          flat(steel, ring(26, floor + 9, 2), ring(94, floor + 9, 2)),
        ]
      : [],
  ];
}
