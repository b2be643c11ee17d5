import { foodCategoryId, type FoodCategoryName } from '../model/records/foodCategories';

/** The suitable mode of a TarNix compartment for each food, and the temperature for the pro variant. */
const needs: readonly (readonly [food: FoodCategoryName, mode: string, celsius: number])[] = [
  ['FISH', 'ZERO_FRESH', -1],
  ['MEAT', 'ZERO_FRESH', 0],
  ['POULTRY', 'ZERO_FRESH', 0],
  ['PASTA', 'QUICK_COOL', 2],
  ['COLD_CUTS', 'CHEESES', 3],
  ['CHEESES', 'CHEESES', 3],
  ['VEGETABLES', 'FRUIT_VEG', 5],
  ['FRUIT', 'FRUIT_VEG', 5],
];
/** Foods whose temperatures differ by more than this can't share a compartment. */
const MOST_DEGREES_APART = 2;

/** Suggestions for each food and each compatible pair. The lower temperature applies. */
export const tarNixTable = needs.flatMap(([food, mode, celsius], index) => {
  const companions = needs.slice(index + 1).filter(([, , other]) => other - celsius <= MOST_DEGREES_APART);
  return [null, ...companions.map(([other]) => foodCategoryId(other))].flatMap((category2) =>
    [`REF.VISUAL_TAR_NIX.${mode}`, `${celsius}°C`].map((suggestion) => ({
      category1: foodCategoryId(food),
      category2,
      suggestion,
    })),
  );
});

/**
 * The temperature for the largest group of compatible foods. Of two equal groups the colder one is used, since it
 * spoils first.
 */
export function tarNixAdvice<Id>(categories: readonly Id[]) {
  const wanted = needs.flatMap(([food, , celsius]) =>
    categories.filter((id) => id === foodCategoryId(food)).map((id) => ({ id, celsius })),
  );
  const groups = wanted.map((coldest, index) =>
    wanted.slice(index).filter(({ celsius }) => celsius - coldest.celsius <= MOST_DEGREES_APART),
  );
  const largest = groups.reduce((best, group) => (group.length > best.length ? group : best), []);
  const categoriesInTarNix = largest.map(({ id }) => id);
  return {
    suggestedTemp: largest[0]?.celsius ?? 0,
    categoriesInTarNix,
    categoriesToMove: categories.filter((id) => !categoriesInTarNix.includes(id)),
  };
}
