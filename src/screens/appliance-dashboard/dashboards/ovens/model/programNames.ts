import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands } from '@/appliances/model/ApplianceCommands';
import { MicrowaveSeries } from '@/appliances/model/series';

const NAMED_BY_BRAND = 'PROGRAMS.OV.GORVA_BAKE_CATA';

/** The text key of a program's name on this oven. */
export function getRightOvProgramTitle(
  appliance: Pick<Appliance, 'brand'> | undefined,
  title: string,
  nameVariants?: unknown,
  isGeneric = false,
): string {
  if (isGeneric) return 'OV.COMMON.GENERIC_PROGRAM';
  const brand = appliance?.brand;
  const hasBrandsName = title === NAMED_BY_BRAND && String(nameVariants).includes('brand');
  return hasBrandsName && brand && brand !== 'tresk' ? `${title}:${brand.toUpperCase()}` : title;
}

interface RecipeWithSteps {
  steps?: readonly { cookingMode?: string | null }[];
}

/** The oven's program for a recipe; empty if the oven doesn't have it. */
export function getCookingProgramNameFromRecipe(
  recipe: RecipeWithSteps | null | undefined,
  commands: ApplianceCommands | undefined,
): string {
  const mode = recipe?.steps?.find(({ cookingMode }) => cookingMode)?.cookingMode;
  const name = mode?.split('.').at(-1)?.toUpperCase();
  if (!name) return '';
  const keys = Object.keys(commands?.startProgram ?? {});
  // Include the dot, so that "FAN_GRILL" doesn't match "GRILL".
  return (
    keys.find((key) => key.toUpperCase().endsWith(`.${name}`)) ??
    keys.find((key) => key.toUpperCase().includes(name)) ??
    ''
  );
}

/** Microwaves without a grill can only defrost thin food, so two kinds of food have more specific names. */
const soloFoods: Record<string, string | undefined> = {
  MEAT: 'MW.DEFROST_SOLO.MEAT',
  POULTRY: 'MW.DEFROST_SOLO.POULTRY',
};

/** Texts that aren't the key of a food, such as a weight or a time, are returned unchanged. */
export const getRightDefrostCategoryTitle = (text: string, seriesVersion: string | undefined) =>
  (seriesVersion === MicrowaveSeries.solo && soloFoods[text.split('.').at(-1) ?? '']) || text;
