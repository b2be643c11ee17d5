import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { Recipe, RecipeStep } from '@/services/model/records/Recipe';
import { getTextureOrBtnRadioBL, ProgramNumberMapping } from '../../small-appliances/model/blenderTextures';

type Programs = ApplianceCommands['startProgram'];
type Named = Pick<Recipe, 'idRef'> | null | undefined;

const MODE = 'RECIPES.COOKING_MODE.';

const findProgram = (programs: Programs, isMeant: (program: CommandDefinition) => boolean) =>
  Object.entries(programs ?? {}).find(([, program]) => program && isMeant(program)) ?? [];

/** The recipe that a program is for. Not every appliance tells it among the parameters. */
const recipeIdOf = ({ parameters, ancillaryParameters }: CommandDefinition) =>
  String(parameters?.recipeId?.fixedValue || ancillaryParameters?.recipeId?.fixedValue);

/** "09#KT" is the recipe "09". */
export const recipeNumberOf = (idRef: string) => idRef.replace(/#.*/, '');

/** The first step with a cooking mode and a temperature. A temperature of null means that the mode has none. */
export function getProgramDataFromRecipe(steps: readonly RecipeStep[] | undefined, acceptsAnyTemperature = false) {
  for (const { cookingMode, cooking_mode, temperature } of steps ?? []) {
    const name = cookingMode || cooking_mode;
    if (name && (temperature || temperature === null || acceptsAnyTemperature)) return { name, temperature };
  }
  return undefined;
}

export function getProgramDataFromRecipeKettle(recipe: Named, programs: Programs) {
  const number = recipe?.idRef.replace(/^0/, '').replace(/\D/g, '');
  const [name = '', program] = findProgram(programs, (each) => recipeIdOf(each) === number);
  const tempSel = program?.parameters?.tempSel;
  return { name, temperature: tempSel?.fixedValue || tempSel?.defaultValue || 0 };
}

export function programTextureBL(recipe: Named, programs: Programs) {
  if (!recipe) return undefined;
  const number = recipeNumberOf(recipe.idRef);
  const [, program] = findProgram(programs, ({ parameters }) => String(parameters?.recipeId?.fixedValue) === number);
  const { prCode, texture } = program?.parameters ?? {};
  return getTextureOrBtnRadioBL(
    ProgramNumberMapping[String(prCode?.fixedValue)],
    texture?.fixedValue ? Number(texture.fixedValue) - 1 : texture?.enumValues?.[0],
  );
}

export const getObjectByKey = <Entry>(byProgram: Record<string, Entry> | undefined, prName: string | undefined) =>
  byProgram?.[`PROGRAMS.IH.${prName}`] ?? null;

/** The text key of the microwave's program for a cooking mode. */
export const modifyStringToTranslate = (cookingMode: string | undefined, usesDefault = false) =>
  usesDefault || !cookingMode ? 'MW.NAME' : cookingMode.replace(MODE, 'PROGRAMS.MW.');

/** The program for a recipe: the appliance's program for this very recipe, else the one for its cooking mode. */
export function programOfRecipe(
  { idRef, steps }: Pick<Recipe, 'idRef'> & { steps?: readonly RecipeStep[] },
  programs: Programs,
) {
  const number = String(Number(recipeNumberOf(idRef)));
  const mode = getProgramDataFromRecipe(steps, true)?.name.replace(MODE, '');
  const [ownName] = findProgram(programs, (each) => recipeIdOf(each) === number);
  const name = ownName ?? Object.keys(programs ?? {}).find((key) => key.endsWith(`.${mode}`));
  const program = name === undefined ? undefined : programs?.[name];
  return name !== undefined && program ? { name, program } : undefined;
}
