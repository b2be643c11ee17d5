import type { PayloadAction } from '@reduxjs/toolkit';

/** The state of a slice that knows one appliance at a time. */
export interface OneAtATime {
  /** The MAC address of the appliance that it was turned to last. */
  owner?: string;
  /** What was known of the others, by MAC address. */
  others: Record<string, object | undefined>;
}

/** What such a slice knows of an appliance, also if it has turned to another one since. */
export const knownOf = <State extends OneAtATime>(state: State, id: string): Partial<State> =>
  state.owner === id ? state : ((state.others[id] ?? {}) as Partial<State>);

/**
 * Makes the case that turns such a slice to another appliance. `blank` has the fields that belong to one appliance, with
 * their values while nothing is known of it. What was known of the former one comes back with it: one of its pages may be
 * open below, which would go on without its data. At the home, where the payload is null, everything is forgotten: if it
 * can't be read later, yesterday's values mustn't stand as today's.
 */
export const turnsTo =
  <State extends OneAtATime>(blank: Partial<State>) =>
  (state: State, { payload: owner }: PayloadAction<string | null>): void => {
    if (owner === null) return void Object.assign(state, blank, { owner: undefined, others: {} });
    const { owner: former, others } = state;
    state.owner = owner;
    if (former === undefined || former === owner) return;
    const fields = Object.keys(blank) as (keyof State)[];
    others[former] = Object.fromEntries(fields.map((field) => [field, state[field]]));
    Object.assign(state, blank, others[owner]);
  };
