/*
 * Lets the user change the daily water goal. The goal is edited as a draft in millilitres,
 * whatever unit is displayed, and reaches the store only on saving. `submit` is given both the
 * action and `closePage`, while the rest of `useChange` goes to the page as its saving state.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { CustomWaterConsum } from './components/CustomWaterConsum';
import { MOST_OF_A_DAY, waterText } from './model/quantities';
import { waterSlice } from './state/waterSlice';

const { actions, selectors } = waterSlice;
/**
 * In millilitres. The step applies to the slider only, so a typed goal of 1230 is accepted too.
 */
const goals = { min: 500, max: MOST_OF_A_DAY, step: 50 };

export function WTChangeDailyGoalScreen() {
  const unit = useAppSelector(selectors.getWaterTrackingUnit);
  const storedGoal = useAppSelector(selectors.getWaterTrackingGoal);
  const draft = useDraft({ goal: storedGoal });
  const { goal } = draft.values;
  const { submit, ...saving } = useChange();
  const closePage = useClosePage();

  const title = translate('HUBS.WIDGET.DAILY_GOAL');
  const limits = { min: waterText(goals.min, unit), max: waterText(goals.max, unit) };
  // Typing isn't held to the slider's range, and an invalid text arrives as 0, so the limits are
  // checked here: 450 shows the problem text, 500 doesn't.
  const isPossible = goal >= goals.min && goal <= goals.max;

  return (
    <DraftPage
      title={title}
      subtitle={translate('HUBS.WIDGET.WATER_TRACKING.GOAL_DESCRIPTION')}
      draft={draft}
      onSave={() => submit(actions.setWaterTrackingGoal(goal), closePage)}
      problem={isPossible ? undefined : translate('HUBS.WIDGET.WATER_TRACKING.GOAL_LIMITS', limits)}
      {...saving}
      guardsWhileSaving
    >
      <CustomWaterConsum
        // Remounts the field when the stored goal arrives after the page has opened.
        key={storedGoal}
        initialValue={goal}
        range={goals}
        onChange={(millilitres) => draft.change({ goal: millilitres })}
        unit={unit}
        label={title}
        isLabelShown
      />
    </DraftPage>
  );
}
