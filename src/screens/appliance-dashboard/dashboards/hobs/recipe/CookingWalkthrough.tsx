/*
 * Walks through a recipe's steps, shows the hob's settings for each and starts the cooking. The
 * data arrives in two stages: first the recipe, if the route's id isn't the open one, then the
 * settings for its number of portions. Steps and settings together give the phases for the cards
 * and the timeline, while recipe, settings and hob give the program to start. The start goes
 * through the check for a second cooking and the question whether everything is ready before the
 * drawer opens.
 */
import { useEffect, useEffectEvent } from 'react';
import { CardCarousel } from '@/_shared/design-system/components/contents/CardCarousel';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Box } from '@/_shared/design-system/components/Box';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { AnalyticsScreen } from '@/app/frame/analytics/model/vocabulary';
import { usePageNotification } from '@/notifications/usePageNotification';
import type { RecipeStep } from '@/services/model/records/Recipe';
import { stepsFor } from '../../cooking/detail/model/stepPrograms';
import { useRequestStatus } from '../../cooking/lists/useRequestStatus';
import { CardStepRecipe } from '../../cooking/own/step-card/CardStepRecipe';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { CookingStepsTimeline } from '../detail/CookingStepsTimeline';
import { USUAL_PEOPLE } from '../model/cookingDetail';
import type { CookingPhase } from '../model/phases';
import { useSecondCookingPopUp } from '../start/useSecondCookingPopUp';
import { useStartDrawer } from '../start/useStartDrawer';
import { useHobObstacle } from '../start/useStartObstacle';
import { useHob } from '../state/useHob';
import { useProgramsStatus } from '../useProgramsStatus';
import { recipePhases, recipeProgram } from './recipeProgram';

const { actions, selectors } = hobsSlice;
const text = (name: string) => translate(`IH.COOKING_WALKTHROUGH.${name}`);

/** The step's text, with what the hob does meanwhile. */
function StepCard({ step, number, phase }: { step: RecipeStep; number: number; phase: CookingPhase | undefined }) {
  // A step may have no phase. Its card then shows the text without any settings.
  const { power, duration, temp, isCore } = phase ?? {};
  const note = translate(step.description ?? step.descr ?? '');
  // A phase that is controlled by the core temperature shows that temperature in place of a
  // duration.
  const item = { note, power, ...(isCore ? { probeTemperature: temp } : { duration }) };
  return <CardStepRecipe item={item} stepIndex={number} isIH isWalkthrough hideNoteHeader />;
}

/** The steps of the open recipe, with the hob's settings for each, and the start. */
export function CookingWalkthrough() {
  const dispatch = useAppDispatch();
  const hob = useHob();
  const { id, withoutProbe } = useKuvRoute<'CookingWalkthrough'>().params;
  const opened = useAppSelector(selectors.getRecipeDetail);
  // With an id, a recipe that was opened earlier doesn't count, so its steps aren't shown while
  // the right one loads.
  const recipe = id === undefined || opened?.idRef === id ? opened : undefined;
  // `||` also replaces a stored number of 0 by the usual one.
  const portion = useAppSelector((state) => selectors.getNumberPeople(state, recipe?.idRef)) || USUAL_PEOPLE;
  const values = useAppSelector((state) => recipe && selectors.coilConfigSelector(state)[recipe.idRef]);
  // Until the response arrives, the phases in the store may be for another number of portions.
  const awaited = useRequestStatus(recipe ? 'coilConfiguration' : 'recipeDetail');
  const catalogue = useProgramsStatus();
  // An empty program list doesn't replace the page, so the recipe can still be read. If no program
  // results from it, the start button gives the reason.
  const missing = catalogue?.status === 'empty' ? undefined : catalogue?.status;
  // The pending request comes first. Without a recipe the page counts as loading, even before the
  // request has a status, and the state of the program list matters only once there is a recipe.
  const status = awaited ?? (recipe ? missing : 'loading');
  const { immersivePopupV2 } = usePageNotification();
  const { getSecondCookingPopUp } = useSecondCookingPopUp();
  const title = recipe && translate(recipe.title);
  const { open, drawer } = useStartDrawer({ title, context: { originScreen: AnalyticsScreen.RECIPE_DETAILS } });

  // Requests whichever stage is missing next. With only an id, it fetches the recipe. When that
  // arrives, `recipe.idRef` changes, the effect below runs again and this fetches the settings.
  function load() {
    if (recipe) dispatch(actions.retrieveCoilConfig({ recipeIds: [recipe.idRef], portion }));
    else if (id) dispatch(actions.retrieveRecipeDetail({ id }));
  }
  // An effect event reads the latest recipe and portion without being a dependency, so a new
  // object for the same recipe causes no further request.
  const ask = useEffectEvent(load);
  // The portion is included because the settings depend on it: changing from 2 to 4 people
  // requests them again.
  useEffect(() => ask(), [id, recipe?.idRef, portion]);

  // Undefined until both the recipe and its settings are there. Cooking without the probe uses a
  // copy, so the recipe in the store keeps its own value.
  const program =
    recipe && values && recipeProgram(hob, withoutProbe ? { ...recipe, probe: false } : recipe, values, portion);
  const steps = recipe ? stepsFor(recipe, portion) : [];
  // The program's parameters come first, as they are what would be sent. The plain settings stand
  // in for them, so the timeline also works if no program can be built. Steps count from 1 in the
  // phases, so the card at index 0 looks for step 1.
  const phases = recipePhases(steps, program?.parameters ?? values);
  // While something is loading, a missing program is no obstacle yet. The button is then disabled
  // by `status`, without a reason.
  const obstacle = useHobObstacle() ?? (program || status ? undefined : translate('IH.OBSTACLES.NO_PROGRAM'));

  // Only the confirming button leads on to the drawer. Cancelling does nothing more, and no
  // command has been sent by then.
  const askIfReady = () =>
    immersivePopupV2('', {
      illustrationName: 'GROCERIES',
      contents: [{ title: text('READY_TITLE'), description: text('READY') }],
      primaryButton: { label: text('READY_YES'), onPress: () => open(program) },
      secondaryButton: { label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => {} },
    });

  return (
    <PageFrame
      title={text('TITLE')}
      status={recipe || id ? status : 'empty'}
      onRetry={() => {
        // Either source may have failed, so both are asked again: the recipe or its settings here,
        // the program list after it.
        load();
        catalogue?.onRetry?.();
      }}
      emptyState={{
        illustrationName: 'NO_DISHES',
        title: text('NO_RECIPE_TITLE'),
        description: text('NO_RECIPE'),
        button: { label: translate('GLOBALS.GENERAL.BACK'), onPress: NavigationService.goBack },
      }}
      buttons={
        recipe && {
          buttonPrimary: {
            label: text('START'),
            isDisabled: obstacle !== undefined || status !== undefined,
            disabledReason: obstacle,
            // The check for a second cooking runs first and receives the question as its
            // continuation, so the user isn't asked about being ready for a start that won't go
            // on.
            onPress: () => getSecondCookingPopUp(askIfReady),
            testID: 'start-recipe',
          },
        }
      }
    >
      <Box gap={16}>
        <CardCarousel
          title={title}
          data={steps}
          showPageControls
          renderItem={(step, index) => (
            <StepCard step={step} number={index + 1} phase={phases.find((phase) => phase.step === index + 1)} />
          )}
        />
        <PageSection title={text('ON_THE_HOB')}>
          <CookingStepsTimeline phases={phases} />
        </PageSection>
      </Box>
      {drawer}
    </PageFrame>
  );
}
