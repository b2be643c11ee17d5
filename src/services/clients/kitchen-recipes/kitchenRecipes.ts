/*
 * Holds a small table of recipes and turns the rows that suit an appliance type into full recipe
 * records, with text keys and image paths made from the row's name.
 */
import type { Recipe } from '../../model/records/Recipe';
import type { pictures } from './pictures';

/**
 * `types` holds one or more appliance types, separated by spaces. The name must have a picture, or
 * the row doesn't compile.
 */
type Row = [name: keyof typeof pictures, course: 'DRINK' | 'SIDE' | 'BREAKFAST', minutes: number, types: string];

/**
 * The position is part of the id: PESTO, at index 6, becomes '206#CH' for type 'CH'. Add new rows
 * at the end, or later ids shift.
 */
const rows: readonly Row[] = [
  ['GINGER_TEA', 'DRINK', 12, 'KT'],
  ['GREEN_TEA', 'DRINK', 4, 'KT'],
  ['CAPPUCCINO', 'DRINK', 4, 'CM'],
  ['ICED_COFFEE', 'DRINK', 5, 'CM'],
  ['BERRY_SMOOTHIE', 'DRINK', 5, 'BL MB HB'],
  ['CARROT_SOUP', 'SIDE', 30, 'BL MB HB'],
  ['PESTO', 'SIDE', 10, 'CH MB HB'],
  ['SALSA', 'SIDE', 10, 'CH'],
  ['AVOCADO_TOAST', 'BREAKFAST', 8, 'TO'],
  ['BRUSCHETTA', 'SIDE', 12, 'TO'],
  ['WEDGES', 'SIDE', 25, 'AF MAF MW'],
  ['BAKED_APPLES', 'BREAKFAST', 18, 'AF MAF MW'],
];

/** What is made with a small kitchen appliance of this type. */
export const kitchenRecipesOf = (type = ''): Recipe[] =>
  rows
    .filter(([, , , types]) => types.split(' ').includes(type))
    .map(([name, course, duration]) => ({
      idRef: `${200 + rows.findIndex(([known]) => known === name)}#${type}`,
      title: `RECIPE.KITCHEN.${name}.TITLE`,
      description: `RECIPE.KITCHEN.${name}.DESCRIPTION`,
      course: `RECIPES.COURSE.${course}`,
      difficulty: 'RECIPES.DIFFICULTY.LOW',
      duration,
      image: `images/${name}`,
    }));
