import type { AppState } from '@/app/core/AppState';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { allowsShopping, allowsWeather } from './model/locationAccess';
import { SECTION_NAME } from './model/modes';

const { selectors } = refrigeratorSlice;

const shoppingPage = (state: AppState) =>
  selectors.isProactiveTemperatureShoppingCompiled(state) ? 'ShoppingBasedTemperature' : 'ProfileHabitRefrigerator';

/** For each mode the next page that is needed: its terms, the location permission, or the mode itself. */
export const nextPage = {
  SHOPPING(state: AppState) {
    if (!selectors.proactiveTemperaturePrivacy(state)) return 'ProactiveTemperaturePrivacy';
    // A mode that is on can be opened without the location permission, so that it can be switched off.
    const mayGoOn =
      allowsShopping(selectors.getLocationAccess(state)) || selectors.isProactiveTemperatureShoppingBasedEnabled(state);
    return mayGoOn ? shoppingPage(state) : 'ProactiveTemperaturePermission';
  },
  WEATHER(state: AppState) {
    if (!selectors.getPrivacyPolicyWeather(state).isNotFirstAccess) return 'WeatherPolicy';
    const mayGoOn =
      allowsWeather(selectors.getLocationAccess(state)) || selectors.getAllProactiveTemperature(state).weather.enabled;
    return mayGoOn ? 'WeatherBasedTemperature' : 'WeatherPermission';
  },
  HABITS: (state: AppState) =>
    selectors.getPrivacyPolicyHabits(state).isNotFirstAccess ? 'HabitsBasedTemperature' : 'HabitsPolicy',
} as const satisfies Record<SECTION_NAME, unknown>;
