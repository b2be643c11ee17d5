import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { Status } from './HomeAppliance';

export type State = 'ready' | 'scheduled' | 'running' | 'paused' | 'ended';

/** A part of a program: the code in `prPhase`, and its share of the time beside those of the others. */
export type Phase = readonly [code: string, share: number];

/** How the appliances of a type behave. A type is a row of data; the simulation is the same for all. */
export interface Behaviour {
  /** What it reports from the start, beside the settings that it can be given. */
  status: Status;
  /** The values by which its states are told apart. A state that a type doesn't know is left out. */
  states: { ready: Status; running: Status } & Partial<Record<State, Status>>;
  /** What a stop or an end puts back. */
  atRest?: Status;
  /** How long a program takes. Without it programs run until they are stopped. */
  minutes?: (program: CommandDefinition, values: Status) => number;
  phases?: (values: Status) => Phase[];
  /** What the start of a program makes it report, where that isn't the program's own parameters. */
  reports?: (values: Status) => Status;
}

export const stateOf = ({ states }: Behaviour, status: Status) =>
  (Object.keys(states) as State[]).find((state) =>
    Object.entries(states[state] ?? {}).every(([name, value]) => status[name] === value),
  );

/** The phase in which a program of `total` minutes is when `left` of them remain. */
export function phaseAt(phases: readonly Phase[], total: number, left: number): string | undefined {
  const whole = phases.reduce((sum, [, share]) => sum + share, 0);
  const passed = (1 - left / total) * whole;
  let end = 0;
  return (phases.find(([, share]) => passed < (end += share)) ?? phases.at(-1))?.[0];
}
