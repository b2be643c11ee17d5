/*
 * Loads hints, their categories and the troubleshooting categories for the active appliance, and
 * reports visits to hints. A list passes through `askFor`, which filters it and notes the
 * appliance, and then through `storeWith`, which compares that note with the appliance active by
 * then. A change of appliance also drops the lists already stored. Together these keep one
 * appliance's lists from showing up under another.
 */
import { map, of, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { isMW } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import type { Answer, Body } from '@/services/model/endpoint';
import type { Hint, HintCategory } from '@/services/model/records/Hint';
import { filterHintsAndCategoryList } from './model/filterHintsAndCategoryList';
import { hintsTipsSlice } from './state/hintsTipsSlice';

const { actions } = hintsTipsSlice;
const { getActiveAppliance, getActiveApplianceId } = appliancesSlice.selectors;
const { configMicroservice, hintsTipsMicroservice: client } = httpClients;

/**
 * A filtered list with the appliance that was active when it was requested. The address travels
 * with the list because the state may have changed by the time the answer is stored.
 */
interface Fitting<Entry> {
  macAddress: string;
  list: Entry[];
}

/** The filter's rules for microwaves choose among their categories of hints, and would hide whatever else names the type. */
const withoutMicrowaveType = <Entry extends Hint | HintCategory>(entry: Entry): Entry =>
  isMW(entry.applianceType) ? { ...entry, applianceType: undefined } : entry;

/** Requests a list for the active appliance's type or another one, and keeps the entries that apply to the appliance. */
function askFor<Entry extends Hint | HintCategory>(
  state: AppState,
  asked: { applianceType?: string } | undefined,
  call: (applianceType: string) => Observable<Answer<Body<Entry[]>>>,
  toFilter = (entry: Entry) => entry,
): Observable<Answer<Fitting<Entry>>> | undefined {
  // Without an active appliance there's nothing to filter by, so no request is made.
  const appliance = getActiveAppliance(state);
  if (!appliance) return undefined;
  const { macAddress, applianceTypeName } = appliance;
  // The type asked for affects the request only. If 'DW' is asked for while a 'WM' is active, the
  // service gets 'DW', but the entries are filtered for the 'WM' and stored under its address. An
  // answer without a payload ends as an empty list.
  return call(asked?.applianceType ?? applianceTypeName).pipe(
    map(({ status, data }) => ({
      status,
      data: { macAddress, list: filterHintsAndCategoryList(data.payload?.map(toFilter), appliance) ?? [] },
    })),
  );
}

/** Ignores a late response if another appliance has become active. */
const storeWith =
  <Entry>(store: (list: Entry[]) => { type: string }) =>
  ({ macAddress, list }: Fitting<Entry>, _asked: unknown, state: AppState) =>
    macAddress === getActiveApplianceId(state) ? [actions.keepListsOf(macAddress), store(list)] : undefined;

/**
 * Hints lose the microwave type before filtering, but keep their other fields, so a brand still
 * counts.
 */
const retrieveHintsEpic = requestEpic('retrieveHintsEpic', {
  on: actions.retrieveHints,
  call: (asked, state) =>
    askFor(
      state,
      asked,
      (applianceType) => client.retrieveHints({ applianceType, category: asked?.category }),
      withoutMicrowaveType,
    ),
  store: storeWith<Hint>(actions.storeHints),
  loader: (isLoading) => actions.storeRetrieveHintsLoading(isLoading),
  onFailure: () => [actions.storeFailure('hints')],
});

const retrieveHintsCategoryEpic = requestEpic('retrieveHintsCategoryEpic', {
  on: actions.retrieveHintsCategory,
  // No `withoutMicrowaveType` here: these are the categories that the filter's microwave rules
  // choose among, so they must keep their type.
  call: (asked, state) => askFor(state, asked, (applianceType) => client.retrieveHintsCategory({ applianceType })),
  store: storeWith<HintCategory>(actions.storeCategory),
  loader: (isLoading) => actions.storeRetrieveCategoryLoading(isLoading),
  onFailure: () => [actions.storeFailure('categories')],
});

/**
 * Listens to the same action as the epic above, so one `retrieveHintsCategory` sends two requests,
 * each with its own loader and list. A failure here stores no outcome.
 */
const retrieveTroubleshootingCategoryEpic = requestEpic('retrieveTroubleshootingCategoryEpic', {
  on: actions.retrieveHintsCategory,
  call: (asked, state) =>
    askFor(
      state,
      asked,
      (applianceType) => client.retrieveTroubleshootingCategory({ applianceType }),
      withoutMicrowaveType,
    ),
  store: storeWith<HintCategory>(actions.storeTroubleshooting),
  loader: (isLoading) => actions.storeRetrieveTroubleshootingLoading(isLoading),
});

/**
 * Sends the visit as it was dispatched. It has no `store` and no loader, so the answer changes
 * nothing in the state.
 */
const registerHintVisitByUserEpic = requestEpic('registerHintVisitByUserEpic', {
  on: actions.registerHintVisitByUser,
  call: (visit) => configMicroservice.registerHintVisitByUser(visit),
  failureText: 'registerHintVisitByUserEpic error:',
});

/**
 * Covers the lists that are already stored when the appliance changes, while `storeWith` covers
 * the answers still on their way. A null id is passed on as undefined.
 */
const dropListsOfFormerAppliance = defineEpic(
  'dropListsOfFormerAppliance',
  appliancesSlice.actions.setActiveApplianceId,
  'inTurn',
  ({ payload }) => of(actions.keepListsOf(payload ?? undefined)),
);

export const hintsEpics = [
  retrieveHintsEpic,
  retrieveHintsCategoryEpic,
  registerHintVisitByUserEpic,
  retrieveTroubleshootingCategoryEpic,
  dropListsOfFormerAppliance,
];
