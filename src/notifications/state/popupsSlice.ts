import type { PayloadAction } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineSlice, request } from '@/app/core/defineSlice';

export const POPUPS_STATE_KEY = 'popups';

/** By the names that their screens give them: the hints that the person has dismissed for good. */
export type HiddenPopups = Readonly<Record<string, boolean>>;

export const popupsSlice = defineSlice({
  name: POPUPS_STATE_KEY,
  initialState: { hiddenPopups: {} as HiddenPopups },
  reducers: {
    retrievePopups: request(),
    setPopups(state, { payload }: PayloadAction<HiddenPopups>) {
      state.hiddenPopups = payload;
    },
    hidePopup: request<string>(),
    /** Brings a dismissed hint back. */
    showPopup: request<string>(),
  },
  selectors: {
    allPopups: (state) => state.hiddenPopups,
    getPopup: (state, name: string) => Object.hasOwn(state.hiddenPopups, name) && !!state.hiddenPopups[name],
  },
});

export const getPopupNewProgramCycleDetail = (name: string) => (state: AppState) =>
  popupsSlice.selectors.getPopup(state, name);
