import type { Action } from '@reduxjs/toolkit';
import type { Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import type { RequestRow } from '@/app/frame/requestEpic';
import { applianceEpic } from '@/appliances/applianceEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Answer } from '@/services/model/endpoint';

export interface CellarRow<Payload, Body> extends Omit<RequestRow<Payload, Body>, 'call' | 'store' | 'rereads'> {
  call: (macAddress: string, payload: Payload, state: AppState) => Observable<Answer<Body>>;
  store?: (body: Body, macAddress: string, payload: Payload, state: AppState) => Action | readonly Action[] | undefined;
  rereads?: (macAddress: string) => Action;
}

const namedCellar = (payload: unknown) => (payload as { macAddress?: string } | undefined)?.macAddress;

const cellarOf = (payload: unknown, state: AppState) =>
  namedCellar(payload) ?? appliancesSlice.selectors.getActiveApplianceId(state) ?? '';

/**
 * A request about a wine cellar: the one in the action's payload, or the active one. The response is stored for that
 * cellar, even if another one is active by then.
 */
export const cellarEpic = <Payload, Body>(name: string, { store, rereads, ...row }: CellarRow<Payload, Body>) =>
  applianceEpic<Payload, Body>(name, {
    ...row,
    named: namedCellar,
    store: (body, payload, state, { id }) => store?.(body, id, payload, state),
    rereads: rereads && ((payload, _, sentIn) => rereads(cellarOf(payload, sentIn))),
  });
