import { isWashing } from '../ApplianceType';
import { TOPhases } from './cookingPhases';
import { EnumWaterHeaterPhase, RacStates } from './homePhases';
import { TumbleDryerPhase, WashingPhase } from './laundryPhases';
import type { Phase } from './Phase';
import { phaseDataMap, phaseDataMapDW, phaseDataMapTD, phaseDataMapWaterHeater } from './phaseData';
import type { PhaseDescription } from './PhaseDescription';
import { specialProgramsDescription } from './specialPrograms';

/** In these phases a special program is shown by its own description instead of the phase. */
const runningPhases = new Set<Phase | undefined>([
  WashingPhase.DRYING,
  WashingPhase.RINSE,
  WashingPhase.STEAM,
  WashingPhase.TUMBLING,
  WashingPhase.WASHING,
  WashingPhase.CHECKUP,
  TumbleDryerPhase.HEAT_STROKE,
  TumbleDryerPhase.COOLDOWN,
  EnumWaterHeaterPhase.HEATING,
  EnumWaterHeaterPhase.KEEP_WARM,
  EnumWaterHeaterPhase.RUNNING,
]);

function entryOf(phase: Phase, type: string | undefined, unit: string | undefined) {
  // What hasn't begun can only be paused where a running program can.
  if (type === 'DW' || (phase === 'STARTING_PROGRAM' && !isWashing(type))) return phaseDataMapDW[phase];
  if (type === 'TD' || (type === 'LC' && unit === 'TD')) return phaseDataMapTD[phase];
  if (type === 'LC') return phaseDataMap[phase] ?? phaseDataMapTD[phase];
  if (type === 'AP' || type === 'WH') return phaseDataMapWaterHeater[phase];
  // An air conditioner dries the air, not laundry.
  if (type === 'AC' && phase === RacStates.DRYING) return { ...phaseDataMap[phase], title: 'AC.STATE.DRYING' };
  // A toaster oven reports PROCESSING while it's running. For other types that means a command in progress.
  if (type === 'TO' && phase === TOPhases.PROCESSING) return phaseDataMap.COOKING;
  return phaseDataMap[phase];
}

/** How an appliance's phase is shown. Always a new object; empty for a phase that the type doesn't have. */
export function getAppliancePhase(phase?: Phase, programName?: string, type?: string, unit?: string): PhaseDescription {
  const description = { ...(phase && entryOf(phase, type, unit)) };
  const special = programName && runningPhases.has(phase) ? specialProgramsDescription[programName] : undefined;
  if (!special) return description;
  return {
    ...description,
    title: special.title,
    hideProgressBar: special.hideProgressBar || description.hideProgressBar,
    portholeAnimationJson: special.portholeAnimationJson || description.portholeAnimationJson,
    variantProgressBar: special.variantProgressBar || description.variantProgressBar,
  };
}
