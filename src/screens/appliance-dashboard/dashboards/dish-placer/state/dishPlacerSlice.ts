import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { DishPositions } from '@/services/model/records/dishPositions';

/** Without an answer a list is absent; an empty one says that there is nothing. */
interface DishPlacerState {
  dishPlacerCategories?: readonly string[];
  dishPlacerTypologies?: readonly string[];
  dishPlacerPositions?: DishPositions;
  dishPlacerCategoryChoice: string;
  dishPlacerTypologyChoice: string;
  dishPlacerLoader: boolean;
}

interface OfCategory {
  macAddress: string;
  category: string;
}

const initialState: DishPlacerState = {
  dishPlacerCategoryChoice: '',
  dishPlacerTypologyChoice: '',
  dishPlacerLoader: false,
};
const to = settersOf<DishPlacerState>();

/** Where a piece of crockery goes in the open dishwasher. */
export const dishPlacerSlice = defineSlice({
  name: 'dishPlacer',
  initialState,
  reducers: {
    retrieveDishPlacerCategories: request<string>(),
    retrieveDishPlacerTypologies: request<OfCategory>(),
    retrieveDishPlacerPositions: request<OfCategory & { element: string }>(),

    storeDishPlacerCategories: to('dishPlacerCategories'),
    storeDishPlacerTypologies: to('dishPlacerTypologies'),
    storeDishPlacerPositions: to('dishPlacerPositions'),
    setDishPlacerLoader: to('dishPlacerLoader'),

    /** What was answered for another choice is dropped with it: it must not be offered under this one. */
    setDishPlacerCategoryChoice(state, { payload }: PayloadAction<string>) {
      if (payload !== state.dishPlacerCategoryChoice) {
        delete state.dishPlacerTypologies;
        delete state.dishPlacerPositions;
        state.dishPlacerTypologyChoice = '';
      }
      state.dishPlacerCategoryChoice = payload;
    },
    setDishPlacerTypologyChoice(state, { payload }: PayloadAction<string>) {
      if (payload !== state.dishPlacerTypologyChoice) delete state.dishPlacerPositions;
      state.dishPlacerTypologyChoice = payload;
    },
    resetDishPlacerData: () => initialState,
  },
  selectors: {
    getDishPlacerCategories: (state) => state.dishPlacerCategories,
    getDishPlacerTypologies: (state) => state.dishPlacerTypologies,
    getDishPlacerPositions: (state) => state.dishPlacerPositions,
    getDishPlacerSelectedCategory: (state) => state.dishPlacerCategoryChoice,
    getDishPlacerSelectedTypology: (state) => state.dishPlacerTypologyChoice,
    dishPlacerLoading: (state) => state.dishPlacerLoader,
  },
});
