/*
 * Asks for confirmation before a timed step starts, in a text put together from what applies: the
 * temperature to be set, the call at the end, and the running timer that would be replaced. It
 * changes nothing itself and passes the answer to its caller.
 */
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { useCallText } from '@/app/frame/permissions/useCallText';
import type { RecipeStep } from '@/services/model/records/Recipe';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { useMinutesUntil } from '../timers/useMinutesUntil';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { canSet, settingOf } from './model/recipeSteps';

interface StartStepQuestionProps {
  step: RecipeStep;
  onConfirm: () => void;
  /**
   * Called for each answer that isn't a confirmation.
   */
  onCancel: () => void;
}

/** Shows what a timed step will change. */
export function StartStepQuestion({ step, onConfirm, onCancel }: StartStepQuestionProps) {
  const status = useRefrigeratorStatus();
  const callText = useCallText();
  // This can be the timer of another recipe too, as starting a step replaces whichever is running.
  const running = useAppSelector(refrigeratorSlice.selectors.getAssistedRecipeTimer);
  // A timer that has ended no longer counts as one to be replaced, so the warning is left out.
  const isUp = useMinutesUntil(running?.endsAt) === 0 || !!running?.isExpired;
  const setting = settingOf(step);
  // A part that doesn't apply is falsy and is filtered out before joining, so no stray spaces
  // remain. The first part is there only if the step has a setting, and it has another text if the
  // refrigerator can't take that setting.
  const sentences = [
    setting &&
      translate(canSet(status, step) ? `REF.RECIPES.SETS.${setting.zone}` : 'REF.RECIPES.SETS.NOTHING', {
        temperature: temperatureText(setting.celsius),
      }),
    callText(translate('REF.RECIPES.CALLS_IN', { time: hoursAndMinutes(Number(step.time)) })),
    running?.recipeId && !isUp && translate('REF.RECIPES.REPLACES'),
  ];
  return (
    <QuestionDialog
      title={translate('REF.RECIPES.START_QUESTION')}
      description={sentences.filter(Boolean).join(' ')}
      button={{ label: translate('GLOBALS.GENERAL.START') }}
      onAnswer={(isConfirmed) => (isConfirmed ? onConfirm() : onCancel())}
    />
  );
}
