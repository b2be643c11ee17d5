/*
 * Chooses where the settings for a dish come from and shows them. With a recipe reference, it
 * requests the recipe if the store doesn't hold it, then either shows its settings or gives way to
 * the recipe's own page. Otherwise it derives a program from the current cluster. Both paths end
 * in the same settings component, wrapped by the loader of the program.
 */
import { useInSight } from '@/_shared/design-system/components/overlay/useInSight';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useWhen } from '@/app/core/useWhen';
import { cookingStepsOf } from '../../../cooking/detail/model/stepPrograms';
import { useRequestStatus } from '../../../cooking/lists/useRequestStatus';
import { hobsSlice } from '../../../cooking/state/hobsSlice';
import { WithProgram } from '../../programs/detail/WithProgram';
import { getBakingProgramName } from '../../programs/state/cookingPrograms';
import { plainProgramOf } from '../model/clusters';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { RecognisedSettings } from './RecognisedSettings';
import { useRecognisedRecipe } from './useRecognisedRecipe';

function PlainProgram() {
  const cluster = useAppSelector(ovenCameraSlice.selectors.getTolvitasteCurrentCluster);
  // The cluster gives the wanted program, and the state decides which name stands for it on this
  // oven.
  const programName = useAppSelector((state) => getBakingProgramName(state, plainProgramOf(cluster)));
  const selectedProgram = { command: { programName } };
  return (
    <WithProgram selectedProgram={selectedProgram}>
      <RecognisedSettings selectedProgram={selectedProgram} />
    </WithProgram>
  );
}

function Recipe({ idRef }: { idRef: string }) {
  const dispatch = useAppDispatch();
  const recognised = useRecognisedRecipe(idRef);
  const status = useRequestStatus('recipeDetail');
  // Serves both the automatic request and the retry on the page frame.
  const ask = () => dispatch(hobsSlice.actions.retrieveRecipeDetail({ id: idRef }));
  // Also after another recipe's page above: only the last requested recipe is in the store.
  const isInSight = useInSight();
  useWhen(isInSight && !recognised, ask);
  // This page only starts one program. The recipe's own page has a start for each step.
  const hasSeveral = cookingStepsOf(recognised?.recipe.steps ?? []).length > 1;
  // Replacing keeps this page out of the history. If it stayed there, going back would bring it
  // into sight and send the user forward again.
  useWhen(isInSight && hasSeveral, () => NavigationService.replace('RecipeDetail', { id: idRef }));

  if (!recognised || hasSeveral)
    return <PageFrame title={translate('OV.COMMON.PROGRAMS_DETAILS')} status={status ?? 'loading'} onRetry={ask} />;
  return (
    <WithProgram selectedProgram={recognised.selectedProgram}>
      <RecognisedSettings {...recognised} />
    </WithProgram>
  );
}

/** The settings for a recognised dish: from its recipe, or from the oven's standard program for its kind. */
export function TolvitasteProgramDetails() {
  const { idRef, isGenericProgram } = useKuvRoute<'TolvitasteProgramDetails'>().params ?? {};
  // The generic flag wins even if a reference is given. The key remounts the component for another
  // recipe, so no state carries over.
  return idRef && !isGenericProgram ? <Recipe key={idRef} idRef={idRef} /> : <PlainProgram />;
}
