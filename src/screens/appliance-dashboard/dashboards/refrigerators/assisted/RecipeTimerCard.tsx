/*
 * Shows a recipe's timer as a `TimerCard`. The step is looked up among the steps that the timer
 * itself carries, so the recipe needn't be loaded. That step's setting gives the temperature row,
 * and together with the refrigerator's status it decides on the warning.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import '@/services/clients/recipes/recipeTexts';
import type { AssistedRecipeTimer } from '../state/timerState';
import { TimerCard, type TimerRow } from '../timers/TimerCard';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { isTooWarm, placeOfStep, settingOf } from './model/recipeSteps';

export function RecipeTimerCard({ id, timer }: { id: string; timer: AssistedRecipeTimer }) {
  const { recipeDetail, recipeStepId, steps, endsAt, isExpired } = timer;
  const status = useRefrigeratorStatus();
  const place = placeOfStep(steps, recipeStepId);
  // An empty step stands in for one that isn't found, so the functions below still get an object.
  const step = steps[place] ?? {};
  const setting = settingOf(step);
  // A step can have a timer without setting a temperature. Then the card has no rows.
  const rows: TimerRow[] = setting
    ? [
        {
          icon: 'icon.cross.temperature',
          caption: `REF.RECIPES.ZONES.${setting.zone}`,
          description: temperatureText(setting.celsius),
        },
      ]
    : [];

  return (
    <TimerCard
      title={translate(recipeDetail.title ?? 'REF.RECIPES.RECIPE')}
      stepTitle={translate('BLOCKS.FLOW.STEP', { step: place + 1, count: steps.length })}
      endsAt={endsAt}
      isExpired={isExpired}
      rows={rows}
      warning={isTooWarm(status, step) ? translate('REF.RECIPES.HOLIDAY') : undefined}
      button={{
        label: translate('REF.RECIPES.CONTINUE'),
        // Without a `step` in the parameters the walkthrough resumes by the timer: at its step
        // while it runs, at the following one once it's up.
        onPress: () => NavigationService.navigate('AssistedRecipesWalkthrough', { id }),
      }}
    />
  );
}
