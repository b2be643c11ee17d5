import type { Action } from '@reduxjs/toolkit';
import { map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Answer } from '@/services/model/endpoint';

const { getActiveApplianceId } = appliancesSlice.selectors;

interface OpenApplianceRow<Payload, Body> extends Omit<RequestRow<Payload, Body>, 'call' | 'store'> {
  call: (macAddress: string, payload: Payload, state: AppState) => Observable<Answer<Body>> | undefined;
  /** `page` is the key of the route that was open when the request was sent, for `NavigationService.close`. */
  store: (body: Body, payload: Payload, state: AppState, page?: string) => Action[] | undefined;
}

/** A request about the active appliance. The response is ignored if another appliance has become active meanwhile. */
export const openApplianceEpic = <Payload, Body>(
  name: string,
  { call, store, ...row }: OpenApplianceRow<Payload, Body>,
) =>
  requestEpic(name, {
    ...row,
    call(payload, state) {
      const macAddress = getActiveApplianceId(state);
      const page = NavigationService.getNavigation()?.getCurrentRoute()?.key;
      const request = macAddress === null ? undefined : call(macAddress, payload, state);
      return request?.pipe(map((answer) => ({ ...answer, data: { body: answer.data, macAddress, page } })));
    },
    store: ({ body, macAddress, page }, payload, state) =>
      macAddress === getActiveApplianceId(state) ? store(body, payload, state, page) : undefined,
  });
