import type { FoodCatalogueItem, ShoppingListItem } from '@/services/model/records/foodRecords';
import { plain } from '../../model/arrangeItems';
import { foodName } from './foodName';

/** A known food: its name or text key, and the id of its category. With neither it stands for what was typed. */
export interface SearchResult {
  category?: string;
  id?: FoodCatalogueItem['defaultCategoryId'];
}

/** The foods that have the text in their names; first those that begin with it. */
export function searchFoods(catalogue: readonly FoodCatalogueItem[], text: string) {
  const wanted = plain(text);
  const placeIn = ({ name }: FoodCatalogueItem) => plain(foodName(name)).indexOf(wanted);
  return catalogue
    .filter((food) => placeIn(food) >= 0)
    .sort((one, other) => Math.sign(placeIn(one)) - Math.sign(placeIn(other)));
}

export const findFood = (catalogue: readonly FoodCatalogueItem[], name: string) =>
  catalogue.find((food) => food.name === name || plain(foodName(food.name)) === plain(name));

/** Anything can be bought: what was typed comes last, unless it's the name of a known food. */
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
