import { compareNames } from '@/app/core/languageTag';
import { matchesSearch, plain } from '@/app/core/search';
import type { FoodCatalogueItem, ShoppingListItem } from '@/services/model/records/foodRecords';
import { FOOD_NAME_LENGTH } from '../../model/shownName';
import { foodName } from './foodName';
import { isSameName } from './isNameTaken';

/** A known food. Without a name it's the typed text. */
export type SearchResult = Partial<FoodCatalogueItem>;

type Named = Pick<ShoppingListItem, 'name' | 'foodItemId'>;

/** The foods whose names have the words. Those that start with the text come first, each in alphabetical order. */
export function searchFoods(catalogue: readonly FoodCatalogueItem[], text: string) {
  const wanted = plain(text);
  const startsLater = ({ name }: FoodCatalogueItem) => Number(!plain(foodName(name)).startsWith(wanted));
  return catalogue
    .filter(({ name }) => matchesSearch(foodName(name), text))
    .sort(
      (one, other) => startsLater(one) - startsLater(other) || compareNames(foodName(one.name), foodName(other.name)),
    );
}

/** An entry's name is in the language of the phone that has added it, so its food is looked for by the id first. */
export const findFood = (catalogue: readonly FoodCatalogueItem[], { name, foodItemId }: Named) =>
  catalogue.find(({ id }) => String(id) === String(foodItemId)) ??
  catalogue.find((food) => food.name === name || plain(foodName(food.name)) === plain(name));

/** The matching foods, followed by the typed text itself, unless it's a known food's name. */
export function searchResults(catalogue: readonly FoodCatalogueItem[], text: string): SearchResult[] {
  const known = searchFoods(catalogue, text);
  return text.trim() === '' || findFood(catalogue, { name: text }) ? known : [...known, {}];
}

export const newEntry = ({ id, name, defaultCategoryId }: SearchResult, typed: string, now = new Date()) =>
  ({
    name: name ? foodName(name) : typed.trim().slice(0, FOOD_NAME_LENGTH),
    category: defaultCategoryId,
    foodItemId: id,
    qty: 1,
    notes: '',
    tags: [],
    expirationDate: now.toISOString(),
  }) satisfies ShoppingListItem;

/** The entries that are the same food as a new one. */
export const entriesAlike = (entries: readonly ShoppingListItem[], { name, foodItemId }: Named) =>
  entries.filter(
    (entry) =>
      (foodItemId !== undefined && String(entry.foodItemId) === String(foodItemId)) ||
      isSameName(foodName(entry.name), name),
  );
