/*
 * Joins the one recipe detail in the store with the program that the active oven would use for it.
 * The program depends on the oven's commands, line and cleaning type.
 */
import { useAppSelector } from '@/app/core/hooks';
import { CookingSeriesVersion } from '@/appliances/model/series';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { hobsSlice } from '../../../cooking/state/hobsSlice';
import { getCleaningType, getOvenLine } from '../../state/ovenFacts';
import { programOfRecognised } from '../model/recognisedStart';

/** A recipe and the active oven's program for it, once the recipe is loaded. */
export function useRecognisedRecipe(idRef: string | undefined) {
  const recipe = useAppSelector(hobsSlice.selectors.getRecipeDetail);
  const commands = useAppSelector(getActiveApplianceCommands);
  const isVision = useAppSelector(getOvenLine) === CookingSeriesVersion.VISION;
  const cleaningType = useAppSelector(getCleaningType);
  // The store may still hold the recipe of another page, so a different reference counts as not
  // loaded.
  if (!recipe || recipe.idRef !== idRef) return undefined;
  return { recipe, ...programOfRecognised(recipe, commands, { isVision, cleaningType }) };
}

/**
 * Describes the loaded case only, so components that take it needn't handle a missing recipe.
 */
export type RecognisedRecipe = NonNullable<ReturnType<typeof useRecognisedRecipe>>;
