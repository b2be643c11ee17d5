import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { iconFamily } from '../iconRows.ts';

/** A tenth larger than the others, because it looks smaller at the same size. */
const cheese = (motif: string) => ({ motif, place: 35.2 });

/** The categories of food. */
export const food = iconFamily(
  { size: 40, viewBox: true, paint: { from: 'fill', or: 'currentColor' } },
  {
    FoodItems: 'grocery',
    AgedCheese: cheese('tabler:cheese'),
    SoftCheese: cheese('tabler:cylinder'),
    Bread: 'tabler:bread',
    Chicken: 'tabler:meat',
    ColdCuts: 'tabler:sausage',
    DairyProduct: 'tabler:milk',
    Drinks: 'tabler:bottle',
    Eggs: 'tabler:eggs',
    Fish: 'tabler:fish',
    Fruit: 'tabler:apple',
    FruitAndVegetables: 'tabler:carrot',
    Leftovers: 'tabler:soup',
    Meat: 'tabler:grill',
    Pasta: 'tabler:wheat',
    Pickles: 'tabler:pepper',
    Sweets: 'tabler:ice-cream-2',
    Wine: 'tabler:glass-full',
    Yogurt: 'tabler:bowl-spoon',

    CalendarSvg: { motif: 'calendar_month', paint: { from: 'color', or: colors.mineShaft } },
    Barcode: { motif: 'tabler:barcode', paint: { from: 'fill', or: colors.mineShaft } },
  },
);
