/*
 * Turns the slice's request actions for the three modes into calls to three services, and the
 * answers into actions that update the slice. Each mode has one epic that reads and one that
 * saves. The reads also store their progress per mode, so that a page can tell a value that was
 * read from a mere default. The weather and habits epics go through `modeEpic`, which ties an
 * answer to the refrigerator that it was asked for; the shopping epics don't need this.
 */
import type { AppState } from '@/app/core/AppState';
import { applianceEpic } from '@/appliances/applianceEpic';
import { requestEpic } from '@/app/frame/requestEpic';
import { homeClock } from '@/scheduling/model/homeClock';
import { httpClients } from '@/services/httpClients';
import type { HabitProfile } from '@/services/model/records/HabitProfile';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import {
  ProactiveTemperatureMyHabitsStatus as Status,
  SECTION_NAME,
  type HabitsMode,
  type WeatherMode,
} from './model/modes';

const { actions, selectors } = refrigeratorSlice;
const { SHOPPING, WEATHER, HABITS } = SECTION_NAME;

/** The response is ignored if the state has become another refrigerator's. */
const modeEpic = <Payload, Body>(name: string, { store, ...row }: Parameters<typeof applianceEpic<Payload, Body>>[1]) =>
  applianceEpic<Payload, Body>(name, {
    ...row,
    store: (body, payload, state, asked) =>
      selectors.getApplianceId(state) === asked.id ? store(body, payload, state, asked) : undefined,
  });

const isRead = (mode: SECTION_NAME) => actions.storeModeRead({ mode, progress: 'done' });
const reading = (mode: SECTION_NAME) => ({
  // The end of loading stores nothing, as it doesn't tell whether the read succeeded: `done` comes
  // from `store`, and `failed` from `onFailure`.
  loader: (isLoading: boolean) => (isLoading ? actions.storeModeRead({ mode, progress: 'waiting' }) : undefined),
  onFailure: () => [actions.storeModeRead({ mode, progress: 'failed' })],
});

/**
 * An empty list is stored as null, just like a missing one, so there is a single form for "nothing
 * chosen".
 */
const orNone = <Item>(list: readonly Item[] | undefined) => (Array.isArray(list) && list.length > 0 ? list : null);

const storeShopping = (profile: HabitProfile) => [
  actions.setProactiveTemperatureShoppingEnabled(profile.enabled ?? false),
  actions.setAutomaticProactiveTemperature(profile.automaticProactiveTemperature ?? false),
  actions.storeSelectedSupermarket(orNone(profile.shoppingPlaces)),
  actions.storeShoppingDays(orNone(profile.shoppingDays)),
];

/**
 * A missing field counts as off: an answer with only `weatherEnabled: true` stores enabled as true
 * and manual as false.
 */
const storeWeather = ({ enabled = false, manual = false }: Partial<WeatherMode>) => [
  actions.setProactiveTemperatureWeatherEnabled(enabled),
  actions.setProactiveTemperatureWeatherManual(manual),
];

/**
 * One status becomes three flags: `AUTO` sets enabled and automatic, `ON` sets enabled and manual,
 * and anything else clears all three. Without an argument the mode is off and its time is empty.
 */
const storeHabits = ({ status, scheduledLocalTimeForCron }: { [Name in keyof HabitsMode]?: string } = {}) => [
  actions.storeProactiveTemperatureHabitsScheduledTime(scheduledLocalTimeForCron ?? ''),
  actions.storeProactiveTemperatureHabitsEnabled(status === Status.ON || status === Status.AUTO),
  actions.storeProactiveTemperatureHabitsAutomatic(status === Status.AUTO),
  actions.storeProactiveTemperatureHabitsManual(status === Status.ON),
];

/** The refrigerator keeps the clock of its home, also if its usual time is changed from abroad. */
const offsetAt = (macAddress: string, state: AppState) =>
  homeClock(selectors.getHabitsOffset(state, macAddress)).offset;

const {
  profileHabitMicroservice: shopping,
  utilityMicroService: weather,
  notificationsMicroService: habits,
} = httpClients;

/** The shopping mode belongs to the account, the others to an appliance. */
export const modeEpics = [
  requestEpic('retrieveProfileHabitInfoEpic', {
    ...reading(SHOPPING),
    on: actions.retrieveProfileHabit,
    call: () => shopping.retrieveProfileHabit(),
    // Nobody has a profile before the first set-up.
    store: ({ payload }) => [...(payload ? storeShopping(payload) : []), isRead(SHOPPING)],
  }),
  applianceEpic('saveProfileHabitInfoEpic', {
    on: actions.saveProfileHabitInfo,
    named: ({ macAddress }) => macAddress,
    // The address is taken out of what is sent, since the profile isn't stored per refrigerator.
    call: (_, { macAddress: _refrigerator, ...profile }) => shopping.saveProfileHabit(profile),
    // If the answer has no profile, the one that was sent is stored. The id records for which
    // refrigerator it was saved.
    store: ({ payload }, sent, _, { id }) => [...storeShopping(payload ?? sent), actions.habitProfileSaved(id)],
  }),
  modeEpic('retrieveProactiveTemperatureModesEpic', {
    ...reading(WEATHER),
    on: actions.retrieveProactiveTemperatureModes,
    call: (macAddress) => weather.retrieveProactiveTemperatureModes(macAddress),
    // The values come before `isRead`, so that whoever sees `done` also finds them in the state.
    store: ({ weatherEnabled, weatherManual }) => [
      ...storeWeather({ enabled: weatherEnabled, manual: weatherManual }),
      isRead(WEATHER),
    ],
  }),
  modeEpic('saveProactiveTemperatureWeatherModeEpic', {
    on: actions.saveProactiveTemperatureWeatherMode,
    named: (mode) => mode.macAddress,
    call: (macAddress, { enabled, manual }) =>
      weather.saveProactiveTemperatureWeatherMode({ macAddress, proactiveModes: { weather: { enabled, manual } } }),
    // The answer isn't used: once the call has succeeded, the mode that was sent is stored.
    store: (_, mode) => storeWeather(mode),
  }),
  modeEpic('retrieveProactiveTemperatureHabitsModesEpic', {
    ...reading(HABITS),
    on: actions.retrieveProactiveTemperatureHabitsModes,
    call: (macAddress) => habits.retrieveProactiveTemperatureHabitsMode(macAddress),
    // A null `command` must become undefined, as only undefined triggers the default parameter.
    // Destructuring null would throw.
    store: ({ command }) => [...storeHabits(command ?? undefined), isRead(HABITS)],
  }),
  modeEpic('setProactiveTemperatureHabitsModeEpic', {
    on: actions.setProactiveTemperatureHabitsMode,
    named: (mode) => mode.macAddress,
    // `macAddress` follows the spread, so that the id of the request wins over a missing one in
    // `mode`.
    call: (macAddress, mode, state) =>
      habits.setProactiveTemperatureHabitsMode({ ...mode, macAddress, timezoneOffset: offsetAt(macAddress, state) }),
    // The offset is stored under the refrigerator's address, where `offsetAt` looks it up for the
    // next save.
    store: (_, mode, state, { id: macAddress }) => [
      ...storeHabits(mode),
      actions.storeHabitsOffset({ macAddress, offset: offsetAt(macAddress, state) }),
    ],
  }),
];
