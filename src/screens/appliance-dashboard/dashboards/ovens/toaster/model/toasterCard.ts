/*
 * Turns a stored command or a recipe into one flat card. The card is used for display and also
 * later by useToasterStart to build the request, so its values stay untranslated apart from
 * programRecipe. A recipe's title takes precedence over the program's name.
 */
import { translate } from '@/app/core/translate';
import type { CookedRecipe } from '@/services/model/records/Recipe';
import { recipesIn } from '../../../cooking/lists/model/recipeEntries';
import {
  getTORecipeIdFromCommand,
  isRecipeId,
  plainValueOf,
  toasterRecipeTitle,
  type ToasterCommand,
} from '../../model/toasterCommands';

export interface ToasterItem {
  command?: ToasterCommand;
  recipe?: { id_ref?: string };
}

/** A toaster's recipes. The cloud names them with or without "#TO" after the number. */
export const recipeItems = (recipes: readonly CookedRecipe[]): ToasterItem[] =>
  recipesIn(recipes).flatMap(({ idRef }) => {
    // Both '12' and '12#TO' give the number '12'. An id with another type after the "#" is left
    // out.
    const [number, type = 'TO'] = idRef.split('#');
    return type === 'TO' ? [{ recipe: { id_ref: number } }] : [];
  });

/**
 * The order is binding: toasterCard takes the values apart by position, so a new name in between
 * would shift those after it.
 */
export const TOAST_SETTINGS = ['shadeLevel', 'breadSize', 'freshnessLevel', 'cookingMode', 'prCode'] as const;
export type ToastSettings = { [Name in (typeof TOAST_SETTINGS)[number] | 'recipeId']?: string };

const MODES = ['BAKE', 'FAN', 'GRILL', 'KEEP_WARM', 'TOAST', 'BAGEL', 'FROZEN'];

/**
 * Modes count from 1, so 1 gives BAKE and 5 gives TOAST. Values outside the list, such as 0 or 8,
 * and NaN from a missing mode give OTHER.
 */
export const getTitleCookingModeToaster = (mode: number) => `TO.COOKING_MODE.${MODES[mode - 1] ?? 'OTHER'}`;

/** A card's texts and its command. While the toaster is running, reported values replace the sent ones. */
export function toasterCard({ command = {}, recipe }: ToasterItem, running?: ToastSettings) {
  // Flat parameters win if the command has both kinds.
  const values = command.parametersFlat ?? command.parameters ?? {};
  // With `running`, a setting that isn't reported stays undefined and isn't filled from the
  // command. The temperature and the time below still come from the command.
  const [shadeLevel, breadSize, freshnessLevel, cookingMode, prCode] = TOAST_SETTINGS.map((name) =>
    running ? running[name] : plainValueOf(values[name]),
  );
  // The command's own recipe id comes first; the item's recipe is used only if there is none.
  const recipeId = getTORecipeIdFromCommand(command) ?? recipe?.id_ref;
  const breadText = breadSize === '2' ? 'WC.MAINTENANCE_HUMIDITY.LEVEL_NORMAL' : 'REF.PERSONAL_PROFILE.SMALL';
  const programName = command.programName ?? command.title;
  return {
    title: toasterRecipeTitle(running?.recipeId) ?? toasterRecipeTitle(recipeId) ?? programName ?? '',
    programRecipe: translate(prCode === '1' ? getTitleCookingModeToaster(Number(cookingMode)) : breadText),
    programName,
    shadeLevel,
    breadSize,
    freshnessLevel,
    cookingMode,
    tempSel: plainValueOf(values.tempSel),
    prTime: plainValueOf(values.prTime),
    recipeId,
    isRecipe: isRecipeId(recipeId),
  };
}

export type ToasterCard = ReturnType<typeof toasterCard>;
