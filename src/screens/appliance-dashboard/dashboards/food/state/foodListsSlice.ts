import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { foodCategoryKey, foodCategoryNames } from '@/services/model/records/foodCategories';
import type * as Food from '@/services/model/records/foodRecords';
import type { OfInventory } from '../model/inventoryKey';

type Id = Food.FoodList['id'];

export interface NewFoodList {
  name: string;
  iconName?: string;
}

export interface FoodListEntry {
  macAddress: string;
  foodList: Id;
  data: Food.FoodListItem;
}

/** The refrigerator that the food locator is for. Without a brand and a series it's for refrigerators in general. */
export interface LocatorFor {
  brand?: string;
  series?: string;
}

interface FoodListsState {
  /** The refrigerator of the last request. */
  macAddress: string | null;
  lists: readonly Food.FoodList[];
  categories: readonly Food.FoodCategory[];
  catalogue: readonly Food.FoodCatalogueItem[];
  locatorCategories: readonly Food.FoodLocatorCategory[];
  /** The brand and series of the last request for them. */
  locatorFor: string | null;
}

const NO_LISTS: FoodListsState['lists'] = [];
const NO_CATEGORIES: FoodListsState['locatorCategories'] = [];
const initialState: FoodListsState = {
  macAddress: null,
  lists: NO_LISTS,
  categories: [],
  catalogue: [],
  locatorCategories: NO_CATEGORIES,
  locatorFor: null,
};

const to = settersOf<FoodListsState>();

const locatorKey = ({ brand, series }: LocatorFor = {}) => `${brand}/${series}`;

/** The service returns no separate type for the list of wines. */
const withType = (list: Food.FoodList): Food.FoodList =>
  list.name === 'REF.FOOD_LIST.WINES' ? { ...list, type: 'wines' } : list;

/** The food in a refrigerator, by its zones and the person's own lists, and the catalogue of known foods. */
export const foodListsSlice = defineSlice({
  name: 'foodLists',
  initialState,
  reducers: {
    storeInventoryFoodListRefrigerator(state, { payload }: PayloadAction<readonly Food.FoodList[]>) {
      state.lists = payload.map(withType);
    },
    storeInventoryFoodCategoryRefrigerator: to('categories'),
    storeInventoryFoodItemRefrigerator: to('catalogue'),
    storeFoodLocatorCategories: to('locatorCategories'),

    retrieveInventoryFoodList(state, { payload: { macAddress } }: PayloadAction<OfInventory>) {
      if (macAddress !== state.macAddress) state.lists = NO_LISTS;
      state.macAddress = macAddress;
    },
    createInventoryFoodList: request<NewFoodList>(),
    editInventoryFoodList: request<NewFoodList & { inventoryId: Id }>(),
    deleteInventoryFoodList: request<{ inventoryId: Id }>(),
    editFoodItemToInventoryList: request<FoodListEntry & { foodListItem: Id }>(),
    retrieveFoodItemRefrigerator: request(),
    retrieveFoodCategoryRefrigerator: request(),
    retrieveFoodCategoryTemperature: request(),
    /** Takes the refrigerator's MAC address. */
    retrieveFoodCategoryTarNix: request<string>(),
    updateFoodCategoryTarNix: request<{ macAddress: string; categories: readonly Id[] }>(),
    retrieveFoodLocatorCategories(state, { payload }: PayloadAction<LocatorFor | undefined>) {
      if (locatorKey(payload) !== state.locatorFor) state.locatorCategories = NO_CATEGORIES;
      state.locatorFor = locatorKey(payload);
    },
    retrieveFoodLocatorRefrigerator: request<Food.FoodLocatorQuery>(),
  },
  selectors: {
    /** Returns no lists if they belong to another refrigerator, as food would be added to the wrong one. */
    getFoodListRefrigerator: (state, macAddress?: string) =>
      macAddress === undefined || macAddress === state.macAddress ? state.lists : NO_LISTS,
    hasAskedForFoodLists: (state, macAddress: string) => macAddress === state.macAddress,
    getFoodCategoryRefrigerator: (state) => state.categories,
    getFoodItemRefrigerator: (state) => state.catalogue,
    /** Returns no categories if they belong to refrigerators of another series. */
    getFoodLocatorCategories: (state, of?: LocatorFor) =>
      of === undefined || locatorKey(of) === state.locatorFor ? state.locatorCategories : NO_CATEGORIES,
  },
});

const allCategories = foodCategoryNames.map((name) => ({ name: foodCategoryKey(name) }));

/** All food categories, as the demo has no service for the food locator. */
export const getFoodLocatorCategoryRefrigeratorDemoMode = (): readonly Food.FoodLocatorCategory[] => allCategories;
