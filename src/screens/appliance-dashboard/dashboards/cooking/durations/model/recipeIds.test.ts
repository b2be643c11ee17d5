/*
 * Checks the two id helpers together, as they're used in the app: one reduces a reference to its
 * number, the other looks for that number among the programs.
 */
import { expect, test } from 'vitest';
import { cleanStringFromNonNumericCharacter, findElementByRecipeID } from './recipeIds';

test('a recipe’s reference finds the first program with its number', () => {
  const programFor = (fixedValue: string | number) => ({ parameters: { recipeId: { fixedValue } } });
  const programs = { plain: {}, first: programFor(9), second: programFor('9') };
  const found = (reference?: string) => findElementByRecipeID(programs, cleanStringFromNonNumericCharacter(reference));
  // "09#MW" becomes "9", which matches the number 9 as well as the text "9", so the order of the
  // programs decides.
  expect(found('09#MW')).toBe(programs.first);
  // Just leading zeros are dropped, so "90" stays 90 and doesn't match 9.
  expect(['90#MW', '000', undefined].map(found)).toEqual([null, null, null]);
});
