import type { WineBottle } from '@/services/model/records/wineRecords';
import { positionData } from '../../model/positions';
import { getWinePosition } from '../../model/wineTexts';

/** A single bottle on a shelf. */
export interface RackBottle {
  key: string;
  wine: WineBottle;
}

interface Shelf {
  /** A text key. Bottles without a position follow on a last shelf, if there are any. */
  title: string;
  /** The number of all bottles. */
  count: number;
  bottles: readonly RackBottle[];
  /** The number of bottles that don't fit into the drawing. */
  hidden: number;
}

const bottlesOf = (wine: WineBottle): RackBottle[] =>
  Array.from({ length: wine.quantity }, (_, index) => ({ key: `${wine.id}-${index}`, wine }));

const NOWHERE = 'WC.WINE_LIST.NO_SHELF';

/** The wines with bottles on the shelf of this title. */
export const winesOn = (shelf: string, wines: readonly WineBottle[]) =>
  wines.filter(({ position, quantity }) => quantity > 0 && (getWinePosition(position) || NOWHERE) === shelf);

/** The shelves from top to bottom, each with at most `room` bottles. */
export function shelvesOf(wines: readonly WineBottle[], room: number): Shelf[] {
  const shelves = [...positionData.map(({ title }) => title), NOWHERE].map((title) => {
    const here = winesOn(title, wines);
    const count = here.reduce((sum, { quantity }) => sum + quantity, 0);
    const bottles = here.slice(0, room).flatMap(bottlesOf).slice(0, room);
    return { title, count, bottles, hidden: count - bottles.length };
  });
  return shelves.filter(({ title, count }) => title !== NOWHERE || count > 0);
}
