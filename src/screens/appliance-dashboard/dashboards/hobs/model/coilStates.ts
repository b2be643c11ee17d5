import type { ShadowParameters } from '@/appliances/model/Appliance';
import type { CoilConfiguration, Recipe } from '@/services/model/records/Recipe';
import { portionsOf, type HobProgram } from './HobProgram';
import { minutesOf, phasesOf, phaseValue } from './phases';
import type { RunningCommand } from './runningCommands';
import { isOn, zoneStatus, type ZoneStatus } from './zoneStatus';

export interface HobCoilState extends ZoneStatus {
  actualRecipe?: Recipe;
  commandRunning?: HobProgram;
}

/** One state for each position in the drawing. */
export const coilStatesOf = (
  zones: readonly number[],
  parameters: ShadowParameters | undefined,
  running: readonly RunningCommand[],
): HobCoilState[] =>
  zones.map((zone) => {
    const cooking = running.find(({ coil, status }) => coil === zone && isOn(status.prCode));
    return { ...zoneStatus(parameters, zone), actualRecipe: cooking?.recipe, commandRunning: cooking?.command };
  });

const WINDOW_MINUTES = 20;

const phaseSource = (recipe: Recipe | undefined, configuration: CoilConfiguration, coil: HobCoilState | undefined) =>
  recipe ? configuration[recipe.idRef] : coil?.commandRunning?.parameters;

/** The remaining part of a coil's phase; 1 is the whole phase. The result may be outside of 0 to 1. */
export function getCoilDecrementalProgressValue(
  actualRecipe: Recipe | undefined,
  coilConfiguration: CoilConfiguration,
  coilStates: readonly HobCoilState[],
  index: number,
  minutesLeft: number,
  isWindowed: boolean,
) {
  if (isWindowed) return 1 - minutesLeft / (WINDOW_MINUTES - minutesLeft);
  const coil = coilStates[index];
  return minutesLeft / (phaseValue(phaseSource(actualRecipe, coilConfiguration, coil), coil?.prPhase, 'Time') ?? 100);
}

/** The same for display: limited to 0 to 1, and undefined for a coil without a duration. */
export function shownProgress(coilStates: readonly HobCoilState[], index: number, configuration: CoilConfiguration) {
  const coil = coilStates[index];
  if (!coil?.minutesLeft) return undefined;
  const { actualRecipe, commandRunning } = coil;
  // The stored phases may be for another number of portions than the command.
  const recipe =
    actualRecipe && configuration[actualRecipe.idRef] && !portionsOf(commandRunning) ? actualRecipe : undefined;
  const laterPhases = phasesOf(phaseSource(recipe, configuration, coil)).slice(Number(coil.prPhase) || 1);
  const leftOfPhase = coil.minutesLeft - minutesOf(laterPhases);
  // A sensor program that was set at the hob has no known duration, so the ring only shows its last minutes.
  const isWindowed = isOn(coil.sensorAlgoId) && !commandRunning;
  if (isWindowed && leftOfPhase >= WINDOW_MINUTES) return undefined;
  const value = getCoilDecrementalProgressValue(recipe, configuration, coilStates, index, leftOfPhase, isWindowed);
  return Math.min(1, Math.max(0, value));
}
