import { translate } from '@/app/core/translate';
import type { RecipeIngredient } from '@/services/model/records/Recipe';
import { scaledQuantity } from '../../../cooking/detail/model/scaledQuantity';

/** The ingredients alternate between the columns, so that both are read from the top. */
export function ingredientColumns(ingredients: readonly RecipeIngredient[]) {
  const ordered = [...ingredients].sort((a, b) => a.id - b.id);
  return [0, 1].map((column) => ({
    key: `list_${column}`,
    ingredients: ordered.filter((_, place) => place % 2 === column),
  }));
}

/** The text after the ingredient's title, with a leading space, for this number of people. */
export function quantityText({ quantity, unit }: RecipeIngredient, people: number, portions: number) {
  const { text = '', amount = 1 } = quantity ? scaledQuantity(quantity, people, portions) : {};
  const words = [text, unit && translate(unit, { count: Math.ceil(amount) })];
  return words.map((word) => (word ? ` ${word}` : '')).join('');
}
