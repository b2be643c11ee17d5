import { iconFamily } from '../iconRows.ts';

/** What the survey of a person's taste in wine asks about. */
export const taste = iconFamily(
  { size: 48, viewBox: true, paint: { from: 'color', or: 'currentColor' } },
  {
    TasteDarkChocolate: 'tabler:chocolate',
    TasteMilkChocolate: 'tabler:milk',
    TasteWhiteChocolate: 'tabler:candy',
    TasteNutChocolate: 'tabler:acorn',
    TasteFruitChocolate: 'tabler:cherry',
    TasteNoChocolate: 'tabler:candy-off',
    TasteEspresso: 'coffee',
    TasteCappuccino: 'tabler:coffee',
    TasteLatte: 'tabler:milkshake',
    TasteNoCoffee: 'tabler:coffee-off',
    TasteBlackTea: 'emoji_food_beverage',
    TasteGreenTea: 'tabler:leaf',
    TasteHerbalTea: 'tabler:flower',
    TasteFruitTea: 'tabler:apple',
    TasteNoTea: 'tabler:cup-off',
    TasteBeginner: 'tabler:mood-smile',
    TasteExpert: 'tabler:glass-full',
  },
);
