import { iconFamily } from '../iconRows.ts';

/** Drinks, what they come in, and the ways in which a refrigerator cools. */
export const drinks = iconFamily(
  { size: 48, viewBox: true, paint: { from: 'fill', or: 'currentColor' } },
  {
    DrinkBeer: 'tabler:beer',
    DrinkWhiteWine: 'tabler:glass',
    DrinkRedWine: 'tabler:glass-full',
    DrinkSparkling: 'tabler:glass-champagne',
    DrinkSoft: 'tabler:milkshake',
    DrinkWater: 'tabler:droplet',
    ContainerCan: 'tabler:cylinder',
    ContainerGlass: 'liquor',
    ContainerPlastic: 'tabler:bottle',
    CoolingNoFrost: 'tabler:snowflake-off',
    CoolingStatic: 'tabler:fridge',
    CoolingFrostFree: 'tabler:wind',
    CoolingLowFrost: 'tabler:snowflake',
  },
);
