import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getCookingObstacle } from '../../../ovens/programs/state/cookingObstacles';
import { getIsAtWork } from '../../state/recipeInProgress';
import type { RecipeProbe } from '../probe/useRecipeProbe';
import type { RecipeFacts } from '../useRecipeFacts';

export interface RecipeStartProps {
  facts: RecipeFacts;
  probe: RecipeProbe;
}

interface StartButtonProps {
  /** The text key of what prevents this recipe's start. What prevents any start is added here. */
  problem?: string | false;
  isStarting: boolean;
  onPress: () => void;
}

export const NO_PROGRAM = 'RECIPE_PAGE.START.NO_PROGRAM';

/** The start button for appliances that cook one thing at a time. */
export function StartButton({ problem, isStarting, onPress }: StartButtonProps) {
  const ofAppliance = useAppSelector(getCookingObstacle);
  const key = useAppSelector(getIsAtWork) ? 'COOKING_START.BUSY' : problem;
  const obstacle = ofAppliance ?? (key ? translate(key) : undefined);
  return (
    <ActionButton
      label={translate('RECIPE_PAGE.START.LABEL')}
      isFullWidth
      isLoading={isStarting}
      isDisabled={!!obstacle}
      disabledReason={obstacle}
      onPress={onPress}
      testID="start-recipe"
    />
  );
}
