import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { turnsTo, type OneAtATime } from '@/appliances/state/turnsTo';
import type { DishPositions } from '@/services/model/records/dishPositions';

interface OfCategory {
  macAddress: string;
  category: string;
}

/** The lists are undefined until the response; an empty list means that there is nothing to select. */
const unanswered = {
  dishPlacerCategories: undefined as readonly string[] | undefined,
  dishPlacerTypologies: undefined as readonly string[] | undefined,
  dishPlacerPositions: undefined as DishPositions | undefined,
  dishPlacerCategoryChoice: '',
  dishPlacerTypologyChoice: '',
};
type DishPlacerState = typeof unanswered & OneAtATime & { dishPlacerLoader: boolean };

const initialState: DishPlacerState = { ...unanswered, others: {}, dishPlacerLoader: false };
const to = settersOf<DishPlacerState>();

/** The state of the suggestion of where to put an item in the active dishwasher. */
export const dishPlacerSlice = defineSlice({
  name: 'dishPlacer',
  initialState,
  reducers: {
    turnTo: turnsTo<DishPlacerState>(unanswered),
    retrieveDishPlacerCategories: request<string>(),
    retrieveDishPlacerTypologies: request<OfCategory>(),
    retrieveDishPlacerPositions: request<OfCategory & { element: string }>(),

    storeDishPlacerCategories: to('dishPlacerCategories'),
    storeDishPlacerTypologies: to('dishPlacerTypologies'),
    storeDishPlacerPositions: to('dishPlacerPositions'),
    setDishPlacerLoader: to('dishPlacerLoader'),

    /** Changing the category also resets the data that was loaded for the previous one. */
    setDishPlacerCategoryChoice(state, { payload }: PayloadAction<string>) {
      if (payload !== state.dishPlacerCategoryChoice) {
        state.dishPlacerTypologies = undefined;
        state.dishPlacerPositions = undefined;
        state.dishPlacerTypologyChoice = '';
      }
      state.dishPlacerCategoryChoice = payload;
    },
    setDishPlacerTypologyChoice(state, { payload }: PayloadAction<string>) {
      if (payload !== state.dishPlacerTypologyChoice) state.dishPlacerPositions = undefined;
      state.dishPlacerTypologyChoice = payload;
    },
    /** By default for the active dishwasher. When a guide closes, that may be the one of the page below. */
    resetDishPlacerData(state, { payload: macAddress = state.owner }: PayloadAction<string | undefined>) {
      if (macAddress === state.owner) Object.assign(state, unanswered, { dishPlacerLoader: false });
      else if (macAddress) delete state.others[macAddress];
    },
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
