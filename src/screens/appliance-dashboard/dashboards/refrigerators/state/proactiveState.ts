/*
 * Holds the state of the proactive temperature feature, with the cases that change it and the
 * selectors that read it: consents, location access, weather and habit modes, shopping habits,
 * supermarket searches and arrivals. Simple fields are set through `to`, and `request` declares
 * the actions that carry a wish rather than a result. Cases are written out where they change
 * several fields or depend on the old value. The selectors take this part of the state, not the
 * whole app state.
 */
import { createSelector, type PayloadAction } from '@reduxjs/toolkit';
import { request, settersOf } from '@/app/core/defineSlice';
import type { GeoFenceAction, GeoFenceServiceData } from '@/session/geofence/model/geofence';
import type { HabitProfile, ShoppingDay, SuperMarketPlace } from '@/services/model/records/HabitProfile';
import type { LocationAccess, PROFILE_HABIT_STATUS, REQUEST } from '../proactive/model/locationAccess';
import type { HabitsMode, ModePrivacy, SECTION_NAME, WeatherMode } from '../proactive/model/modes';

/**
 * Used for three separate things: the reading of modes, the supermarket search and the nearby
 * supermarkets. A search starts as 'done', as none is running, but the nearby places start as
 * 'waiting'.
 */
export type Progress = 'waiting' | 'done' | 'failed';
/**
 * The part of a geofence action that is kept while the person is asked, and that
 * `setTemperatureRefrigerator` takes afterwards.
 */
export type Arrival = Pick<GeoFenceAction, 'macAddress' | 'actionData'>;

export interface SearchArea {
  latitude: number;
  longitude: number;
  /** In metres. */
  radius: number;
}

/** State that belongs to one refrigerator. */
export const proactiveModes = {
  weatherEnabled: false,
  weatherManual: false,
  habitsScheduledTime: '',
  habitsEnabled: false,
  habitsAutomatic: false,
  habitsManual: false,
  modeReads: {} as { [Mode in SECTION_NAME]?: Progress },
};

/**
 * Null and an empty list differ for `superMarkets` and `shoppingDays`: null means that nothing has
 * been stored yet, an empty list that the stored answer has no entries.
 */
export const proactiveState = {
  ...proactiveModes,
  proactiveTemperaturePrivacy: false,
  /** The time zones of the usual times, by MAC address: the service takes them, but doesn't return them. */
  habitsOffsets: {} as Readonly<Record<string, number>>,
  habitsPrivacy: {} as ModePrivacy,
  weatherPrivacy: {} as ModePrivacy,
  wasLocationEverAllowed: false,
  location: { permission: 'denied', accuracy: 'full', isEnabled: false } as LocationAccess,
  /** The number of completed checks. It changes even if a check has the same result as before. */
  locationChecks: 0,
  profileHabitStatus: 'COMPLETED' as PROFILE_HABIT_STATUS,
  shoppingEnabled: false,
  shoppingAutomatic: false,
  superMarkets: null as readonly SuperMarketPlace[] | null,
  shoppingDays: null as readonly ShoppingDay[] | null,
  foundSuperMarkets: [] as readonly SuperMarketPlace[],
  search: 'done' as Progress,
  nearby: { progress: 'waiting', places: [] } as {
    progress: Progress;
    /**
     * Unset until a `storeNearbySuperMarket` payload contains it.
     */
    area?: SearchArea;
    places: readonly SuperMarketPlace[];
  },
  /** The MAC address of the refrigerator that is cooled on arrival. */
  watchedAppliance: undefined as string | undefined,
  /** An arrival that still needs the person's confirmation. */
  arrivalToAsk: null as Arrival | null,
};
/**
 * Derived from the initial values, which is why empty lists, nulls and empty objects are cast
 * there: without the casts their types would be too narrow for later data.
 */
type State = typeof proactiveState;

const to = settersOf<State>();

