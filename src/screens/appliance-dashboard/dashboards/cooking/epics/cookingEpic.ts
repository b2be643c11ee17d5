import type { Action } from '@reduxjs/toolkit';
import { map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Answer } from '@/services/model/endpoint';
import { cookingRequestsSlice, type CookingRequest, type RequestState } from '../state/cookingRequestsSlice';
import { hobsSlice } from '../state/hobsSlice';

const { getActiveAppliance, getActiveApplianceId } = appliancesSlice.selectors;
const { setRequestState } = cookingRequestsSlice.actions;

/** The open appliance, as requests name it. With a probe alone there is none, and the texts are empty. */
export interface Asker extends Pick<Appliance, 'series' | 'seriesVersion' | 'brand'> {
  macAddress: string;
  applianceType: string;
}

function askerIn(state: AppState): Asker {
  const { macAddress = '', applianceTypeName = '', series, seriesVersion, brand } = getActiveAppliance(state) ?? {};
  return { macAddress, applianceType: applianceTypeName, series, seriesVersion, brand };
}

interface Moment<Payload> {
  payload: Payload;
  asker: Asker;
  /** When it was asked, and when the answer came. */
  before: AppState;
  state: AppState;
}

interface CookingRow<Payload, Body> extends Pick<RequestRow<Payload, Body>, 'on' | 'order' | 'failureText'> {
  /** The name under which screens learn how it stands. */
  request: CookingRequest;
  call: (payload: Payload, asker: Asker, state: AppState) => Observable<Answer<Body>>;
  /** To throw here fails the request. */
  store?: (body: Body, moment: Moment<Payload>) => readonly Action[];
  loader?: (isLoading: boolean) => Action;
  /** What goes before the request, and what follows its failure. */
  first?: readonly Action[];
  onFailure?: readonly Action[];
}

/** A request for the open cooking appliance. Its answer is dropped when another one has been opened meanwhile. */
export function cookingEpic<Payload, Body>(name: string, row: CookingRow<Payload, Body>) {
  const { request, call, store, loader, first = [], onFailure = [], ...rest } = row;
  const mark = (is: RequestState | undefined) => setRequestState({ request, is });
  return requestEpic(name, {
    ...rest,
    call: (payload, before) =>
      call(payload, askerIn(before), before).pipe(
        map((answer) => ({ ...answer, data: { body: answer.data, before } })),
      ),
    store({ body, before }, payload, state) {
      const open = getActiveApplianceId(state);
      if (open !== null && open !== getActiveApplianceId(before)) return mark(undefined);
      const asker = askerIn(before);
      const hold = asker.macAddress ? [hobsSlice.actions.holdRecipesOf(asker.macAddress)] : [];
      return [...hold, ...(store?.(body, { payload, asker, before, state }) ?? []), mark('done')];
    },
    loader: (isLoading) => [...(isLoading ? [...first, mark('pending')] : []), ...(loader ? [loader(isLoading)] : [])],
    onFailure: () => [...onFailure, mark('failed')],
  });
}
