/** The categories of food in the order of their ids, each with its macro category. */
export const macroCategoryOf = {
  DAIRY_PRODUCT: 'DAIRY',
  MEAT: 'MEAT_AND_FISH',
  FISH: 'MEAT_AND_FISH',
  FRUIT: 'GREENS',
  VEGETABLES: 'GREENS',
  EGGS: 'DAIRY',
  DRINKS: 'DRINKS',
  WINE: 'DRINKS',
  LEFTOVERS: 'OTHER',
  POULTRY: 'MEAT_AND_FISH',
  CHEESES: 'DAIRY',
  SOFT_CHEESES: 'DAIRY',
  YOGURT: 'DAIRY',
  COLD_CUTS: 'MEAT_AND_FISH',
  PASTA: 'DRY',
  BREAD: 'DRY',
  PICKLES: 'DRY',
  SWEETS: 'OTHER',
  OTHER: 'OTHER',
} as const;
export type FoodCategoryName = keyof typeof macroCategoryOf;

export const foodCategoryNames = Object.keys(macroCategoryOf) as FoodCategoryName[];

/** The name of a category in the service's responses: a text key. */
export const foodCategoryKey = (name: FoodCategoryName) => `REF.FOOD_CATEGORY.${name}`;

/** Its id in the demo and in the local cloud. */
export const foodCategoryId = (name: FoodCategoryName) => foodCategoryNames.indexOf(name) + 1;
