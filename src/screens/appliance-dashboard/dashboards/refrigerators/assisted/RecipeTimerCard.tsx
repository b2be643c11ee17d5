import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import '@/services/clients/recipes/recipeTexts';
import type { AssistedRecipeTimer } from '../state/timerState';
import { TimerCard, type TimerRow } from '../timers/TimerCard';
import { settingOf } from './model/recipeSteps';

export function RecipeTimerCard({ id, timer }: { id: string; timer: AssistedRecipeTimer }) {
  const { recipeDetail, recipeStepId, steps, endsAt, isExpired } = timer;
  const place = steps.findIndex((step) => step.id === recipeStepId);
  const setting = settingOf(steps[place] ?? {});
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
      button={{
        label: translate('REF.RECIPES.CONTINUE'),
        onPress: () => NavigationService.navigate('AssistedRecipesWalkthrough', { id }),
      }}
    />
  );
}