export const proactiveCases = {
  retrieveProactiveTemperaturePrivacy: request(),
  retrieveProactiveTemperatureHabitsPrivacy: request(),
  retrieveProactiveTemperatureWeatherPrivacy: request(),
  retrieveProactiveTemperatureGeolocalPermission: request(),
  setProactiveTemperaturePrivacy: to('proactiveTemperaturePrivacy'),
  storeSavedHabitsPrivacyPreferences: to('habitsPrivacy'),
  storeProactiveTemperatureHabitsPrivacy: to('habitsPrivacy'),
  storeSavedWeatherPrivacyPreferences: to('weatherPrivacy'),
  storeProactiveTemperatureWeatherPrivacy: to('weatherPrivacy'),
  storeAllowedGeolocalPermission: to('wasLocationEverAllowed'),

  checkProfileHabitPermission: request<REQUEST>(),
  /** The weather mode doesn't need the location in the background, so that permission isn't requested. */
  askForWeatherLocation: request(),
  // Access and count change in one action, so whoever reacts to the new count reads the access
  // that belongs to it.
  storeLocationAccess(state: State, { payload }: PayloadAction<LocationAccess>) {
    state.location = payload;
    state.locationChecks += 1;
  },
  setCanStartProfileHabit: to('profileHabitStatus'),

  // A mode goes from undefined to 'waiting' and on to 'done' or 'failed'. After 'failed' a retry
  // can set 'waiting' again, but 'done' is kept: a later 'waiting' or 'failed' is ignored.
  storeModeRead(state: State, { payload }: PayloadAction<{ mode: SECTION_NAME; progress: Progress }>) {
    // Loaded data stays visible during a reload, and if that fails.
    if (state.modeReads[payload.mode] !== 'done') state.modeReads[payload.mode] = payload.progress;
  },

  retrieveProfileHabit: request(),
  /** At the active refrigerator, unless it names another. */
  saveProfileHabitInfo: request<HabitProfile & { macAddress?: string }>(),
  /** With the MAC address of the refrigerator at which it was saved. */
  habitProfileSaved: request<string>(),
  setProactiveTemperatureShoppingEnabled: to('shoppingEnabled'),
  setAutomaticProactiveTemperature: to('shoppingAutomatic'),
  storeSelectedSupermarket: to('superMarkets'),
  storeShoppingDays: to('shoppingDays'),

  // The search terms aren't kept in the state; they are in the payload for whoever handles the
  // action. Earlier results stay in `foundSuperMarkets` until new ones replace them.
  getSearchSuperMarket(state: State, _search: PayloadAction<SearchArea & { input: string }>) {
    state.search = 'waiting';
  },
  // Results and progress change together, so 'done' never appears with the results of the search
  // before. An empty list is a completed search without hits, not a failure.
  setSearchSuperMarket(state: State, { payload }: PayloadAction<readonly SuperMarketPlace[]>) {
    state.foundSuperMarkets = payload;
    state.search = 'done';
  },
  // Leaves `foundSuperMarkets` as it was, so readers have to check the progress before they
  // present the list as current.
  searchSuperMarketFailed(state: State) {
    state.search = 'failed';
  },
  // Resets just the progress. The area and places of the last read remain available during the new
  // one.
  retrieveNearbySuperMarket(state: State) {
    state.nearby.progress = 'waiting';
  },
  // Merges the given fields: a payload of { progress: 'failed' } keeps the area and places. The
  // merge is shallow, so a new `places` list replaces the old one entirely.
  storeNearbySuperMarket(state: State, { payload }: PayloadAction<Partial<State['nearby']>>) {
    Object.assign(state.nearby, payload);
  },

  retrieveProactiveTemperatureModes: request(),
  saveProactiveTemperatureWeatherMode: request<WeatherMode>(),
  setProactiveTemperatureWeatherEnabled: to('weatherEnabled'),
  setProactiveTemperatureWeatherManual: to('weatherManual'),

  retrieveProactiveTemperatureHabitsModes: request(),
  setProactiveTemperatureHabitsMode: request<HabitsMode>(),
  storeProactiveTemperatureHabitsScheduledTime: to('habitsScheduledTime'),
  // Builds a new record because the type is read-only. With { A: 1 } stored, an offset of 2 for B
  // gives { A: 1, B: 2 }, and a second offset for A replaces the first.
  storeHabitsOffset(state: State, { payload }: PayloadAction<{ macAddress: string; offset: number }>) {
    state.habitsOffsets = { ...state.habitsOffsets, [payload.macAddress]: payload.offset };
  },
  storeProactiveTemperatureHabitsEnabled: to('habitsEnabled'),
  storeProactiveTemperatureHabitsAutomatic: to('habitsAutomatic'),
  storeProactiveTemperatureHabitsManual: to('habitsManual'),

  startBackgroundProactiveTemperature: request<GeoFenceServiceData>(),
  stopBackgroundProactiveTemperature: request(),
  storeWatchedAppliance: to('watchedAppliance'),
  handleProactiveTemperatureAction: request<GeoFenceAction>(),
  setTemperatureRefrigerator: request<Arrival>(),
  storeProactiveTemperaturePopup: to('arrivalToAsk'),
};

