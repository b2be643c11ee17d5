import { iconFamily } from '../iconRows.ts';

/** The kinds of dishes that an oven's camera tells apart, and the signs of its pictures. */
export const dishes = iconFamily(
  { size: 50, viewBox: true, paint: { from: 'fill', or: 'currentColor' } },
  {
    SweetDessert: 'tabler:cake',
    PizzaSlice: 'tabler:pizza',
    VegetableDish: 'tabler:carrot',
    SavouryPie: 'tabler:chart-pie-2',
    MeatDish: 'tabler:meat',
    FishDish: 'tabler:fish',
    BreadPizzaPasta: 'tabler:bread',

    PhotoLibrary: 'photo_library',
    Timelapse: 'timelapse',
  },
);
