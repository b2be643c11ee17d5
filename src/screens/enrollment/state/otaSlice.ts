import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type { OtaCampaign } from '@/services/model/records/OtaCampaign';

export const OTA_STATE_KEY = 'ota';

interface OtaState {
  /** By MAC address. */
  activeOtaCampaigns: Record<string, OtaCampaign | undefined>;
  lastFwVersion: Record<string, string | undefined>;
  toasts: { updateCompletedToast: boolean };
}

const initialState: OtaState = { activeOtaCampaigns: {}, lastFwVersion: {}, toasts: { updateCompletedToast: false } };

/** The firmware updates that wait for the appliances, or are under way. */
export const otaSlice = defineSlice({
  name: OTA_STATE_KEY,
  initialState,
  reducers: {
    setActiveOtaCampaign(state, { payload }: PayloadAction<OtaCampaign>) {
      if (payload.macAddress) state.activeOtaCampaigns[payload.macAddress] = payload;
    },
    removeActiveOtaCampaign(state, { payload: macAddress }: PayloadAction<string>) {
      state.activeOtaCampaigns[macAddress] = undefined;
    },
    storeLastFWVersion(state, { payload }: PayloadAction<{ id: string; version: string }>) {
      state.lastFwVersion[payload.id] = payload.version;
    },
    setUpdateCompletedToast(state, { payload }: PayloadAction<boolean>) {
      state.toasts.updateCompletedToast = payload;
    },
  },
  selectors: {
    getAllActiveOtaCampaigns: (state) => state.activeOtaCampaigns,
    getLastFWVersion: (state) => state.lastFwVersion,
    getOtaUpdateCompletedToast: (state) => state.toasts.updateCompletedToast,
  },
});
