import type { Action } from '@reduxjs/toolkit';
import { concat, filter, mergeMap, type Observable } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import type { ActionCreator } from '@/app/core/defineSlice';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import type { Answer } from '@/services/model/endpoint';
import type { HabitProfile } from '@/services/model/records/HabitProfile';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import {
  ProactiveTemperatureMyHabitsStatus as Status,
  SECTION_NAME,
  type HabitsMode,
  type WeatherMode,
} from './model/modes';

const { actions } = refrigeratorSlice;
const { getActiveApplianceId } = appliancesSlice.selectors;
const { storeModeRead, storeModeSave } = actions;
const { SHOPPING, WEATHER, HABITS } = SECTION_NAME;

interface ModeRow<Payload, Body> {
  on: ActionCreator<Payload>;
  mode: SECTION_NAME;
  tell: typeof storeModeRead;
  call: (macAddress: string, payload: Payload) => Observable<Answer<Body>>;
  store: (body: Body, payload: Payload) => Action[];
}

/**
 * Loads or saves a mode, and tracks the request's progress. The shopping mode belongs to the account, the others to an
 * appliance.
 */
const modeEpic = <Payload, Body>(name: string, { on, mode, tell, call, store }: ModeRow<Payload, Body>) =>
  defineEpic(
    name,
    on,
    'latest',
    ({ payload }, state, getState) => {
      const macAddress = getActiveApplianceId(state);
      const isWanted = () => mode === SHOPPING || refrigeratorSlice.selectors.getApplianceId(getState()) === macAddress;
      if (!macAddress && mode !== SHOPPING) return [];
      const answered = call(macAddress ?? '', payload).pipe(
        filter(isWanted),
        mergeMap(({ data }) => [...store(data, payload), tell({ mode, progress: 'done' })]),
      );
      return untilSessionEnds(concat([tell({ mode, progress: 'waiting' })], answered));
    },
    { failureText: `${name}:`, onFailure: () => [tell({ mode, progress: 'failed' })] },
  );

const orNone = <Item>(list: readonly Item[] | undefined) => (Array.isArray(list) && list.length > 0 ? list : null);

const storeShopping = (profile: HabitProfile) => [
  actions.setProactiveTemperatureShoppingEnabled(profile.enabled ?? false),
  actions.setAutomaticProactiveTemperature(profile.automaticProactiveTemperature ?? false),
  actions.storeSelectedSupermarket(orNone(profile.shoppingPlaces)),
  actions.storeShoppingDays(orNone(profile.shoppingDays)),
];

const storeWeather = ({ enabled = false, manual = false }: Partial<WeatherMode>) => [
  actions.setProactiveTemperatureWeatherEnabled(enabled),
  actions.setProactiveTemperatureWeatherManual(manual),
];

const storeHabits = ({ status, scheduledLocalTimeForCron }: { [Name in keyof HabitsMode]?: string } = {}) => [
  actions.storeProactiveTemperatureHabitsScheduledTime(scheduledLocalTimeForCron ?? ''),
  actions.storeProactiveTemperatureHabitsEnabled(status === Status.ON || status === Status.AUTO),
  actions.storeProactiveTemperatureHabitsAutomatic(status === Status.AUTO),
  actions.storeProactiveTemperatureHabitsManual(status === Status.ON),
];

const {
  profileHabitMicroservice: shopping,
  utilityMicroService: weather,
  notificationsMicroService: habits,
} = httpClients;

export const modeEpics = [
  modeEpic('retrieveProfileHabitInfoEpic', {
    on: actions.retrieveProfileHabit,
    mode: SHOPPING,
    tell: storeModeRead,
    call: () => shopping.retrieveProfileHabit(),
    // Nobody has a profile before the first set-up.
    store: ({ payload }) => (payload ? storeShopping(payload) : []),
  }),
  modeEpic('saveProfileHabitInfoEpic', {
    on: actions.saveProfileHabitInfo,
    mode: SHOPPING,
    tell: storeModeSave,
    call: (_, profile: HabitProfile) => shopping.saveProfileHabit(profile),
    store: ({ payload }, sent) => storeShopping(payload ?? sent),
  }),
  modeEpic('retrieveProactiveTemperatureModesEpic', {
    on: actions.retrieveProactiveTemperatureModes,
    mode: WEATHER,
    tell: storeModeRead,
    call: (macAddress) => weather.retrieveProactiveTemperatureModes(macAddress),
    store: ({ weatherEnabled, weatherManual }) => storeWeather({ enabled: weatherEnabled, manual: weatherManual }),
  }),
  modeEpic('saveProactiveTemperatureWeatherModeEpic', {
    on: actions.saveProactiveTemperatureWeatherMode,
    mode: WEATHER,
    tell: storeModeSave,
    call: (macAddress, mode: WeatherMode) =>
      weather.saveProactiveTemperatureWeatherMode({ macAddress, proactiveModes: { weather: mode } }),
    store: (_, mode) => storeWeather(mode),
  }),
  modeEpic('retrieveProactiveTemperatureHabitsModesEpic', {
    on: actions.retrieveProactiveTemperatureHabitsModes,
    mode: HABITS,
    tell: storeModeRead,
    call: (macAddress) => habits.retrieveProactiveTemperatureHabitsMode(macAddress),
    store: ({ command }) => storeHabits(command ?? undefined),
  }),
  modeEpic('setProactiveTemperatureHabitsModeEpic', {
    on: actions.setProactiveTemperatureHabitsMode,
    mode: HABITS,
    tell: storeModeSave,
    call: (macAddress, mode: HabitsMode) =>
      habits.setProactiveTemperatureHabitsMode({ macAddress, ...mode, timezoneOffset: new Date().getTimezoneOffset() }),
    store: (_, mode) => storeHabits(mode),
  }),
];
