import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceCommands, getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { getSupportsOnlyOneProbe, getSupportsTwoProbes } from '@/appliances/state/applianceFacts';
import { NO_PROBE } from '../../../ovens/model/probeAtHand';
import { takesProbe } from '../../../ovens/programs/model/cookingDraft';
import { getProbeAtHand } from '../../../ovens/state/getProbeAtHand';
import { getIsWiredProbeConnected, getSupportsWirelessProbe } from '../../../ovens/state/ovenFacts';
import { checkProbeAvailability, hasProbeActivated, isWithProbe } from '../../model/recipeProbe';
import { programOfRecipe } from '../../model/recipePrograms';
import type { RecipeFacts } from '../useRecipeFacts';

/** The person's choices about the probe; undefined means not chosen yet. */
export interface ProbeWish {
  isOn?: boolean;
  id?: string;
  target?: number;
}

function offersProbe(state: AppState, { recipe, appliance, applianceType, isOnlyContent, programs }: RecipeFacts) {
  const commands = getActiveApplianceCommands(state);
  const isOven = applianceType === 'OV';
  const hasNone = !getSupportsOnlyOneProbe(state) && !getSupportsTwoProbes(state);
  const hasProbe = isWithProbe(
    isOven,
    isOnlyContent,
    hasNone,
    appliance?.seriesVersion,
    commands?.applianceModel?.attributes,
  );
  if (applianceType === 'IH') return checkProbeAvailability(commands, recipe, hasProbe);
  return isOven && !!hasProbe && !!recipe.probe && takesProbe({ program: programOfRecipe(recipe, programs)?.program });
}

/** Whether a recipe is cooked to a core temperature, and with which probe. An available probe is used by default. */
export function useRecipeProbe(facts: RecipeFacts, isCookedAlone: boolean) {
  const [wish, setWish] = useState<ProbeWish>({});
  const isOffered = useAppSelector((state) => isCookedAlone && offersProbe(state, facts));
  const isHob = facts.applianceType === 'IH';
  // A hob measures without a plug, so its probe may stay unused.
  const isWiredProbeConnected = useAppSelector(getIsWiredProbeConnected) && !isHob;
  const isProbeWireless = useAppSelector(getSupportsWirelessProbe);
  const supportsTwoProbes = useAppSelector(getSupportsTwoProbes);
  const { idProbe, probeObstacle } = useAppSelector((state) => getProbeAtHand(state, wish.id), shallowEqual);
  const isAtHand = probeObstacle !== NO_PROBE;
  const isActivated = useAppSelector((state) =>
    hasProbeActivated(isOffered, getActiveApplianceLastShadowParameters(state), isHob, isAtHand, true),
  );

  const probeStatus = isOffered && (isWiredProbeConnected || (wish.isOn ?? isActivated));
  const ofRecipe = facts.cookingSteps.find(({ program }) => program.probeTemperature)?.program.probeTemperature;
  return {
    isOffered,
    probeStatus,
    probeObstacle,
    targetTemperature: wish.target ?? ofRecipe,
    idSelectedProbe: idProbe,
    hasProbeActivated: isActivated,
    isWiredProbeConnected,
    isProbeWireless,
    supportsTwoProbes,
    choose: (change: ProbeWish) => setWish((before) => ({ ...before, ...change })),
  };
}

export type RecipeProbe = ReturnType<typeof useRecipeProbe>;
