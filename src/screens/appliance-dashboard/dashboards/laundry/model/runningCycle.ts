import type { LastActivity, ShadowParameters } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { CommandPayload } from '@/appliances/model/CommandPayload';
import { commandValues } from '@/appliances/model/commandValues';
import { plainStartChoices } from '@/appliances/model/durations/plainStart';
import { isOfUnit } from '@/appliances/model/laundryUnits';
import { parameterOf } from '@/appliances/model/parameterOf';
import type { Phase } from '@/appliances/model/phases/Phase';

const running = new Set<Phase | undefined>([
  ...(['STARTING_PROGRAM', 'RESUMING_PROGRAM', 'ENDING_PROGRAM', 'SCHEDULED', 'RUNNING', 'PAUSE'] as const),
  ...(['CALIBRATION', 'WEIGHTING', 'PRE_WASHING', 'HOT_PRE_WASH', 'COLD_PRE_WASH', 'HEATING', 'WASHING'] as const),
  ...(['RINSE', 'HOT_RINSE', 'SPIN', 'STEAM', 'DRYING', 'TUMBLING', 'TUMBLING_START'] as const),
  ...(['COOLDOWN', 'HEAT_STROKE', 'TUMBLING_TD'] as const),
]);

export const isCycleRunning = (phase: Phase | undefined) => running.has(phase);

const midway = new Set<Phase | undefined>([
  'PAUSING_PROGRAM',
  'GNPAUSE',
  'REFRESH',
  'SKIP_PHASE',
  'CHECKUP',
  'ERROR_FULL_TANK',
]);

/** Whether a program occupies the appliance, including phases that don't count as running. */
export const isOccupied = (phase: Phase | undefined) => isCycleRunning(phase) || midway.has(phase);

/** Whether the phase allows a start. */
export const isIdle = (phase: Phase | undefined) => phase === 'READY' || phase === 'END_MODE' || phase === 'EMPTY_TANK';

/** An appliance's current program with the values that it was started with. */
export interface RunningCycle {
  programName: string;
  parameters: Readonly<Record<string, string | undefined>>;
  activityStarted?: string;
}

/** The form in which a program's page takes it. */
export const asRunningCommand = ({ parameters, activityStarted }: RunningCycle) => ({
  parameters,
  attributes: activityStarted ? {} : { channel: 'appliance' },
});

interface Sources {
  activity?: Omit<LastActivity, 'parameters'> & Partial<Pick<RunningCycle, 'parameters'>>;
  phase: Phase | undefined;
  programs: ApplianceCommands['startProgram'];
  status: ShadowParameters | undefined;
  /** The unit of a laundry centre. Its single activity record may belong to the other unit. */
  unit?: string;
}

/** The program's default values, overridden by the known ones. Drying is only included if it's known. */
const valuesOf = (program: CommandDefinition, known: (name: string) => string | undefined) => {
  const own = commandValues(program.parameters, { choices: plainStartChoices(program) });
  return Object.fromEntries(Object.keys(program.parameters ?? {}).map((name) => [name, known(name) ?? own[name]]));
};

/** A start also tells whether to dose, which isn't part of any program. */
const dosingOf = (known: (name: string) => string | undefined) =>
  Object.fromEntries(
    ['autoDetergentStatus', 'autoSoftenerStatus'].flatMap((name) => {
      const value = known(name);
      return value === undefined ? [] : [[name, value]];
    }),
  );

/**
 * Uses the activity record. If there is none, as for a program started at the appliance, it uses the reported codes.
 */
export function createCardFromShadows(sources: Sources): RunningCycle | undefined {
  const { activity, phase, programs = {}, status, unit = '' } = sources;
  const { programName, activityStarted, activityEnded, parameters = {} } = activity ?? {};
  if (programName && activityStarted && !activityEnded && isOfUnit(programName, unit)) {
    const program = programs[programName];
    const known = (name: string) => parameters[name] ?? parameters[name.slice(unit.length)];
    const values = program ? { ...dosingOf(known), ...valuesOf(program, known) } : {};
    return { programName, parameters: values, activityStarted };
  }
  // While a program starts, the reported codes are still those of the one before.
  if (phase === 'READY' || phase === 'NOTCONNECTED' || phase === 'STARTING_PROGRAM') return undefined;

  const reported = (name: string) => parameterOf(status, name)?.parNewVal;
  const codes = [`${unit}prCode`, `${unit}prPosition`];
  const [name, program] =
    Object.entries(programs).find(([, each]) =>
      codes.every((code) => reported(code) && String(each?.parameters?.[code]?.fixedValue) === reported(code)),
    ) ?? [];
  // What is left of a delay says nothing about the settings, and would make another cycle of it each minute.
  const set = (key: string) => (key.endsWith('delayTime') ? undefined : reported(key));
  return name && program ? { programName: name, parameters: valuesOf(program, set) } : undefined;
}

/**
 * The command of a running program. Some values aren't reported by the appliance, such as the fabrics to refresh or a
 * stain's name. They are taken from `sent`, the last command that was sent.
 */
export function commandOfCycle(
  { programName, parameters, activityStarted }: RunningCycle,
  sent?: Partial<CommandPayload>,
) {
  const isOwnStart = !!activityStarted && sent?.programName === programName;
  return { programName, parameters, ancillaryParameters: isOwnStart ? sent.ancillaryParameters : undefined };
}
