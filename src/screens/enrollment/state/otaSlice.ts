import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { OtaCampaign } from '@/services/model/records/OtaCampaign';
import type { NextStep } from '../model/enrollmentRecords';

export const OTA_STATE_KEY = 'ota';

/** How an update that the phone brings has ended, as the cloud is told. */
export const FirmwareUpdateStatus = { CANCELED: 'CANCELED', SUCCEEDED: 'SUCCEEDED', FAILED: 'FAILED' } as const;
export type FirmwareUpdateStatus = keyof typeof FirmwareUpdateStatus;

interface OtaState {
  /** By MAC address. */
  activeOtaCampaigns: Record<string, OtaCampaign | undefined>;
  lastFwVersion: Record<string, string | undefined>;
  /** Whether the latest campaign has been installed, where it was seen running. */
  outcomes: Record<string, 'INSTALLED' | 'FAILED' | undefined>;
  loaders: { otaUpdateLoader: boolean };
  toasts: { noUpdateAvailableToast: boolean; updateCompletedToast: boolean };
  /** The last check or start has come to nothing. */
  hasRequestFailed: boolean;
}

const initialState: OtaState = {
  activeOtaCampaigns: {},
  lastFwVersion: {},
  outcomes: {},
  loaders: { otaUpdateLoader: false },
  toasts: { noUpdateAvailableToast: false, updateCompletedToast: false },
  hasRequestFailed: false,
};

/** The firmware updates that wait for the appliances, or are under way. */
export const otaSlice = defineSlice({
  name: OTA_STATE_KEY,
  initialState,
  oddTypes: { setOtaLoader: 'ota/SET_OTA_UPDATE_LOADER', storeLastFWVersion: 'ota/STORE_LAST_FW_VERSION' },
  reducers: {
    /** Brings an appliance's campaign in line with the cloud, unseen. */
    retrieveActiveOtaCampaigns: request<string>(),
    /** The person asks whether there is an update. */
    checkActiveOtaCampaigns: request<string>(),
    updateOtaFirmware: request<{ jobId: string; applianceId: string }>(),
    /** Comes from the cloud. */
    setOtaExecutionStatus: request<{ macAddress?: string; data?: { targetfwversion?: string }[] } | undefined>(),
    /** Goes on with a step of the enrollment, by way of a firmware update where one waits. */
    checkLocalOtaPage: request<NextStep>(),
    updateLocalOtaStatus: request<{ status?: FirmwareUpdateStatus }>(),

    setActiveOtaCampaign(state, { payload }: PayloadAction<OtaCampaign>) {
      if (!payload.macAddress) return;
      state.activeOtaCampaigns[payload.macAddress] = payload;
      state.outcomes[payload.macAddress] = undefined;
    },
    removeActiveOtaCampaign(state, { payload: macAddress }: PayloadAction<string>) {
      state.activeOtaCampaigns[macAddress] = undefined;
    },
    storeLastFWVersion(state, { payload }: PayloadAction<{ id: string; version: string }>) {
      state.lastFwVersion[payload.id] = payload.version;
    },
    setOutcome(state, { payload }: PayloadAction<{ macAddress: string; outcome: OtaState['outcomes'][string] }>) {
      state.outcomes[payload.macAddress] = payload.outcome;
    },
    setOtaLoader(state, { payload }: PayloadAction<boolean>) {
      state.loaders.otaUpdateLoader = payload;
      if (payload) state.hasRequestFailed = false;
    },
    setRequestFailed: settersOf<OtaState>()('hasRequestFailed'),
    setNoUpdateAvailableToast(state, { payload }: PayloadAction<boolean>) {
      state.toasts.noUpdateAvailableToast = payload;
    },
    setUpdateCompletedToast(state, { payload }: PayloadAction<boolean>) {
      state.toasts.updateCompletedToast = payload;
    },
  },
  selectors: {
    mainSelector: (state) => state,
    getAllActiveOtaCampaigns: (state) => state.activeOtaCampaigns,
    getLastFWVersion: (state) => state.lastFwVersion,
    getOutcomeOf: (state, macAddress: string) => state.outcomes[macAddress],
    getOtaUpdateLoader: (state) => state.loaders.otaUpdateLoader,
    getHasRequestFailed: (state) => state.hasRequestFailed,
    getOtaNoUpdateAvailableToast: (state) => state.toasts.noUpdateAvailableToast,
    getOtaUpdateCompletedToast: (state) => state.toasts.updateCompletedToast,
  },
});
