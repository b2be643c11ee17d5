import type { ModelId } from '@/appliances/catalogue/Model';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import type { Status } from './HomeAppliance';

export type State = 'ready' | 'scheduled' | 'running' | 'paused' | 'ended';

/** A part of a program: the code in `prPhase`, and its share of the time beside those of the others. */
export type Phase = readonly [code: string, share: number];

/** How the appliances of a type behave. A type is a row of data; the simulation is the same for all. */
export interface Behaviour {
  /** The values by which its states are told apart. A state that a type doesn't know is left out. */
  states: { ready: Status; running: Status } & Partial<Record<State, Status>>;
  /** What a stop or an end puts back. */
  atRest?: Status;
  /** How long a program takes. Without it programs run until they are stopped. */
  minutes?: (program: CommandDefinition, values: Status) => number;
  /** It takes a new start while a program runs, in the place of that one. */
  startsOver?: boolean;
  /** It reads numbers too, where all others refuse what isn't a text. */
  takesNumbers?: boolean;
  phases?: (values: Status) => Phase[];
  /** What the start of a program makes it report, where that isn't `values`: the program's own under those `sent`. */
  reports?: (values: Status, sent: Status, status: Status) => Status;
  /** What `setParameters` makes it report, where that isn't the parameters themselves. */
  obeys?: (parameters: Status, status: Status) => Status;
  /** What follows at once from values that have changed, as a pause from an open door. */
  reacts?: (changes: Status, status: Status) => Status | undefined;
  /** What the next minute changes by itself. Asked after every change, and each minute until nothing is left. */
  drifts?: (status: Status) => Status;
  /** It drifts from the start, before anybody has touched it. */
  isRestless?: boolean;
}

/** An appliance whose units run side by side, by the prefixes of their values. */
export interface Assembly {
  units: Record<string, Behaviour>;
}

/** What a file in `behaviours/` exports as `behaviours`. A model's own row wins over that of its type. */
export type Behaviours = { [Name in ApplianceType | ModelId]?: Behaviour | Assembly };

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
