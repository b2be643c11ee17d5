import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceCommands, getActiveApplianceLastShadowParameters } from '@/appliances/state/activeAppliance';
import { getSupportsOnlyOneProbe, getSupportsTwoProbes } from '@/appliances/state/applianceFacts';
import { NO_PROBE } from '../../../ovens/model/probeAtHand';
import { takesProbe } from '../../../ovens/programs/model/cookingDraft';
import { getProbeAtHand } from '../../../ovens/state/getProbeAtHand';
import { getCoreGoal, getIsWiredProbeConnected, getSupportsWirelessProbe } from '../../../ovens/state/ovenFacts';
import { checkProbeAvailability, hasProbeActivated, isWithProbe } from '../../model/recipeProbe';
import { programOfRecipe } from '../../model/recipePrograms';
import type { StepProgram } from '../model/stepPrograms';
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

  // The choices are forgotten when the page closes, but an oven reports what it cooks by.
  const goal = useAppSelector((state) => (facts.isCooking && !isHob ? getCoreGoal(state) : undefined));
  const isOn = goal === undefined ? isWiredProbeConnected || (wish.isOn ?? isActivated) : goal > 0;
  const probeStatus = isOffered && isOn;
  const ofRecipe = facts.cookingSteps.find(({ program }) => program.probeTemperature)?.program.probeTemperature;
  /** A step's core temperature. The chosen one replaces that which was in sight, not that of another step. */
  const coreOf = ({ probeTemperature }: StepProgram) =>
    goal || (probeTemperature === ofRecipe && wish.target) || probeTemperature;
  return {
    isOffered,
    probeStatus,
    probeObstacle,
    coreOf,
    targetTemperature: coreOf({ probeTemperature: ofRecipe }),
    idSelectedProbe: idProbe,
    hasProbeActivated: isActivated,
    isWiredProbeConnected,
    isProbeWireless,
    supportsTwoProbes,
    choose: (change: ProbeWish) => setWish((before) => ({ ...before, ...change })),
  };
}

export type RecipeProbe = ReturnType<typeof useRecipeProbe>;
