import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';

/** A recipe's number as a program carries it: "09#IH" gives "9". */
export const cleanStringFromNonNumericCharacter = (text: string | undefined) =>
  text?.replace(/\D/g, '').replace(/^0+/, '');

/** The first program that is made for this recipe. */
export const findElementByRecipeID = (programs: ApplianceCommands['startProgram'], recipeId: string | undefined) =>
  Object.values(programs ?? {}).find((program) => recipeId && program?.parameters?.recipeId?.fixedValue === recipeId) ??
  null;
