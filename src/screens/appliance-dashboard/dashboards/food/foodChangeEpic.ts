import type { Action } from '@reduxjs/toolkit';
import { of } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import { demoSlice } from '@/appliances/state/demoSlice';
import { smartInventorySlice } from './state/smartInventorySlice';

const { getIsDemoMode } = demoSlice.selectors;
const { setGenericErrorInventory } = smartInventorySlice.actions;

export const tellFailure = () => [setGenericErrorInventory(true)];

/** Marks a change without a request. It isn't null, as that is the body of a successful response without content. */
const NOT_ASKED = Symbol('demo');

interface ChangeRow<Payload, Data> extends RequestRow<Payload, Data> {
  /** What the change makes of the store in the demo, where no service would keep it. */
  inDemo?: (payload: Payload, state: AppState) => Action | readonly Action[];
}

/** A request that changes food. Requests are queued, so that none is cancelled, and each failure is stored. */
export const foodChangeEpic = <Payload, Data>(
  name: string,
  { inDemo, call, store, onFailure, ...row }: ChangeRow<Payload, Data>,
) =>
  requestEpic<Payload, Data | typeof NOT_ASKED>(name, {
    order: 'inTurn',
    ...row,
    onFailure: (error, payload, state, isUnconfirmed) => [
      setGenericErrorInventory(isUnconfirmed ? 'unconfirmed' : true),
      ...(onFailure?.(error, payload, state, isUnconfirmed) ?? []),
    ],
    call: (payload, state) =>
      inDemo && getIsDemoMode(state) ? of({ status: 200, data: NOT_ASKED } as const) : call(payload, state),
    store: (data, payload, state) => (data === NOT_ASKED ? inDemo?.(payload, state) : store?.(data, payload, state)),
  });
