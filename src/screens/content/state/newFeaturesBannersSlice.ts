/*
 * Keeps the list of banners for new features.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const NEW_FEATURES_BANNERS_STATE_KEY = 'newFeaturesBanners';

interface NewFeaturesBannersState {
  items: readonly unknown[];
}

const initialState: NewFeaturesBannersState = { items: [] };

/** The banners that tell of new features. */
export const newFeaturesBannersSlice = defineSlice({
  name: NEW_FEATURES_BANNERS_STATE_KEY,
  initialState,
  actionTypes: 'asWritten',
  reducers: {
    // Replaces the list instead of adding to it, so an empty payload clears it. The action in
    // `contentActions` carries this reducer's name in its type, so renaming one requires renaming
    // the other.
    storeNewFeaturesBanners(state, { payload }: PayloadAction<readonly unknown[]>) {
      state.items = payload;
    },
  },
});
