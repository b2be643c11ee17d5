/*
 * Decides which options of a program count as main ones and which are shown at all. One function
 * marks the main ids for a type of appliance, and another sorts definitions by such marks. The
 * others judge a single option by its value, the program's parameters or the type of washing.
 * Nothing is kept between calls, so the results depend on the arguments alone.
 */
import type {
  CommandDefinition,
  ParameterDefinition,
  ParameterDefinitions,
} from '@/appliances/model/ApplianceCommands';
import { isDW, isTD } from '@/appliances/model/ApplianceType';
import { WashingTypes } from '@/appliances/model/durations/WashingTypes';
import { DRY_KEYS, isDryKey, isFixed } from '../definitions';
import type { CommandValues, ProgramCommand } from '../ProgramCommand';
import { isOn, OFF } from '../values';

type Marks = Readonly<Record<string, boolean | undefined>>;

/**
 * False for a dishwasher whatever the id is. A `dirtyLevel` that is missing still passes; only the
 * off value is left out.
 */
export const isNotDrySteamDirty = (type: string | undefined, id: string, command: Pick<CommandValues, 'parameters'>) =>
  !isDW(type) &&
  !['dryTime', 'steamLevel', 'dryLevel'].includes(id) &&
  (id !== 'dirtyLevel' || command.parameters.dirtyLevel !== OFF);

/** Whether an option has a cell among the main ones. Of level, time and steam it's the one in use. */
export function isMappedMainOptions(
  type: string | undefined,
  definition: ParameterDefinition | undefined,
  id: string,
  { parameters = {} }: CommandDefinition,
  steam: string | undefined,
  dryTime: string | undefined,
  dries: boolean,
  dryLevel: string | undefined,
): boolean {
  // A fixed option that is off can't be turned on, so it gets no cell.
  if (isDW(type)) return definition !== undefined && !(isFixed(definition) && !isOn(definition.fixedValue));
  // If steam and a drying time are both on, the time takes the cell.
  if (id === 'steamLevel') return isOn(steam) && !isOn(dryTime);
  if (id !== 'dryLevel' && id !== 'dryTime') return parameters[id] !== undefined && !isDryKey(id);
  const hasTime = Boolean(parameters.dryTime ?? parameters.dryTimeMM);
  // On a dryer that has both, a level that is on takes the cell, and otherwise the time does.
  // Without a time the level stays, even when off.
  if (id === 'dryLevel') return dries && (!isTD(type) || !hasTime || isOn(dryLevel));
  // A fixed time is shown even beside a level that is on.
  if (isTD(type)) return hasTime && (isFixed(definition) || !isOn(dryLevel) || !parameters.dryLevel);
  // On other appliances a level in the program displaces the time, whatever its value.
  return hasTime && dries && !parameters.dryLevel;
}

/**
 * For these the value alone decides, and the type of washing isn't looked at.
 */
const shownWhileSet = ['steamLevel', 'stainType', 'prewash', 'extraRinse1', 'extraRinse2', 'extraRinse3'];
const ofWashing = ['spinSpeed', 'temp', 'dirtyLevel'];
const ofDrying = [...DRY_KEYS, 'tempLevel', 'windSpeedLevel', 'bestIroning', 'dryingManager'];

export function isOptionVisible(id: string, value: unknown, washingType: string | undefined): boolean {
  if (shownWhileSet.includes(id)) return isOn(value);
  const doesBoth = washingType === WashingTypes.WASH_DRY || washingType === WashingTypes.WASH_PLUS_DRY;
  if (ofWashing.includes(id)) return doesBoth || washingType === WashingTypes.WASH;
  // An id in none of the lists is visible for any type of washing, even an undefined one.
  return !ofDrying.includes(id) || doesBoth || washingType === WashingTypes.DRY;
}

/**
 * Split at any white space, so the line break does no harm, but a space at either end would add an
 * empty id.
 */
const dishwasherOptions = `threeInOne openDoor directVoice camera express tabs extraDry halfLoad powerWash maxiPlates
  totalCare halfLoadPro hygiene intensive boostFan 3rdRackBoost openDoorCommand ecoIndex`.split(/\s+/);

/** Which options are main ones. */
export function mainCommandsIDsFunc(
  type: string | undefined,
  hasAutoSoftener: boolean,
  offered: readonly string[],
  selected: ProgramCommand,
): Marks {
  // Asks for the key only: a door option that is present but off counts.
  const hasDoor = 'openDoor' in selected.command.parameters;
  if (isDW(type))
    return Object.fromEntries(
      dishwasherOptions.map((id) => [id, offered.includes(id) && (id !== 'openDoor' || hasDoor)]),
    );
  // With automatic softener, `steamLevel` and `dryTimeMM` aren't marked, so sorting puts them
  // among the additional options unless they're excluded.
  const ids = hasAutoSoftener
    ? ['dryTime', 'dryLevel', 'temp', 'spinSpeed', 'dirtyLevel', 'autoSoftenerStatus']
    : ['dryTime', 'dryTimeMM', 'steamLevel', 'dryLevel', 'temp', 'spinSpeed', 'dirtyLevel'];
  return Object.fromEntries(ids.map((id) => [id, true]));
}

/** Sorts the definitions into main and additional ones. Both kinds of drying time are the main option "dryTime". */
export function returnMainAndAdditionalCommandsFunc(
  definitions: ParameterDefinitions,
  mainIds: Marks,
  overrides?: ParameterDefinitions,
  excludedIds: Marks = {},
) {
  const mainCommands: ParameterDefinitions = {};
  const additionalCommands: ParameterDefinitions = {};
  for (const [key, definition] of Object.entries(definitions)) {
    // Only the drying level takes an override, and fields that the override lacks stay from the
    // definition.
    const item = key === 'dryLevel' && overrides?.dryLevel ? { ...definition, ...overrides.dryLevel } : definition;
    // A main mark goes before an exclusion. If both kinds of drying time are marked and defined,
    // the later one replaces the earlier.
    if (mainIds[key]) mainCommands[key === 'dryTimeMM' ? 'dryTime' : key] = item;
    else if (!excludedIds[key]) additionalCommands[key] = item;
  }
  return { mainCommands, additionalCommands };
}
