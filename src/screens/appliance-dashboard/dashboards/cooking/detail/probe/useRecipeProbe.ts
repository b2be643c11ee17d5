import { useState } from 'react';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceCommands, getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { getProbeStatusList, getSupportsOnlyOneProbe, getSupportsTwoProbes } from '@/appliances/state/applianceFacts';
import { takesProbe } from '../../../ovens/programs/model/cookingDraft';
import { getIsProbeDrained } from '../../../ovens/state/getIsProbeDrained';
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
  const isWiredProbeConnected = useAppSelector(getIsWiredProbeConnected);
  const isProbeWireless = useAppSelector(getSupportsWirelessProbe);
  const supportsTwoProbes = useAppSelector(getSupportsTwoProbes);
  const idSelectedProbe = useAppSelector((state) => {
    const inReach = getProbeStatusList(state).map(({ idProbe }) => idProbe);
    if (wish.id !== undefined) return inReach.find((id) => id === wish.id);
    return inReach.find((id) => !getIsProbeDrained(state, id)) ?? inReach[0];
  });
  const isDrained = useAppSelector((state) => getIsProbeDrained(state, idSelectedProbe));
  const isAtHand = isWiredProbeConnected || idSelectedProbe !== undefined;
  const isHob = facts.applianceType === 'IH';
  const isActivated = useAppSelector((state) =>
    hasProbeActivated(isOffered, getActiveApplianceLastShadowParameters(state), isHob, isAtHand, true),
  );

  const probeStatus = isOffered && (isWiredProbeConnected || (wish.isOn ?? isActivated));
  const ofRecipe = facts.cookingSteps.find(({ program }) => program.probeTemperature)?.program.probeTemperature;
  return {
    isOffered,
    probeStatus,
    /** Switched on, but the oven detects no probe. A hob doesn't report this. */
    isMissing: probeStatus && !isAtHand && !isHob,
    isDrained,
    targetTemperature: wish.target ?? ofRecipe,
    idSelectedProbe,
    hasProbeActivated: isActivated,
    isWiredProbeConnected,
    isProbeWireless,
    supportsTwoProbes,
    choose: (change: ProbeWish) => setWish((before) => ({ ...before, ...change })),
  };
}

export type RecipeProbe = ReturnType<typeof useRecipeProbe>;
