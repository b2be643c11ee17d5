import { request, settersOf } from '@/app/core/defineSlice';
import type { FoodCategory, FoodLocatorEntry, SuggestionEntry } from '@/services/model/records/foodRecords';
import type { TemperatureChange } from '../model/TemperatureDirection';

/** Names of food categories; undefined for an unknown category. */
export interface TarNixSuggestions {
  categoriesToMove: readonly (string | undefined)[];
  categoriesInTarNix: readonly (string | undefined)[];
  suggestedTemp: number;
}

/** State that belongs to one refrigerator. */
export const applianceZones = {
  tarNixSuggestions: null as TarNixSuggestions | null,
  /** The two food categories that the variable zone is set for. */
  tarNixCategories: [] as readonly (FoodCategory['id'] | undefined)[],
};

export const zoneState = {
  ...applianceZones,
  /** The suggested modes for categories in a TarNix room, single or in pairs. */
  foodCategoryTemperatures: [] as readonly SuggestionEntry[],
  foodLocator: null as FoodLocatorEntry | null,
  temperatureDirection: null as TemperatureChange | null,
  smartCheckUpLoader: false,
};
type State = typeof zoneState;

const to = settersOf<State>();

/** Zones, food suggestions and the check-up. */
export const zoneCases = {
  setTemperatureDirection: request<TemperatureChange>(),
  retrieveTemperatureDirection: request(),
  storeTemperatureDirection: to('temperatureDirection'),

  retrieveVisualTarNixProSuggestions: request<readonly FoodCategory['id'][]>(),
  setVisualTarNixProSuggestions: to('tarNixSuggestions'),
  storeTarNixCategory: to('tarNixCategories'),
  storeFoodCategoryTemperature: to('foodCategoryTemperatures'),
  setFoodLocator: to('foodLocator'),

  /** Sets the loader at once, as the epic may still have to be loaded. */
  startSmartCheckUp(state: State) {
    state.smartCheckUpLoader = true;
  },
  setSmartCheckUpLoader: to('smartCheckUpLoader'),
};

export const zoneSelectors = {
  getTemperatureDirection: (state: State) => state.temperatureDirection,
  getVisualTarNixProSuggestions: (state: State) => state.tarNixSuggestions,
  getTarNixCategory: (state: State) => state.tarNixCategories,
  getFoodCategoryTemperature: (state: State) => state.foodCategoryTemperatures,
  /** The best position for the food that was last searched. */
  foodLocatorTip: (state: State) => state.foodLocator,
  getSmartCheckUpLoader: (state: State) => state.smartCheckUpLoader,
};
