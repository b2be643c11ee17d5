import { hoursAndMinutes, timePart } from '@/app/core/durations';
import type { ShadowParameters } from '@/appliances/model/Appliance';
import type { OwnRecipe, RecipeRecord } from '@/services/model/records/Recipe';
import { ancillaryOf, type HobProgram } from './HobProgram';
import { minutesOf, phasesOf, type CookingPhase, type PhaseValues } from './phases';
import { isOn, zoneStatus } from './zoneStatus';

export const USUAL_PEOPLE = 4;

export const CookingTypeDrawer = { TIME: 'time', PROBE: 'probe' } as const;
export type CookingTypeDrawer = (typeof CookingTypeDrawer)[keyof typeof CookingTypeDrawer];

/**
 * A zone's program code. If the zone was switched on at the hob, it has none, and the code is derived from its sensor
 * or power.
 */
export function zonePrCode(prCode: string | undefined, power: string | undefined, sensorTemp: string | undefined) {
  if (isOn(prCode)) return prCode;
  if (isOn(sensorTemp)) return 'sensor';
  return isOn(power) ? 'manual' : undefined;
}

/** One entry for each position in the drawing. */
export const zoneListOf = (zones: readonly number[], command: HobProgram, parameters: ShadowParameters | undefined) =>
  zones.map((coil, index) => {
    const { prCode, power, sensorTemp } = zoneStatus(parameters, coil);
    return {
      zone: index + 1,
      coil,
      power,
      prCode: zonePrCode(command.parameters[`prCodeZ${coil}`] ?? prCode, power, sensorTemp),
    };
  });

/** For the person's own recipe, power and duration are taken from the recipe. */
export const phaseListOf = (values: PhaseValues | undefined, ownRecipe?: OwnRecipe): CookingPhase[] =>
  phasesOf(values).map((phase, index) =>
    ownRecipe ? { ...phase, power: ownRecipe.steps[index]?.power, duration: ownRecipe.steps[index]?.duration } : phase,
  );

export interface DurationSources {
  ownPhases?: readonly CookingPhase[];
  recipeDetail?: RecipeRecord;
  nPeople?: number;
  durationGuidedCooking?: number;
  command?: Partial<HobProgram>;
  /** The status of the zone on which it's cooking. */
  zone?: { prCode?: string; minutesLeft: number };
}

function timeText(minutes: number, seconds = 0) {
  const rest = seconds > 0 ? timePart(seconds, 's') : '';
  return [minutes > 0 ? hoursAndMinutes(minutes) : '', rest].filter(Boolean).join(' ') || undefined;
}

/** The duration from the first source that has it; undefined if there is none. */
export function durationText(sources: DurationSources) {
  const { ownPhases, recipeDetail, nPeople, durationGuidedCooking, command = {}, zone } = sources;
  if (ownPhases) return hoursAndMinutes(minutesOf(ownPhases));
  if (recipeDetail) {
    const seconds = Math.round((recipeDetail[`cookingTimex${nPeople || USUAL_PEOPLE}`] ?? 0) * 60);
    return timeText(Math.floor(seconds / 60), seconds % 60);
  }
  if (durationGuidedCooking) return hoursAndMinutes(durationGuidedCooking);
  if (command.ancillaryParameters && !command.parameters) return undefined;

  const [hours, minutes, seconds] = ['hours', 'minutes', 'seconds'].map((name) => ancillaryOf(command, name));
  // A timer that was set at the hob has no program.
  return zone && (zone.prCode !== '0' || zone.minutesLeft > 0) && !(hours && minutes)
    ? timeText(zone.minutesLeft, Number(seconds))
    : timeText((Number(hours) || 0) * 60 + (Number(minutes) || 0), Number(seconds));
}
