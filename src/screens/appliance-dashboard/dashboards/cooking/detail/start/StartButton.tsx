import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { Typography } from '@/_shared/design-system/components/Typography';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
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
  /** Texts above the button: how the start differs from what the recipe says. */
  notes?: readonly (string | false | undefined)[];
  isStarting: boolean;
  onPress: () => void;
}

export const NO_PROGRAM = 'RECIPE_PAGE.START.NO_PROGRAM';

/** For an appliance that can't do exactly what the recipe says. */
export const nearestText = (temperature: number | undefined, minutes: number) =>
  translate('RECIPE_PAGE.START.NEAREST', { temperature: temperatureText(temperature), time: hoursAndMinutes(minutes) });

/** The start button for appliances that cook one thing at a time. */
export function StartButton({ problem, notes, isStarting, onPress }: StartButtonProps) {
  const ofAppliance = useAppSelector(getCookingObstacle);
  const key = useAppSelector(getIsAtWork) ? 'COOKING_START.BUSY' : problem;
  const obstacle = ofAppliance ?? (key ? translate(key) : undefined);
  return (
    <>
      {notes?.map(
        (note) =>
          note && (
            <Typography key={note} variant="body_sm_regular" textAlign="center">
              {note}
            </Typography>
          ),
      )}
      <ActionButton
        label={translate('RECIPE_PAGE.START.LABEL')}
        isFullWidth
        isLoading={isStarting}
        isDisabled={!!obstacle}
        disabledReason={obstacle}
        onPress={onPress}
        testID="start-recipe"
      />
    </>
  );
}
