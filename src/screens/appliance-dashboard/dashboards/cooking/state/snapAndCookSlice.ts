import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, settersOf } from '@/app/core/defineSlice';

export const SNAP_AND_COOK_STATE_KEY = 'snapAndCook';

export interface SnappedIngredient {
  id: string | number;
  /** A text key or plain text. */
  label: string;
  /** The photo's address; empty for a typed ingredient. */
  uri: string;
  /** What the photo was taken for, if it has been corrected since. */
  seenAs?: string | number;
}

interface SnapAndCookState {
  ingredients: SnappedIngredient[];
  /** The result of the last recognition, until the camera page has shown it. */
  showError: boolean;
  showSuccess: boolean;
}

const initialState: SnapAndCookState = { ingredients: [], showError: false, showSuccess: false };
const to = settersOf<SnapAndCookState>();

/** The ingredients for the recipe search. */
export const snapAndCookSlice = defineSlice({
  name: SNAP_AND_COOK_STATE_KEY,
  initialState,
  reducers: {
    /** With `index` it's inserted there again, to undo a removal. */
    storeIngredient(state, { payload }: PayloadAction<SnappedIngredient & { index?: number | null }>) {
      const { index, ...ingredient } = payload;
      state.ingredients.splice(index ?? state.ingredients.length, 0, ingredient);
    },
    removeIngredient(state, { payload }: PayloadAction<Pick<SnappedIngredient, 'id'>>) {
      state.ingredients = state.ingredients.filter(({ id }) => id !== payload.id);
    },
    /** With `newId` it becomes another food, which is then listed only here. */
    updateIngredientName(
      state,
      { payload }: PayloadAction<{ id: string | number; newName: string; newId?: string | number }>,
    ) {
      const { id, newName, newId = id } = payload;
      const photographedAs = ({ uri, seenAs }: SnappedIngredient) => seenAs ?? (uri && newId !== id ? id : undefined);
      state.ingredients = state.ingredients
        .filter((known) => known.id === id || known.id !== newId)
        .map((known) =>
          known.id === id ? { id: newId, label: newName, uri: known.uri, seenAs: photographedAs(known) } : known,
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
