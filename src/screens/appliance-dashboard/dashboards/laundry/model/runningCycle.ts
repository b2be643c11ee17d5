import type { LastActivity, ShadowParameters } from '@/appliances/model/Appliance';
import type { ApplianceCommands, CommandDefinition } from '@/appliances/model/ApplianceCommands';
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

/** A program has the appliance, also where it doesn't count as running. */
export const isOccupied = (phase: Phase | undefined) => isCycleRunning(phase) || midway.has(phase);

/** It would take a start now. */
export const isIdle = (phase: Phase | undefined) => phase === 'READY' || phase === 'END_MODE' || phase === 'EMPTY_TANK';

/** The program that an appliance runs, with the values that it was started with. */
export interface RunningCycle {
  programName: string;
  parameters: Readonly<Record<string, string | undefined>>;
  /** What it was called when it was started: a favourite has its own name. */
  prStr?: string;
  activityStarted?: string;
}

interface Sources {
  activity?: LastActivity;
  phase: Phase | undefined;
  programs: ApplianceCommands['startProgram'];
  status: ShadowParameters | undefined;
  /** Of a laundry centre, whose one activity may be that of its other unit. */
  unit?: string;
}

/** The program's own values, but for those that are known better. Drying that nobody has told of isn't added. */
const valuesOf = (program: CommandDefinition, known: (name: string) => string | undefined) => {
  const own = commandValues(program.parameters, { choices: plainStartChoices(program) });
  return Object.fromEntries(Object.keys(program.parameters ?? {}).map((name) => [name, known(name) ?? own[name]]));
};

/** From the open activity; else, as for a program started at the appliance, from the codes that it reports. */
export function createCardFromShadows(sources: Sources): RunningCycle | undefined {
  const { activity, phase, programs = {}, status, unit = '' } = sources;
  const { programName, activityStarted, activityEnded, attributes, parameters = {} } = activity ?? {};
  if (programName && activityStarted && !activityEnded && isOfUnit(programName, unit)) {
    const program = programs[programName];
    const values = program ? valuesOf(program, (name) => parameters[name] ?? parameters[name.slice(unit.length)]) : {};
    return { programName, parameters: values, prStr: attributes?.prStr, activityStarted };
  }
  if (phase === 'READY' || phase === 'NOTCONNECTED') return undefined;

  const reported = (name: string) => parameterOf(status, name)?.parNewVal;
  const codes = [`${unit}prCode`, `${unit}prPosition`];
  const [name, program] =
    Object.entries(programs).find(([, each]) =>
      codes.every((code) => reported(code) && String(each?.parameters?.[code]?.fixedValue) === reported(code)),
    ) ?? [];
  return name && program ? { programName: name, parameters: valuesOf(program, reported) } : undefined;
}
