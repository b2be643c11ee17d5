import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { isOfUnit, withoutUnit } from '@/appliances/model/laundryUnits';
import { specialProgramKeys } from '@/appliances/model/phases/specialPrograms';
import { firstGiven } from '@/programs/engine/model/values';
import { isCheckUpDrumCleaningCycle } from './checkUpPrograms';

type Command = Partial<CommandPayload>;

const MOST_CARDS = 6;

/** What belongs to the time of a start: a repeated program doesn't keep it. */
const ofItsTime = new Set(['delayTime', 'remainingTimeMM', 'goodNight', 'nightWashStatus']);

/** A key that is equal for commands with the same settings. Settings that are off count as missing. */
function settingsOf({ programName, parameters = {}, ancillaryParameters }: Command = {}) {
  const said = Object.entries(withoutUnit(parameters)).filter(
    ([name, value]) => value && value !== '0' && !ofItsTime.has(name),
  );
  // Programs for different fabrics may have the same parameters, so the fabrics are part of the key.
  const fabrics = programName === specialProgramKeys.E_STROVA && firstGiven(ancillaryParameters?.dryLevel);
  return [programName, fabrics, ...said.map(([name, value]) => `${name}=${value}`).sort()].join(' ');
}

export const favouriteLike = (command: Command, favourites: readonly FavoriteCommand[]) =>
  favourites.find((favourite) => settingsOf(favourite.command) === settingsOf(command));

/** The distinct start commands that can be repeated, newest first. */
export function lastCommandsToShow(history: readonly (CommandHistory | null)[], unit: string) {
  const seen = new Map<string, Command>();
  for (const entry of history) {
    const command = entry?.command;
    if (!command?.programName || isCheckUpDrumCleaningCycle(command.programName)) continue;
    if (isOfUnit(command.programName, unit) && !seen.has(settingsOf(command)))
      seen.set(settingsOf(command), { timestamp: entry?.timestampAccepted, ...command });
  }
  return [...seen.values()].slice(0, MOST_CARDS);
}

const clusterOf = (program: CommandDefinition | undefined) => {
  const { fixedValue, defaultValue } = program?.ancillaryParameters?.cluster ?? {};
  return fixedValue ?? defaultValue;
};

/** The dryer's program that matches the last wash, or else its program for mixed loads. */
export function dryingProgramAfter(
  appliances: readonly Appliance[],
  commands: Readonly<Record<string, ApplianceCommands | undefined>>,
  dryerPrograms: ApplianceCommands['startProgram'] = {},
) {
  const started = ({ lastActivity }: Appliance) => lastActivity?.activityStarted ?? '';
  const [washer] = appliances
    .filter(({ applianceTypeName }) => applianceTypeName === 'WM')
    .sort((one, other) => started(other).localeCompare(started(one)));
  const washed = washer && commands[washer.macAddress]?.startProgram?.[washer.lastActivity?.programName ?? ''];
  const names = Object.keys(dryerPrograms);
  return (
    names.find((name) => washed && clusterOf(dryerPrograms[name]) === clusterOf(washed)) ??
    names.find((name) => name.endsWith('.MIXED'))
  );
}
