import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { isOfUnit, withoutUnit } from '@/appliances/model/laundryUnits';
import { isCheckUpDrumCleaningCycle } from './checkUpPrograms';

type Command = Partial<CommandPayload>;

const MOST_CARDS = 6;

/** The same for commands that wash alike, whenever they start. What is off counts as not said. */
function settingsOf({ programName, parameters = {} }: Command = {}) {
  const { delayTime: _, remainingTimeMM: __, ...settings } = withoutUnit(parameters);
  const said = Object.entries(settings).filter(([, value]) => value && value !== '0');
  return [programName, ...said.map(([name, value]) => `${name}=${value}`).sort()].join(' ');
}

export const favouriteLike = (command: Command, favourites: readonly FavoriteCommand[]) =>
  favourites.find((favourite) => settingsOf(favourite.command) === settingsOf(command));

/** The starts worth repeating, each once, the newest first. */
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

/** The dryer's program for the kind of laundry that was washed last; else its program for mixed loads. */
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
