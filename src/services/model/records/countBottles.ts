import type { WineBottle } from './wineRecords';

/** What the home is told of a cellar. */
export const countBottles = (wines: readonly WineBottle[] = []) => ({
  bottles: wines.reduce((sum, { quantity }) => sum + quantity, 0),
  wines: wines.length,
});
