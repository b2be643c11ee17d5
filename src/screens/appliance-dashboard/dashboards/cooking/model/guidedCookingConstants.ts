/*
 * Holds the fixed choices of food and technique for guided cooking, for ovens and for the
 * stand-alone probe, whose foods also have a picture and an icon.
 */
import { members } from '@/appliances/model/phases/members';

/**
 * Not interchangeable with the probe's foods below: BEEF, LAMB and PORK are one MEAT there, and
 * BREAD is BAKERY.
 */
export const OvenFoodTypes = members('BEEF', 'LAMB', 'PORK', 'POULTRY', 'FISH', 'BREAD');

export const OvenCookingTechniques = members('ROASTING', 'BAKING', 'SLOW_COOKING');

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
