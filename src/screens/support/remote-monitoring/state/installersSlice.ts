import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { InstallerProfile } from '@/services/model/records/supportRecords';

/** "known": that installer has been added before. */
export type AddingStatus = 'sending' | 'added' | 'known' | 'failed';

interface InstallersState {
  hasListFailed: boolean;
  adding?: AddingStatus;
}

const initialState: InstallersState = { hasListFailed: false };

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
      state.adding = 'sending';
    },
    setAdding(state, { payload }: PayloadAction<AddingStatus | undefined>) {
      state.adding = payload;
    },
  },
  selectors: { hasListFailed: (state) => state.hasListFailed, getAdding: (state) => state.adding },
});
