/*
 * Leads through a recipe step by step and starts the timers of its timed steps. The shown place
 * comes from the route's `step`, or else from the recipe's timer or the route's `after`; the
 * buttons and the pager both move by writing `step`. Starting a timer goes through `start`:
 * 'asked' while the question is open, then 'sent', which brings the dashboard after a short wait.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DotsPagination } from '@/_shared/blocks/tutorial/DotsPagination';
import { Pager } from '@/_shared/blocks/tutorial/Pager';
import { Box } from '@/_shared/design-system/components/Box';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useAfter } from '@/app/core/useAfter';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { useReach } from '../../../components/useReach';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { useMinutesUntil } from '../timers/useMinutesUntil';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { AssistedStepCard } from './AssistedStepCard';
import { IngredientsList } from './IngredientsList';
import { isTimed, isTooWarm, placeOfStep } from './model/recipeSteps';
import { startRecipeStep } from './startRecipeStep';
import { StartStepQuestion } from './StartStepQuestion';
import { useAssistedRecipe } from './useAssistedRecipe';

/** Time for the dialog to close. */
const RETURN_MS = 300;

export function AssistedRecipesWalkthrough() {
  const dispatch = useAppDispatch();
  const { params } = useKuvRoute<'AssistedRecipesWalkthrough'>();
  const { recipe, page, nPeople, recipeTimer } = useAssistedRecipe(params.id);
  const isOffline = useReach() === 'OFFLINE';
  const status = useRefrigeratorStatus();
  const minutes = useMinutesUntil(recipeTimer?.endsAt);
  // Either sign is enough. `isExpired` also covers a timer whose end isn't known, for which there
  // are no minutes to count.
  const isUp = minutes === 0 || !!recipeTimer?.isExpired;
  const [start, setStart] = useState<'asked' | 'sent'>();
  useAfter(RETURN_MS, showDashboard, start === 'sent');

  const steps = recipe?.steps ?? [];
  // Negative if no step belongs to a timer, which the next line uses to tell the two cases apart.
  const timed = placeOfStep(steps, recipeTimer?.recipeStepId);
  // With a timer on index 2 the recipe resumes at 2 while it runs, and at 3 once it's up. Without
  // one it goes on after the step `after`; if that isn't found either, -1 + 1 gives the first
  // step.
  const resumed = timed < 0 ? placeOfStep(steps, params.after) + 1 : timed + Number(isUp);
  // `step` in the route counts from 1, the place from 0. The limits matter when the last step's
  // timer is up: in a recipe of 5 steps the resumed place 5 becomes 4. For an empty list the outer
  // `Math.max` gives 0, so `step` is undefined and the status page is shown.
  const place = Math.max(0, Math.min(params.step ? params.step - 1 : resumed, steps.length - 1));
  const step = steps[place];
  if (!recipe || !step) return <PageFrame title={translate('REF.RECIPES.RECIPE')} {...page} />;

  const { ingredients = [], portions = 4 } = recipe;
  // The place is kept in the route alone, not in a state beside it, so the buttons, the pager and
  // the dots can't disagree.
  const show = (index: number) => NavigationService.setParams<'AssistedRecipesWalkthrough'>({ step: index + 1 });
  function finish() {
    // Only a timer that is up is removed. One that still runs outlasts the walkthrough, so its end
    // isn't lost by leaving.
    if (isUp) dispatch(refrigeratorSlice.actions.storeAssistedRecipeTimer(null));
    showDashboard();
  }
  const onward =
    place < steps.length - 1
      ? { label: translate('GLOBALS.GENERAL.NEXT'), onPress: () => show(place + 1) }
      : { label: translate('GLOBALS.GENERAL.DONE'), onPress: finish };
  // If the appliance is offline and the step is too warm as well, the missing connection is given
  // as the reason.
  const timer = {
    label: translate('REF.SMART_DRINK_ASSISTANT.START_TIMER'),
    isDisabled: isOffline || isTooWarm(status, step),
    disabledReason: translate(isOffline ? 'REF.RECIPES.NOT_CONNECTED' : 'REF.RECIPES.HOLIDAY'),
    isLoading: start === 'sent',
    // Nothing is sent yet. This opens the question, and only its confirmation dispatches the
    // start.
    onPress: () => setStart('asked'),
  };
  // A timer of another phone may have no known end. Then it can be started anew.
  const isRunning = place === timed && !!minutes && !isUp;
  // The note on a running timer takes precedence over the number of people, which is shown only if
  // one has been stored.
  const aside = isRunning
    ? translate('REF.RECIPES.RUNNING')
    : nPeople && translate('REF.RECIPES.FOR', { count: nPeople });

  return (
    <PageFrame
      title={translate(recipe.title)}
      buttons={{
        buttonSecondary:
          place > 0
            ? { label: translate('REF.RECIPES.PREVIOUS'), onPress: () => show(place - 1), variant: 'ghost' }
            : undefined,
        // "Next" is the lowest button of each step, so it stays where it is.
        ...(isTimed(step) && !isRunning ? { buttonPrimary: timer, buttonGhost: onward } : { buttonPrimary: onward }),
      }}
    >
      <Box flexDirection="row" alignItems="baseline" justifyContent="space-between" gap={16}>
        <SectionTitle variant="title_xs">
          {translate('BLOCKS.FLOW.STEP', { step: place + 1, count: steps.length })}
        </SectionTitle>
        {!!aside && <Typography variant="body_sm_regular">{aside}</Typography>}
      </Box>
      <Pager
        pages={steps.map((each) => (
          <AssistedStepCard key={each.id} step={each} image={recipe.image} />
        ))}
        selectedIndex={place}
        onSelect={show}
        style={styles.pager}
      />
      {isRunning && isTooWarm(status, step) && (
        <InfoBoxStandalone type="warning" description={translate('REF.RECIPES.HOLIDAY')} />
      )}
      <DotsPagination sliderCount={steps.length} selectedSliderIndex={place} />
      {!isTimed(step) && ingredients.length > 0 && (
        <PageSection title={translate('REF.RECIPES.INGREDIENTS')}>
          <IngredientsList ingredients={ingredients} people={nPeople || portions} portions={portions} />
        </PageSection>
      )}
      {start === 'asked' && (
        <StartStepQuestion
          step={step}
          onCancel={() => setStart(undefined)}
          onConfirm={() => {
            // The outcome isn't awaited here. 'sent' closes the question, puts the timer button
            // into its loading state and starts the wait of 300 ms for the dashboard, also if the
            // start fails later.
            dispatch(startRecipeStep(recipe, step));
            setStart('sent');
          }}
        />
      )}
    </PageFrame>
  );
}

/**
 * The negative margin widens the pager by 16 on both sides. Each card has a horizontal padding of
 * 16 that makes up for it, so the text stays in line with the rest of the page.
 */
const styles = StyleSheet.create({ pager: { flexGrow: 0, flexShrink: 0, maxHeight: 500, marginHorizontal: -16 } });
