/*
 * Offers a kept duration only if it differs from the first cooking step's time, and neither during
 * cooking nor for a recipe that is only content. The choice is passed up through `onChoose`, and
 * whether it's in use is read back from `customDuration`.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { OwnTimeBox } from '../durations/OwnTimeBox';
import { hobsSlice } from '../state/hobsSlice';
import type { RecipeFacts } from './useRecipeFacts';

interface RecipeOwnTimeProps {
  facts: RecipeFacts;
  onChoose: (isUsed: boolean) => void;
}

/** Offers the person's own duration, which may have been for another number of people, or for a frozen dish. */
export function RecipeOwnTime({ facts, onChoose }: RecipeOwnTimeProps) {
  const dispatch = useAppDispatch();
  const { recipe, ownTime, customDuration, cookingSteps, isCooking, isOnlyContent } = facts;
  if (!ownTime || ownTime === cookingSteps[0]?.program.cookingTime || isCooking || isOnlyContent) return null;

  function reload() {
    // The parent stops using the own time before the recipe is requested again.
    onChoose(false);
    dispatch(hobsSlice.actions.retrieveRecipeDetail({ id: recipe.idRef }));
  }
  return (
    <OwnTimeBox
      id={recipe.idRef}
      category="recipes"
      minutes={ownTime}
      isUsed={customDuration > 0}
      onUse={() => onChoose(true)}
      onForgotten={reload}
    />
  );
}
