import type { WineBottle } from '@/services/model/records/wineRecords';
import { positionData } from '../../model/positions';

/** A single bottle on a shelf. */
export interface RackBottle {
  key: string;
  wine: WineBottle;
}

interface Shelf {
  /** A text key. The last shelf is for bottles without a position. */
  title: string;
  bottles: readonly RackBottle[];
  /** The number of bottles that don't fit into the drawing. */
  hidden: number;
}

const bottlesOf = (wine: WineBottle): RackBottle[] =>
  Array.from({ length: wine.quantity }, (_, index) => ({ key: `${wine.id}-${index}`, wine }));

const NOWHERE = { value: undefined, title: 'WC.WINE_LIST.NO_SHELF' };

/** The shelves from top to bottom, each with at most `room` bottles. */
export function shelvesOf(wines: readonly WineBottle[], room: number): Shelf[] {
  const known = new Set<string | undefined>(positionData.map(({ value }) => value));
  return [...positionData, NOWHERE].map(({ value, title }) => {
    const here = wines.filter(({ position }) => (known.has(position) ? position : undefined) === value);
    const count = here.reduce((sum, { quantity }) => sum + quantity, 0);
    const bottles = here.slice(0, room).flatMap(bottlesOf).slice(0, room);
    return { title, bottles, hidden: count - bottles.length };
  });
}
