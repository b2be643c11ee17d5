import { createSelector, type PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type * as Food from '@/services/model/records/foodRecords';

type Id = Food.FoodList['id'];

export interface NewFoodList {
  name: string;
  iconName?: string;
}

export interface FoodListEntry {
  macAddress: string;
  foodList: Id;
  data: Food.FoodListItem;
  /** The item comes from a shopping list. */
  fromSl?: boolean;
}

interface FoodListsState {
  /** Of the refrigerator whose dashboard is open. */
  lists: readonly Food.FoodList[];
  categories: readonly Food.FoodCategory[];
  catalogue: readonly Food.FoodCatalogueItem[];
  locatorCategories: readonly { name: string }[];
}

const initialState: FoodListsState = { lists: [], categories: [], catalogue: [], locatorCategories: [] };

/** The service has no type of its own for the list of wines. */
const withType = (list: Food.FoodList): Food.FoodList =>
  list.name === 'REF.FOOD_LIST.WINES' ? { ...list, type: 'wines' } : list;

/** What lies in a refrigerator, by its zones and the person's own lists, and what is known of food at all. */
export const foodListsSlice = defineSlice({
  name: 'foodLists',
  initialState,
  reducers: {
    storeInventoryFoodListRefrigerator(state, { payload }: PayloadAction<readonly Food.FoodList[]>) {
      state.lists = payload.map(withType);
    },
    storeInventoryFoodCategoryRefrigerator(state, { payload }: PayloadAction<readonly Food.FoodCategory[]>) {
      state.categories = payload;
    },
    storeInventoryFoodItemRefrigerator(state, { payload }: PayloadAction<readonly Food.FoodCatalogueItem[]>) {
      state.catalogue = payload;
    },
    storeFoodLocatorCategories(state, { payload }: PayloadAction<readonly { name: string }[]>) {
      state.locatorCategories = payload;
    },

    /** Takes the refrigerator's MAC address. */
    retrieveInventoryFoodList: request<string>(),
    createInventoryFoodList: request<NewFoodList>(),
    editInventoryFoodList: request<NewFoodList & { inventoryId: Id }>(),
    deleteInventoryFoodList: request<{ inventoryId: Id }>(),
    addFoodItemToList: request<FoodListEntry>(),
    editFoodItemToInventoryList: request<FoodListEntry & { foodListItem: Id }>(),
    retrieveFoodItemRefrigerator: request(),
    retrieveFoodCategoryRefrigerator: request(),
    retrieveFoodCategoryTemperature: request(),
    /** Takes the refrigerator's MAC address. */
    retrieveFoodCategoryTarNix: request<string>(),
    updateFoodCategoryTarNix: request<{ macAddress: string; categories: readonly Id[] }>(),
    retrieveFoodLocatorCategories: request<{ brand?: string; series?: string } | undefined>(),
    retrieveFoodLocatorRefrigerator: request<Food.FoodLocatorQuery>(),
  },
  selectors: {
    getFoodListRefrigerator: (state) => state.lists,
    getFoodCategoryRefrigerator: (state) => state.categories,
    getFoodItemRefrigerator: (state) => state.catalogue,
    getFoodLocatorCategories: (state) => state.locatorCategories,
  },
});

/** In the demo there is no locator to ask, so it offers all categories of food. */
export const getFoodLocatorCategoryRefrigeratorDemoMode = createSelector(
  [foodListsSlice.selectors.getFoodCategoryRefrigerator],
  (categories) => categories.map(({ name }) => ({ name })),
);
