import type { Action } from '@reduxjs/toolkit';
import { map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Answer } from '@/services/model/endpoint';

export interface CellarRow<Payload, Body> extends Omit<RequestRow<Payload, Body>, 'call' | 'store'> {
  call: (macAddress: string, payload: Payload, state: AppState) => Observable<Answer<Body>>;
  store?: (body: Body, macAddress: string, payload: Payload, state: AppState) => Action | readonly Action[] | undefined;
}

/**
 * A request about a wine cellar: the one in the action's payload, or the active one. The response is stored for that
 * cellar, even if another one is active by then.
 */
export const cellarEpic = <Payload, Body>(name: string, { call, store, ...row }: CellarRow<Payload, Body>) =>
  requestEpic(name, {
    ...row,
    call(payload, state) {
      const { macAddress = appliancesSlice.selectors.getActiveApplianceId(state) } = (payload ?? {}) as {
        macAddress?: string;
      };
      if (!macAddress) return undefined;
      return call(macAddress, payload, state).pipe(
        map((answer) => ({ ...answer, data: { body: answer.data, macAddress } })),
      );
    },
    store: ({ body, macAddress }, payload, state) => store?.(body, macAddress, payload, state),
  });
