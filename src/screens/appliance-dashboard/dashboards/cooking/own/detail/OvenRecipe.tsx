/*
 * Builds the oven's command from the recipe and offers three things to do with it: start it now,
 * schedule it, or keep the recipe in one of the oven's own slots. The facts come from the store,
 * the request is built anew on each render, and one obstacle drawn from all of them blocks both
 * the start and the schedule. The probe that the person picks feeds back into the request by its
 * id.
 */
import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import type { ApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { getActiveApplianceCommands, getCurrentApplianceTypeOptions } from '@/appliances/state/activeAppliance';
import { GlyphMap } from '@/generated/icons/glyphs';
import { checkSchedulableProgram } from '@/programs/model/schedulable';
import { NO_PROBE } from '../../../ovens/model/probeAtHand';
import { probeRowOf } from '../../../ovens/probe/selection/probeRowOf';
import { RadioWithInformationList } from '../../../ovens/probe/selection/RadioWithInformationList';
import { useCookingStart } from '../../../ovens/programs/start/useCookingStart';
import { getProbeAtHand } from '../../../ovens/state/getProbeAtHand';
import { getIsWiredProbeConnected, getProbeStatusList } from '../../../ovens/state/ovenFacts';
import { getIsAtWork } from '../../state/recipeInProgress';
import { functionOfRecipe, recipeBody } from '../model/recipeBodies';
import { stepsProblem, withinProbeLimits } from '../model/stepRules';
import { useOvenFunctions } from '../useOvenFunctions';
import { RecipePage } from './RecipePage';
import { ovenRequest, type OpenRecipe } from './recipeStarts';

export function OvenRecipe({ recipe, appliance }: { recipe: OpenRecipe; appliance: ApplianceRecord }) {
  const commands = useAppSelector(getActiveApplianceCommands);
  const options = useAppSelector(getCurrentApplianceTypeOptions);
  const isPluggedIn = useAppSelector(getIsWiredProbeConnected);
  const probes = useAppSelector(getProbeStatusList);
  const isAtWork = useAppSelector(getIsAtWork);
  // Undefined until a row is picked. It's just a wish: the list and the request use the `idProbe`
  // that `getProbeAtHand` settles on.
  const [wantedId, setWantedId] = useState<string>();
  // `shallowEqual` compares the two fields, so that a new object with the same values causes no
  // new render.
  const { idProbe, probeObstacle } = useAppSelector((state) => getProbeAtHand(state, wantedId), shallowEqual);
  const { start, obstacle: ofOven, isStarting } = useCookingStart();
  const functions = useOvenFunctions();

  const programs = commands?.startProgram;
  const problem = stepsProblem(recipe, programs, false);
  const request = ovenRequest(recipe, { appliance, commands, options, idProbe });
  // Read from the program that the request would start: the one for own recipes, or the single
  // step's own program on an oven without it.
  const { delayTime } = programs?.[request?.sendCommandPayload.programName ?? '']?.parameters ?? {};
  // False without the probe, which also hides the note. With it, `ovenRequest` adds up the longest
  // time of each step's program: two steps of 300 minutes count as 600, whatever durations they
  // hold.
  const longest = recipe.isProbeSelected && numberOf(request?.sendCommandPayload.parameters.prTime);
  // Worked out as if the probe were used even if the recipe doesn't use it, as a wired probe may
  // be plugged in anyway. The comparison below is by identity: a step that had to be changed to
  // fit the limits is another object, and that means too hot.
  const withProbeInside = withinProbeLimits(recipe.listRecipe, { programs, isProbeSelected: true });
  // The order decides which reason is shown, as the first one that applies is taken. `NO_PROBE`
  // gets a text that asks to connect one; any other probe obstacle is itself the text key.
  const lacks = [
    !request && 'OWN_RECIPES.NOT_ON_THIS_OVEN',
    recipe.isProbeSelected && (probeObstacle === NO_PROBE ? 'OWN_RECIPES.CONNECT_PROBE' : probeObstacle),
    isPluggedIn && withProbeInside.some((step, place) => step !== recipe.listRecipe[place]) && 'OWN_RECIPES.TOO_HOT',
  ].find(Boolean);
  // What the oven reports comes before what this recipe lacks, and a problem in the steps comes
  // last.
  const obstacle = ofOven ?? (lacks ? translate(lacks) : problem);

  const schedule = () =>
    NavigationService.navigate('ScheduleProgram', {
      lastProgram: { command: { sendCommandPayload: request?.sendCommandPayload } },
      prTitle: recipe.name,
    });

  // Looks up the program codes of this oven, as the recipe may have been written on another one.
  const keep = () =>
    functions.add({
      keep: functionOfRecipe(recipe.name, recipeBody(recipe, appliance, programs).steps, functions.probes),
    });

  const buttonPrimary = {
    label: translate('OV.COMMON.START'),
    iconMonochromeName: GlyphMap.play,
    isDisabled: !!obstacle,
    disabledReason: obstacle,
    isLoading: isStarting,
    // Without a request the button is already disabled by the obstacle; the check also narrows the
    // type for `start`.
    onPress: () => request && start(request),
    testID: 'Start',
  };
  const note = !!longest && (
    <Typography variant="body_sm_regular" textAlign="center">
      {translate('COOKING_DETAIL.AT_MOST', { time: hoursAndMinutes(longest) })}
    </Typography>
  );
  // Scheduling is left out for probe recipes. Keeping the recipe depends on the steps' problem
  // alone, so it stays possible while the oven is busy or the probe isn't connected.
  return (
    <RecipePage recipe={recipe} isHob={false} buttons={{ buttonPrimary, children: note }}>
      {recipe.isProbeSelected && probes.length > 1 && !isAtWork && (
        <PageSection title={translate('PROBE.OVEN.WHICH')}>
          <RadioWithInformationList items={probes.map(probeRowOf)} selectedId={idProbe} onSelect={setWantedId} />
        </PageSection>
      )}
      <List.Item>
        <Item.Semantic
          isVisible={!recipe.isProbeSelected && checkSchedulableProgram(delayTime?.typology)}
          title={translate('OWN_RECIPES.START_LATER')}
          leadingIcon={{ iconMonochromeName: GlyphMap['time-schedule'] }}
          interactionType="navigation"
          isEnabledByChildren={!obstacle}
          disabledReason={obstacle}
          onPress={schedule}
          testID="Schedule"
        />
        <Item.Semantic
          isVisible={functions.hasSlots}
          title={translate('OWN_RECIPES.KEEP_ON_OVEN')}
          description={translate('OWN_RECIPES.KEEP_ON_OVEN_DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: 'icon.cook.oven' }}
          interactionType="navigation"
          isEnabledByChildren={!problem}
          disabledReason={problem}
          state={functions.isSaving ? 'waiting' : functions.hasFailed ? 'failed' : undefined}
          onPress={keep}
          testID="keep-on-oven"
        />
      </List.Item>
    </RecipePage>
  );
}
