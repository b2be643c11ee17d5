/*
 * Helpers for the statistics by wine type: text keys, the difference between two figures, a list
 * of types headed by their total, and bottle counts for each type.
 */
import { wineTypes, type WineType } from '../wineEnums';
import type { TypeEntry } from './cellarFigures';

/** The text keys of the types in the statistics, in order of display. */
export const WineStatsTypesText: Readonly<Record<WineType | 'ALL', string>> = {
  ALL: 'GLOBALS.GENERAL.ALL',
  RED: 'WC.VIRTUAL_WINE_STATS_TYPES.RED',
  ROSÉ: 'WC.VIRTUAL_WINE_STATS_TYPES.ROSE',
  SPARKLING: 'WC.VIRTUAL_WINE_STATS_TYPES.SPARKLING',
  WHITE: 'WC.VIRTUAL_WINE_STATS_TYPES.WHITE',
  FORTIFIED: 'WC.VIRTUAL_WINE_STATS_TYPES.FORTIFIED',
  DESSERT: 'WC.VIRTUAL_WINE_STATS_TYPES.DESSERT',
};

/** The difference to an earlier figure. */
export const getTagValues = (current: number, previous: number) => ({
  value: Math.abs(current - previous),
  isNegative: current < previous,
});

/**
 * The total comes first, with the id 0 that no single type has. It is passed in, not summed from
 * `types`.
 */
export const getWinesType = (types: readonly TypeEntry[], bottles: number): TypeEntry[] => [
  { type: 'ALL', bottles, graphId: 0 },
  ...types,
];

export function getLastMonthTotalBottlesByType(
  wines: readonly { type?: WineType; quantity?: number }[],
): Record<WineType | 'ALL', number> {
  // A missing quantity counts as 0. Red wines with 2, 3 and no quantity give 5.
  const bottlesOf = (type: WineType) =>
    wines.reduce((sum, wine) => sum + (wine.type === type ? (wine.quantity ?? 0) : 0), 0);
  const counts = wineTypes.map((type) => [type, bottlesOf(type)] as const);
  // Sums the types' counts, so bottles of a wine without a type are left out.
  const ALL = counts.reduce((sum, [, bottles]) => sum + bottles, 0);
  return { ...(Object.fromEntries(counts) as Record<WineType, number>), ALL };
}
