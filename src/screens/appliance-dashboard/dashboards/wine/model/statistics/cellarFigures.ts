/*
 * Computes the figures of a cellar's statistics from its wines alone, without any state, so the
 * same code serves the present list and one recreated for an earlier time. Nearly all figures
 * weigh a wine by its quantity; only the average rating counts each rated wine once. The wines are
 * split by type once, and both the bottles and the grapes per type come from that split.
 */
import type { WineBottle } from '@/services/model/records/wineRecords';
import { otherGrapeType, wineTypes, WineTypesGraphId, type WineType } from '../wineEnums';

export interface GrapeEntry {
  /**
   * The name of the first grape, or `otherGrapeType`.
   */
  grape: string;
  bottles: number;
  /**
   * The type to which the count was limited, or "ALL" for the whole cellar.
   */
  type: WineType | 'ALL';
}

export interface TypeEntry {
  type: WineType | 'ALL';
  bottles: number;
  graphId: number;
}

type Wines = readonly WineBottle[];

const sum = (wines: Wines, of: (wine: WineBottle) => number) => wines.reduce((total, wine) => total + of(wine), 0);
const bottlesOf = (wines: Wines) => sum(wines, ({ quantity }) => quantity);

/** A wine's first grape, which stands for all of them. Wines without known grapes are counted as "other". */
export const grapeOf = ({ grapes }: Pick<WineBottle, 'grapes'>): string => [grapes].flat()[0] || otherGrapeType;

/** The number of bottles by a property, in descending order. Values without bottles are left out. */
function countBy(wines: Wines, keyOf: (wine: WineBottle) => string): [key: string, bottles: number][] {
  const counts = new Map<string, number>();
  for (const wine of wines) counts.set(keyOf(wine), (counts.get(keyOf(wine)) ?? 0) + wine.quantity);
  // An empty key, such as a missing country, is dropped along with its bottles. Equal counts stay
  // in the order in which their keys first occurred.
  return [...counts].filter(([key, bottles]) => key && bottles > 0).sort(([, a], [, b]) => b - a);
}

const grapesIn = (wines: Wines, type: GrapeEntry['type']) =>
  countBy(wines, grapeOf).map(([grape, bottles]): GrapeEntry => ({ grape, bottles, type }));

/** The figures in a cellar's statistics. */
export function cellarFigures(wines: Wines) {
  // A rating of 0 means unrated and mustn't lower the average: 4, 0 and 5 give 4.5, not 3.
  const rated = wines.filter(({ rating }) => rating > 0);
  // A wine whose type isn't in `wineTypes` still counts in the total, but in none of these groups.
  const byType = wineTypes.map((type) => [type, wines.filter((wine) => wine.type === type)] as const);
  return {
    bottles: bottlesOf(wines),
    /** In euros. */
    value: sum(wines, ({ price, quantity }) => (price ?? 0) * quantity),
    averageVote: rated.length > 0 ? sum(rated, ({ rating }) => rating) / rated.length : 0,
    types: byType.map(([type, ofType]): TypeEntry => ({
      type,
      bottles: bottlesOf(ofType),
      graphId: WineTypesGraphId[type],
    })),
    countries: countBy(wines, ({ country }) => country).map(([country, bottles]) => ({ country, bottles })),
    grapes: grapesIn(wines, 'ALL'),
    grapesAndTypes: Object.fromEntries(byType.map(([type, ofType]) => [type, grapesIn(ofType, type)])),
  };
}

export type CellarFigures = ReturnType<typeof cellarFigures>;
