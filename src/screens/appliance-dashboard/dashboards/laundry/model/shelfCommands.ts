import { HOUR_MS } from '@/app/core/durations';
import { timeOf } from '@/app/core/timeOf';
import type { Appliance } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { isOfUnit, withoutUnit } from '@/appliances/model/laundryUnits';
import { specialProgramKeys } from '@/appliances/model/phases/specialPrograms';
import { withChosenDrying } from '@/programs/engine/model/tresk/drying';
import { firstGiven } from '@/programs/engine/model/values';
import { ofItsTime } from '@/programs/model/asLastRun';
import { isCheckUpDrumCleaningCycle } from './checkUpPrograms';
import { createCardFromShadows } from './runningCycle';

type Command = Partial<CommandPayload>;

const MOST_CARDS = 6;

/** A start has them besides its settings. */
const ofAStart = new Set(['onOffStatus', 'dryProgFlag', 'dryLevelAllowed']);

/** A key that is equal for commands with the same settings. Settings that are off count as missing. */
function settingsOf({ programName, parameters = {}, ancillaryParameters }: Command = {}) {
  const said = Object.entries(withChosenDrying(withoutUnit(parameters))).filter(
    ([name, value]) => value && value !== '0' && !ofItsTime.has(name) && !ofAStart.has(name),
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

const valueOf = (program: CommandDefinition | undefined, name: string) => {
  const { fixedValue, defaultValue } = program?.ancillaryParameters?.[name] ?? {};
  return fixedValue ?? defaultValue;
};

type Machine = Pick<Appliance, 'lastActivity' | 'lastShadow'>;

/** Whether the dryer has run since the washer has finished. */
export function hasBeenDried({ lastActivity: wash }: Machine, { lastActivity: drying }: Machine = {}) {
  const { activityEnded } = wash ?? {};
  return !!activityEnded && !!drying?.activityStarted && drying.activityStarted > activityEnded;
}

const SAME_LOAD_MS = 12 * HOUR_MS;

/** The program of the last wash. One that was started at the washer has no record, and an old one is of another load. */
export function lastWash({ lastActivity = {} }: Machine, now: number) {
  const { programName, activityStarted, activityEnded = activityStarted } = lastActivity;
  return now - timeOf(activityEnded) > SAME_LOAD_MS ? undefined : programName;
}

/** The fabric in a program's key: "WOOL" for "PROGRAMS.TD.WOOL". */
const fabricOf = (programName: string) => programName.split('.').at(-1) ?? '';

/** The dryer's program for what was washed with `programName`, or else its program for mixed loads. */
export function dryingProgramAfter(
  programName = '',
  washes: ApplianceCommands['startProgram'] = {},
  dryerPrograms: ApplianceCommands['startProgram'] = {},
) {
  const washed = washes[programName];
  const kind = valueOf(washed, 'cluster');
  // Quick programs are for a few dry or light things.
  const names = Object.keys(dryerPrograms).filter(
    (name) => !isCheckUpDrumCleaningCycle(name) && valueOf(dryerPrograms[name], 'cluster') !== 'quick',
  );
  const alike = names.filter((name) => kind && valueOf(dryerPrograms[name], 'cluster') === kind);
  const takesAll = (name: string) =>
    Number(valueOf(dryerPrograms[name], 'suggestedLoadD')) >= Number(valueOf(washed, 'suggestedLoadW'));
  return (
    names.find((name) => `_${fabricOf(programName)}_`.includes(`_${fabricOf(name)}_`)) ??
    alike.find(takesAll) ??
    alike[0] ??
    names.find((name) => name.endsWith('.MIXED'))
  );
}

/**
 * The dryer's program for the washer's last load. What was started at the washer is only reported, not recorded. But an idle
 * one may report where its knob stands, so that only counts if it's gentler.
 */
export function dryingProgramFor(
  washer: Machine,
  washes: ApplianceCommands['startProgram'],
  dryerPrograms: ApplianceCommands['startProgram'],
  now: number,
) {
  const status = washer.lastShadow?.parameters;
  const reported = createCardFromShadows({ phase: 'END_MODE', programs: washes, status })?.programName;
  const [recorded, gentle] = [lastWash(washer, now), reported].map((washed) =>
    dryingProgramAfter(washed, washes, dryerPrograms),
  );
  const isDelicate = (name = '') => valueOf(dryerPrograms?.[name], 'cluster') === 'delicate';
  return isDelicate(gentle) && !isDelicate(recorded) ? gentle : recorded;
}
