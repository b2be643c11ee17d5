import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { InstallerProfile } from '@/services/model/records/supportRecords';

interface InstallersState {
  hasListFailed: boolean;
  /** The installer who was to be added monitors the appliances already. */
  isKnown: boolean;
}

const initialState: InstallersState = { hasListFailed: false, isKnown: false };

/** Requests about installers. Their data is in `configSlice`, which push messages update too. */
export const installersSlice = defineSlice({
  name: 'installers',
  initialState,
  reducers: {
    retrieveInstallers(state) {
      state.hasListFailed = false;
    },
    setListFailed(state) {
      state.hasListFailed = true;
    },
    addInstaller(state, _: PayloadAction<InstallerProfile>) {
      state.isKnown = false;
    },
    setKnown(state) {
      state.isKnown = true;
    },
  },
  selectors: { hasListFailed: (state) => state.hasListFailed, isKnown: (state) => state.isKnown },
});
