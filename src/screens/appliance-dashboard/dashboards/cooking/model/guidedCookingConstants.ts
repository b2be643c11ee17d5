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

/** Each is its own text key. */
export const FoodTypesProbeStandAlone = {
  MEAT: 'SP.FOOD_CATEGORY.MEAT',
  POULTRY: 'SP.FOOD_CATEGORY.POULTRY',
  FISH: 'SP.FOOD_CATEGORY.FISH',
  BAKERY: 'SP.FOOD_CATEGORY.BAKERY',
} as const;

/** `svgElement` is the address of a picture, `iconName` names one of the food icons. */
export const cookingTypesListStandAloneProbe = [
  { label: FoodTypesProbeStandAlone.MEAT, svgElement: 'images/probe-food-meat', iconName: 'Meat' },
  { label: FoodTypesProbeStandAlone.POULTRY, svgElement: 'images/probe-food-poultry', iconName: 'Chicken' },
  { label: FoodTypesProbeStandAlone.FISH, svgElement: 'images/probe-food-fish', iconName: 'Fish' },
  { label: FoodTypesProbeStandAlone.BAKERY, svgElement: 'images/probe-food-bakery', iconName: 'Bread' },
] as const;
