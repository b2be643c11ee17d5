import type { ModelId } from '@/appliances/catalogue/Model';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import type { Status } from './HomeAppliance';

export type State = 'ready' | 'scheduled' | 'running' | 'paused' | 'ended';

/** A phase of a program: its code in `prPhase`, and its relative share of the duration. */
export type Phase = readonly [code: string, share: number];

/** The behaviour of an appliance type, as data for the common simulation. */
export interface Behaviour {
  /** The status values that identify each state. States that a type doesn't have are left out. */
  states: { ready: Status; running: Status } & Partial<Record<State, Status>>;
  /** The values that are reset when a program stops or ends. */
  atRest?: Status;
  /** The duration of a program. Without it programs run until they are stopped. */
  minutes?: (program: CommandDefinition, values: Status) => number;
  /** A new start replaces the running program. */
  startsOver?: boolean;
  /** Accepts numbers as parameters too; all other types refuse anything but strings. */
  takesNumbers?: boolean;
  phases?: (values: Status) => Phase[];
  /**
   * The values to report after a start, by default `values`: the program's own values, overwritten by those of the
   * command (`sent`).
   */
  reports?: (values: Status, sent: Status, status: Status) => Status;
  /** The values to report after `setParameters`, by default the parameters themselves. */
  obeys?: (parameters: Status, status: Status) => Status;
  /** Immediate effects of changed values, such as a pause when the door is opened. `status` already has them. */
  reacts?: (changes: Status, status: Status) => Status | undefined;
  /** The changes within the next minute. Called after every change, and then each minute until it returns no change. */
  drifts?: (status: Status) => Status;
  /** `drifts` is called from the start, before any change. */
  isRestless?: boolean;
}

/** An appliance whose units run side by side, by the prefixes of their values. */
export interface Assembly {
  units: Record<string, Behaviour>;
}

/**
 * The type of the export `behaviours` of each file in `behaviours/`. The row of a model takes precedence over that of
 * its type.
 */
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
