import type { Action } from '@reduxjs/toolkit';
import { map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Answer } from '@/services/model/endpoint';

export interface CellarRow<Payload, Body> extends Omit<RequestRow<Payload, Body>, 'call' | 'store' | 'rereads'> {
  call: (macAddress: string, payload: Payload, state: AppState) => Observable<Answer<Body>>;
  store?: (body: Body, macAddress: string, payload: Payload, state: AppState) => Action | readonly Action[] | undefined;
  rereads?: (macAddress: string) => Action;
}

const cellarOf = (payload: unknown, state: AppState) =>
  (payload as { macAddress?: string } | undefined)?.macAddress ?? appliancesSlice.selectors.getActiveApplianceId(state);

/**
 * A request about a wine cellar: the one in the action's payload, or the active one. The response is stored for that
 * cellar, even if another one is active by then.
 */
export const cellarEpic = <Payload, Body>(name: string, { call, store, rereads, ...row }: CellarRow<Payload, Body>) =>
  requestEpic(name, {
    ...row,
    call(payload, state) {
      const macAddress = cellarOf(payload, state);
      if (!macAddress) return undefined;
      return call(macAddress, payload, state).pipe(
        map((answer) => ({ ...answer, data: { body: answer.data, macAddress } })),
      );
    },
    store: ({ body, macAddress }, payload, state) => store?.(body, macAddress, payload, state),
    rereads: rereads && ((payload, state) => rereads(cellarOf(payload, state) ?? '')),
  });
