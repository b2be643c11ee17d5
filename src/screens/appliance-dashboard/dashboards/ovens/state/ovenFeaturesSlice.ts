import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { JollyEdit } from '../model/jollyFunctions';
import type { JollyPackage } from '../model/JollyPackage';

type JollyChange = 'saving' | 'saved' | 'full' | 'failed';

interface OvenFeaturesState {
  jollyFunction?: JollyPackage;
  /** The result of the last change to the package, until it has been shown. */
  jollyChange?: JollyChange;
  hasJollyReadingFailed?: boolean;
  showJollyFunctionSavedPopup: boolean;
}

const initialState: OvenFeaturesState = { showJollyFunctionSavedPopup: false };

/** The active oven's features apart from its programs. */
export const ovenFeaturesSlice = defineSlice({
  name: 'ovenFeatures',
  initialState,
  reducers: {
    storeJollyFunction(state, { payload }: PayloadAction<JollyPackage | undefined>) {
      state.jollyFunction = Array.isArray(payload?.functions) ? payload : undefined;
    },
    retrieveJollyFunction(state) {
      state.hasJollyReadingFailed = false;
    },
    jollyReadingFailed(state) {
      state.hasJollyReadingFailed = true;
    },
    editJollyPackage(state, _: PayloadAction<JollyEdit>) {
      state.jollyChange = 'saving';
    },
    createJollyFunction(state, _: PayloadAction<JollyPackage>) {
      state.jollyChange = 'saving';
    },
    deleteJollyFunction(state) {
      state.jollyChange = 'saving';
    },
    setJollyChange(state, { payload }: PayloadAction<JollyChange | undefined>) {
      state.jollyChange = payload;
    },
    setShowJollyFunctionSavedPopup(state, { payload }: PayloadAction<boolean>) {
      state.showJollyFunctionSavedPopup = payload;
    },
  },
  selectors: {
    getJollyFunction: (state) => state.jollyFunction,
    getHasJollyReadingFailed: (state) => state.hasJollyReadingFailed,
    getJollyChange: (state) => state.jollyChange,
    getShowJollyFunctionSavedPopup: (state) => state.showJollyFunctionSavedPopup,
  },
});
