import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { FoodCategory, FoodLocatorEntry } from '@/services/model/records/foodRecords';

/** What belongs to refrigerators alone, beside their food. */
export const refrigeratorSlice = defineSlice({
  name: 'refrigerator',
  initialState: {
    /** The two categories of food that the variable zone is set for. */
    tarNixCategories: [] as readonly (FoodCategory['id'] | undefined)[],
    /** The degrees at which each category keeps best. */
    foodCategoryTemperatures: null as unknown,
    foodLocator: null as FoodLocatorEntry | null,
    smartDrinkTimers: [] as readonly unknown[],
    personalTemperaturePrivacyAgreed: false,
    smartCheckUpLoader: false,
  },
  reducers: {
    storeTarNixCategory(state, { payload }: PayloadAction<readonly (FoodCategory['id'] | undefined)[]>) {
      state.tarNixCategories = payload;
    },
    storeFoodCategoryTemperature(state, { payload }: PayloadAction<unknown>) {
      state.foodCategoryTemperatures = payload;
    },
    setFoodLocator(state, { payload }: PayloadAction<FoodLocatorEntry | null>) {
      state.foodLocator = payload;
    },
    startSmartCheckUp: request(),
    setSmartCheckUpLoader(state, { payload }: PayloadAction<boolean>) {
      state.smartCheckUpLoader = payload;
    },
  },
  selectors: {
    getSmartDrinkAllTimers: (state) => state.smartDrinkTimers,
    getPersonalTemperaturePrivacyAgreed: (state) => state.personalTemperaturePrivacyAgreed,
    getSmartCheckUpLoader: (state) => state.smartCheckUpLoader,
    getTarNixCategory: (state) => state.tarNixCategories,
    getFoodCategoryTemperature: (state) => state.foodCategoryTemperatures,
    /** The best place for the food that the person has asked about. */
    foodLocatorTip: (state) => state.foodLocator,
  },
});
