export const OvenFoodTypes = {
  BEEF: 'BEEF',
  LAMB: 'LAMB',
  PORK: 'PORK',
  POULTRY: 'POULTRY',
  FISH: 'FISH',
  BREAD: 'BREAD',
} as const;

export const OvenCookingTechniques = {
  ROASTING: 'ROASTING',
  BAKING: 'BAKING',
  SLOW_COOKING: 'SLOW_COOKING',
} as const;

/** The values are text keys. */
export const FoodTypesProbeStandAlone = {
  MEAT: 'SP.FOOD_CATEGORY.MEAT',
  POULTRY: 'SP.FOOD_CATEGORY.POULTRY',
  FISH: 'SP.FOOD_CATEGORY.FISH',
  BAKERY: 'SP.FOOD_CATEGORY.BAKERY',
} as const;

/** `svgElement` is a picture's address, `iconName` the name of a food icon. */
export const cookingTypesListStandAloneProbe = [
  { label: FoodTypesProbeStandAlone.MEAT, svgElement: 'images/probe-food-meat', iconName: 'Meat' },
  { label: FoodTypesProbeStandAlone.POULTRY, svgElement: 'images/probe-food-poultry', iconName: 'Chicken' },
  { label: FoodTypesProbeStandAlone.FISH, svgElement: 'images/probe-food-fish', iconName: 'Fish' },
  { label: FoodTypesProbeStandAlone.BAKERY, svgElement: 'images/probe-food-bakery', iconName: 'Bread' },
] as const;
