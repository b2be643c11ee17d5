import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { withoutUnit } from '@/appliances/model/laundryUnits';
import { DRY_KEYS } from '../engine/model/definitions';
import { isOn } from '../engine/model/values';

type Command = NonNullable<FavoriteCommand['command']>;

/** What belongs to the time of a start: a repeated program doesn't keep it. */
export const ofItsTime = new Set(['delayTime', 'remainingTimeMM', 'goodNight', 'nightWashStatus']);

/** They tell what was refreshed. */
const FABRICS = ['dryLevel', 'dryType', 'steamType'];

const treatsStain = ({ parameters = {} }: Pick<Command, 'parameters'> = {}) => isOn(withoutUnit(parameters).stainType);

const pick = <Value>(values: Readonly<Record<string, Value>>, isKept: (name: string) => boolean) =>
  Object.fromEntries(Object.entries(values).filter(([name]) => isKept(name)));

/** The settings of a run that its repetition keeps. */
export const lastingValues = <Value>(values: Readonly<Record<string, Value>> | null | undefined) =>
  pick(withoutUnit(values ?? {}), (name) => !ofItsTime.has(name));

/**
 * A listed program with the settings of its last run. The list decides whether it dries: the run only how, if it did.
 * Runs that treated a stain don't count, as they were set for one load.
 */
export function asLastRun(
  listed: Command,
  history: readonly (CommandHistory | null)[],
  isOnlyWashing = false,
): Command {
  const run = history.find(
    (entry) => entry?.command?.programName === listed.programName && !treatsStain(entry?.command),
  )?.command;
  if (!run) return listed;
  const values = lastingValues(run.parameters);
  const hasDried = !isOnlyWashing && DRY_KEYS.some((key) => isOn(values[key]));
  return {
    ...listed,
    parameters: {
      ...withoutUnit(listed.parameters ?? {}),
      ...pick(values, (name) => hasDried || !name.startsWith('dry')),
    },
    ancillaryParameters: {
      ...listed.ancillaryParameters,
      ...pick(withoutUnit(run.ancillaryParameters ?? {}), (name) => FABRICS.includes(name)),
    },
  };
}
