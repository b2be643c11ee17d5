/*
 * Finds the drawing for a food category. The drawings are listed by category name, but looked up
 * by the key that `foodCategoryKey` makes of it, as callers pass that key.
 */
import * as icons from '@/generated/icons/food';
import { foodCategoryKey, foodCategoryNames, type FoodCategoryName } from '@/services/model/records/foodCategories';

/**
 * The `Record` type demands a drawing for each category name, so a new category without one fails
 * the type check.
 */
const drawings: Record<FoodCategoryName, typeof icons.FoodItems> = {
  DAIRY_PRODUCT: icons.DairyProduct,
  MEAT: icons.Meat,
  FISH: icons.Fish,
  FRUIT: icons.Fruit,
  VEGETABLES: icons.FruitAndVegetables,
  EGGS: icons.Eggs,
  DRINKS: icons.Drinks,
  WINE: icons.Wine,
  LEFTOVERS: icons.Leftovers,
  POULTRY: icons.Chicken,
  CHEESES: icons.AgedCheese,
  SOFT_CHEESES: icons.SoftCheese,
  YOGURT: icons.Yogurt,
  COLD_CUTS: icons.ColdCuts,
  PASTA: icons.Pasta,
  BREAD: icons.Bread,
  PICKLES: icons.Pickles,
  SWEETS: icons.Sweets,
  OTHER: icons.FoodItems,
};
/**
 * `undefined` is allowed as a key so that a missing category can be looked up without a check of
 * its own.
 */
const byKey = new Map<string | undefined, typeof icons.FoodItems>(
  foodCategoryNames.map((name) => [foodCategoryKey(name), drawings[name]]),
);

/** For rows, chips and tiles that take an icon directly. Unknown categories get the default food icon. */
export const foodCategoryIcon = (category?: string) => byKey.get(category) ?? icons.FoodItems;

export function getCategoryFoodList(category: string | undefined, color: string, size = 40) {
  const Icon = foodCategoryIcon(category);
  return <Icon fill={color} width={size} height={size} />;
}
