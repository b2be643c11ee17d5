/*
 * Offers to start a recognised recipe at once with a given probe and target. A draft is derived
 * from the program in each render by adding the probe, then a time if the recipe has none, and is
 * checked against the temperature limit for cooking with a probe. The card describes that same
 * draft, and the button sends it with the camera's monitoring enabled.
 */
import { useStore } from 'react-redux';
import { Button } from '@/_shared/design-system/components/button/Button';
import { DynamicCard } from '@/_shared/kuv-ui/components/kit/DynamicCard';
import type { AppState } from '@/app/core/AppState';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { temperatureText } from '@/app/core/units';
import { requestOf } from '@/appliances/model/CommandPayload';
import { withParameters } from '@/programs/engine/model/ProgramCommand';
import { longestWithProbe } from '../../model/ovenMinutes';
import { offerFor, valueFor } from '../../options/model/cookingSettings';
import { useCookingDraft } from '../../programs/detail/useCookingDraft';
import { isTooHot, withProbeChoice, withTimeForCore } from '../../programs/model/cookingDraft';
import { temperatureCap } from '../../programs/model/probeRules';
import { useCookingStart } from '../../programs/start/useCookingStart';
import { DynamicCardWrapper } from '../../probe/selection/DynamicCardWrapper';
import { getProbeSupport } from '../../state/getProbeAtHand';
import { asAssistedCooking, withChosenProbe } from '../model/recognisedStart';
import { preparedPayload } from './preparedPayload';
import type { RecognisedRecipe } from './useRecognisedRecipe';

interface StartWithProbeProps extends RecognisedRecipe {
  idProbe: string;
  target: number;
}

/** A quick start: the probe determines when the recipe is done, so no settings are needed. */
export function StartWithProbe({ recipe, selectedProgram, idProbe, target }: StartWithProbeProps) {
  const store = useStore<AppState>();
  // This draft is just the starting point: the changes below make new drafts and are not written
  // back to the hook.
  const { draft: plain, bounds } = useCookingDraft(selectedProgram);
  const support = useAppSelector(getProbeSupport);
  const { start, obstacle, isStarting } = useCookingStart();

  const { program } = bounds;
  // Has to come before the time is worked out, as that step takes the parameters with the probe
  // already chosen.
  const probed = withProbeChoice(plain, program, { target, idProbe });
  const isTimed = !!selectedProgram.command.parameters.prTime;
  // A time from the recipe is kept as it is.
  const draft = isTimed ? probed : withParameters(probed, withTimeForCore(probed.command.parameters, program));
  // withProbe comes after the spread, so the limit is the one for cooking with a probe whatever
  // the support data says.
  const cap = temperatureCap(draft, program, { ...support, withProbe: true });
  // Shows nothing if the recipe is hotter than the limit, since there is no setting here to lower
  // it. The return must stay below the hooks, which have to run in every render.
  if (isTooHot(draft, { program, maxTemperatureFromProgramRules: cap })) return null;

  function startNow() {
    const payload = preparedPayload(store.getState(), draft, recipe);
    // The core target is already in the draft, so the id is enough here. The probe and the
    // monitoring write different parameters, so neither overwrites the other.
    if (payload) start(requestOf(asAssistedCooking(withChosenProbe(payload, { idProbe }))));
  }

  // The time is worked out from the durations on offer and the draft's own duration, with 0
  // standing in if the draft has none.
  const description = translate('OV.TOLVITASTE.PROBE.PLAN', {
    temperature: temperatureText(draft.command.parameters.tempSel),
    core: temperatureText(target),
    time: hoursAndMinutes(
      longestWithProbe(offerFor('DURATION', bounds), valueFor('DURATION', draft.command.parameters) ?? 0),
    ),
  });
  return (
    <>
      <DynamicCardWrapper>
        <DynamicCard title={translate(recipe.title)} description={description} />
      </DynamicCardWrapper>
      <Button.Action
        variant="secondary"
        isFullWidth
        label={translate('OV.TOLVITASTE.PROBE.START_NOW')}
        isDisabled={!!obstacle}
        disabledReason={obstacle}
        isLoading={isStarting}
        onPress={startNow}
        testID="start-with-probe"
      />
    </>
  );
}
