/*
 * Starts a toaster recipe by its idRef and blocks the button with NO_PROGRAM when there is no
 * appliance or no command for the recipe.
 */
import { useToasterRecipeStart } from '../../../ovens/programs/recipe/useToasterRecipeStart';
import { getCommandToaster } from '../../../ovens/toasterPayloads';
import { NO_PROGRAM, StartButton, type RecipeStartProps } from './StartButton';

export function ToasterRecipeStart({ facts: { recipe, programs, appliance } }: RecipeStartProps) {
  const { startRecipe, isStarting } = useToasterRecipeStart();
  // The command is built here just to learn whether one exists. Pressing passes on the idRef
  // alone.
  const hasProgram = appliance && getCommandToaster(programs, recipe.idRef, appliance, undefined);
  return (
    <StartButton
      problem={!hasProgram && NO_PROGRAM}
      isStarting={isStarting}
      onPress={() => startRecipe(recipe.idRef)}
    />
  );
}
