import type { Action } from '@reduxjs/toolkit';
import { map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import type { Answer } from '@/services/model/endpoint';
import { appliancesSlice } from './state/appliancesSlice';

const { getActiveApplianceId } = appliancesSlice.selectors;

/** The appliance or group that was asked about. */
export interface Asked {
  id: string;
  /** Whether it's still the active one. */
  isOpen: boolean;
  /** The key of the route that was open when the request was sent, for `NavigationService.close`. */
  page: string | undefined;
}

interface ApplianceRow<Payload, Body> extends Omit<RequestRow<Payload, Body>, 'call' | 'store'> {
  /** The id that the action names. Without one the request is about the active appliance. */
  named?: (payload: Payload) => string | undefined;
  call: (id: string, payload: Payload, state: AppState) => Observable<Answer<Body>> | undefined;
  store: (body: Body, payload: Payload, state: AppState, asked: Asked) => Action | readonly Action[] | undefined;
}

/** A request about an appliance, whose response is stored for that appliance even if another is active by then. */
export const applianceEpic = <Payload, Body>(
  name: string,
  { named, call, store, ...row }: ApplianceRow<Payload, Body>,
) =>
  requestEpic(name, {
    ...row,
    call(payload, state) {
      const id = named?.(payload) || getActiveApplianceId(state);
      if (!id) return undefined;
      const page = NavigationService.getNavigation()?.getCurrentRoute()?.key;
      return call(id, payload, state)?.pipe(map(({ status, data: body }) => ({ status, data: { body, id, page } })));
    },
    store: ({ body, id, page }, payload, state) =>
      store(body, payload, state, { id, page, isOpen: id === getActiveApplianceId(state) }),
  });

/** The same, but the response is ignored if another appliance has become active meanwhile. */
export const openApplianceEpic = <Payload, Body>(name: string, { store, ...row }: ApplianceRow<Payload, Body>) =>
  applianceEpic<Payload, Body>(name, {
    ...row,
    store: (body, payload, state, asked) => (asked.isOpen ? store(body, payload, state, asked) : undefined),
  });
