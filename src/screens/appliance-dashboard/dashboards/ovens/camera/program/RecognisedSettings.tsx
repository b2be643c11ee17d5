/*
 * Shows the settings page for a recognised recipe or a standard program and starts the cooking.
 * The selected program opens a draft, which the page edits, while the chosen probe comes from the
 * camera's slice and is copied into the draft by an effect. On start, the draft and the current
 * store state become a payload, to which the camera monitoring and the probe are added as needed.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { requestOf } from '@/appliances/model/CommandPayload';
import type { CommandSource } from '@/programs/engine/model/ProgramCommand';
import { RecognisedProgramHeader } from '../../dashboard/RecipeHeader';
import { offerFor, openingValue } from '../../options/model/cookingSettings';
import { nearestIn } from '@/appliances/model/offers';
import { CookingPage } from '../../programs/detail/CookingPage';
import { CookingSettings } from '../../programs/detail/CookingSettings';
import { useCookingDraft } from '../../programs/detail/useCookingDraft';
import { useProbeRow } from '../../programs/detail/useProbeRow';
import { isTooHot } from '../../programs/model/cookingDraft';
import { useCookingStart } from '../../programs/start/useCookingStart';
import { asAssistedCooking, withChosenProbe } from '../model/recognisedStart';
import { ovenCameraSlice } from '../state/ovenCameraSlice';
import { preparedPayload } from './preparedPayload';
import type { RecognisedRecipe } from './useRecognisedRecipe';

/** Without a recipe it's a standard program. */
type Props = { selectedProgram: CommandSource } & Partial<Omit<RecognisedRecipe, 'selectedProgram'>>;

export function RecognisedSettings({ selectedProgram, recipe, coreTemperature }: Props) {
  const store = useStore<AppState>();
  // The flag is set when the program brings no cooking time of its own.
  const cooking = useCookingDraft(selectedProgram, { isTimedForRoast: !selectedProgram.command?.parameters?.prTime });
  const { draft, bounds } = cooking;
  const { start, obstacle, isStarting } = useCookingStart({ navigateWithPop: true });

  // A recipe's core temperature is moved to the nearest value on offer. If the recipe has none,
  // the target stays empty and the probe row is left out.
  const target = recipe
    ? coreTemperature && nearestIn(offerFor('PROBE', bounds), coreTemperature)
    : openingValue('PROBE', {}, bounds);
  const { isOffered, isMissing, isDrained } = useProbeRow(cooking);
  const offersProbe = isOffered && !!target;
  const chosen = useAppSelector(ovenCameraSlice.selectors.getTolvitasteWithProbe);
  // A choice that is still in the store is ignored while the probe isn't offered, so it can't get
  // into the command.
  const probe = (offersProbe && chosen) || null;
  const idProbe = probe ? String(probe.idProbe) : undefined;

  // Reads the latest target without depending on it. Without a probe it passes target 0 and no id.
  const takeProbe = useEffectEvent(() => cooking.chooseProbe({ target: (idProbe && target) || 0, idProbe }));
  // Depends on the id as text, so a new probe object with the same id doesn't repeat the choice
  // and overwrite the draft.
  useEffect(() => takeProbe(), [idProbe]);

  function startNow() {
    // Reads the store at the moment of the press, so the page needn't render again for each change
    // of state. Without a payload nothing is started.
    const prepared = preparedPayload(store.getState(), draft, recipe);
    if (!prepared) return;
    // Monitoring is enabled for a recipe but not for a standard program, whereas the probe applies
    // to both. With probe 7 the command carries idEmployedProbe1 "7"; with null no probe fields
    // are added.
    const payload = withChosenProbe(recipe ? asAssistedCooking(prepared) : prepared, probe);
    start({ ...requestOf(payload), originScreen: 'TolvitasteProgramDetails' });
  }

  const chooseProbe = () =>
    NavigationService.navigate('TolvitasteProbeSelection', {
      selectedProbe: probe,
      idRef: recipe?.idRef,
      targetTemperature: target,
    });
  // The first problem that applies is shown, so a missing probe comes before an empty battery and
  // that before the temperature. An obstacle from the start hook takes precedence over all three.
  const problem = [
    isMissing && 'COOKING_DETAIL.PROBE_GONE',
    !!probe && isDrained && 'OV.COMMON.PROBE_OUT_OF_BATTERY',
    isTooHot(draft, bounds) && 'COOKING_DETAIL.LOWER_TEMPERATURE',
  ].find((key) => key !== false);

  return (
    <CookingPage
      cooking={cooking}
      title={recipe && translate(recipe.title)}
      header={recipe && <RecognisedProgramHeader tolvitasteImage={recipe.image} />}
      hiddenFav
      onStart={startNow}
      obstacle={obstacle ?? (problem && translate(problem))}
      isStarting={isStarting}
    >
      <CookingSettings
        cooking={cooking}
        settings={offersProbe ? ['TEMPERATURE', 'DURATION', 'PROBE'] : ['TEMPERATURE', 'DURATION']}
        rows={{
          TEMPERATURE: recipe && { disabled: true, disabledReason: translate('OV.TOLVITASTE.RECIPE_TEMPERATURE') },
          PROBE: { onPress: chooseProbe, switchValue: !!probe },
        }}
      />
    </CookingPage>
  );
}
