import { compareNames } from '@/app/core/languageTag';
import { plain } from '@/app/core/search';
import type { FoodCatalogueItem, ShoppingListItem } from '@/services/model/records/foodRecords';
import { foodName } from './foodName';

/** A known food: its name or text key, and its category's id. Without both it's the typed text. */
export interface SearchResult {
  category?: string;
  id?: FoodCatalogueItem['defaultCategoryId'];
}

/** The foods whose names contain the text. Those that start with it come first, each in alphabetical order. */
export function searchFoods(catalogue: readonly FoodCatalogueItem[], text: string) {
  const wanted = plain(text);
  const placeIn = ({ name }: FoodCatalogueItem) => plain(foodName(name)).indexOf(wanted);
  return catalogue
    .filter((food) => placeIn(food) >= 0)
    .sort(
      (one, other) =>
        Math.sign(placeIn(one)) - Math.sign(placeIn(other)) || compareNames(foodName(one.name), foodName(other.name)),
    );
}

export const findFood = (catalogue: readonly FoodCatalogueItem[], name: string) =>
  catalogue.find((food) => food.name === name || plain(foodName(food.name)) === plain(name));

/** The matching foods, followed by the typed text itself, unless it's a known food's name. */
export function searchResults(catalogue: readonly FoodCatalogueItem[], text: string): SearchResult[] {
  const known = searchFoods(catalogue, text).map(({ name, defaultCategoryId: id }) => ({ category: name, id }));
  return text.trim() === '' || findFood(catalogue, text) ? known : [...known, {}];
}

export const newEntry = ({ category, id }: SearchResult, typed: string, now = new Date()): ShoppingListItem => ({
  name: category ? foodName(category) : typed.trim(),
  category: id,
  qty: 1,
  notes: '',
  tags: [],
  expirationDate: now.toISOString(),
});
