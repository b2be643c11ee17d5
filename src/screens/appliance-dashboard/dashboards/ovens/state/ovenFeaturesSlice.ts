/*
 * Holds the package of the oven that was opened last, together with the progress of the last
 * change to a package. Opening another oven drops the stored package, whereas a change remembers
 * the address of its own oven, so its result can still be matched after a switch. The edit, create
 * and delete actions carry data that these reducers don't store: here they only mark a change as
 * begun, and setJollyChange records the later result.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, settersOf } from '@/app/core/defineSlice';
import type { JollyEdit } from '../model/jollyFunctions';
import type { JollyPackage } from '../model/JollyPackage';

type OfOven = { macAddress: string };

type JollyChange = 'saving' | 'saved' | 'full' | 'failed' | 'unconfirmed';

interface OvenFeaturesState {
  /** The oven that was opened last, and its package. */
  oven?: string;
  jollyFunction?: JollyPackage;
  /** The oven whose package was changed last. */
  changedOven?: string;
  /** The result of the last change to the package, until it has been shown. */
  jollyChange?: JollyChange;
  hasJollyReadingFailed?: boolean;
  showJollyFunctionSavedPopup: boolean;
}

const initialState: OvenFeaturesState = { showJollyFunctionSavedPopup: false };
const to = settersOf<OvenFeaturesState>();

/**
 * The result and its oven are set together because setJollyChange carries no address: whatever it
 * stores later counts for the oven noted here.
 */
function beginChange(state: OvenFeaturesState, { payload }: PayloadAction<OfOven>) {
  state.jollyChange = 'saving';
  state.changedOven = payload.macAddress;
}

/** The active oven's features apart from its programs. */
export const ovenFeaturesSlice = defineSlice({
  name: 'ovenFeatures',
  initialState,
  reducers: {
    holdPackageOf(state, { payload: oven }: PayloadAction<string>) {
      // Only a switch between two known ovens clears the package. Opening the same oven again
      // keeps it, as does the first opening, when no oven is held yet.
      if (state.oven && state.oven !== oven) state.jollyFunction = undefined;
      state.oven = oven;
    },
    storeJollyFunction(state, { payload }: PayloadAction<JollyPackage | undefined>) {
      // A payload without an array of functions counts as no package and also clears the one
      // stored before.
      state.jollyFunction = Array.isArray(payload?.functions) ? payload : undefined;
    },
    retrieveJollyFunction(state) {
      // A new reading takes back the earlier failure but leaves the stored package in place.
      state.hasJollyReadingFailed = false;
    },
    jollyReadingFailed(state) {
      state.hasJollyReadingFailed = true;
    },
    editJollyPackage: (state, action: PayloadAction<OfOven & { edit: JollyEdit }>) => beginChange(state, action),
    createJollyFunction: (state, action: PayloadAction<OfOven & JollyPackage>) => beginChange(state, action),
    deleteJollyFunction: (state, action: PayloadAction<OfOven>) => beginChange(state, action),
    setJollyChange: to('jollyChange'),
    setShowJollyFunctionSavedPopup: to('showJollyFunctionSavedPopup'),
  },
  selectors: {
    getJollyFunction: (state) => state.jollyFunction,
    getHasJollyReadingFailed: (state) => state.hasJollyReadingFailed,
    getJollyChange: (state) => state.jollyChange,
    // Another oven gets undefined, so its dashboard doesn't show a result that belongs to the
    // changed one.
    getJollyChangeOf: (state, macAddress: string) => (macAddress === state.changedOven ? state.jollyChange : undefined),
    getShowJollyFunctionSavedPopup: (state) => state.showJollyFunctionSavedPopup,
  },
});
