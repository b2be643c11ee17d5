import { foodCategoryId, type FoodCategoryName } from '../model/records/foodCategories';

/** The mode of a TarNix room that suits a food, and the degrees of the pro variant. */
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
/** Foods further apart than this don't share a drawer. */
const MOST_DEGREES_APART = 2;

/** Each food alone, and each pair that gets along: the colder one decides. */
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

/** The degrees for the largest group of the food that gets along; of two such groups the colder, which spoils first. */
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