/**
 * Returns the stored value itself, not a copy, so the result keeps its identity until the field
 * changes. The generic name gives each selector the exact type of its field.
 */
const field =
  <Name extends keyof State>(name: Name) =>
  (state: State) =>
    state[name];

/**
 * `createSelector` is used where a selector assembles a new object. It returns the same object
 * until one of its inputs changes; built afresh on each call, it would cause needless renders.
 */
export const proactiveSelectors = {
  proactiveTemperaturePrivacy: field('proactiveTemperaturePrivacy'),
  getPrivacyPolicyHabits: field('habitsPrivacy'),
  getPrivacyPolicyWeather: field('weatherPrivacy'),
  getGeolocalPermission: field('wasLocationEverAllowed'),
  // This and the next two pick single values, so they stay equal if a check stores the same access
  // in a new object. `getLocationAccess` changes its identity in that case.
  locationPermission: (state: State) => state.location.permission,
  locationAccuracy: (state: State) => state.location.accuracy,
  isGeolocationEnabled: (state: State) => state.location.isEnabled,
  getLocationAccess: field('location'),
  getLocationChecks: field('locationChecks'),
  canStartProfileHabitFromDashboard: field('profileHabitStatus'),
  // Undefined means that no progress has been stored for this mode yet, which is different from
  // 'waiting'.
  getModeRead: (state: State, mode: SECTION_NAME) => state.modeReads[mode],
  isProactiveTemperatureShoppingBasedEnabled: field('shoppingEnabled'),
  isAutomaticProactiveTemperatureEnable: field('shoppingAutomatic'),
  selectedSuperMarkets: field('superMarkets'),
  selectedShoppingDays: field('shoppingDays'),
  // An empty list counts as filled in, and only null doesn't. `habitProfileInfo` can't tell the
  // two apart, as it turns null into an empty list.
  isProactiveTemperatureShoppingCompiled: (state: State) => state.superMarkets !== null,
  habitProfileInfo: createSelector(
    [field('shoppingEnabled'), field('shoppingAutomatic'), field('superMarkets'), field('shoppingDays')],
    (enabled, automaticProactiveTemperature, places, days): Required<HabitProfile> => ({
      enabled,
      automaticProactiveTemperature,
      shoppingPlaces: places ?? [],
      shoppingDays: days ?? [],
    }),
  ),
  searchSuperMarkets: field('foundSuperMarkets'),
  getSearchProgress: field('search'),
  getNearbySuperMarkets: field('nearby'),
  getAllProactiveTemperature: createSelector(
    [
      field('weatherEnabled'),
      field('weatherManual'),
      field('habitsEnabled'),
      field('habitsAutomatic'),
      field('habitsManual'),
      field('habitsScheduledTime'),
    ],
    (weatherEnabled, weatherManual, enabled, automatic, manual, scheduledTime) => ({
      weather: { enabled: weatherEnabled, manual: weatherManual },
      habits: { enabled, automatic, manual, scheduledTime },
    }),
  ),
  // Undefined for a refrigerator whose offset was never stored here, so callers need a fallback;
  // an offset of 0 is a real value and mustn't trigger it.
  getHabitsOffset: (state: State, macAddress: string) => state.habitsOffsets[macAddress],
  getWatchedAppliance: field('watchedAppliance'),
  proactiveTemperaturePopup: field('arrivalToAsk'),
};
