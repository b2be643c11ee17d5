import type { Action } from '@reduxjs/toolkit';
import { map, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { Answer } from '@/services/model/endpoint';
import type { RecipeSearch } from '@/services/model/records/recipeFilters';
import { modelWithRecipes } from '../model/searchedModel';
import { cookingRequestsSlice, type CookingRequest, type RequestState } from '../state/cookingRequestsSlice';
import { hobsSlice } from '../state/hobsSlice';

const { getActiveAppliance, getActiveApplianceId } = appliancesSlice.selectors;
const { setRequestState } = cookingRequestsSlice.actions;

/**
 * The active appliance, in the form that requests need. With a stand-alone probe there is none, and the strings are
 * empty.
 */
export interface Asker extends Pick<RecipeSearch, 'series' | 'seriesVersion' | 'brand'> {
  macAddress: string;
  applianceType: string;
}

function askerIn(state: AppState): Asker {
  const appliance = getActiveAppliance(state);
  if (!appliance) return { macAddress: '', applianceType: '' };
  const { series, seriesVersion, brand } = modelWithRecipes(appliance);
  return { macAddress: appliance.macAddress, applianceType: appliance.applianceTypeName, series, seriesVersion, brand };
}

interface Moment<Payload> {
  payload: Payload;
  asker: Asker;
  /** The state at the time of the request, and at the time of the response. */
  before: AppState;
  state: AppState;
}

interface CookingRow<Payload, Body> extends Pick<
  RequestRow<Payload, Body>,
  'on' | 'order' | 'failureText' | 'rereads'
> {
  /** The key under which `cookingRequestsSlice` stores the state of a reading. */
  request?: CookingRequest;
  call: (payload: Payload, asker: Asker, state: AppState) => Observable<Answer<Body>>;
  /** An error thrown here marks the request as failed. */
  store?: (body: Body, moment: Moment<Payload>) => readonly Action[];
  loader?: (isLoading: boolean) => Action;
  /** `first` is dispatched before the request, `onFailure` after it has failed. */
  first?: readonly Action[];
  onFailure?: readonly Action[];
}

/** A request for the active cooking appliance. The response is ignored if another one has become active meanwhile. */
export function cookingEpic<Payload, Body>(name: string, row: CookingRow<Payload, Body>) {
  const { request, call, store, loader, first = [], onFailure = [], ...rest } = row;
  const mark = (is: RequestState) => (request ? [setRequestState({ request, is })] : []);
  return requestEpic(name, {
    ...rest,
    call: (payload, before) =>
      call(payload, askerIn(before), before).pipe(
        map((answer) => ({ ...answer, data: { body: answer.data, before } })),
      ),
    store({ body, before }, payload, state) {
      const asked = getActiveApplianceId(before);
      // At home the slices still have the data of the appliance that was open last.
      const open = getActiveApplianceId(state) ?? (asked && hobsSlice.selectors.getRecipesOwner(state));
      if (open !== asked) return [];
      return [...(store?.(body, { payload, asker: askerIn(before), before, state }) ?? []), ...mark('done')];
    },
    loader: (isLoading) => [
      ...(isLoading ? [...first, ...mark('pending')] : []),
      ...(loader ? [loader(isLoading)] : []),
    ],
    onFailure: () => [...onFailure, ...mark('failed')],
  });
}
