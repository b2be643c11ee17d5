/*
 * Turns the recipe into one hob program and offers its start beneath the steps. Whatever stands in
 * the way disables the button and is shown as its reason; otherwise a press goes through the
 * second-cooking pop-up first, and its callback opens the start drawer with the program.
 */
import { translate } from '@/app/core/translate';
import { useSecondCookingPopUp } from '../../../hobs/start/useSecondCookingPopUp';
import { useStartDrawer } from '../../../hobs/start/useStartDrawer';
import { useHobObstacle } from '../../../hobs/start/useStartObstacle';
import { useHob } from '../../../hobs/state/useHob';
import { stepsProblem } from '../model/stepRules';
import { RecipePage } from './RecipePage';
import { hobContext, hobProgram, type OpenRecipe } from './recipeStarts';

export function HobRecipe({ recipe }: { recipe: OpenRecipe }) {
  const hob = useHob();
  const { getSecondCookingPopUp } = useSecondCookingPopUp();
  const { open, drawer } = useStartDrawer({ context: hobContext(recipe) });
  const program = hobProgram(recipe, hob);
  const lacks =
    (!program && 'IH.OBSTACLES.NO_PROGRAM') || (recipe.isProbeSelected && !hob.hasProbe && 'OWN_RECIPES.NO_PROBE');
  // The first reason found wins: the hob's own obstacle, a missing program, a missing probe, then
  // a problem in the steps.
  const obstacle = useHobObstacle() ?? (lacks ? translate(lacks) : stepsProblem(recipe, hob.programs, true));

  const buttonPrimary = {
    label: translate('IH.BUTTONS.START'),
    isDisabled: !!obstacle,
    disabledReason: obstacle,
    onPress: () => getSecondCookingPopUp(() => open(program)),
    testID: 'Start',
  };
  return (
    <RecipePage recipe={recipe} isHob buttons={{ buttonPrimary }}>
      {drawer}
    </RecipePage>
  );
}
