import type { WineBottle } from './wineRecords';

/** The numbers that the home screen shows of a wine cellar. */
export const countBottles = (wines: readonly WineBottle[] = []) => ({
  bottles: wines.reduce((sum, { quantity }) => sum + quantity, 0),
  wines: wines.length,
});
