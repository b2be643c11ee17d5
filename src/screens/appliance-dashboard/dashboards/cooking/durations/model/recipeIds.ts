import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';

/** The recipe's number without its type and leading zeros: "09#IH" gives "9". */
export const cleanStringFromNonNumericCharacter = (text: string | undefined) =>
  text?.replace(/\D/g, '').replace(/^0+/, '');

export const findElementByRecipeID = (programs: ApplianceCommands['startProgram'], recipeId: string | undefined) =>
  Object.values(programs ?? {}).find(
    (program) => recipeId && String(program?.parameters?.recipeId?.fixedValue) === recipeId,
  ) ?? null;
