import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { RecipeIngredient } from '@/services/model/records/Recipe';

/** The ingredients alternate between the columns, so that both are read from the top. */
export function ingredientColumns(ingredients: readonly RecipeIngredient[]) {
  const ordered = [...ingredients].sort((a, b) => a.id - b.id);
  return [0, 1].map((column) => ({
    key: `list_${column}`,
    ingredients: ordered.filter((_, place) => place % 2 === column),
  }));
}

/** Rounded to whole numbers, as they are displayed, but at least 1. */
export function scaled(ingredient: RecipeIngredient, factor: number): RecipeIngredient {
  const quantity = numberOf(ingredient.quantity);
  return quantity && factor !== 1
    ? { ...ingredient, quantity: Math.max(1, Math.round(quantity * factor)) }
    : ingredient;
}

/** The text after the ingredient's title, with a leading space. */
export function quantityText({ quantity, unit }: RecipeIngredient) {
  const whole = Number.parseInt(String(quantity), 10);
  const amount = quantity ? ` ${Number.isNaN(whole) ? quantity : whole}` : '';
  return unit ? `${amount} ${translate(unit, { count: whole || 1 })}` : amount;
}
