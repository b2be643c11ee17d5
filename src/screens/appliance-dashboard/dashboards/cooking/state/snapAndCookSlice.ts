import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, settersOf } from '@/app/core/defineSlice';

export const SNAP_AND_COOK_STATE_KEY = 'snapAndCook';

export interface SnappedIngredient {
  id: string | number;
  /** A text key or a plain word. */
  label: string;
  /** Its photo; empty for one that was typed. */
  uri: string;
}

interface SnapAndCookState {
  ingredients: SnappedIngredient[];
  /** How the last recognition ended, until the camera has told it. */
  showError: boolean;
  showSuccess: boolean;
}

const initialState: SnapAndCookState = { ingredients: [], showError: false, showSuccess: false };
const to = settersOf<SnapAndCookState>();

/** The ingredients that recipes are to be found for. */
export const snapAndCookSlice = defineSlice({
  name: SNAP_AND_COOK_STATE_KEY,
  initialState,
  reducers: {
    /** With `index` it's put back where it was. */
    storeIngredient(state, { payload }: PayloadAction<SnappedIngredient & { index?: number | null }>) {
      const { index, ...ingredient } = payload;
      state.ingredients.splice(index ?? state.ingredients.length, 0, ingredient);
    },
    removeIngredient(state, { payload }: PayloadAction<Pick<SnappedIngredient, 'id'>>) {
      state.ingredients = state.ingredients.filter(({ id }) => id !== payload.id);
    },
    updateIngredientName(state, { payload: { id, newName } }: PayloadAction<{ id: string | number; newName: string }>) {
      state.ingredients = state.ingredients.map((known) =>
        known.id === id ? { id, label: newName, uri: known.uri } : known,
      );
    },
    cleanAll(state) {
      state.ingredients = [];
    },
    showError: to('showError'),
    showSuccess: to('showSuccess'),
  },
  selectors: {
    getIngredients: (state): readonly SnappedIngredient[] => state.ingredients,
    getError: (state) => state.showError,
    getSuccess: (state) => state.showSuccess,
  },
});
