/*
 * Builds the drawing of an open cabinet from a list of compartments. The compartments are first
 * stacked into places that fill the inside exactly, then each place is filled with shelves of food
 * or with drawers. Outlines and highlighting are drawn over the contents, so the order within the
 * lists matters.
 */
import type { Drawing } from '@/media/appliances/model/Drawing';
import { display, feet, housing, lamp, stream } from '@/media/appliances/model/fittings';
import { drifts } from '@/media/appliances/model/motions';
import {
  blue,
  coral,
  cream,
  deepBlue,
  green,
  orange,
  pale,
  steel,
  water,
  white,
  yellow,
} from '@/media/appliances/model/palette';
import { detail, faint, fineLine, flat, placed, stroke } from '@/media/appliances/model/pen';
import { box, flake, ring } from '@/media/icons/model/shapes';
import { isRoom } from '../../model/RefrigeratorStatus';
import type { TemperatureDirection } from '../../model/TemperatureDirection';

export interface Compartment {
  zone: string;
  isFrozen: boolean;
}

interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * The room for all compartments, in the drawing's units; the places below always end at its right
 * and lower edges.
 */
const INSIDE: Place = { x: 31, y: 16, width: 54, height: 90 };
/**
 * The gap between neighbouring compartments.
 */
const WALL = 2.5;
/** The relative height of each compartment. Rooms are side by side in one compartment. */
const shares: Record<string, number | undefined> = { fridge: 6, upper: 6, freezer: 3.6, lower: 3.6 };
/**
 * For compartments without an entry above, such as rooms.
 */
const DRAWER_SHARE = 1.7;
/**
 * The least height of a shelf or drawer, except in a compartment that is lower than this itself.
 */
const SHELF = 17;

// The food is drawn with its bottom at y = 0.
const milk = [detail(white, 'M-3 0v-8l1.6-2.4v-2h2.8v2L3-8v8z'), flat(blue, box(-2.3, -6.5, 4.6, 3.5, 0))];
const jar = detail(orange, box(-3, -8, 6, 8, 1.5));
const cheese = detail(yellow, 'M-5 0v-5l10-3v8z');
const apple = [detail(coral, ring(0, -4, 4)), stroke(green, 1.8, 'M0-8.5l2-2')];
const cabbage = detail(green, ring(0, -4.5, 4.5));
export const groceries = { milk, jar, cheese, apple, cabbage };
const shelves = [
  [milk, jar, cheese],
  [apple, cabbage, milk],
  [cheese, apple, jar],
];

/**
 * Divides the height evenly: 55.3 gives three floors of about 18.4. A height below 17 still gives
 * one floor, so no compartment stays empty.
 */
function floorsOf({ y, height }: Place) {
  const count = Math.max(1, Math.floor(height / SHELF));
  return Array.from({ length: count }, (_, index) => ({ top: y + (index * height) / count, tall: height / count }));
}

/**
 * Three things per floor, at 11, 27 and 43 from the left, which is symmetrical in the full width
 * of 54. The remainder lets the three rows repeat on higher cabinets.
 */
const food = (place: Place): Drawing =>
  floorsOf(place).map(({ top, tall }, floor) => [
    shelves[floor % shelves.length]!.map((thing, index) =>
      placed({ x: place.x + 11 + index * 16, y: top + tall }, thing),
    ),
    fineLine(`M${place.x} ${top + tall}h${place.width}`),
  ]);

/**
 * The snowflake needs a drawer higher than 17, or it would run into the handle.
 */
const drawers = ({ x, width, ...place }: Place, isFrozen: boolean): Drawing =>
  floorsOf({ x, width, ...place }).map(({ top, tall }) => [
    detail(isFrozen ? water : pale, box(x + 2, top + 2, width - 4, tall - 4, 2)),
    stroke(deepBlue, 1.8, `M${x + width / 2 - 5} ${top + 5.5}h10`),
    isFrozen && tall > SHELF ? stroke(white, 1.5, flake(x + width / 2, top + tall / 2 + 2.5, 4)) : [],
  ]);

function placesOf(compartments: readonly Compartment[]) {
  const rooms = compartments.filter(({ zone }) => isRoom(zone));
  const [top, ...below] = compartments.filter(({ zone }) => !isRoom(zone)).map((one) => [one]);
  // The first compartment that isn't a room goes on top, all rooms share the second floor, and the
  // rest follow in the given order. Empty floors are dropped, so they take no height.
  const floors = [top ?? [], rooms, ...below].filter((floor) => floor.length > 0);
  const shareOf = ([first]: readonly Compartment[]) => shares[first?.zone ?? ''] ?? DRAWER_SHARE;
  const heightOf = (some: typeof floors) => some.reduce((sum, floor) => sum + shareOf(floor), 0);
  // One WALL is added because each floor gives one up at its lower end, including the last. For
  // fridge and freezer the unit is 92.5 / 9.6, about 9.64: the fridge is 55.3 high, the freezer
  // starts at 73.8 and ends at 106, the lower edge of the inside.
  const unit = (INSIDE.height + WALL) / heightOf(floors);
  return floors.flatMap((floor, index) =>
    floor.map((compartment, column) => {
      // The same trick sideways: two rooms have a step of 28.25 and a width of 25.75, so the
      // second ends at 85.
      const step = (INSIDE.width + WALL) / floor.length;
      const y = INSIDE.y + heightOf(floors.slice(0, index)) * unit;
      return {
        ...compartment,
        x: INSIDE.x + column * step,
        y,
        width: step - WALL,
        height: shareOf(floor) * unit - WALL,
      };
    }),
  );
}

/**
 * Two chevrons to the right of the inside, orange and moving up for a rise, blue and moving down
 * otherwise.
 */
function arrows(direction: TemperatureDirection) {
  const isUp = direction === 'increasing';
  const at = (y: number) =>
    stroke(isUp ? orange : blue, 2.4, `M93 ${y}l3.5 ${isUp ? -3.5 : 3.5} 3.5 ${isUp ? 3.5 : -3.5}`);
  return stream(drifts(0, isUp ? -16 : 16), at(48), at(68));
}

/**
 * A drawing of an open cabinet with its zones, one of them highlighted. Arrows show whether its temperature is rising
 * or falling.
 */
export const openCabinet = (
  compartments: readonly Compartment[],
  lit?: string,
  direction?: TemperatureDirection,
): Drawing => [
  feet(37, 80, 110),
  housing(27, 3, 64, 107, 7),
  display(49, 6.5, 18, 6.5),
  lamp(35, 9.8),
  placesOf(compartments).map(({ zone, isFrozen, ...place }) => {
    const outline = box(place.x, place.y, place.width, place.height, 3);
    // Above 20.4 an unfrozen compartment has open shelves; lower ones, such as rooms beneath a
    // fridge, look like drawers.
    const hasShelves = !isFrozen && place.height > SHELF * 1.2;
    // The white veil comes after the contents to pale them, and only if another zone is
    // highlighted. Without a highlighted zone nothing is veiled.
    return [
      flat(isFrozen ? steel : cream, outline),
      hasShelves ? food(place) : drawers(place, isFrozen),
      lit && zone !== lit ? faint(0.62, flat(white, outline)) : [],
      zone === lit ? stroke(blue, 2.4, outline) : fineLine(outline),
    ];
  }),
  direction ? arrows(direction) : [],
];
