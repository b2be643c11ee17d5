/*
 * Maps a dish's code to its text key and to the address of its packaged picture. The keys are
 * listed because they can't be derived from the codes: POULTRY, for example, has the key for
 * CHICKEN.
 */
import { packagedAddress } from '@/media/pictures/model/contentPicture';

/** The text keys of the dishes that match wines. */
const foodKeys: Readonly<Record<string, string | undefined>> = {
  APERITIF: 'WC.FOOD.APERITIF',
  APPETIZERS: 'WC.FOOD.APPETIZER',
  BEEF: 'WC.FOOD.BEEF',
  CHEESE: 'WC.FOOD.CHEESE',
  POULTRY: 'WC.FOOD.CHICKEN',
  DESSERTS_SWEET: 'WC.FOOD.DESSERT',
  FISH: 'WC.FOOD.FISH',
  FRUITY_DESSERT: 'WC.FOOD.FRUITY_DESSERT',
  GAME: 'WC.FOOD.GAME',
  CHEESE_HARD: 'WC.FOOD.HARD_CHEESE',
  JUNK: 'WC.FOOD.JUNK',
  LAMB: 'WC.FOOD.LAMB',
  LEAN_FISH: 'WC.FOOD.LEAN_FISH',
  MEAT: 'WC.FOOD.MEAT',
  MUSHROOMS: 'WC.FOOD.MUSHROOMS',
  PASTA: 'WC.FOOD.PASTA',
  PORK: 'WC.FOOD.PORK',
  SHELLFISH: 'WC.FOOD.SHELLFISH',
  CHEESE_SOFT: 'WC.FOOD.SOFT_CHEESE',
  SPICY: 'WC.FOOD.SPICY',
  FISH_RICH: 'WC.FOOD.SUSHI',
  SWEET_DESSERT: 'WC.FOOD.SWEET_DESSERT',
  VEAL: 'WC.FOOD.VEAL',
  VEGETARIAN: 'WC.FOOD.VEGETARIAN',
};

/**
 * Undefined for a code that isn't in the table, so callers have to handle unknown dishes.
 */
export const foodKey = (code: string) => foodKeys[code];

/**
 * The prefixed name has to match a key in `foodPictures.ts`, such as `wine-food-BEEF`. The code
 * isn't checked here.
 */
export const foodAddress = (code: string) => packagedAddress(`wine-food-${code}`);
