/*
 * Keeps the banners and the ids of those already dealt with. Only `done` is listed for
 * persistence, so banners have to be stored anew after a restart.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { NewFeaturesBanner } from '../model/NewFeaturesBanner';

export const NEW_FEATURES_BANNERS_STATE_KEY = 'newFeaturesBanners';

/** The banners that tell of new features. */
export const newFeaturesBannersSlice = defineSlice({
  name: NEW_FEATURES_BANNERS_STATE_KEY,
  initialState: {
    items: [] as readonly NewFeaturesBanner[],
    /** The ids of banners that were pressed or closed, oldest first. */
    done: [] as readonly string[],
  },
  actionTypes: 'asWritten',
  persist: ['done'],
  reducers: {
    storeNewFeaturesBanners(state, { payload }: PayloadAction<readonly NewFeaturesBanner[]>) {
      // Anything but an array empties the list, and empty entries are dropped, because readers
      // destructure each banner.
      state.items = Array.isArray(payload) ? payload.filter(Boolean) : [];
    },
    addDoneNewFeaturesBanners(state, { payload: id }: PayloadAction<string>) {
      // An id that is done again moves to the end without a duplicate: 'a' added to ['a', 'b']
      // gives ['b', 'a'].
      state.done = [...state.done.filter((each) => each && each !== id), id];
    },
  },
  selectors: {
    getNewFeaturesBannerItems: (state) => state.items,
    getDoneNewFeaturesBanner: (state) => state.done,
  },
});
