import { foodCategoryKey, type FoodCategoryName } from '../model/records/foodCategories';
import type { FoodLocatorEntry, FridgePlace } from '../model/records/foodRecords';

const places: Record<FoodCategoryName, FridgePlace> = {
  MEAT: 'LOWEST_SHELF',
  FISH: 'LOWEST_SHELF',
  POULTRY: 'LOWEST_SHELF',
  DAIRY_PRODUCT: 'MIDDLE_SHELF',
  YOGURT: 'MIDDLE_SHELF',
  SOFT_CHEESES: 'MIDDLE_SHELF',
  COLD_CUTS: 'MIDDLE_SHELF',
  CHEESES: 'TOP_SHELF',
  LEFTOVERS: 'TOP_SHELF',
  PASTA: 'TOP_SHELF',
  BREAD: 'TOP_SHELF',
  SWEETS: 'TOP_SHELF',
  OTHER: 'TOP_SHELF',
  FRUIT: 'DRAWER',
  VEGETABLES: 'DRAWER',
  EGGS: 'DOOR',
  DRINKS: 'DOOR',
  WINE: 'DOOR',
  PICKLES: 'DOOR',
};

/** The best zones for a category of food in any refrigerator. */
export const foodPlacesOf = (foodCategory: string): FoodLocatorEntry[] =>
  Object.entries(places)
    .filter(([name]) => foodCategoryKey(name as FoodCategoryName) === foodCategory)
    .map(([name, zone]) => ({ zone, description: `REF.FOOD_LOCATOR.TIPS.${name}` }));

/** Food for the coldest shelf can also be kept in a TarNix compartment. */
export const withTarNixRoom = (entries: readonly FoodLocatorEntry[]): FoodLocatorEntry[] =>
  entries.flatMap((entry) => (entry.zone === 'LOWEST_SHELF' ? [entry, { ...entry, zone: 'TAR_NIX' }] : [entry]));
